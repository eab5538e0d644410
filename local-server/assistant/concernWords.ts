import en from '@/ui-texts/en.json';
import es from '@/ui-texts/es.json';

import de from '../translations/de.json';
import type { AssistantLanguage } from './questionLanguage';

/** How people speak of the app's concerns; a "*" stands for any ending. */
export const concernWords: Readonly<Record<string, string>> = {
  concern_mild_acne: `acne, pimple*, breakout*, zits, blemish*,
    granos, granitos, espinillas, akne, pickel*, unreinheiten, unreine haut`,
  concern_blackheads: 'blackhead*, puntos negros, mitesser*',
  concern_whiteheads: 'whitehead*, puntos blancos, milia',
  concern_pores: 'pores, pore, poro, poros, poren',
  concern_acne_scars: 'scar, scars, acne marks, cicatri*, marcas de granos, aknenarben, narben, pickelmale',
  concern_redness: 'redness, red, rojeces, roja, enrojec*, rotung*, rot',
  concern_rosacea: 'rosacea, rosazea, couperose, cuperosis',
  concern_eczema: 'eczema, eccema*, ekzem*, neurodermitis',
  concern_hyperpigmentation: `dark spot*, pigment*, hyperpigmentation, melasma, sun spots,
    manchas, pigmentflecken, sonnenflecken, altersflecken, dunkle flecken`,
  concern_dark_circles: 'dark circles, circles under, ojeras, augenringe*',
  concern_puffiness: 'puffy, puffiness, eye bags, bolsas, tranensacke, verquollen*',
  concern_fine_lines: 'fine lines, lineas finas, lineas de expresion, feine linien, faltchen',
  concern_wrinkles: 'wrinkle*, aging, ageing, arrugas, antiarrugas, antiedad, falten',
  concern_loss_of_elasticity: 'firm*, sagging, elasticity, firmeza, flacid*, schlaff*, straff*',
  concern_dullness: 'dull, dullness, glow*, apagad*, luminosidad, fahl*, strahlen*',
  concern_uneven_texture: 'texture, rough*, bumpy, textura, asper*, rau, raue, rauen, uneben*',
  concern_sensitive_skin: 'sensitive, sensible, sensibles, empfindlich*',
  concern_sensitized: 'irritat*, barrier, burning, stinging, irritad*, barrera, gereizt*, hautbarriere',
  concern_very_dry_skin:
    'very dry, flak*, cracked, muy seca, escamas, agrietad*, sehr trocken*, schuppig*, rissig*',
};

const texts: Readonly<Record<AssistantLanguage, Readonly<Record<string, unknown>>>> = { en, es, de };

/** "dark circles" */
export function concernName(key: string, language: AssistantLanguage = 'en'): string {
  const text = texts[language][key];
  const name = typeof text === 'string' ? text : key.replace('concern_', '').replaceAll('_', ' ');
  // German nouns keep their capital.
  return language === 'de' ? name : name.toLowerCase();
}
