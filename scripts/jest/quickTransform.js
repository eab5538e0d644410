const { createHash } = require('node:crypto');

const { transformSync, version } = require('esbuild');

/** Transforms with esbuild, five times as fast as Babel. Only tests of phone screens need Babel's plugins. */
const loaders = { ts: 'ts', tsx: 'tsx', js: 'jsx', mjs: 'js', cjs: 'js' };
const settings = {
  format: 'cjs',
  target: 'node20',
  jsx: 'automatic',
  sourcemap: 'inline',
  // Jest runs CommonJS, which has no import() of its own.
  supported: { 'dynamic-import': false },
  define: { 'process.env.EXPO_OS': '"web"', __DEV__: 'true' },
};
const settingsKey = version + JSON.stringify(settings);

module.exports = {
  getCacheKey: (source, file) =>
    createHash('sha1').update(`${settingsKey}\0${file}\0`).update(source).digest('hex'),
  process: (source, file) =>
    transformSync(source, { ...settings, loader: loaders[file.split('.').at(-1)] ?? 'js', sourcefile: file }),
};
