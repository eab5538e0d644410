/*
 * Draws one invented face as SVG text, with a region that decides the crop and the turn of the
 * head, and a condition that decides spots, shine and redness. The whole scene is 768 by 1306, and
 * the view box cuts the wanted part out of it. Parts that never change are built once, when the
 * module loads; `person` adds the rest for each photo. As `glow` and `mirrored` are constants,
 * they must stand above the parts that call them while loading.
 */
import type { PhotoRegion } from '../demo-account/demoStory';
import { darker, lighter, mix } from './colors';

export interface FaceCondition {
  /**
   * How many of the `places` are shown, counted from the first; numbers above 12 add nothing.
   */
  spots: number;
  /** Shine and redness go from 0 to 1. */
  shine: number;
  redness: number;
}

const skin = '#e2b08c';
const shade = darker(skin, 0.16);
const hair = '#3a2a22';
const lips = mix(skin, '#b4524a', 0.5);

/** Spots come and go in the same places, the most stubborn first; x and y from the middle of the face. */
const places: readonly (readonly [number, number, number])[] = [
  [-58, 226, 8],
  [34, 238, 7],
  [-96, -142, 6],
  [118, 96, 7],
  [62, -168, 6],
  [-128, 110, 7],
  [78, 204, 6],
  [-14, -186, 5],
  [-88, 172, 5],
  [132, 52, 5],
  [-142, 62, 5],
  [12, -128, 5],
];

/** The part of the photo that a region shows: left, top and width; closer photos lie on their side. */
const frames: Readonly<Record<PhotoRegion, readonly [number, number, number]>> = {
  full_front: [114, 222, 540],
  left_side: [114, 222, 540],
  right_side: [114, 222, 540],
  forehead: [164, 352, 440],
  nose_mouth: [184, 634, 400],
};

/** How far the head is turned away from the camera, by which eyes, nose and mouth move. */
const turns: Partial<Record<PhotoRegion, number>> = { left_side: 1, right_side: -1 };

/** A face in front of the bathroom mirror, as somebody photographs it for a skin diary. */
export function drawFacePhoto(region: PhotoRegion, condition: FaceCondition): string {
  const [left, top, width] = frames[region];
  // Separates the widths 440 and 400 of the close regions from the 540 of the others, and so
  // decides between a photo on its side and an upright one.
  const isClose = width < 500;
  const [photoWidth, photoHeight] = isClose ? [1306, 768] : [768, 1306];
  // Gives the view box the proportions of the photo, without which SVG would leave empty margins:
  // 540 wide makes 918 high, 440 makes 259.
  const height = Math.round((width * photoHeight) / photoWidth);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${left} ${top} ${width} ${height}" width="${photoWidth}" height="${photoHeight}">${lights}${room}${person(turns[region] ?? 0, condition)}</svg>`;
}

/**
 * Fades to the same colour at no opacity, so a shape filled with it has no visible edge.
 */
const glow = (id: string, color: string, strength: number) =>
  `<radialGradient id="${id}"><stop offset="0" stop-color="${color}" stop-opacity="${strength}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`;

const lights = `<defs>${glow('red', '#d5493f', 0.6)}${glow('light', '#ffffff', 0.75)}${glow('dark', '#5d3a26', 0.34)}<linearGradient id="face" x1="0" x2="1" y2=".25"><stop offset="0" stop-color="${lighter(skin, 0.14)}"/><stop offset=".6" stop-color="${skin}"/><stop offset="1" stop-color="${shade}"/></linearGradient><linearGradient id="wall" y2="1" x2=".3"><stop offset="0" stop-color="#eef1ee"/><stop offset="1" stop-color="#cfd9d5"/></linearGradient></defs>`;

const room =
  '<rect width="768" height="1306" fill="url(#wall)"/><path d="M0,240h768M0,560h768M0,880h768M190,0v240M570,0v240M380,240v320M190,560v320M570,560v320M0,1200" stroke="#fff" stroke-width="6" opacity=".7"/><rect x="600" y="40" width="120" height="300" rx="60" fill="#fff" opacity=".55"/>';

/**
 * Draws a part for the left, -1, and the right, 1. The callback multiplies by `side` whatever is
 * to be mirrored.
 */
const mirrored = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);

function person(turn: number, { spots, shine, redness }: FaceCondition): string {
  // A wide red halo around a small firm core: size 8 gives radii of 17.6 and 4.96.
  const spot = ([x, y, size]: readonly [number, number, number]) =>
    `<circle cx="${x}" cy="${y}" r="${size * 2.2}" fill="url(#red)"/><circle cx="${x}" cy="${y}" r="${size * 0.62}" fill="#c4584a" opacity=".75"/>`;
  const glare = (x: number, y: number, rx: number, ry: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#light)" opacity="${shine}"/>`;
  const blush = mirrored(
    (side) => `<ellipse cx="${side * 108}" cy="86" rx="84" ry="70" fill="url(#red)" opacity="${redness}"/>`,
  );
  // The ear on the side that the features move towards is left out, as the turned head would hide
  // it. For a frontal view `turn` is 0, which equals neither side, so both ears stay.
  const ears = mirrored((side) =>
    side === turn
      ? ''
      : `<path d="M${side * 192},-40q${side * 52},-14 ${side * 42},46q${side * -6},62 ${side * -46},58z" fill="${shade}"/>`,
  );
  // Blush and shine lie beneath eyes, nose and mouth; the spots come last so that nothing among
  // the features covers them.
  const features = `${blush}${glare(0, -150, 120, 52)}${glare(-4, 46, 22, 74)}${glare(0, 214, 46, 24)}${eyes}${nose}${mouth}${places.slice(0, spots).map(spot).join('')}`;
  // A turned face looks narrower: features shrink to 0.86 of their width, then move by 46. With a
  // turn of 1, the eyes at -84 and 84 land at about -26 and 118.
  const squeeze = 1 - Math.abs(turn) * 0.14;
  // Painted from back to front: shoulders, neck, hair, ears, face, features, and the hairline over
  // the forehead. The head's group has its origin at 384, 610, which is where the coordinates of
  // spots and features start; shoulders and neck use those of the scene.
  return `<path d="M40,1306q14,-290 216,-322h256q202,32 216,322z" fill="#45806f"/><path d="M284,820h200v160q-100,96 -200,0z" fill="${shade}"/><path d="M284,880q100,92 200,0v-40h-200z" fill="url(#dark)" opacity=".8"/><g transform="translate(384 610)"><path d="M-212,0q-30,-310 212,-318q242,8 212,318l-26,30h-372z" fill="${hair}"/>${ears}<path d="M-196,-60q0,-200 196,-200t196,200q6,150 -44,232q-62,98 -152,100t-152,-100q-50,-82 -44,-232z" fill="url(#face)"/><g transform="translate(${turn * 46} 0) scale(${squeeze} 1)">${features}</g><path d="M-204,-40q-14,-236 204,-246t204,246q-22,-122 -74,-158q-120,36 -238,-22q-70,50 -96,180z" fill="${hair}"/></g>`;
}

/**
 * The white glint sits at x = 5 in both eyes, not mirrored, because both reflect the same light.
 */
const eyes = mirrored(
  (side) =>
    `<g transform="translate(${side * 84} -18)"><ellipse cy="4" rx="58" ry="36" fill="url(#dark)"/><path d="M-38,4q38,-38 76,0q-38,28 -76,0z" fill="#fbf7f2"/><circle cx="${side * -2}" cy="2" r="16" fill="#6d4a30"/><circle cx="${side * -2}" cy="2" r="7.500" fill="#1d1512"/><circle cx="5" cy="-4" r="4" fill="#fff"/><path d="M-40,4q40,-42 80,0" fill="none" stroke="${darker(hair, 0.2)}" stroke-width="6" stroke-linecap="round"/><path d="M${side * -44},-44q${side * 46},-30 ${side * 92},2" fill="none" stroke="${hair}" stroke-width="15" stroke-linecap="round"/></g>`,
);

/**
 * Only the nostrils get a line; the ridge is a soft shadow, so it takes on the skin beneath.
 */
const nose = `<path d="M-18,-20q-4,70 -32,96q-4,24 20,22q30,16 60,0q24,2 20,-22q-28,-26 -32,-96" fill="url(#dark)" opacity=".55"/><path d="M-34,98q12,-12 22,0M12,98q10,-12 22,0" fill="none" stroke="${darker(skin, 0.42)}" stroke-width="5" stroke-linecap="round"/>`;

/**
 * The line between the lips starts and ends at the corners of the filled shape, -62 and 62 at y =
 * 164, so both paths must be moved together.
 */
const mouth = `<path d="M-62,164q34,-20 62,-8q28,-12 62,8q-62,44 -124,0z" fill="${lips}"/><path d="M-62,164q62,14 124,0" fill="none" stroke="${darker(lips, 0.35)}" stroke-width="4" stroke-linecap="round"/><ellipse cy="206" rx="46" ry="10" fill="url(#dark)"/>`;
