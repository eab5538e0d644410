const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');

/**
 * Metro puts all code that two lazily loaded parts share into one file and lets the page load that at once: the
 * first screen would pay for every screen behind it. Here the file comes along with the first part that uses
 * it. An `import()` then names two files; src/app-shell/start-up/loadBundles.ts loads both.
 */
const sharedName = '/__common.js';
const sharedChunks = new WeakMap();

function sharedChunkOf(chunksByPath) {
  if (!sharedChunks.has(chunksByPath)) {
    const shared = [...new Set(chunksByPath.values())].find(({ name }) => name === sharedName);
    // The page names the scripts that are not async.
    if (shared) shared.isAsync = true;
    sharedChunks.set(chunksByPath, shared);
  }
  return sharedChunks.get(chunksByPath);
}

const importsOf = (chunk, isLazy) =>
  [...chunk.deps].flatMap(({ dependencies }) =>
    [...dependencies.values()].filter(
      ({ absolutePath, data }) => absolutePath && Boolean(data.data.asyncType) === isLazy,
    ),
  );

const uses = (chunk, shared, chunksByPath) =>
  chunk !== shared &&
  importsOf(chunk, false).some(({ absolutePath }) => chunksByPath.get(absolutePath) === shared);

const { getAsyncChunkTargets, getComputedPathsForAsyncDependencies } = Chunk.prototype;
if (!getAsyncChunkTargets || !getComputedPathsForAsyncDependencies) {
  throw new Error(
    'This version of Expo names its bundles in another way: scripts/build/sharedChunk.js has to follow.',
  );
}

// A file's name holds a hash of all files that it may load.
Chunk.prototype.getAsyncChunkTargets = function (chunksByPath) {
  const shared = sharedChunkOf(chunksByPath);
  const targets = getAsyncChunkTargets.call(this, chunksByPath);
  if (shared && [...targets].some((target) => uses(target, shared, chunksByPath))) targets.add(shared);
  return targets;
};

Chunk.prototype.getComputedPathsForAsyncDependencies = function (chunksByPath, filenames) {
  const paths = getComputedPathsForAsyncDependencies.call(this, chunksByPath, filenames);
  const shared = sharedChunkOf(chunksByPath);
  if (!paths || !shared) return paths;
  for (const { absolutePath } of importsOf(this, true)) {
    const target = chunksByPath.get(absolutePath);
    if (target && uses(target, shared, chunksByPath)) {
      paths[absolutePath] = [`/${filenames.get(shared)}`, paths[absolutePath]];
    }
  }
  return paths;
};
