import interMedium from '@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf';
import interBold from '@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf';

import { fontFiles } from '@/assets/fonts/fontFiles';

/** The typefaces of nearly every screen; the browser fetches any other when a text first needs it. */
const firstFaces = ['Outfit-Light', 'Outfit-Regular', 'Outfit-Medium', 'Outfit-Bold'];

/** Sample text with a letter and an emoji, so that the emoji font is preloaded too. */
const firstSigns = 'a👋';

/**
 * Emoji are drawn by the coloured emoji font. On many Linux systems a text font has some of them in black and white,
 * which browsers would prefer. Systems without this font are unaffected.
 */
const emojiRanges = [
  'U+200D,U+FE0F,U+1F1E6-1F1FF,U+1F300-1FAFF',
  // The older symbols that browsers draw as coloured emoji by default.
  'U+231A-231B,U+23E9-23EC,U+23F0,U+23F3,U+25FD-25FE,U+2614-2615,U+2648-2653,U+267F,U+2693,U+26A1,U+26AA-26AB',
  'U+26BD-26BE,U+26C4-26C5,U+26CE,U+26D4,U+26EA,U+26F2-26F3,U+26F5,U+26FA,U+26FD,U+2705,U+270A-270B,U+2728',
  'U+274C,U+274E,U+2753-2755,U+2757,U+2795-2797,U+27B0,U+27BF,U+2B1B-2B1C,U+2B50,U+2B55',
];
const emoji = `src:local("Noto Color Emoji"),local("NotoColorEmoji");unicode-range:${emojiRanges.join()}`;

/** Greek and Cyrillic letters, which the app's typefaces lack. Phones replace missing letters by themselves. */
const otherLetters = 'U+0370-03FF,U+0400-052F,U+1F00-1FFF';
const otherFace = (face: string) =>
  /Bold|Black/.test(face) ? interBold : face.endsWith('Medium') ? interMedium : fontFiles.Inter;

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
        `@font-face{font-family:"${face}";src:url("${otherFace(face)}");unicode-range:${otherLetters}}` +
        `@font-face{font-family:"${face}";${emoji}}`,
    )
    .join('');
  document.head.append(sheet);
  for (const face of firstFaces) document.fonts.load(`16px "${face}"`, firstSigns).catch(() => undefined);
}
