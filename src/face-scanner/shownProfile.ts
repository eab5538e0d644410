import { recalculateDimensionOnConcernChange } from '@/product-knowledge/skin/skinDimensions';
import { categorizeGoals, type GoalKey } from '@/product-knowledge/skin/skinGoals';

import type { FaceAnalysis } from './faceAnalysis';

/** Values of skin dimensions, by the profile's names for them or by those of the quiz, which lack `dimension_`. */
export type DimensionRecord = Readonly<Record<string, string | null | undefined>>;

/** The value of a dimension; undefined when it is missing, or when the quiz came to no result. */
export const knownValue = (value?: string | null) => (value && value !== 'inconclusive' ? value : undefined);

/** The keys of the dimensions without the skin type, which is stored with them but shown by itself. */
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
  /** Where the profile comes from, which the page says. */
  source: 'quiz' | 'scan' | 'profile';
  /** Where the skin type comes from: if a scan or quiz didn't find it, from the profile. */
  skinTypeSource: 'quiz' | 'scan' | 'profile';
  /** The user has set other concerns than the scan has seen. */
  isAdapted: boolean;
}

interface Known {
  user: SkinProfileData;
  /** The result of a quiz that the user has just taken. */
  quiz?: SkinProfileData;
  scan?: FaceAnalysis;
  /** Whether the scan is shown as it was, whatever the profile says: a new one, or one of an earlier day. */
  isScanAlone?: boolean;
  /** Whether the user prefers their own profile to the findings of the scan. */
  prefersProfile: boolean;
}

const hasSame = (some: readonly string[], others: readonly string[]) =>
  some.every((one) => others.includes(one)) && others.every((one) => some.includes(one));

/** Chooses what the page shows: the result of a quiz, that of a scan, or the user's profile. */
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
    // A quiz that was answered in part may give no skin type; then the profile's stays.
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
