import { createHash } from 'node:crypto';
import { cpSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, extname, join, resolve } from 'node:path';

import { transformAsync } from '@babel/core';
import { rolldown } from 'rolldown';

import { contentPolicy } from './contentPolicy.mjs';

/**
 * Chunks for code that several lazily loaded parts share: one for each of these entries, and one more for all the
 * rest. So nobody waits at the start for code of a later screen.
 */
const openings = {
  services: ['src/app-shell/start-up/startServices.ts'],
  account: ['src/platform/cloud/authSdk.ts'],
  home: [
    'src/app-shell/navigation/MainStack.tsx',
    'src/home-profile/screens/HomeScreen.tsx',
    'src/assets/icons/laterIcons.ts',
    'src/assets/icons/filledIcons.ts',
  ],
};

// Modules replaced by empty ones, 20 KB gzipped of the first load: `Animated` imports every kind of list, tab-view a
// bar, headers a search field and pictures thumbhashes, none of which the app uses.
const neverShown = {
  'react-native-web': ['./components/AnimatedFlatList', './components/AnimatedSectionList'],
  'react-native-tab-view': ['./TabBar.js', './TabBarIndicator.js', './TabBarItem.js'],
  '@react-navigation/elements': ['./HeaderSearchBar.js'],
  'expo-image': ['../utils/thumbhash/thumbhash'],
};
const isNeverShown = (name, origin) =>
  Object.entries(neverShown).some(([owner, names]) => names.includes(name) && origin.includes(`/${owner}/`));

const nothing = '\0nothing';

const leaveOut = (withGallery) => ({
  name: 'leave out',
  resolveId: {
    filter: { id: /^\.\.?\// },
    handler(name, importer) {
      if (name === './web/useSourceSelection') return resolve('scripts/build/onlySource.js');
      const origin = importer?.replaceAll('\\', '/') ?? '';
      if ((name === './GalleryEntry' && !withGallery) || isNeverShown(name, origin)) return nothing;
      return undefined;
    },
  },
  load: { filter: { id: /^\0nothing$/ }, handler: () => 'module.exports = {};' },
});

/** Pictures, fonts and WebAssembly: importing such a file gives its URL. */
const files = {
  name: 'files',
  load: {
    filter: { id: /\.(png|svg|ttf|wasm)$/ },
    handler(path) {
      const source = readFileSync(path);
      const kind = extname(path);
      const hash = createHash('md5').update(source).digest('hex').slice(0, 20);
      const fileName = `assets/${basename(path, kind)}.${hash}${kind}`;
      this.emitFile({ type: 'asset', fileName, source });
      return { code: `module.exports = '/${fileName}';`, moduleType: 'js' };
    },
  },
};

/** Text tables as `JSON.parse('…')`: browsers parse that faster than an object literal. */
const texts = {
  name: 'texts',
  load: {
    filter: { id: /[\\/]ui-texts[\\/]\w+\.json$/ },
    handler(path) {
      const table = JSON.stringify(JSON.parse(readFileSync(path, 'utf8')));
      return { code: `export default JSON.parse(${JSON.stringify(table)});`, moduleType: 'js' };
    },
  },
};

const imports = /^import\s+\{([^}]*)\}\s*from\s*['"]react-native['"]/gm;

/**
 * Rewrites `import { View } from 'react-native'` to imports of single files: the package's index can't be
 * tree-shaken.
 */
function importParts() {
  const parts = new Set(readdirSync('node_modules/react-native-web/dist/exports'));
  const importEach = (whole, names) => {
    const lines = names.split(',').map((written) => {
      const [name, alias = name] = written.trim().split(/\s+as\s+/);
      if (parts.has(name)) return `import ${alias} from 'react-native-web/dist/exports/${name}';`;
      return name && `import { ${written} } from 'react-native';`;
    });
    return lines.join(' ');
  };
  return {
    name: 'import parts',
    transform: { filter: { code: imports }, handler: (code) => code.replace(imports, importEach) },
  };
}

/** Reanimated's Babel plugin collects the values that each worklet uses. */
const animations = {
  name: 'animations',
  // Outside "production", the plugin writes the file's absolute path into every worklet. Set for this plugin alone.
  buildStart() {
    process.env.BABEL_ENV = 'production';
  },
  buildEnd() {
    delete process.env.BABEL_ENV;
  },
  transform: {
    filter: {
      id: { exclude: /[\\/]react-native-(reanimated|worklets)[\\/]/ },
      code: /\bworklet\b|useAnimated(Props|Reaction|Style)|useDerivedValue/,
    },
    async handler(code, path) {
      const result = await transformAsync(code, {
        filename: path,
        configFile: false,
        babelrc: false,
        parserOpts: { plugins: ['jsx', 'typescript'] },
        plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
      });
      return result.code;
    },
  },
};

/**
 * Turns React's CommonJS exports into ES exports, so that its functions are called directly and not through an
 * object.
 */
const react = {
  name: 'react',
  resolveId: {
    filter: { id: /^react(\/jsx-runtime)?$/ },
    handler: (name, importer) => (importer?.startsWith('\0') ? undefined : `\0${name}`),
  },
  load: {
    filter: { id: /^\0react/ },
    handler(id) {
      const name = id.slice(1);
      const parts = Object.keys(createRequire(import.meta.url)(name));
      return `import whole from '${name}'; export default whole; export const { ${parts.join(', ')} } = whole;`;
    },
  },
};

/**
 * Makes `StyleSheet.create` of react-native-web lazy: it writes CSS rules for every style at import, and the first
 * screen uses few of them.
 */
const styles = {
  name: 'styles',
  transform: {
    filter: { id: /react-native-web[\\/]dist[\\/]exports[\\/]StyleSheet[\\/]index\.js$/ },
    handler: (code) =>
      [
        ['compiledStyles = compileAndInsertAtomic(styleObj);', "compiledStyles = 'undrawn';"],
        [
          'var compiledStyle = staticStyleMap.get(style);',
          `var compiledStyle = staticStyleMap.get(style);
          if (compiledStyle === 'undrawn') {
            compiledStyle = compileAndInsertAtomic(style);
            staticStyleMap.set(style, compiledStyle);
          }`,
        ],
      ].reduce(replaceOnce, code),
  },
};

/** Fails the build when the text isn't found, as after an upgrade of the package. */
function replaceOnce(code, [known, better]) {
  if (code.split(known).length !== 2) throw new Error(`Not found once: ${known}`);
  return code.replace(known, better);
}

function neededBy(starts, graph) {
  const needed = new Set(starts.map((path) => resolve(path)));
  for (const path of needed)
    for (const each of graph.getModuleInfo(path)?.importedIds ?? []) needed.add(each);
  return needed;
}

function sharedCode() {
  let needs;
  return {
    minShareCount: 2,
    debugName: 'shared code',
    name(path, graph) {
      needs ??= Object.entries(openings).map(([name, starts]) => [name, neededBy(starts, graph)]);
      const [name] = needs.find(([, needed]) => needed.has(path)) ?? ['later'];
      return name;
    },
  };
}

const settings = () =>
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .map(([name, value]) => [`process.env.${name}`, JSON.stringify(value)]);

/**
 * `shimMissingExports` is there for types, but also hides that two packages no longer fit together, until the app
 * crashes in the browser. Types come from TypeScript files; react-native-sortables looks at run time which version of
 * the gesture handler it has.
 */
function failOnMissingExport(_level, { code, message }) {
  const isFine = /\.tsx?"\.\s*$|"useManualGesture"/.test(message);
  if (code === 'SHIMMED_EXPORT' && !isFine) throw new Error(message);
}

/** Puts the browser app with all its files into a folder. */
export async function bundle(target, { withGallery }) {
  const app = await rolldown({
    input: 'index.ts',
    platform: 'browser',
    tsconfig: true,
    resolve: {
      alias: {
        'react-native': 'react-native-web',
        // FlashList's sources, because its compiled form imports all of React Native.
        '@shopify/flash-list': resolve('node_modules/@shopify/flash-list/src/index.ts'),
      },
      extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
      mainFields: ['browser', 'module', 'main'],
    },
    // Packages for React Native write their elements into .js files.
    moduleTypes: { '.js': 'jsx' },
    // Types that are re-exported by name look like missing values to the bundler.
    shimMissingExports: true,
    transform: {
      define: {
        __DEV__: 'false',
        global: 'globalThis',
        'process.env.NODE_ENV': '"production"',
        'process.env.EXPO_OS': '"web"',
        ...Object.fromEntries(settings()),
        'process.env': '({})',
      },
    },
    // expo-modules-core claims to be free of side effects, but one of its imports has one.
    treeshake: {
      moduleSideEffects: [{ test: /ensureNativeModulesAreInstalled/, sideEffects: true }],
    },
    plugins: [react, leaveOut(withGallery), files, texts, animations, importParts(), styles],
    onLog: failOnMissingExport,
  });
  const { output } = await app.write({
    dir: target,
    minify: true,
    comments: false,
    hashCharacters: 'hex',
    entryFileNames: 'js/[name]-[hash:20].js',
    chunkFileNames: 'js/[name]-[hash:20].js',
    // Modules start when they are first asked for, in the order in which they import each other.
    strictExecutionOrder: true,
    codeSplitting: {
      includeDependenciesRecursively: false,
      groups: [{ name: 'first', tags: ['$initial'] }, sharedCode()],
    },
  });
  await app.close();
  cpSync('public', target, { recursive: true });
  writePage(target, output);
}

function writePage(target, output) {
  const { fileName } = output.find(({ isEntry }) => isEntry);
  const atOnce = new Set([fileName]);
  for (const each of atOnce)
    output.find((file) => file.fileName === each).imports.forEach((path) => atOnce.add(path));
  atOnce.delete(fileName);
  const scripts = [
    ...Array.from(atOnce, (path) => `<link rel="modulepreload" href="/${path}" />`),
    `<script type="module" src="/${fileName}"></script>`,
  ];
  const { name, web } = JSON.parse(readFileSync('app.json', 'utf8')).expo;
  const page = readFileSync('public/index.html', 'utf8')
    .replace('%LANG_ISO_CODE%', web.lang)
    .replace('%WEB_TITLE%', name)
    .replace('</head>', `  ${scripts.join('\n    ')}\n  </head>`);
  writeFileSync(join(target, 'index.html'), page);
  const returnPage = readFileSync('public/google-return.html', 'utf8');
  writeFileSync(join(target, '.content-policy'), contentPolicy([page, returnPage]));
}
