interface WeightedBrand {
  brand: string;
  weight?: number | null;
}

/**
 * Draws brands at random, one of weight 5 five times as likely as one of weight 1 and at most five times.
 * Weights below 1 are never drawn.
 */
export function selectRelevantFeaturedBrands<Brand extends WeightedBrand>(
  brands?: readonly Brand[] | null,
  count = 50,
): Brand[] {
  const lots = (brands ?? []).map((brand) => ({ brand, left: Math.max(0, Math.floor(brand.weight ?? 0)) }));
  let total = lots.reduce((sum, { left }) => sum + left, 0);
  const drawn: Brand[] = [];
  while (drawn.length < count && total > 0) {
    let place = Math.floor(Math.random() * total);
    const lot = lots.find(({ left }) => (place -= left) < 0);
    if (!lot) break;
    drawn.push(lot.brand);
    lot.left--;
    total--;
  }
  return drawn;
}
