import { inSentence } from '@/language/texts';

import type { KnownIngredientsData as Usage } from './ingredientUsage';
import {
  applicationAdvice,
  findRoutineStepAndDataIndex,
  isMakeUp,
  isSunCare,
  isUnlikeStep,
  subGroupToSubStepMap,
} from '../routine-steps/routineStepOfProduct';
import { bestInTheMorning, halfOfDay, timesBorne } from '../routine-steps/halfOfDay';
import { type RoutineSubStep, washOffSteps } from '../routine-steps/routineSteps';
import { usualTimesPerWeek, usualUse } from '../routine-steps/usualUse';
import type { Translate } from '../translate';

export interface ExpectedResult {
  goal: string;
  timeInWeeks: number;
}

/** How to use one product, in the app's current language. */
export interface ProductUsageGuide {
  timeOfDay: { morning: boolean; evening: boolean; recommendation: string };
  /** How often to use the product. `timesPerWeek` is null when that is "every few days" or "as needed". */
  frequency: { timesPerWeek: number | null; recommendation: string };
  application: {
    /** How many minutes to wait before the next step. */
    waitingTime: number;
    waitingTimeText: string;
    steps: string;
    isWashOff: boolean;
    /** The text key of the amount; null when the user has to look at the packaging. */
    amountKey: string | null;
    amountEmoji: string;
  };
  results: {
    is_sunscreen: boolean;
    fastestResult: ExpectedResult | null;
    longestResult: ExpectedResult | null;
    minTimeInWeeks: number | null;
    maxTimeInWeeks: number | null;
  };
  /** The category of the routine step, empty when the product has none. */
  routine: { currentCategory: string };
}

export interface UsageGuideOptions {
  sub_group?: string | null;
  /** The effects that the results are about; with an empty list, all of them. */
  must_have_goals_satisfaction?: readonly string[] | null;
}

type Frequency = ProductUsageGuide['frequency'];

const comments = 'routineGoals.comments';

const adviceOfHalf = { am: 'sunscreen', pm: 'sleeping_mask' } as const;

function timeOfDay(
  usage: Usage,
  sub_group: string | undefined,
  t: Translate,
): ProductUsageGuide['timeOfDay'] {
  const half = halfOfDay(sub_group, usage);
  const suits = { morning: half !== 'pm', evening: half !== 'am' };
  const advise = (advice: string, comment?: string) => ({
    ...suits,
    recommendation: t(`${comments}.${advice}`, { comment }),
  });
  const strongest = usage.highestAmNumberData?.[0];
  if (isMakeUp(sub_group)) return advise('application.am');
  if (isSunCare(sub_group)) return advise(strongest ? 'am_comment.am_only' : 'application.sunscreen');
  // Products that are always for the evening, such as night creams, need no advice about sunlight.
  const isNeverForMornings = halfOfDay(sub_group, null) === 'pm';
  if (!strongest || (strongest.am_number < 2 && isNeverForMornings))
    return advise(`application.${half ? adviceOfHalf[half] : 'both'}`);

  const { am_number, am_comment } = strongest;
  const comment = t(`${comments}.am_comment.${am_comment}`, { defaultValue: am_comment });
  if (half === 'am')
    return { ...suits, recommendation: `${t(`${comments}.application.sunscreen`)} ${comment}` };
  return advise(`am_comment.${am_number >= 3 ? 'pm_only' : (half ?? 'both')}`, comment);
}

/** How often products of a kind are usually applied; twice a day where nothing is known of it. */
function usualFrequency(
  use: RoutineSubStep | undefined,
  suits: ProductUsageGuide['timeOfDay'],
  t: Translate,
): Frequency {
  if (use?.freq === 'interval' && use.interval && use.interval_unit) {
    const { interval: n, interval_unit } = use;
    const unit = inSentence(t(`builder.${interval_unit}`, { count: n }));
    return {
      timesPerWeek: null,
      recommendation: t(`${comments}.application.interval`, { n, unit, count: n }),
    };
  }
  if (use?.freq === 'as_needed') {
    return { timesPerWeek: null, recommendation: t(`${comments}.application.as_needed`) };
  }
  const { am, pm } = use ?? { am: true, pm: true };
  if (am && pm && suits.morning && suits.evening) {
    const recommendation = use
      ? t(`${comments}.application.am_pm`)
      : t(`${comments}.frequency.daily`, { n: 2 });
    return { timesPerWeek: 14, recommendation };
  }
  const time = am && suits.morning ? 'am' : 'pm';
  return { timesPerWeek: 7, recommendation: t(`${comments}.application.${time}`) };
}

/**
 * The most sensitive ingredient says how often, but never more often than the step itself: an acid may be used three
 * times a week, a clay mask with it may not, and what cleanses or protects from the sun is for every day.
 */
function frequency(
  usage: Usage,
  sub_group: string | undefined,
  suits: ProductUsageGuide['timeOfDay'],
  t: Translate,
): Frequency {
  const use = usualUse(sub_group);
  const usual = usualFrequency(use, suits, t);
  if (isSunCare(sub_group)) return { ...usual, recommendation: t(`${comments}.fallback_daily`) };
  const rarest = usage.lowestFrequencyData?.[0];
  const times = timesBorne(sub_group, usage);
  const most = usual.timesPerWeek ?? (use ? usualTimesPerWeek(use) : 0);
  if (!rarest || times > most) return usual;
  // The ingredient's own words don't fit a cleanser that is used more often, or a product that isn't for the morning.
  const isForMornings = rarest.usage_frequency === bestInTheMorning;
  if (times > rarest.usageFrequencyPerWeek || (isForMornings && !suits.morning)) return usual;
  return {
    timesPerWeek: times || usual.timesPerWeek,
    recommendation: t(`${comments}.frequency.${rarest.usage_frequency}`, {
      defaultValue: rarest.usage_frequency,
    }),
  };
}

function results(usage: Usage, goals: readonly string[]): Omit<ProductUsageGuide['results'], 'is_sunscreen'> {
  const promised = Object.values(usage.expectationTime ?? {})
    .flatMap((effects) => Object.entries(effects))
    .filter(([effect, weeks]) => weeks > 0 && (goals.length === 0 || goals.includes(effect)));
  const soonest = new Map<string, number>();
  for (const [effect, weeks] of promised)
    soonest.set(effect, Math.min(weeks, soonest.get(effect) ?? Infinity));

  const byTime = [...soonest].map(([goal, timeInWeeks]) => ({ goal, timeInWeeks }));
  const pick = (isBetter: (one: number, other: number) => boolean) =>
    byTime.reduce<ExpectedResult | null>(
      (best, result) => (!best || isBetter(result.timeInWeeks, best.timeInWeeks) ? result : best),
      null,
    );
  const weeks = promised.map(([, weeks]) => weeks);
  return {
    fastestResult: pick((one, other) => one < other),
    longestResult: pick((one, other) => one > other),
    minTimeInWeeks: weeks.length ? Math.min(...weeks) : null,
    maxTimeInWeeks: weeks.length ? Math.max(...weeks) : null,
  };
}

const unknownAmount = { amount_key: 'builder.explanation.amounts.drops', amount_emoji: '💧' };

export function generateProductUsageGuide(
  usage: Usage,
  options: UsageGuideOptions,
  t: Translate,
): ProductUsageGuide {
  const sub_group = options.sub_group || undefined;
  const subStep = sub_group && subGroupToSubStepMap[sub_group];
  const waitingTime = usage.highestWaitingTimeData?.[0]?.waitingTimeMinutes || 0;
  const { amount_key = null, amount_emoji = '👉' } = isUnlikeStep(sub_group)
    ? {}
    : (usualUse(sub_group) ?? unknownAmount);
  const when = timeOfDay(usage, sub_group, t);
  return {
    timeOfDay: when,
    frequency: frequency(usage, sub_group, when, t),
    application: {
      waitingTime,
      waitingTimeText:
        waitingTime > 0
          ? t(`${comments}.application.wait_min`, { n: waitingTime, count: waitingTime })
          : t(`${comments}.application.no_waiting`),
      steps: t(applicationAdvice(subStep, sub_group) ?? `${comments}.application.as_directed`),
      isWashOff: !!subStep && washOffSteps.includes(subStep),
      amountKey: amount_key,
      amountEmoji: amount_emoji,
    },
    results: {
      is_sunscreen: subStep === 'sunscreen',
      ...results(usage, options.must_have_goals_satisfaction ?? []),
    },
    routine: { currentCategory: (sub_group && findRoutineStepAndDataIndex(sub_group).step) || '' },
  };
}
