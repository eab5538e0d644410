import { recalculateDimensionOnConcernChange } from '@/product-knowledge/skin/skinDimensions';
import { categorizeGoals, type GoalKey } from '@/product-knowledge/skin/skinGoals';

import type { FaceAnalysis } from './faceAnalysis';

/** By the names of the profile's fields, or by those of the quiz, which lack the beginning `dimension_`. */
export type DimensionRecord = Readonly<Record<string, string | null | undefined>>;

/** The quiz may end a dimension without an outcome. */
export const knownValue = (value?: string | null) => (value && value !== 'inconclusive' ? value : undefined);

/** The skin type is told apart from the dimensions, though it stands among them. */
export const dimensionsOf = (dimensions: DimensionRecord): string[] =>
  Object.keys(dimensions).filter((key) => key !== 'skinType');

/** A skin as the quiz has found it, or as the user's profile has it. */
export interface SkinProfileData {
  dimensions: DimensionRecord;
  skin_type: string | null;
  concerns: readonly string[];
}

export interface ShownProfile {
  skinType: string | null;
  concerns: readonly string[];
  dimensions: DimensionRecord;
  primaryGoalKeys: readonly GoalKey[];
  supportingGoalKeys: readonly GoalKey[];
  /** Whose word it is: the page says so. */
  source: 'quiz' | 'scan' | 'profile';
  /** The skin type can come from the profile where all else doesn't. */
  skinTypeSource: 'quiz' | 'scan' | 'profile';
  /** The user has set other concerns than the scan has seen. */
  isAdapted: boolean;
}

interface Known {
  user: SkinProfileData;
  /** What the quiz has just found out. */
  quiz?: SkinProfileData;
  scan?: FaceAnalysis;
  /** A new scan, or one of an earlier day: it is shown as it was, whatever the profile says. */
  isScanAlone?: boolean;
  /** The user prefers the own profile to what the scan has seen. */
  prefersProfile: boolean;
}

const hasSame = (some: readonly string[], others: readonly string[]) =>
  some.every((one) => others.includes(one)) && others.every((one) => some.includes(one));

/** Which of the things known of a skin the page shows. */
export function shownProfile({ user, quiz, scan, isScanAlone, prefersProfile }: Known): ShownProfile {
  const isAdapted = scan !== undefined && !hasSame(user.concerns, scan.concerns);
  const { skin_type: skinType, concerns, dimensions, source } = choose();
  const hasFoundType = {
    quiz: Boolean(quiz?.skin_type),
    scan: Boolean(scan?.skinType) && !scan?.isTypeFromProfile,
    profile: true,
  };
  const goals = categorizeGoals({ skinType, skinConcerns: concerns });
  return {
    skinType,
    concerns,
    dimensions,
    primaryGoalKeys: goals.must_have_goals_results,
    supportingGoalKeys: goals.nice_to_have_goals_results,
    source,
    skinTypeSource: hasFoundType[source] ? source : 'profile',
    isAdapted,
  };

  function choose(): SkinProfileData & Pick<ShownProfile, 'source'> {
    // Who has answered only some of its questions keeps the skin type that the profile knows.
    if (quiz) return { ...quiz, skin_type: quiz.skin_type ?? user.skin_type, source: 'quiz' };
    if (!scan) return { ...user, source: 'profile' };
    if (prefersProfile && !isScanAlone) {
      const isAsScanned = !isAdapted && (scan.skinType ?? user.skin_type) === user.skin_type;
      return { ...user, source: isAsScanned ? 'scan' : 'profile' };
    }
    const skin_type = scan.skinType ?? (isScanAlone ? null : user.skin_type);
    const derived = { skinType: skin_type, ...recalculateDimensionOnConcernChange(scan.concerns) };
    return {
      skin_type,
      concerns: scan.concerns,
      dimensions: prefersProfile ? user.dimensions : derived,
      source: 'scan',
    };
  }
}
