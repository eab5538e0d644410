/*
 * Draws 600 by 400 pictures as SVG text, each a coloured sky with a motif painted over it. The
 * motifs are assembled once, while the module loads, by small helpers that return markup
 * fragments. Those helpers are constants that the table calls at once, so they must stand above
 * it; moved below, they would throw on loading. A later request only looks up a finished motif by
 * name and wraps it in sky and frame, and an unknown name gives undefined. The placeholder picture
 * at the end is separate from the table and takes no name.
 */
import { lighter } from './colors';
import { svg } from './svg';

interface Scene {
  /**
   * The top colour comes first, then the bottom one; swapping them turns the gradient upside down.
   */
  sky: readonly [string, string];
  /**
   * Ready SVG markup in the coordinates of the 600 by 400 picture. It goes into the picture
   * unescaped and is painted last, so its tags must be balanced and it covers whatever lies
   * beneath it.
   */
  motif: string;
}

/**
 * Draws one ray straight up from the circle of the given radius, then turns copies of it about the
 * centre: 12 steps of 30 degrees close the full circle. With a centre of 300,150 and a radius of
 * 78, the first ray runs from y 72 up to y 46. A sun disc of radius 62 therefore leaves a gap of
 * 16 before the rays, less the 4.5 by which the round cap reaches inward.
 */
const rays = (x: number, y: number, radius: number, color: string) =>
  Array.from(
    { length: 12 },
    (_, at) =>
      `<path d="M${x},${y - radius}v-26" stroke="${color}" stroke-width="9" stroke-linecap="round" transform="rotate(${at * 30} ${x} ${y})"/>`,
  ).join('');

/**
 * The outline starts at the tip, curves down the right side, follows a half circle along the
 * bottom and curves back up to the tip. The point given is not the middle of the shape: the tip
 * lies one size above y and the lowest point 1.4 sizes below it, while the width is 1.7 sizes. For
 * y 150 and size 84, the drop reaches from y 66 to y 267.6 and is 142.8 wide.
 */
const drop = (x: number, y: number, size: number, color: string) =>
  `<path d="M${x},${y - size}q${size * 0.85},${size * 1.05} ${size * 0.85},${size * 1.55}a${size * 0.85},${size * 0.85} 0 0 1 ${-size * 1.7},0q0,${-size * 0.5} ${size * 0.85},${-size * 1.55}z" fill="${color}"/>`;

/**
 * Here x is the left edge and y the ground the bottle stands on, so bottles of different heights
 * line up when they share a y. The height excludes the cap, which rises 26 more and dips 2 into
 * the body; the body is painted after it and hides that overlap. For y 300 and height 96, the body
 * starts at y 204, the cap at 178, and the label runs from 242.4 to 271.2. The shine is 16 shorter
 * than the body, so the height has to exceed 16.
 */
const bottle = (x: number, y: number, height: number, color: string, cap: string) =>
  `<rect x="${x + 12}" y="${y - height - 26}" width="26" height="28" rx="4" fill="${cap}"/><rect x="${x}" y="${y - height}" width="50" height="${height}" rx="11" fill="${color}"/><rect x="${x + 8}" y="${y - height + 8}" width="6" height="${height - 16}" rx="3" fill="#fff" opacity=".45"/><rect x="${x + 12}" y="${y - height * 0.6}" width="28" height="${height * 0.3}" rx="3" fill="#fff" opacity=".55"/>`;

/**
 * The position is fixed and only the liquid's colour varies. Glass and liquid both pass through
 * 376,250 and share the curve of the base below it, so a change to one outline needs the same
 * change in the other. The liquid is painted over the glass, and the bubbles over the liquid.
 */
const flask = (liquid: string) =>
  `<path d="M276,92h48v62l52,96q14,28 -16,30h-120q-30,-2 -16,-30l52,-96z" fill="#fff" opacity=".55"/><path d="M252,198h96l28,52q14,28 -16,30h-120q-30,-2 -16,-30z" fill="${liquid}"/><rect x="264" y="80" width="72" height="16" rx="8" fill="#fff"/><circle cx="286" cy="236" r="9" fill="#fff" opacity=".6"/><circle cx="318" cy="222" r="6" fill="#fff" opacity=".6"/><circle cx="304" cy="256" r="5" fill="#fff" opacity=".6"/>`;

/** One motif for each thing that posts, quizzes and lessons are about. */
const scenes: Readonly<Record<string, Scene>> = {
  sunscreen: {
    sky: ['#ffe2a8', '#ffb37a'],
    motif: `${rays(300, 150, 78, '#fff4d6')}<circle cx="300" cy="150" r="62" fill="#fff4d6"/><path d="M0,280q75,-34 150,0t150,0 150,0 150,0v120h-600z" fill="#58b7c4"/><path d="M0,318q75,-30 150,0t150,0 150,0 150,0v82h-600z" fill="#3d98a8"/>${bottle(430, 300, 96, '#fffaf0', '#ff8c5a')}`,
  },
  heat: {
    sky: ['#c9eff0', '#7fd0cf'],
    motif: `<circle cx="470" cy="100" r="52" fill="#fff3c9"/><path d="M0,310q300,-70 600,0v90h-600z" fill="#f4dcae"/><path d="M190,310q14,-92 -8,-170" stroke="#a8744a" stroke-width="14" fill="none" stroke-linecap="round"/><g fill="#3c9a74"><path d="M182,140q-70,-52 -118,6q62,-14 118,-6z"/><path d="M182,140q-34,-82 -104,-58q58,14 104,58z"/><path d="M182,140q44,-74 108,-40q-62,2 -108,40z"/><path d="M182,140q80,-30 112,32q-52,-32 -112,-32z"/></g><path d="M330,330h190l-20,16h-150z" fill="#ec6f5e"/>`,
  },
  'vitamin-c': {
    sky: ['#fff0d0', '#ffd28a'],
    motif: `<circle cx="300" cy="206" r="128" fill="#f78d2b"/><circle cx="300" cy="206" r="112" fill="#fff2d9"/>${Array.from({ length: 8 }, (_, at) => `<path d="M300,198q-34,-46 -32,-80q32,-18 64,0q2,34 -32,80z" fill="#fba544" transform="rotate(${at * 45} 300 206)"/>`).join('')}<path d="M408,120q38,-58 92,-34q-22,50 -92,34z" fill="#6fae5a"/>`,
  },
  'first-routine': {
    sky: ['#e4f3e6', '#b9ddbf'],
    motif: `<path d="M0,330h600v70h-600z" fill="#8a6a4f"/>${bottle(130, 330, 120, '#ffffff', '#7fa98a')}${bottle(208, 330, 88, '#f7d9c4', '#c98b66')}${bottle(286, 330, 108, '#ffe59c', '#e5a63b')}<path d="M450,330q-4,-70 4,-108" stroke="#4d8a57" stroke-width="9" fill="none" stroke-linecap="round"/><path d="M454,236q-58,-2 -66,-56q56,4 66,56zM454,226q6,-62 68,-66q-2,58 -68,66z" fill="#5fa46b"/>`,
  },
  retinol: {
    sky: ['#39406b', '#6f6aa3'],
    motif: `<path d="M352,74a110,110 0 1 0 54,190a92,92 0 0 1 -54,-190z" fill="#ffe9b0"/>${[
      [120, 90, 5],
      [170, 210, 4],
      [470, 110, 6],
      [510, 250, 4],
      [90, 290, 5],
      [420, 310, 3],
      [220, 70, 3],
    ]
      .map(
        ([x, y, r]) =>
          `<path d="M${x},${y! - r! * 2.4}l${r! * 0.7},${r! * 1.7} ${r! * 1.7},${r! * 0.7} ${-r! * 1.7},${r! * 0.7} ${-r! * 0.7},${r! * 1.7} ${-r! * 0.7},${-r! * 1.7} ${-r! * 1.7},${-r! * 0.7} ${r! * 1.7},${-r! * 0.7}z" fill="#fff"/>`,
      )
      .join('')}`,
  },
  acne: {
    sky: ['#fbe4dc', '#f2bfae'],
    motif: `<path d="M340,250l92,86" stroke="#7d5a50" stroke-width="28" stroke-linecap="round"/><circle cx="270" cy="180" r="106" fill="#fff" opacity=".75"/><circle cx="270" cy="180" r="106" fill="none" stroke="#7d5a50" stroke-width="14"/><circle cx="240" cy="158" r="17" fill="#e5735f"/><circle cx="240" cy="154" r="6" fill="#fff"/><circle cx="306" cy="206" r="11" fill="#e5735f" opacity=".8"/><circle cx="296" cy="136" r="6" fill="#8a5b4e"/><circle cx="232" cy="220" r="5" fill="#8a5b4e"/>`,
  },
  barrier: {
    sky: ['#e9eef5', '#bfd0e2'],
    motif:
      Array.from({ length: 5 }, (_, row) =>
        Array.from({ length: 5 }, (_, brick) => {
          // One brick of the second row is left out, at x 324 to 414 and y 146 to 188. The drop
          // added after the wall ends at about y 135, just above this gap, so moving the gap means
          // moving the drop too.
          const isGone = row === 1 && brick === 3;
          // Bricks are 90 wide and repeat every 98, which leaves a joint of 8. Odd rows shift 40
          // to the left so that the joints do not line up: row 0 starts at 70, row 1 at 30. The
          // place follows from the index, so the missing brick does not pull its neighbours along.
          const x = 70 + brick * 98 - (row % 2 ? 40 : 0);
          // The colour index is row plus brick, modulo 3, so neighbours in a row always differ:
          // row 2 begins with colours 2, 0, 1. The empty string keeps the gap from printing
          // anything when the row is joined.
          return isGone
            ? ''
            : `<rect x="${x}" y="${96 + row * 50}" width="90" height="42" rx="9" fill="${['#f1b9a0', '#eda78a', '#f6c9b4'][(row + brick) % 3]}"/>`;
        }).join(''),
      ).join('') + drop(342, 104, 22, '#6fb3d9'),
  },
  labels: {
    sky: ['#f4efe2', '#ddd0b0'],
    motif: `<path d="M196,70h210q18,0 18,18v240q0,18 -18,18h-210q-18,0 -18,-18v-240q0,-18 18,-18z" fill="#fff"/>${Array.from({ length: 8 }, (_, at) => `<rect x="206" y="${112 + at * 26}" width="${[188, 150, 176, 120, 184, 160, 132, 96][at]}" height="9" rx="4.500" fill="${at === 1 || at === 4 ? '#5fa48c' : '#d9d2c2'}"/>`).join('')}<circle cx="420" cy="290" r="52" fill="#fff" opacity=".5"/><circle cx="420" cy="290" r="52" fill="none" stroke="#8c6f47" stroke-width="11"/><path d="M456,328l48,48" stroke="#8c6f47" stroke-width="18" stroke-linecap="round"/>`,
  },
  acids: {
    sky: ['#f5f6cf', '#d5e08f'],
    motif: `${flask('#c7d94c')}<circle cx="450" cy="280" r="46" fill="#f6dc4f"/><circle cx="450" cy="280" r="37" fill="#fff8cf"/>${Array.from({ length: 6 }, (_, at) => `<path d="M450,276l-9,-28h18z" fill="#f6dc4f" transform="rotate(${at * 60} 450 280)"/>`).join('')}`,
  },
  'dark-spots': {
    sky: ['#f3e2d6', '#d9b296'],
    motif: `<circle cx="300" cy="200" r="124" fill="#c58d68"/><circle cx="262" cy="170" r="22" fill="#8e573a"/><circle cx="340" cy="226" r="16" fill="#8e573a" opacity=".75"/><circle cx="330" cy="150" r="11" fill="#8e573a" opacity=".5"/><circle cx="270" cy="250" r="9" fill="#8e573a" opacity=".3"/><circle cx="262" cy="170" r="38" fill="none" stroke="#fff" stroke-width="6"/><circle cx="262" cy="170" r="56" fill="none" stroke="#fff" stroke-width="4" opacity=".6"/>`,
  },
  'dry-or-thirsty': {
    sky: ['#dff1fa', '#a6d5ee'],
    motif: `${drop(240, 150, 84, '#4ea3d1')}${drop(388, 210, 52, '#8cc8e6')}${drop(330, 96, 26, '#ffffff')}<path d="M196,236q4,34 36,44" stroke="#fff" stroke-width="11" fill="none" stroke-linecap="round" opacity=".8"/>`,
  },
  'patch-test': {
    sky: ['#e8f3ee', '#b9d9cb'],
    motif: `<path d="M40,250q150,-70 300,-40q120,20 230,-30l20,70q-120,70 -260,50q-150,-20 -270,40z" fill="#e3b08d"/><circle cx="300" cy="248" r="19" fill="#fff" opacity=".85"/><circle cx="300" cy="248" r="29" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="8 7"/>${bottle(390, 190, 84, '#fff', '#5f9f86')}`,
  },
  'whats-new': {
    sky: ['#e6e2fb', '#b8aef0'],
    motif: `<rect x="222" y="56" width="156" height="292" rx="26" fill="#2e2a4f"/><rect x="232" y="74" width="136" height="256" rx="14" fill="#fff"/><rect x="246" y="92" width="108" height="60" rx="10" fill="#ffd7c2"/><rect x="246" y="164" width="50" height="66" rx="10" fill="#cdeee0"/><rect x="304" y="164" width="50" height="66" rx="10" fill="#d9e6ff"/><rect x="246" y="244" width="108" height="14" rx="7" fill="#e4e1f2"/><rect x="246" y="268" width="76" height="14" rx="7" fill="#e4e1f2"/><path d="M440,90l10,26 26,10 -26,10 -10,26 -10,-26 -26,-10 26,-10zM150,250l7,18 18,7 -18,7 -7,18 -7,-18 -18,-7 18,-7z" fill="#fff"/>`,
  },
  preservatives: {
    sky: ['#eef0f6', '#c5cde0'],
    motif: `<ellipse cx="300" cy="216" rx="176" ry="112" fill="#fff" opacity=".75"/><ellipse cx="300" cy="208" rx="156" ry="94" fill="#f7e3c8"/>${[
      [250, 190, 22, '#8fbf8a'],
      [330, 230, 16, '#8fbf8a'],
      [352, 172, 11, '#d98a6c'],
      [280, 240, 9, '#d98a6c'],
      [220, 222, 7, '#8fbf8a'],
      [306, 166, 6, '#8a8fbf'],
    ]
      .map(([x, y, r, color]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`)
      .join('')}`,
  },
  scores: {
    sky: ['#e2f1ee', '#a9d5cb'],
    motif: `${[0, 1, 2, 3, 4].map((at) => `<rect x="${170 + at * 56}" y="${300 - [70, 120, 96, 170, 208][at]!}" width="38" height="${[70, 120, 96, 170, 208][at]}" rx="10" fill="${lighter('#2f8f7b', 0.6 - at * 0.14)}"/>`).join('')}<path d="M150,318h312" stroke="#2b5d53" stroke-width="7" stroke-linecap="round"/>`,
  },
  quiz: {
    sky: ['#fde8d7', '#f6c29c'],
    motif: `<path d="M150,80h300q30,0 30,30v150q0,30 -30,30h-190l-62,56v-56h-48q-30,0 -30,-30v-150q0,-30 30,-30z" fill="#fff"/><path d="M262,152q4,-36 40,-36t40,34q0,22 -24,34q-16,8 -16,26" stroke="#e0794a" stroke-width="18" fill="none" stroke-linecap="round"/><circle cx="302" cy="246" r="12" fill="#e0794a"/>`,
  },
  bathroom: {
    sky: ['#dcecf2', '#a8cbd8'],
    motif: `<path d="M90,250h420l-22,70q-8,26 -38,26h-300q-30,0 -38,-26z" fill="#fff"/><rect x="70" y="232" width="460" height="24" rx="12" fill="#eef4f6"/><path d="M450,232v-96q0,-34 -34,-34t-34,34" stroke="#8aa4ae" stroke-width="14" fill="none" stroke-linecap="round"/>${[
      [160, 214, 24],
      [200, 200, 30],
      [246, 212, 26],
      [290, 198, 32],
      [336, 214, 22],
    ]
      .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" opacity=".9"/>`)
      .join('')}`,
  },
  lesson: {
    sky: ['#efe4f4', '#c9aed8'],
    motif: `<rect x="130" y="84" width="340" height="216" rx="22" fill="#fff"/><circle cx="300" cy="192" r="58" fill="#8b5fa8"/><path d="M282,160l52,32 -52,32z" fill="#fff"/>`,
  },
  layers: {
    sky: ['#fbe9ef', '#e9b8cb'],
    motif: [
      ['#c9718f', 250, 64],
      ['#f4a9bd', 196, 58],
      ['#fbd3c4', 148, 50],
      ['#fff4e0', 108, 42],
    ]
      .map(
        ([color, y, height], at) =>
          `<path d="M${130 + at * 26},${Number(y) + 14}q${170 - at * 26},-34 ${340 - at * 52},0v${height}q${-170 + at * 26},34 ${-340 + at * 52},0z" fill="${color}"/>`,
      )
      .join(''),
  },
  sunscreens: {
    sky: ['#d9f1f6', '#8fd3e0'],
    motif: `${rays(96, 92, 52, '#fff4d6')}<circle cx="96" cy="92" r="42" fill="#fff4d6"/><path d="M0,306q300,-46 600,0v94h-600z" fill="#f6dfb2"/>${bottle(196, 322, 132, '#ff9d5c', '#fffaf0')}${bottle(274, 330, 176, '#fffaf0', '#f2704f')}${bottle(352, 322, 110, '#ffd466', '#fffaf0')}`,
  },
};

/**
 * Gives the whole picture for a name from the table, matched exactly, or undefined so that the
 * caller can decide what to answer instead.
 */
export function drawScene(name: string): string | undefined {
  // Asks for the table's own keys only. A plain lookup would also find members inherited from
  // Object.prototype, such as "constructor", and the destructuring below would then fail on a
  // value that has no sky.
  if (!Object.hasOwn(scenes, name)) return undefined;
  const {
    sky: [top, bottom],
    motif,
  } = scenes[name]!;
  // SVG paints in the order of the markup: the sky first, then two faint white circles that run
  // past the edges and are cut off there, then the motif. The gradient has x2 at 0 and y2 at 1, so
  // it runs straight down.
  return svg(
    600,
    400,
    `<defs><linearGradient id="sky" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="600" height="400" fill="url(#sky)"/><circle cx="520" cy="40" r="150" fill="#fff" opacity=".14"/><circle cx="40" cy="370" r="170" fill="#fff" opacity=".12"/>${motif}`,
  );
}

/**
 * Taken from the table once at loading, so a scene added there appears here without another edit,
 * and drawScene knows each of these names. They keep the order in which the scenes are written,
 * since none of the keys is an integer.
 */
export const sceneNames = Object.keys(scenes);

/** The placeholder for missing pictures: an empty pack, quiet enough for a list full of them. */
export const drawMissing = () =>
  svg(
    200,
    200,
    `<rect width="200" height="200" rx="20" fill="#eceeed"/><path d="M76,62h48v16h-48zM70,84h60q8,0 8,8v60q0,8 -8,8h-60q-8,0 -8,-8v-60q0,-8 8,-8z" fill="#cfd6d4"/><rect x="74" y="108" width="52" height="6" rx="3" fill="#eceeed"/><rect x="82" y="122" width="36" height="6" rx="3" fill="#eceeed"/>`,
  );
