const naming = require('@expo/metro-config/build/serializer/computeChunkFilenames');
const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');

/**
 * Metro puts all code that two lazily loaded parts share into one file and lets the page load that at once: the
 * first screen would pay for every screen behind it. Here it becomes two files, what home needs and the rest, and
 * each comes along with the first part that uses it. An `import()` then names several files;
 * src/app-shell/start-up/loadBundles.ts loads them all.
 */
const home = ['/src/app-shell/navigation/MainStack.tsx', '/src/home-profile/screens/HomeScreen.tsx'];

const { getAsyncChunkTargets, getComputedPathsForAsyncDependencies } = Chunk.prototype;
const { precomputeChunkFilenames } = naming;
if (!getAsyncChunkTargets || !getComputedPathsForAsyncDependencies || !precomputeChunkFilenames) {
  throw new Error(
    'This version of Expo names its bundles in another way: scripts/build/sharedChunk.js has to follow.',
  );
}

const importsOf = (module, isLazy) =>
  [...module.dependencies.values()].filter(
    ({ absolutePath, data }) => absolutePath && Boolean(data.data.asyncType) === isLazy,
  );

/** What home's own files import of the shared code, and what that imports in turn. */
function neededByHome(shared, chunksByPath) {
  const modules = new Map([...shared.deps].map((module) => [module.path, module]));
  const needed = new Set();
  const visit = (module) => {
    for (const { absolutePath } of importsOf(module, false)) {
      const imported = modules.get(absolutePath);
      if (!imported || needed.has(imported)) continue;
      needed.add(imported);
      visit(imported);
    }
  };
  for (const ending of home) {
    const [path, chunk] = [...chunksByPath].find(([each]) => each.endsWith(ending)) ?? [];
    if (!path) throw new Error(`scripts/build/sharedChunk.js looks for ${ending}, which has moved.`);
    const own = modules.get(path);
    if (own) needed.add(own);
    for (const module of own ? [own] : chunk.deps) visit(module);
  }
  return needed;
}

/** What comes later stands on what home has. */
let sharedChunks = [];

function splitShared({ chunks, chunksByPath }) {
  sharedChunks = [];
  const shared = [...chunks].find(({ name }) => name === '/__common.js');
  if (!shared) return;
  const atHome = neededByHome(shared, chunksByPath);
  const others = new Set([...shared.deps].filter((module) => !atHome.has(module)));
  const later = new Chunk('/__later.js', others, shared.graph, shared.options, true, true);
  later.requiredChunks = new Set(shared.requiredChunks);
  shared.deps = atHome;
  // The page names the scripts that are not async.
  shared.isAsync = true;
  for (const { path } of others) if (chunksByPath.get(path) === shared) chunksByPath.set(path, later);
  chunks.add(later);
  sharedChunks = [shared, later];
}

naming.precomputeChunkFilenames = (input) => {
  splitShared(input);
  return precomputeChunkFilenames(input);
};

/** In the order in which they have to be in place. */
function sharedBy(chunk, chunksByPath) {
  const imports = [...chunk.deps].flatMap((module) => importsOf(module, false));
  const used = new Set(imports.map(({ absolutePath }) => chunksByPath.get(absolutePath)));
  used.delete(chunk);
  return sharedChunks.slice(0, sharedChunks.findLastIndex((shared) => used.has(shared)) + 1);
}

// A file's name holds a hash of all files that it may load.
Chunk.prototype.getAsyncChunkTargets = function (chunksByPath) {
  const targets = getAsyncChunkTargets.call(this, chunksByPath);
  for (const target of targets) for (const shared of sharedBy(target, chunksByPath)) targets.add(shared);
  return targets;
};

Chunk.prototype.getComputedPathsForAsyncDependencies = function (chunksByPath, filenames) {
  const paths = getComputedPathsForAsyncDependencies.call(this, chunksByPath, filenames);
  if (!paths) return paths;
  for (const { absolutePath } of [...this.deps].flatMap((module) => importsOf(module, true))) {
    const target = chunksByPath.get(absolutePath);
    const shared = target && paths[absolutePath] ? sharedBy(target, chunksByPath) : [];
    if (shared.length > 0) {
      paths[absolutePath] = [...shared.map((each) => `/${filenames.get(each)}`), paths[absolutePath]];
    }
  }
  return paths;
};
