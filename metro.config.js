const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The local server, its data and the built app are no sources of the app.
const root = __dirname.replace(/[/\\^$*+?.()|[\]{}]/g, '\\$&');
config.resolver.blockList = [new RegExp(`^${root}/(data|dist|e2e|local-server)/.*`)];

// The barcode reader's machine code travels as a file of the app's own.
config.resolver.assetExts.push('wasm');

// The browser's `Animated` brings every kind of list along, 15 KB gzipped of the first load. Only the pager's
// built-in bar would need an animated one, and our pagers have bars of their own.
const animatedLists = ['./components/AnimatedFlatList', './components/AnimatedSectionList'];
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && animatedLists.includes(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
