// Node.js has no localStorage. This one is emptied whenever the module registry is reset.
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
