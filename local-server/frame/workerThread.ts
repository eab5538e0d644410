import { parentPort, Worker } from 'node:worker_threads';

import { HttpError } from './service';

interface Outcome {
  result?: unknown;
  error?: string;
}

export interface WorkerThread<Task, Result> {
  /**
   * Rejects with an `HttpError` 429 at once when too many tasks are waiting already. A task is made when its turn has
   * come: ten decoded photos at a time would fill the memory.
   */
  run(makeTask: () => Task | Promise<Task>): Promise<Result>;
}

export interface WorkerLimits {
  /** The task at work counts too. */
  mostWaiting: number;
  /** A task that takes longer is given up. */
  mostSeconds: number;
}

const idleMilliseconds = 120_000;

const open = new Set<Worker>();

/** Called when the server is closed; a later task would start its thread anew. */
export async function endWorkerThreads(): Promise<void> {
  await Promise.all([...open].map((worker) => worker.terminate()));
}

/**
 * Work that would keep the server from everybody else, one task after the other. The file calls `workOnTasks`; its
 * thread is started by the first task, and doesn't keep the process from ending.
 */
export function openWorkerThread<Task, Result>(
  file: string,
  { mostWaiting, mostSeconds }: WorkerLimits = { mostWaiting: 6, mostSeconds: 20 },
): WorkerThread<Task, Result> {
  let thread: Worker | undefined;
  let finish: (outcome: Outcome) => void = () => undefined;
  let idle: NodeJS.Timeout | undefined;
  let waiting = 0;
  let last: Promise<unknown> = Promise.resolve();

  function start(): Worker {
    // The thread must learn to read TypeScript before it meets the file.
    const program = [require.resolve('tsx/cjs'), file].map((path) => `require(${JSON.stringify(path)});`);
    const worker = new Worker(program.join(''), { eval: true, execArgv: [] });
    worker.on('message', (outcome: Outcome) => finish(outcome));
    worker.on('error', (error) => finish({ error: error.stack }));
    open.add(worker);
    worker.on('exit', () => {
      open.delete(worker);
      if (thread !== worker) return;
      thread = undefined;
      finish({ error: `The task was given up after ${mostSeconds} seconds` });
    });
    worker.unref();
    return worker;
  }

  async function work(task: Task): Promise<Result> {
    clearTimeout(idle);
    const worker = (thread ??= start());
    const impatience = setTimeout(() => void worker.terminate(), mostSeconds * 1000);
    const { result, error } = await new Promise<Outcome>((resolve) => {
      finish = resolve;
      worker.postMessage(task);
    });
    clearTimeout(impatience);
    // What it has loaded takes hundreds of megabytes.
    idle = setTimeout(() => {
      thread = undefined;
      void worker.terminate();
    }, idleMilliseconds).unref();
    if (error !== undefined) throw new Error(error);
    return result as Result;
  }

  return {
    async run(makeTask) {
      if (waiting >= mostWaiting) throw new HttpError(429, 'Too many others are waiting already');
      waiting += 1;
      const result = last
        .then(makeTask)
        .then(work)
        .finally(() => (waiting -= 1));
      last = result.catch(() => undefined);
      return result;
    },
  };
}

/** The other side, called once by the file that a thread runs. */
export function workOnTasks<Task, Result>(work: (task: Task) => Result | Promise<Result>): void {
  parentPort?.on('message', async (task: Task) => {
    const outcome: Outcome = await Promise.resolve(task)
      .then(work)
      .then(
        (result) => ({ result }),
        (error: Error) => ({ error: error.stack ?? String(error) }),
      );
    parentPort?.postMessage(outcome);
  });
}
