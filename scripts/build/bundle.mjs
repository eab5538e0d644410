import { createHash } from 'node:crypto';
import { cpSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, extname, join, resolve } from 'node:path';

import { transformAsync } from '@babel/core';
import { rolldown } from 'rolldown';

import { contentPolicy } from './contentPolicy.mjs';

/**
 * Code that several lazily loaded parts share comes in one file for each of these, and all the rest in one more:
 * whoever opens the app waits for nothing that only a later screen needs.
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

// What the first load would carry without ever showing it, 18 KB gzipped: the browser's `Animated` brings every
// kind of list along, and our pagers have bars of their own.
const neverShown = {
  'react-native-web': ['./components/AnimatedFlatList', './components/AnimatedSectionList'],
  'react-native-tab-view': ['./TabBar.js', './TabBarIndicator.js', './TabBarItem.js'],
};
const isNeverShown = (name, origin) =>
  Object.entries(neverShown).some(([owner, names]) => names.includes(name) && origin.includes(`/${owner}/`));

const nothing = '\0nothing';

const leaveOut = (withGallery) => ({
  name: 'leave out',
  resolveId: {
    filter: { id: /^\.\// },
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

/** Browsers read a long table sooner as data than as code. */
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

/** Every part of React Native from its own file: the list of all parts would bring them all into the first load. */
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

/** Animations follow the values that their functions use: this is what tells them which these are. */
const animations = {
  name: 'animations',
  // Otherwise each of these functions tells where it stands on this machine. Nobody else is to find it set.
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
 * React comes as one object of functions. Taken apart once, in place of once in every file that imports it, each of
 * its functions is called directly.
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
 * React Native for the browser writes the rules of every style as soon as its file is loaded, and a start shows few of
 * them: here a style gets its rules when something is first drawn with it.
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

/** A new version of a package may read differently: that is to stop the build. */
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
        // Its compiled form asks for React Native as a whole.
        '@shopify/flash-list': resolve('node_modules/@shopify/flash-list/src/index.ts'),
      },
      extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
      mainFields: ['browser', 'module', 'main'],
    },
    // Packages for React Native write their elements into .js files.
    moduleTypes: { '.js': 'jsx' },
    // Types that a package exports again by name can't be told from values.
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
    // Says that it has no effect, but its import has.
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
