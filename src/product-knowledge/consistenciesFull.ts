import { settings } from '@/platform/settings/settings';

const shown = [
  'spray',
  'foam',
  'liquid',
  'lotion',
  'gel',
  'cream',
  'heavy cream',
  'oil',
  'bar',
  'clay',
  'sheet',
  'wipes',
  'powder',
  'stick',
];

/** The consistencies that pickers offer, with the text keys of their name and examples, and a picture. */
export const consistencies_full = shown.map((value) => ({
  category: `categories.consistencies.${value}`,
  value,
  examples: `categories.consistency_explanation.${value}`,
  image: `${settings.serverURL}/pictures/textures/${encodeURIComponent(value)}.svg`,
}));
