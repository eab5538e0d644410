const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The local server, its data and the built app are no sources of the app.
const root = __dirname.replace(/[/\\^$*+?.()|[\]{}]/g, '\\$&');
config.resolver.blockList = [new RegExp(`^${root}/(data|dist|e2e|local-server)/.*`)];

// Settings are written into the code while it is translated: another setting must not meet what was kept of it.
const buildSettings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = `${config.cacheVersion}${JSON.stringify(buildSettings.sort())}`;

// The barcode reader's machine code travels as a file of the app's own.
config.resolver.assetExts.push('wasm');

// The gallery of components is for development in the browser.
config.resolver.resolveRequest = (context, name, platform) =>
  name === './GalleryEntry' && !context.dev
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
