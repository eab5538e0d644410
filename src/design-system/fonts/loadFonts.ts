import { fontFiles } from '@/assets/fonts/fontFiles';

/** What nearly every screen is set in; the browser fetches any other face when a text first needs it. */
const firstFaces = ['Outfit-Light', 'Outfit-Regular', 'Outfit-Medium', 'Outfit-Bold'];

/**
 * Makes the app's typefaces known and has the first ones fetched while the first screen is built; the splash
 * waits for them. Until a face is there its text keeps its room and stays blank: nothing shows in a wrong
 * typeface first.
 */
export async function loadFonts(): Promise<void> {
  if (document.getElementById('velora-fonts')) return;
  const sheet = document.createElement('style');
  sheet.id = 'velora-fonts';
  sheet.textContent = Object.entries(fontFiles)
    .map(([face, file]) => `@font-face{font-family:"${face}";src:url("${file}");font-display:block}`)
    .join('');
  document.head.append(sheet);
  for (const face of firstFaces) document.fonts.load(`16px "${face}"`).catch(() => undefined);
}
