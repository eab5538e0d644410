import type { Translate } from '@/language/t';

import { routineSteps } from '../routine-steps/routineSteps';
import type { ProductUsageGuide } from './usageGuide';

interface SectionLook {
  title: string;
  /** The short answer to the section's question. */
  value: string;
  emoji: string;
  /** The section's key in a list. */
  keyword: string;
}

/** One question about using a product, with its answer. */
export type UsageSection = SectionLook &
  (
    | { key: 'whenToUse' | 'frequency' | 'afterApplication' | 'howToApply'; content: string }
    | { key: 'results'; content: ProductUsageGuide['results'] }
    /** The category of the routine step. */
    | { key: 'routinePlacement'; content: string }
  );

const guideText = 'productUsageGuide';

function whenToUseSection({ timeOfDay }: ProductUsageGuide, t: Translate): UsageSection {
  const { morning, evening, recommendation } = timeOfDay;
  const title = t(`${guideText}.whenToUse`);
  const [am, pm] = [t('controls.dayHalves.am'), t('controls.dayHalves.pm')];
  return {
    key: 'whenToUse',
    title,
    value: morning && evening ? `${am}/${pm}` : morning ? am : pm,
    emoji: morning ? '☀️' : '🌙',
    content: recommendation,
    keyword: title,
  };
}

function frequencySection({ frequency }: ProductUsageGuide, t: Translate): UsageSection {
  const { timesPerWeek, recommendation } = frequency;
  const title = t(`${guideText}.frequency`);
  const isDaily = timesPerWeek !== null && timesPerWeek % 7 === 0;
  const look = { key: 'frequency', title, emoji: isDaily ? '🔁' : '🗓️', keyword: title } as const;
  // "Once every 3 days" can't be said in times a week, so the advice itself is the short answer.
  if (timesPerWeek === null) return { ...look, value: recommendation, content: '' };
  const unit = t(`routineGoals.comments.application.${isDaily ? 'day' : 'week'}`);
  const times = isDaily ? timesPerWeek / 7 : timesPerWeek;
  return { ...look, value: `${times}x ${unit}`, content: recommendation };
}

function afterApplicationSection({ application }: ProductUsageGuide, t: Translate): UsageSection[] {
  const { isWashOff, waitingTime, waitingTimeText } = application;
  if (isWashOff || waitingTime < 0) return [];
  return [
    {
      key: 'afterApplication',
      title: t(`${guideText}.afterApplication`),
      value: `${waitingTime} min`,
      emoji: '⏱️',
      content: waitingTimeText,
      keyword: t(`${guideText}.waitTime`),
    },
  ];
}

function resultsSection({ results }: ProductUsageGuide, t: Translate): UsageSection {
  const title = t(`${guideText}.results`);
  const { maxTimeInWeeks } = results;
  return {
    key: 'results',
    title,
    value: maxTimeInWeeks ? timeText(maxTimeInWeeks, t) : t(`${guideText}.varies`),
    emoji: '⏳',
    content: results,
    keyword: title,
  };
}

function routinePlacementSection({ routine }: ProductUsageGuide, t: Translate): UsageSection[] {
  const { currentCategory } = routine;
  if (!currentCategory) return [];
  const title = t(`${guideText}.routinePlacement`);
  return [
    {
      key: 'routinePlacement',
      title,
      value: t('builder.steps.step', { step: t(`builder.steps.${currentCategory}`) }),
      emoji: routineSteps.find(({ category }) => category === currentCategory)?.emoji ?? '🐾',
      content: currentCategory,
      keyword: title,
    },
  ];
}

function howToApplySection({ application, routine }: ProductUsageGuide, t: Translate): UsageSection {
  const { amountKey, amountEmoji, steps } = application;
  const title = t(`${guideText}.howToApply`);
  const amount = amountKey ? t(amountKey) : title;
  const look = { key: 'howToApply', title, emoji: amountEmoji, keyword: amount } as const;
  // No amount for products outside the steps of a routine, such as shower gel: that is for the packaging to say.
  if (!routine.currentCategory || !amountKey) return { ...look, value: steps, content: '' };
  return { ...look, value: amount, content: steps };
}

/** A usage guide as questions and answers, in the order in which they are asked. */
export const usageSections = (guide: ProductUsageGuide, t: Translate): UsageSection[] => [
  whenToUseSection(guide, t),
  frequencySection(guide, t),
  ...afterApplicationSection(guide, t),
  resultsSection(guide, t),
  ...routinePlacementSection(guide, t),
  howToApplySection(guide, t),
];

function timeText(weeks: number, t: Translate): string {
  if (weeks < 1) return t(`${guideText}.within_days`);
  const n = Math.round(weeks);
  return n === 1 ? t(`${guideText}.in_about_a_week`) : t(`${guideText}.in_about_weeks`, { n });
}

/** When to expect which results, as one paragraph. */
export function resultsTimeframe(results: ProductUsageGuide['results'], t: Translate): string {
  const { is_sunscreen, fastestResult, longestResult, minTimeInWeeks: min, maxTimeInWeeks: max } = results;
  const nameOf = (result: typeof fastestResult) => result && t(`routineGoals.${result.goal}.goal_short`);
  const fastest = nameOf(fastestResult);
  const longest = nameOf(longestResult);
  const sentence = () => {
    if (min === null && max === null) return t(`${guideText}.noTimeframeData`);
    if (min === null) {
      const time = timeText(max!, t);
      return longest
        ? t(`${guideText}.maxResultsWithGoal`, { goal: longest, time })
        : t(`${guideText}.maxResultsNoGoal`, { time });
    }
    const time = timeText(min, t);
    if (max === null) {
      return fastest
        ? t(`${guideText}.minResultsWithGoal`, { goal: fastest, time })
        : t(`${guideText}.minResultsNoGoal`, { time });
    }
    if (min === max) {
      return fastest
        ? t(`${guideText}.fastestResults`, { goal: fastest, time })
        : t(`${guideText}.fastestNoGoal`, { time });
    }
    const times = { firstTime: time, secondTime: timeText(max, t) };
    return fastest && longest
      ? t(`${guideText}.minMaxResultsWithGoals`, { firstGoal: fastest, secondGoal: longest, ...times })
      : t(`${guideText}.minMaxResultsNoGoals`, times);
  };
  const sunscreen = is_sunscreen ? t('routineGoals.comments.expected_results_sunscreen') : '';
  return sunscreen + sentence();
}
