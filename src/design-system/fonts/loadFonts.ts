import { fontFiles } from '@/assets/fonts/fontFiles';

/** What nearly every screen is set in; the browser fetches any other face when a text first needs it. */
const firstFaces = ['Outfit-Light', 'Outfit-Regular', 'Outfit-Medium', 'Outfit-Bold'];

/**
 * Many a Linux has a text font with some of the faces in black and white, and browsers take those before the coloured
 * ones. Where there is no such font of emoji, nothing changes.
 */
const emoji =
  'src:local("Noto Color Emoji"),local("NotoColorEmoji");unicode-range:U+200D,U+FE0F,U+1F1E6-1F1FF,U+1F300-1FAFF';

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
    .map(
      ([face, file]) =>
        `@font-face{font-family:"${face}";src:url("${file}");font-display:block}` +
        `@font-face{font-family:"${face}";${emoji}}`,
    )
    .join('');
  document.head.append(sheet);
  for (const face of firstFaces) document.fonts.load(`16px "${face}"`).catch(() => undefined);
}
