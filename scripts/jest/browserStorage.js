// Plain Node has no localStorage. This one is empty again when a test loads its modules anew.
const storage = Object.create({
  getItem(key) {
    return this[key] ?? null;
  },
  setItem(key, value) {
    this[key] = value;
  },
  removeItem(key) {
    delete this[key];
  },
});

module.exports = { browserStorage: () => storage };
