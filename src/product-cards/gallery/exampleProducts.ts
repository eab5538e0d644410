import type { GroundToken } from '@/design-system/colors/colorTable';
import { settings } from '@/platform/settings/settings';
import { getNewColorsPerScore } from '@/product-knowledge/match/scoreColors';

export const productPicture = (id: number) => `${settings.serverURL}/pictures/products/${id}/list.svg`;

export const matchOf = (score: number) => ({
  score,
  new_color: getNewColorsPerScore(score / 100) as GroundToken,
});

const names = [
  ['Norrlyn', 'Birch Water Gel Cleanser'],
  ['Dermafeld', 'Barriere-Aufbaucreme mit Ceramiden und Panthenol für sehr trockene, empfindliche Haut'],
  ['Almendral', 'Protector solar facial invisible de muy alta protección SPF 50+ con ácido hialurónico'],
  ['Saebit', 'Rice Toner'],
  ['Atelier Mirabeau', 'Sérum éclat à la vitamine C'],
] as const;

/** A long list of products, with short and long names and with badges here and there. */
export const manyProducts = Array.from({ length: 2000 }, (_, place) => {
  const [brand, name] = names[place % names.length]!;
  return {
    id: place,
    brand,
    name: `${name} ${place + 1}`,
    image: productPicture(21 + (place % 300)),
    overAllScore: matchOf((place * 37) % 101),
    priceEuro: 4 + ((place * 13) % 60) / 2,
    savedInLists: place % 7 === 0,
  };
});
