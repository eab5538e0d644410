/*
 * Draws a 200 by 200 picture of a product's consistency: a dab on a pale round plate. The dabs are
 * SVG fragments built once at loading, some written out and others made by the helpers, which must
 * therefore stand above the table. A request turns the consistency into a key, follows an alias if
 * there is one, and sets the fragment on the plate.
 */
import { svg } from './svg';

/**
 * The shape is fixed: a body, a light streak above and a faint shadow below, painted in that
 * order. Textures drawn with it alone differ only in their two colours.
 */
const smear = (fill: string, light: string) =>
  `<path d="M34,118q8,-50 62,-58q50,-8 74,22q16,26 -14,46q-34,22 -78,14q-46,-2 -44,-24z" fill="${fill}"/><path d="M56,112q14,-30 50,-34q34,-2 46,14" fill="none" stroke="${light}" stroke-width="9" stroke-linecap="round"/><path d="M74,128q26,10 60,-6" fill="none" stroke="#000" stroke-opacity=".07" stroke-width="7" stroke-linecap="round"/>`;

/**
 * Each bubble gets a shine up and to the left, scaled with its radius: a radius of 24 gives a spot
 * of radius 6, moved by 7.2 and 8.4. Where bubbles overlap, the later entry covers the earlier
 * one.
 */
const bubbles = (color: string, sizes: readonly (readonly [number, number, number])[]) =>
  sizes
    .map(
      ([x, y, radius]) =>
        `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}" stroke="#fff" stroke-width="2"/><circle cx="${x - radius * 0.3}" cy="${y - radius * 0.35}" r="${radius * 0.25}" fill="#fff"/>`,
    )
    .join('');

/**
 * Scatters dots along a spiral without using chance, so the same arguments give the same picture
 * each time.
 */
const dots = (count: number, color: string, radius: number) =>
  Array.from({ length: count }, (_, at) => {
    // 2.4 radians are about 137.5 degrees, close to the golden angle, which keeps successive dots
    // from lining up in spokes.
    const angle = at * 2.4;
    // The square root spreads the dots evenly, because area grows with the square of the distance.
    // Of 160 dots, number 40 lies at 38, half the full reach, so a quarter of the dots fill a
    // quarter of the area.
    const reach = Math.sqrt(at / count) * 76;
    // The factor 0.8 flattens the patch into an ellipse. The remainder runs through 0, 2, 4, 1, 3,
    // so sizes vary from 0.6 to about 1.27 times the radius.
    return `<circle cx="${Math.round(100 + Math.cos(angle) * reach)}" cy="${Math.round(100 + Math.sin(angle) * reach * 0.8)}" r="${radius * (0.6 + ((at * 7) % 5) / 6)}" fill="${color}"/>`;
  }).join('');

/** A dab of each consistency, as it lies on a plate. */
const drawings: Readonly<Record<string, string>> = {
  spray: dots(90, '#8fc3dd', 2.6),
  mist: dots(160, '#a9d3e6', 1.7),
  foam: bubbles('#e8f4fa', [
    [70, 112, 24],
    [104, 122, 28],
    [136, 108, 24],
    [86, 84, 24],
    [120, 78, 26],
    [100, 100, 20],
  ]),
  mousse: `<path d="M48,138q-10,-34 22,-40q-2,-30 30,-34q34,2 32,34q30,8 20,40z" fill="#fbeee6"/><path d="M72,98q30,14 60,0M54,122q46,18 92,0" stroke="#e9cdbd" stroke-width="4" fill="none" stroke-linecap="round"/>`,
  water: `<path d="M100,40q44,56 44,82a44,44 0 0 1 -88,0q0,-26 44,-82z" fill="#9fd3ec"/><path d="M74,124q2,22 22,28" stroke="#fff" stroke-width="7" fill="none" stroke-linecap="round"/>`,
  liquid: `<path d="M42,108q4,-34 44,-34q20,-18 46,0q34,2 30,36q-10,32 -62,30q-56,-2 -58,-32z" fill="#b8dcea" opacity=".85"/><path d="M62,102q10,-14 30,-14" stroke="#fff" stroke-width="8" fill="none" stroke-linecap="round"/><circle cx="168" cy="150" r="9" fill="#b8dcea"/>`,
  fluid: smear('#f7e9dd', '#fffaf5'),
  milk: smear('#fdf8f0', '#ffffff'),
  lotion: smear('#f6efe9', '#ffffff'),
  gel: `<path d="M40,112q0,-52 60,-52t60,52q0,34 -60,34t-60,-34z" fill="#8ed6c2" opacity=".8"/><path d="M60,98q10,-22 38,-24" stroke="#fff" stroke-width="9" fill="none" stroke-linecap="round"/>${bubbles(
    '#b6e7d9',
    [
      [118, 116, 5],
      [96, 126, 4],
      [130, 98, 3],
    ],
  )}`,
  'light-cream': smear('#fff4ec', '#ffffff'),
  cream: `${smear('#fdeee2', '#ffffff')}<path d="M100,58q-4,-18 14,-26q-2,16 6,24z" fill="#fdeee2"/>`,
  'heavy-cream': `<path d="M36,128q-6,-34 28,-40q-4,-32 36,-46q10,24 34,38q34,12 30,46q-8,24 -64,24t-64,-22z" fill="#f6e0c4"/><path d="M66,92q34,22 66,-8M50,120q50,26 104,0" stroke="#e3c39a" stroke-width="5" fill="none" stroke-linecap="round"/>`,
  butter: `<path d="M44,84l84,-18 30,26v40l-84,18 -30,-24z" fill="#f3d58b"/><path d="M44,84l30,26 84,-18" stroke="#fff" stroke-opacity=".6" stroke-width="4" fill="none"/>`,
  balm: `<ellipse cx="100" cy="108" rx="66" ry="40" fill="#c9ccd1"/><ellipse cx="100" cy="102" rx="58" ry="32" fill="#f0cf86"/><path d="M76,100q24,-16 46,2" stroke="#fff" stroke-opacity=".7" stroke-width="8" fill="none" stroke-linecap="round"/>`,
  oil: `<path d="M100,36q42,58 42,86a42,42 0 0 1 -84,0q0,-28 42,-86z" fill="#eab64c"/><path d="M76,122q2,20 20,28" stroke="#fff" stroke-width="7" fill="none" stroke-linecap="round"/>`,
  stick: `<path d="M76,100v-30q2,-24 48,-24v54z" fill="#e8a9a0"/><rect x="70" y="100" width="60" height="60" rx="6" fill="#d7d9de"/><rect x="70" y="112" width="60" height="4" fill="#000" opacity=".12"/>`,
  bar: `<rect x="36" y="70" width="128" height="70" rx="26" fill="#d9c3e0"/><rect x="52" y="82" width="96" height="40" rx="16" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="4"/>`,
  powder: `<path d="M32,140q34,-70 68,-72t68,72z" fill="#ecd6c4"/>${dots(50, '#dcbca2', 1.8)}`,
  clay: `<path d="M38,126q-4,-40 32,-48q34,-22 64,4q36,12 28,46q-14,22 -62,20t-62,-22z" fill="#a3b29a"/><path d="M66,92l16,22 -10,18M112,82l-6,26 22,16" stroke="#87977e" stroke-width="3" fill="none"/>`,
  sheet: `<path d="M56,44q44,-18 88,0q14,40 -2,84q-14,32 -42,34q-28,-2 -42,-34q-16,-44 -2,-84z" fill="#f4f6f7" stroke="#d5dde0" stroke-width="2"/><g fill="#dfe7ea"><ellipse cx="78" cy="88" rx="12" ry="7"/><ellipse cx="122" cy="88" rx="12" ry="7"/><ellipse cx="100" cy="134" rx="15" ry="6"/></g>`,
  wipes: `<path d="M46,66h96l14,20v60h-110z" fill="#eef3f5" stroke="#d2dce0" stroke-width="2"/><path d="M46,84h96M46,104h110M46,124h110" stroke="#d2dce0" stroke-width="2"/>`,
};

/**
 * Consistencies without a drawing of their own. Each value must be a key of the drawings, as an
 * alias is followed only once.
 */
const sameAs: Readonly<Record<string, string>> = { wash: 'gel', solid: 'bar', other: 'powder' };

export function drawTexture(consistency: string): string | undefined {
  // Keys are written with hyphens, so "light cream" becomes "light-cream". Capitals stay as they
  // are and would find no drawing.
  const name = consistency.replaceAll(' ', '-');
  const key = sameAs[name] ?? name;
  // Checked after the alias step, so this also turns away an inherited name such as "constructor",
  // for which the alias lookup yields a function instead of a key.
  if (!Object.hasOwn(drawings, key)) return undefined;
  return svg(
    200,
    200,
    `<rect width="200" height="200" rx="24" fill="#d5dfdc"/><circle cx="100" cy="100" r="86" fill="#fff" opacity=".3"/>${drawings[key]!}`,
  );
}
