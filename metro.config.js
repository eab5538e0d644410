const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The local server, its data and the built app are no sources of the app.
const root = __dirname.replace(/[/\\^$*+?.()|[\]{}]/g, '\\$&');
config.resolver.blockList = [new RegExp(`^${root}/(data|dist|e2e|local-server)/.*`)];

// The barcode reader's machine code travels as a file of the app's own.
config.resolver.assetExts.push('wasm');

module.exports = config;
