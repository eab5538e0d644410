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

// What the first load would carry without ever showing it, 18 KB gzipped: the browser's `Animated` brings every
// kind of list along, and our pagers have bars of their own.
const neverShown = {
  'react-native-web': ['./components/AnimatedFlatList', './components/AnimatedSectionList'],
  'react-native-tab-view': ['./TabBar.js', './TabBarIndicator.js', './TabBarItem.js'],
};
const isNeverShown = (name, origin) =>
  Object.entries(neverShown).some(
    ([folder, names]) => names.includes(name) && origin.includes(`/${folder}/`),
  );

// Headers ask a library of 8 KB for nothing but a colour's opacity.
const ownColor = require.resolve('./scripts/build/color.js');

// The gallery of components is for development, and for builds made with GALLERY=1 to look at it.
const isGallery = (name, isDevelopment) =>
  name === './GalleryEntry' && !isDevelopment && process.env.GALLERY !== '1';

config.resolver.resolveRequest = (context, name, platform) => {
  const isWeb = platform === 'web';
  const origin = context.originModulePath.replaceAll('\\', '/');
  if (isGallery(name, context.dev) || (isWeb && isNeverShown(name, origin))) return { type: 'empty' };
  if (isWeb && name === 'color') return { type: 'sourceFile', filePath: ownColor };
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
