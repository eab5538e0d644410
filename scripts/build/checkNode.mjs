// Imported first and in old syntax, so that old versions of Node.js print this message and no syntax error.
const parts = process.versions.node.split('.').map(Number);
if (parts[0] < 20 || (parts[0] === 20 && parts[1] < 19)) {
  console.error(`Velora needs Node.js 20.19 or newer; this is ${process.versions.node}.`);
  process.exit(1);
}
