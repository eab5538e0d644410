import { parentPort, Worker } from 'node:worker_threads';

import { oneAtATime } from './oneAtATime';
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

/** The time limit of a task, only against endless ones: a page full of print takes half a minute on a busy machine. */
const mostMinutes = 3;

const idleMilliseconds = 120_000;

const open = new Set<Worker>();

/** Called when the server closes. A later task would start a new thread. */
export async function endWorkerThreads(): Promise<void> {
  await Promise.all([...open].map((worker) => worker.terminate()));
}

/**
 * A queue for CPU-heavy work, which would block the event loop. The worker file calls `workOnTasks`; its thread
 * starts with the first task, and is unref'd so that the process can end. The task at work counts as waiting too.
 */
export function openWorkerThread<Task, Result>(file: string, mostWaiting = 6): WorkerThread<Task, Result> {
  let thread: Worker | undefined;
  let finish: (outcome: Outcome) => void = () => undefined;
  let idle: NodeJS.Timeout | undefined;
  let waiting = 0;
  const inLine = oneAtATime();

  function start(): Worker {
    // tsx has to be registered in the worker before the TypeScript file is loaded.
    const program = [require.resolve('tsx/cjs'), file].map((path) => `require(${JSON.stringify(path)});`);
    const worker = new Worker(program.join(''), { eval: true, execArgv: [] });
    worker.on('message', (outcome: Outcome) => finish(outcome));
    worker.on('error', (error) => finish({ error: error.stack }));
    open.add(worker);
    worker.on('exit', () => {
      open.delete(worker);
      if (thread !== worker) return;
      thread = undefined;
      finish({ error: `The task was given up after ${mostMinutes} minutes` });
    });
    worker.unref();
    return worker;
  }

  async function work(task: Task): Promise<Result> {
    clearTimeout(idle);
    const worker = (thread ??= start());
    const impatience = setTimeout(() => void worker.terminate(), mostMinutes * 60_000);
    const { result, error } = await new Promise<Outcome>((resolve) => {
      finish = resolve;
      worker.postMessage(task);
    });
    clearTimeout(impatience);
    // An idle worker is ended: its models take hundreds of megabytes.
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
      return inLine(async () => work(await makeTask())).finally(() => (waiting -= 1));
    },
  };
}

/** Makes the worker's thread do its tasks; the worker's file calls it once. */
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
