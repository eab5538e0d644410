import { t } from '@/language/t';
import { showAlert } from '@/design-system/overlays/showAlert';
import {
  algorithmic_groups_ordered_map,
  groups_to_textures_short,
  type AlgorithmicGroup,
} from '@/product-knowledge/match/algorithmicGroups';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { calculateOverallScoreSimplified } from '@/product-match/currentUserMatch';
import type { PersonalMatchScore } from '@/product-knowledge/match/matchScore';
import { analyzeScanPaste } from '@/server-access/endpoints/scans';
import { showFailure } from '@/server-access/toasts/showFailure';

/** A product known by its ingredient list alone, to be shown and compared as those of the catalogue are. */
export type ScannedProduct = Partial<CatalogueProduct> & {
  /** The id of the scan. */
  id: number;
  scan_id: number;
  overAllScore: PersonalMatchScore | null;
  isScan: true;
  is_scan: true;
  scanSaved: boolean;
};

/** The kind and consistency that stand for a category in an analysis. */
export const analysedAs = (category: string | null | undefined) => ({
  sub_group: algorithmic_groups_ordered_map[category as AlgorithmicGroup] ?? 'day cream',
  consistency: groups_to_textures_short[category as AlgorithmicGroup] ?? 'cream',
});

/** What the server makes of an ingredient list. Null after a failure, which the user is told of. */
export async function analyzeIngredients(
  ingredients_text: string,
  category: string | null | undefined,
  userId: number | null | undefined,
  mode: 'scan' | 'saveScan' = 'saveScan',
  extra: Record<string, unknown> = {},
): Promise<ScannedProduct | null> {
  try {
    const { data: scan } = await analyzeScanPaste({
      ingredients_text,
      ...analysedAs(category),
      ...(userId && { user_str: String(userId) }),
      vision: true,
      mode,
      ...extra,
    });
    if (scan === 'timeout') {
      showAlert(t('controls.messages.timeout'));
      return null;
    }
    const product = scan?.output?.product_DB;
    if (!product) throw new Error('The analysis has no product');
    return {
      ...product,
      overAllScore: calculateOverallScoreSimplified(product),
      isScan: true,
      is_scan: true,
      id: scan.id,
      scan_id: scan.id,
      scanSaved: mode === 'saveScan',
    };
  } catch (error) {
    showFailure(error);
    return null;
  }
}
