import { dateOf, dayOf } from '@/platform/clock/calendarDays';
import type { PhaseLog } from '@/server-access/endpoints/learningLogs';

/** One task of the weeks in which a module is put into practice. */
export interface LogPhase {
  id: number;
  /** Of the practice, from 1. */
  day: number;
  /** "affirmation", or what is to do. */
  type: string;
  prompt?: string | null;
  action?: PhaseAction | null;
}

export interface PhaseAction {
  /** "navTo" a screen, or "watch" a video. */
  actionType?: string;
  stack?: string;
  screen?: string;
  params?: object | null;
  mux_id?: string | null;
}

/** Full days since the practice began; below 0 before that. */
export const daysSince = (start: string, today: string): number => dayOf(today) - dayOf(start);

/** A new task is there every day. */
export const openPhases = (phases: readonly LogPhase[], elapsed: number): LogPhase[] =>
  phases.filter(({ day }) => day <= Math.max(elapsed, 0) + 1);

/** When the practice began on another phone, as far as the tasks tell that were done there. */
export function startByLogs(phases: readonly LogPhase[], logs: readonly PhaseLog[]): string | undefined {
  const starts = logs.flatMap(({ log_phase_id, log_date, start_date }) => {
    const phase = phases.find(({ id }) => id === log_phase_id);
    const date = log_date ?? start_date;
    return phase && date ? dayOf(date) - phase.day + 1 : [];
  });
  return starts.length > 0 ? dateOf(Math.min(...starts)) : undefined;
}

/** The task is done on another screen. */
export const isDoneElsewhere = ({ type, action }: LogPhase): boolean =>
  type !== 'affirmation' && action?.actionType === 'navTo';

/** The screen of a task that is done elsewhere; missing when the app no longer has it. */
export function placeOf({ action }: LogPhase): { stack: string; params: object } | undefined {
  const { stack, screen, params } = action ?? {};
  if (!stack || !screen || screen === 'FeedbackScreen') return undefined;
  return { stack, params: { screen, params: params ?? {} } };
}
