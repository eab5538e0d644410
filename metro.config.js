const { getDefaultConfig } = require('expo/metro-config');

const { writeFirstTexts } = require('./scripts/build/writeFirstTexts.mjs');

// Generates the texts of the first load: on a fresh clone, Expo's commands for phones come before any other build.
writeFirstTexts();

const config = getDefaultConfig(__dirname);

// The local server, its data and the built app are no sources of the app.
const root = __dirname.replace(/[/\\^$*+?.()|[\]{}]/g, '\\$&');
config.resolver.blockList = [new RegExp(`^${root}/(data|dist|e2e|local-server)/.*`)];

// Babel writes EXPO_PUBLIC_… variables into the code, so they are a part of the cache key.
const buildSettings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = `${config.cacheVersion}${JSON.stringify(buildSettings.sort())}`;

// The barcode reader's WebAssembly is bundled as an asset.
config.resolver.assetExts.push('wasm');

// The gallery of components is for development in the browser.
config.resolver.resolveRequest = (context, name, platform) =>
  name === './GalleryEntry' && !context.dev
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
