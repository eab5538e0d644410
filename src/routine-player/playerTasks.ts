import type { Translate } from '@/language/t';
import type { DayProductEntry } from '@/routine-core/store/routineProduct';

/** Time that a product needs before the next one. */
export interface WaitTask {
  id: `waitTime${number}`;
  is_wait_time: true;
  name: string;
  image?: string | null;
  duration: number;
}

/** One step of the player; `used` says that it was done before or elsewhere. */
export type PlayerTask = DayProductEntry | WaitTask;

export const isWait = (task: PlayerTask): task is WaitTask => 'is_wait_time' in task;

export function waitText(milliseconds: number, t: Translate): string {
  const minutes = Math.floor(milliseconds / 60_000);
  const seconds = Math.floor((milliseconds % 60_000) / 1000);
  const rest = seconds > 0 ? String(seconds).padStart(2, '0') : '';
  return `${t('routinePlayer.waitBeforeNextStep')}: ${minutes > 0 ? `${minutes}min ${rest}` : `${seconds}s`}`;
}

/**
 * The products of a half of a day, each followed by its wait. There is none after the last product, nor after one that
 * was used before or elsewhere, unless the player shows just that wait.
 */
export const buildTasks = (
  products: readonly DayProductEntry[],
  t: Translate,
  shown?: PlayerTask['id'],
): PlayerTask[] =>
  products.flatMap((product, place): PlayerTask[] => {
    const { wait_time, used, image } = product;
    const id = `waitTime${product.id}` as const;
    if (!wait_time || (used && id !== shown) || place === products.length - 1) return [product];
    const name = waitText(wait_time, t);
    return [product, { id, is_wait_time: true, name, image, duration: wait_time }];
  });

/** The first task from a place on that is still to do; -1 without one. */
export const nextOpenIndex = (tasks: readonly PlayerTask[], from = 0): number =>
  tasks.findIndex((task, index) => index >= from && (isWait(task) || !task.used));

const usualRun = 30_000;

/** How long a task takes, in milliseconds. */
export function runLength(duration: unknown): number {
  const length = Number(duration);
  return Number.isFinite(length) && length > 0 ? length : usualRun;
}

/** A time such as "1:05", or "45s" below a minute. */
export function timeText(seconds: number): string {
  const minutes = Math.floor((seconds % 3600) / 60);
  return minutes > 0 ? `${minutes}:${String(seconds % 60).padStart(2, '0')}` : `${seconds % 60}s`;
}
