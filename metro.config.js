const { getDefaultConfig } = require('expo/metro-config');

require('./scripts/build/sharedChunk');

const config = getDefaultConfig(__dirname);

// The local server, its data and the built app are no sources of the app.
const root = __dirname.replace(/[/\\^$*+?.()|[\]{}]/g, '\\$&');
config.resolver.blockList = [new RegExp(`^${root}/(data|dist|e2e|local-server)/.*`)];

// Settings are written into the code while it is translated: another setting must not meet what was kept of it.
const buildSettings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = `${config.cacheVersion}${JSON.stringify(buildSettings.sort())}`;

// The barcode reader's machine code travels as a file of the app's own.
config.resolver.assetExts.push('wasm');

// The browser's `Animated` brings every kind of list along, 15 KB gzipped of the first load. Only the pager's
// built-in bar would need an animated one, and our pagers have bars of their own.
const animatedLists = ['./components/AnimatedFlatList', './components/AnimatedSectionList'];

// The gallery of components is for development, and for builds made with GALLERY=1 to look at it.
const isLeftOut = (name, platform, isDevelopment) =>
  (platform === 'web' && animatedLists.includes(name)) ||
  (name === './GalleryEntry' && !isDevelopment && process.env.GALLERY !== '1');

config.resolver.resolveRequest = (context, name, platform) =>
  isLeftOut(name, platform, context.dev)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
