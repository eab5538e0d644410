import type { ExpectedTimes } from '../match/productSetSummary';
import { type GoalKey, skinGoals } from '../skin/skinGoals';
import type { Translate } from '../translate';

export interface EffectEntry {
  effect: string;
  weeks: number;
  ingredients: string[];
}

const wholeWeeks = (weeks: number) => (weeks === 0 ? 0 : Math.max(Math.ceil(weeks), 1));

/** When each effect of a set of products shows, soonest first; the slowest ingredient sets an effect's time. */
export function processExpectationTimeEffectsData(expectation_time: readonly ExpectedTimes[]): EffectEntry[] {
  const entries = new Map<string, EffectEntry>();
  for (const times of expectation_time) {
    for (const [ingredient, effects] of Object.entries(times)) {
      for (const [effect, weeks] of Object.entries(effects)) {
        if (!Number.isFinite(weeks)) continue;
        const entry = entries.get(effect) ?? { effect, weeks: 0, ingredients: [] };
        entry.weeks = Math.max(entry.weeks, wholeWeeks(weeks));
        if (!entry.ingredients.includes(ingredient)) entry.ingredients.push(ingredient);
        entries.set(effect, entry);
      }
    }
  }
  return [...entries.values()].sort((one, other) => one.weeks - other.weeks);
}

export interface EffectChart {
  data: { x: number; y: number; x_label: string; y_label: string }[];
  xAxisLabels: string[];
  yAxisLabels: string[];
}

/** Points of a chart with a row for each effect. Effects that show at once get a place of their own before week 1. */
export function transformExpectedTimeDataForChart(
  effects: readonly EffectEntry[],
  t: Translate,
): EffectChart {
  const drawn = (Array.isArray(effects) ? effects : []).filter(
    ({ effect, weeks }) => effect && Number.isFinite(weeks),
  );
  const rows = [...new Set(drawn.map(({ effect }) => effect))];
  const weekOf = ({ weeks }: EffectEntry) => wholeWeeks(weeks) || 0.4;
  const name = (effect: string) =>
    Object.hasOwn(skinGoals, effect) ? t(skinGoals[effect as GoalKey].goal_short) : 'Unknown';
  return {
    data: drawn.map((entry) => ({
      x: weekOf(entry),
      y: rows.indexOf(entry.effect),
      x_label: `W${weekOf(entry)}`,
      y_label: name(entry.effect),
    })),
    xAxisLabels: [...new Set(drawn.map(weekOf))].sort((one, other) => one - other).map((week) => `W${week}`),
    yAxisLabels: rows.map(name),
  };
}
