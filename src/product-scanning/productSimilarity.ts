/** The fields by which two products are compared. */
export interface NamedProduct {
  brand?: string | null;
  name?: string | null;
}

/** Lower case without accents; whatever is neither letter nor digit becomes the separator. */
export function normalizeForCharacters(text: string, separator = ' '): string {
  return text
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^\p{Letter}\p{Number}]/gu, separator)
    .replace(/\s+/g, separator)
    .toLowerCase()
    .trim();
}

/** A product's name without the size that shops write behind it. */
export const cleanProductName = (name: string): string =>
  name.replace(/\s*\d+(\.\d+)?\s*(ml|l|g|kg|oz|fl oz|mg)\b/gi, '').trim();

const wordsOf = (text: string) => new Set(text.split(/\s+/));

/**
 * The similarity of two texts: 1 when they are equal, 0.8 when one contains the other, otherwise the share of their
 * words that both have.
 */
export function calculateStringSimilarity(one = '', other = ''): number {
  const [first, second] = [one, other].map((text) => text.toLowerCase().trim()) as [string, string];
  if (first === second) return 1;
  if (!first || !second) return 0;
  if (first.includes(second) || second.includes(first)) return 0.8;
  const [firstWords, secondWords] = [wordsOf(first), wordsOf(second)];
  const shared = [...firstWords].filter((word) => secondWords.has(word)).length;
  return shared / (firstWords.size + secondWords.size - shared);
}

function comparable({ brand, name }: NamedProduct): { brand: string; name: string } {
  const plainBrand = normalizeForCharacters(brand ?? '');
  const ownName = (name ?? '').replace(plainBrand, '');
  return { brand: plainBrand, name: normalizeForCharacters(cleanProductName(ownName)) };
}

/** The similarity of two products, from 0 to 1. The brand counts more than the name. */
export function calculateProductSimilarity(detected: NamedProduct, hit: NamedProduct): number {
  const [one, other] = [comparable(detected), comparable(hit)];
  return (
    calculateStringSimilarity(one.brand, other.brand) * 0.6 +
    calculateStringSimilarity(one.name, other.name) * 0.4
  );
}

/** Chooses from products sorted by similarity: the best one if it is certain, otherwise up to three. */
export function filterResultsByConfidence<Candidate extends { similarity: number }>(
  candidates: readonly Candidate[],
): Candidate[] {
  const best = candidates[0]?.similarity ?? 0;
  if (best >= 0.9) return candidates.slice(0, 1);
  const likely = best >= 0.7 ? candidates.filter(({ similarity }) => similarity >= 0.7) : candidates;
  return likely.slice(0, 3);
}
