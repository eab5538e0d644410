import type { ProductDetails } from '@/product-knowledge/catalogueProduct';

import { lvlMap } from './lvlMap';

/** One ingredient of a kind that is told more about. */
interface AnalysedIngredient {
  name: string;
  type: string;
  pros: string[];
  cons: string[];
}

interface Surfactant extends AnalysedIngredient {
  /** -1 unknown, 0 none, 1 to 3. */
  irr_lvl: number;
}

interface UvFilter extends AnalysedIngredient {
  uva: string;
  uvb: string;
}

type Names = readonly string[] | null | undefined;

const pieces = (text: string | null | undefined) => (text ?? '').split(', ').filter(Boolean);

/** Entries by position in the order of the label; nothing before the ingredients are known. */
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
    // Whoever relies on a protection that nobody measured gets burnt.
    uva: entry.UVA_protection ?? '?',
    uvb: entry.UVB_protection ?? '?',
  }));
