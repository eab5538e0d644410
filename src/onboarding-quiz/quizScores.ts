import type { Concerns, QuizDimension } from './quizTable';

export interface Circumstances {
  /** Whether the longer list of questions is asked, after which the dimension has to be decided. */
  isLonger: boolean;
  /** The concerns that the answers so far have found or ruled out. */
  concerns: Concerns;
  age: number | null;
}

export interface Score {
  outcome: string;
  concerns?: Concerns;
}

type Answers = readonly (string | number)[];

const inconclusive = 'inconclusive';

function scoreOiliness(answers: Answers, { isLonger, concerns }: Circumstances): Score {
  const count = (letter: string) => answers.filter((answer) => answer === letter).length;
  const [oily, oilyZone, balanced, dry] = [count('A'), count('Ac'), count('B'), count('C')];
  const canBeOily = !concerns.concern_very_dry_skin;
  const outcome = isLonger
    ? canBeOily &&
      (oily >= 4 ||
        (oily === 3 && balanced >= 1) ||
        (oily + oilyZone >= 3 && oily > oilyZone) ||
        (oily === 2 && balanced === 1 && dry === 1 && oilyZone === 1))
      ? 'oily'
      : oilyZone >= 3 || (oily + oilyZone >= 3 && oily <= oilyZone)
        ? 'combination'
        : balanced >= 3 || (balanced === 2 && oily === 1 && dry === 1 && oilyZone === 1)
          ? 'normal'
          : dry >= 4 || (dry === 3 && balanced >= 1)
            ? 'dry'
            : 'combination'
    : canBeOily && (oily >= 3 || (oily === 2 && balanced === 1))
      ? 'oily'
      : oilyZone >= 2
        ? 'combination'
        : balanced >= 3 || (balanced === 2 && dry === 1)
          ? 'normal'
          : dry >= 3 || (dry === 2 && balanced === 1)
            ? 'dry'
            : inconclusive;
  return { outcome };
}

const sumOf = (answers: Answers) => answers.reduce<number>((sum, answer) => sum + Number(answer), 0);

function scoreSensitivity(answers: Answers, { isLonger, concerns }: Circumstances): Score {
  const sum = sumOf(answers);
  const score = (outcome: string, concern_sensitive_skin: boolean) => ({
    outcome,
    concerns: { concern_sensitive_skin },
  });
  if (sum <= 0) return score(concerns.concern_sensitized ? 'sensitive' : 'resistant', false);
  if (sum > 3) return score('very sensitive', true);
  return sum === 1 || isLonger ? score('sensitive', true) : score(inconclusive, false);
}

function scoreElasticity(answers: Answers, { isLonger, age }: Circumstances): Score {
  const sum = sumOf(answers);
  const isOlderThan = (years: number) => (age ?? 0) > years;
  const score = (outcome: string, concern_fine_lines = false, concern_wrinkles = false) => ({
    outcome,
    concerns: { concern_fine_lines, concern_wrinkles },
  });
  if (sum <= 0) return score('elastic');
  if (sum >= 4) return score('not elastic', isOlderThan(20), isOlderThan(30));
  return sum < 3 || isLonger ? score('somewhat elastic', isOlderThan(20)) : score(inconclusive);
}

function scoreAcne(answers: Answers): Score {
  const sum = sumOf(answers);
  const outcome = sum <= 1 ? 'clear' : sum === 2 ? 'occasional breakout' : 'congested';
  return { outcome, concerns: { concern_mild_acne: sum > 1 } };
}

function scoreTone(answers: Answers, { isLonger }: Circumstances): Score {
  const sum = sumOf(answers);
  const outcome = sum >= 2 ? 'uneven tone' : sum <= 0 || isLonger ? 'even tone' : inconclusive;
  return { outcome, concerns: { concern_hyperpigmentation: sum >= 2 } };
}

function scoreTexture(answers: Answers): Score {
  const sum = sumOf(answers);
  const outcome = sum <= 0 ? 'smooth' : sum < 3 ? 'mostly smooth' : 'irregular';
  return { outcome, concerns: { concern_uneven_texture: sum >= 3 } };
}

/** For each dimension of the skin, the function that works out its result from the answers. */
export const scoreDimension: Record<
  QuizDimension,
  (answers: Answers, circumstances: Circumstances) => Score
> = {
  oiliness: scoreOiliness,
  sensitivity: scoreSensitivity,
  elasticity: scoreElasticity,
  acne_proneness: scoreAcne,
  tone: scoreTone,
  texture: scoreTexture,
};
