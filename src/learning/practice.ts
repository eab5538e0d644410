import { dateOf, dayOf } from '@/platform/clock/calendarDays';
import type { PhaseLog } from '@/server-access/endpoints/learningLogs';

/** A task of the practice, the weeks after the lessons of a module. */
export interface LogPhase {
  id: number;
  /** The day of the practice on which the task opens, from 1. */
  day: number;
  /** The kind of task: "affirmation" for one that only has to be confirmed. */
  type: string;
  prompt?: string | null;
  action?: PhaseAction | null;
}

export interface PhaseAction {
  /** "navTo" for a task that opens a screen, "watch" for a video. */
  actionType?: string;
  stack?: string;
  screen?: string;
  params?: object | null;
  mux_id?: string | null;
}

/** The day of the practice, from 0; negative before it begins. */
export const daysSince = (start: string, today: string): number => dayOf(today) - dayOf(start);

/** The tasks that are open: each opens on its day and stays open. */
export const openPhases = (phases: readonly LogPhase[], elapsed: number): LogPhase[] =>
  phases.filter(({ day }) => day <= Math.max(elapsed, 0) + 1);

/** The day on which the practice began, worked out from the logs if it was begun on another phone. */
export function startByLogs(phases: readonly LogPhase[], logs: readonly PhaseLog[]): string | undefined {
  const starts = logs.flatMap(({ log_phase_id, log_date, start_date }) => {
    const phase = phases.find(({ id }) => id === log_phase_id);
    const date = log_date ?? start_date;
    return phase && date ? dayOf(date) - phase.day + 1 : [];
  });
  return starts.length > 0 ? dateOf(Math.min(...starts)) : undefined;
}

/** Whether a task is done on another screen. */
export const isDoneElsewhere = ({ type, action }: LogPhase): boolean =>
  type !== 'affirmation' && action?.actionType === 'navTo';

/** The screen on which a task is done; undefined if the app no longer has it. */
export function placeOf({ action }: LogPhase): { stack: string; params: object } | undefined {
  const { stack, screen, params } = action ?? {};
  if (!stack || !screen || screen === 'FeedbackScreen') return undefined;
  return { stack, params: { screen, params: params ?? {} } };
}
