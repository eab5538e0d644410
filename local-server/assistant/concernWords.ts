import en from '@/ui-texts/en.json';

/** How people speak of the app's concerns; a "*" stands for any ending. */
export const concernWords: Readonly<Record<string, string>> = {
  concern_mild_acne: 'acne, pimple*, breakout*, zits, blemish*',
  concern_blackheads: 'blackhead*',
  concern_whiteheads: 'whitehead*',
  concern_pores: 'pores, pore',
  concern_acne_scars: 'scar, scars, acne marks',
  concern_redness: 'redness, red',
  concern_rosacea: 'rosacea',
  concern_eczema: 'eczema',
  concern_hyperpigmentation: 'dark spot*, pigment*, hyperpigmentation, melasma, sun spots',
  concern_dark_circles: 'dark circles, circles under',
  concern_puffiness: 'puffy, puffiness, eye bags',
  concern_fine_lines: 'fine lines',
  concern_wrinkles: 'wrinkle*, aging, ageing',
  concern_loss_of_elasticity: 'firm*, sagging, elasticity',
  concern_dullness: 'dull, dullness, glow*',
  concern_uneven_texture: 'texture, rough*, bumpy',
  concern_sensitive_skin: 'sensitive',
  concern_sensitized: 'irritat*, barrier, burning, stinging',
  concern_very_dry_skin: 'very dry, flak*, cracked',
};

const texts: Readonly<Record<string, unknown>> = en;

/** "dark circles" */
export function concernName(key: string): string {
  const text = texts[key];
  return (typeof text === 'string' ? text : key.replace('concern_', '').replaceAll('_', ' ')).toLowerCase();
}
