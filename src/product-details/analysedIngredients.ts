import type { ProductDetails } from '@/product-knowledge/catalogueProduct';

import { lvlMap } from './lvlMap';

/** An ingredient of a group with a table of its own, such as UV filters. */
interface AnalysedIngredient {
  name: string;
  type: string;
  pros: string[];
  cons: string[];
}

interface Surfactant extends AnalysedIngredient {
  /** How strongly a surfactant irritates the skin: -1 unknown, 0 not at all, up to 3. */
  irr_lvl: number;
}

interface UvFilter extends AnalysedIngredient {
  uva: string;
  uvb: string;
}

type Names = readonly string[] | null | undefined;

const pieces = (text: string | null | undefined) => (text ?? '').split(', ').filter(Boolean);

/** The analysed ingredients in the order of the label; empty until the names of the ingredients are known. */
function inLabelOrder<Entry>(entries: Record<string, Entry> | null | undefined, names: Names) {
  if (!names) return [];
  return Object.entries(entries ?? {})
    .map(([position, entry]) => ({ entry, position: Number(position) }))
    .sort((one, other) => one.position - other.position)
    .map(({ entry, position }) => ({ entry, name: names[position] ?? '' }));
}

export const surfactantRows = (
  information: ProductDetails['surfactant_ingredients_information'],
  names: Names,
): Surfactant[] =>
  inLabelOrder(information, names).map(({ entry, name }) => {
    const level = entry.Irritation_level ?? '';
    return {
      name,
      type: entry.Surfactant_type ?? 'unknown',
      pros: pieces(entry.Pros),
      cons: pieces(entry.Cons),
      irr_lvl: String(level) in lvlMap ? Number(level) : -1,
    };
  });

export const uvFilterRows = (
  information: ProductDetails['uv_filter_ingredients_information'],
  names: Names,
): UvFilter[] =>
  inLabelOrder(information, names).map(({ entry, name }) => ({
    name,
    type: entry.physical_or_chemical ?? 'unknown',
    pros: pieces(entry.Pros),
    cons: pieces(entry.Cons),
    // Unmeasured UV protection is shown as unknown: nobody should rely on it and get burnt.
    uva: entry.UVA_protection ?? '?',
    uvb: entry.UVB_protection ?? '?',
  }));
