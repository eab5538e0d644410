// Imported first and written for old versions too, so that they say what is wrong in one line.
const parts = process.versions.node.split('.').map(Number);
if (parts[0] < 20 || (parts[0] === 20 && parts[1] < 19)) {
  console.error(`Velora needs Node.js 20.19 or newer; this is ${process.versions.node}.`);
  process.exit(1);
}
