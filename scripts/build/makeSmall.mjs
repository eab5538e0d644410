import { once } from 'node:events';
import { readFileSync, statSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { isMainThread, Worker, workerData } from 'node:worker_threads';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';

const compressible = /\.(css|html|js|json|svg|ttf|otf|wasm)$/;

/** Precompresses files with gzip and brotli, in worker threads. */
export async function makeSmall(paths) {
  const files = paths
    .filter((path) => compressible.test(path))
    .map((path) => ({ path, size: statSync(path).size }))
    // The largest first, or one processor ends long after the others.
    .sort((one, other) => other.size - one.size)
    .map(({ path }) => path);
  const taken = new Int32Array(new SharedArrayBuffer(4));
  const workers = Array.from(
    { length: Math.min(availableParallelism(), files.length) },
    () => new Worker(new URL(import.meta.url), { workerData: { files, taken } }),
  );
  // `once` also rejects when a worker fails.
  await Promise.all(workers.map((worker) => once(worker, 'exit')));
}

function makeFileSmall(file) {
  const content = readFileSync(file);
  writeFileSync(`${file}.gz`, gzipSync(content, { level: 9 }));
  const quality = { [constants.BROTLI_PARAM_QUALITY]: 10 };
  writeFileSync(`${file}.br`, brotliCompressSync(content, { params: quality }));
}

if (!isMainThread) {
  const { files, taken } = workerData;
  for (let next; (next = files[Atomics.add(taken, 0, 1)]);) makeFileSmall(next);
}
