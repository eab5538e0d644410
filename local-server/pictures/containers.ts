/*
 * Supplies the SVG pieces of a pack for each kind of container, with the measures needed to place
 * a label and a shadow. `drawContainer` picks the case, and small helpers write the outlines and
 * the shaded parts. The body is returned as a bare outline for the caller to colour, whereas the
 * parts behind and in front are finished markup. Shaded parts are filled from a gradient with the
 * id "round", so the document that takes them in must define it.
 */
import type { Container } from '../catalogue/products/productKindTable';
import { brightness, darker, lighter } from './colors';

/**
 * Not each container uses each colour: a bar, a sachet and a pack of wipes have no part in `cap`,
 * and only the lipstick and the compact show `content` here.
 */
export interface PackColors {
  pack: string;
  accent: string;
  ink: string;
  /** The colour of lids and pumps. */
  cap: string;
  /** The colour of what is inside, where one sees it: a lipstick, nail polish, powder. */
  content: string;
}

/**
 * Coordinates are those of the 400 square, and a case's numbers depend on each other: whoever
 * moves an outline must move its label, foot and top too.
 */
export interface ContainerShape {
  /** The outline that carries the label; drawn in the pack's colour and shaded. */
  body: string;
  /** Parts that are drawn behind and in front of the body. */
  behind?: string;
  front?: string;
  /** The part of the body that can be printed on. */
  label: { x: number; y: number; width: number; height: number };
  /** Glass lets its content shine through. */
  isGlass?: boolean;
  /** Left and right end of the shadow on the ground. */
  foot: readonly [number, number];
  /** The height at which the pack ends above. */
  top: number;
}

/**
 * A rectangle with round corners, drawn clockwise from the top left. The radius may be at most
 * half of the shorter side, or the straight parts turn negative. The compact's lid, 204 by 196
 * with a radius of 98, just fits: 8 units remain straight at the top and none at the sides.
 */
const box = (x: number, y: number, width: number, height: number, radius: number) =>
  `M${x + radius},${y}h${width - 2 * radius}a${radius},${radius} 0 0 1 ${radius},${radius}v${height - 2 * radius}a${radius},${radius} 0 0 1 ${-radius},${radius}h${-(width - 2 * radius)}a${radius},${radius} 0 0 1 ${-radius},${-radius}v${-(height - 2 * radius)}a${radius},${radius} 0 0 1 ${radius},${-radius}z`;

const path = (outline: string, fill: string, more = '') => `<path d="${outline}" fill="${fill}"${more}/>`;
/** Draws a round part: its own colour, then light and shadow as on the body. */
const shaded = (outline: string, fill: string) => path(outline, fill) + path(outline, 'url(#round)');

/** The closed line between a lid and what it closes. */
const seam = (x: number, y: number, width: number) =>
  `<rect x="${x}" y="${y}" width="${width}" height="1.6" fill="#000" opacity=".16"/>`;

/** All packs stand on the line y = 372 in a square of 400. */
export function drawContainer(container: Container, colors: PackColors): ContainerShape {
  const { cap, content, accent, pack } = colors;
  // There is no default: under strict null checks, a container without a case fails to compile,
  // because the function could then end without a result.
  switch (container) {
    // The tube stands on its cap. The body ends at y = 315 and hides the cap's first 7 units,
    // which begin at 308; the foot therefore has the cap's width, not the body's.
    case 'tube':
      return {
        body: 'M112,36h176q3,0 3,4l-15,262q-1,13 -16,13h-120q-15,0 -16,-13l-15,-262q0,-4 3,-4z',
        behind: shaded(box(134, 308, 132, 64, 7), cap),
        front: `<path d="M112,36h176q3,0 3,4l-.6,12h-180.800l-.6,-12q0,-4 3,-4z" fill="#000" opacity=".07"/>${seam(134, 320, 132)}`,
        label: { x: 134, y: 74, width: 132, height: 216 },
        foot: [134, 266],
        top: 36,
      };
    // Later parts cover earlier ones: the head hides the upper end of the stem, and the collar its
    // lower end. The collar reaches to 142, 4 units below the body's upper edge, so that no gap
    // shows between them.
    case 'pump':
      return {
        body: box(128, 138, 144, 234, 20),
        behind:
          shaded(box(192, 78, 16, 40, 3), lighter(cap, 0.25)) +
          shaded('M152,62q0,-8 10,-9l52,-5q24,0 24,15v12q0,7 -8,7h-58q-3,-8 -14,-9q-6,-1 -6,-11z', cap) +
          shaded(box(166, 108, 68, 34, 7), cap),
        label: { x: 140, y: 164, width: 120, height: 186 },
        foot: [128, 272],
        top: 52,
      };
    // The rubber bulb contrasts with its collar: a light cap gets a darkened accent, a dark one a
    // fixed grey.
    case 'dropper':
      return {
        body: 'M138,204q0,-16 18,-20q8,-2 8,-8h72q0,6 8,8q18,4 18,20v152q0,16 -16,16h-92q-16,0 -16,-16z',
        behind:
          shaded(
            'M180,66q0,-22 20,-22t20,22v52h-40z',
            brightness(cap) > 0.5 ? darker(accent, 0.25) : '#3a3a3c',
          ) + shaded(box(164, 112, 72, 68, 6), cap),
        label: { x: 150, y: 216, width: 100, height: 138 },
        isGlass: true,
        foot: [138, 262],
        top: 44,
      };
    // The lid is 6 units wider than the jar on both sides and reaches 4 units behind it. The band
    // in front is the shadow that it casts on the body.
    case 'jar':
      return {
        body: 'M84,248h232v94q0,30 -30,30h-172q-30,0 -30,-30z',
        behind: shaded(box(78, 178, 244, 74, 12), cap),
        front: `${seam(84, 250, 232)}<path d="M84,252h232v7h-232z" fill="#000" opacity=".08"/>`,
        label: { x: 106, y: 266, width: 188, height: 94 },
        foot: [84, 316],
        top: 178,
      };
    // The cap ends at 138, behind the neck that begins at 134, and the seam lies on that edge.
    case 'bottle':
      return {
        body: 'M132,176q0,-26 32,-34q6,-2 6,-8h60q0,6 6,8q32,8 32,34v180q0,16 -16,16h-104q-16,0 -16,-16z',
        behind: shaded(box(166, 76, 68, 62, 6), cap),
        front: seam(170, 134, 60),
        label: { x: 144, y: 184, width: 112, height: 168 },
        foot: [132, 268],
        top: 76,
      };
    // The clear cover comes last among the parts behind, as a translucent white, so that nozzle
    // and collar show through it.
    case 'spray':
      return {
        body: box(146, 152, 108, 220, 14),
        behind:
          shaded(box(176, 96, 48, 34, 5), cap) +
          `<circle cx="200" cy="110" r="3.200" fill="#000" opacity=".35"/>` +
          shaded(box(164, 126, 72, 28, 5), lighter(cap, 0.12)) +
          `<path d="${box(160, 66, 80, 88, 12)}" fill="#fff" opacity=".34"/><path d="${box(160, 66, 80, 88, 12)}" fill="none" stroke="#000" stroke-opacity=".1" stroke-width="1.500"/><rect x="170" y="76" width="6" height="66" rx="3" fill="#fff" opacity=".75"/>`,
        label: { x: 155, y: 174, width: 90, height: 180 },
        foot: [146, 254],
        top: 66,
      };
    // Built like the spray, with a clear cover over the pump head; it spans 50 to 170 and so ends
    // just behind the body's edge at 168.
    case 'foamer':
      return {
        body: box(132, 168, 136, 204, 20),
        behind:
          shaded(box(180, 92, 40, 40, 6), cap) +
          shaded(box(158, 128, 84, 42, 7), cap) +
          `<path d="${box(148, 50, 104, 120, 20)}" fill="#fff" opacity=".32"/><path d="${box(148, 50, 104, 120, 20)}" fill="none" stroke="#000" stroke-opacity=".1" stroke-width="1.500"/><rect x="160" y="66" width="7" height="88" rx="3.500" fill="#fff" opacity=".75"/>`,
        label: { x: 144, y: 190, width: 112, height: 162 },
        foot: [132, 268],
        top: 50,
      };
    // The cap is as wide as the body, so only the seam and the cap's colour set them apart.
    case 'stick':
      return {
        body: box(146, 152, 108, 220, 14),
        behind: shaded(box(146, 74, 108, 96, 16), cap),
        front: seam(146, 168, 108),
        label: { x: 156, y: 182, width: 88, height: 172 },
        foot: [146, 254],
        top: 74,
      };
    // Shown open, since the colour is what matters: the stick is painted in `content`, and the
    // metal sleeve, from 204 on, covers its lower end at 214.
    case 'lipstick':
      return {
        body: box(162, 244, 76, 128, 5),
        behind:
          shaded('M176,214v-104q2,-30 46,-42q2,0 2,4v142z', content) +
          path('M178,112q4,-26 44,-38l-2,6q-34,12 -36,34z', lighter(content, 0.25)) +
          shaded(box(170, 204, 60, 44, 2), '#d9c7a0'),
        label: { x: 166, y: 262, width: 68, height: 98 },
        foot: [162, 238],
        top: 72,
      };
    // A box lying flat without a lid; a light strip above and a dark one below give it thickness,
    // and both repeat its rounded corners.
    case 'bar':
      return {
        body: box(62, 212, 276, 160, 12),
        front: `<path d="M62,224q0,-12 12,-12h252q12,0 12,12v6h-276z" fill="#fff" opacity=".35"/><path d="M62,360q0,12 12,12h252q12,0 12,-12v-4h-276z" fill="#000" opacity=".08"/>`,
        label: { x: 92, y: 232, width: 216, height: 122 },
        foot: [62, 338],
        top: 212,
      };
    // The label stays between the two welded seams at 60 and 354, with room to spare.
    case 'sachet':
      return {
        body: 'M104,44h192l-3,6 3,6v300l-3,8 3,8h-192l3,-8 -3,-8v-300l3,-6z',
        front: `<path d="M104,60h192M104,354h192" stroke="#000" stroke-opacity=".14" stroke-width="1.500"/><path d="M104,46h192v12h-192z" fill="#fff" opacity=".25"/>`,
        label: { x: 122, y: 86, width: 156, height: 246 },
        foot: [104, 296],
        top: 44,
      };
    // The lid is part of the front, in a lighter shade of the pack. It ends at 248, and the label
    // begins below it at 258.
    case 'wipes':
      return {
        body: 'M52,196q0,-14 16,-14h264q16,0 16,14l6,160q0,16 -16,16h-276q-16,0 -16,-16z',
        front: `<path d="M130,200h140q10,0 10,10v28q0,10 -10,10h-140q-10,0 -10,-10v-28q0,-10 10,-10z" fill="${lighter(pack, 0.45)}" stroke="#000" stroke-opacity=".12" stroke-width="1.500"/><path d="M186,240h28" stroke="#000" stroke-opacity=".2" stroke-width="4" stroke-linecap="round"/>`,
        label: { x: 84, y: 258, width: 232, height: 100 },
        foot: [52, 350],
        top: 182,
      };
    // Shown open, with the mirror in the lid. The powder reaches down to 300, but the body starts
    // at 290 and hides its front edge, which makes it seem to lie inside.
    case 'compact':
      return {
        body: box(92, 290, 216, 82, 20),
        behind:
          shaded(box(98, 60, 204, 196, 98), cap) +
          `<ellipse cx="200" cy="158" rx="86" ry="84" fill="#dfe9ee"/><path d="M140,108l52,-32 -66,98z" fill="#fff" opacity=".7"/>` +
          shaded('M92,278q0,-26 108,-26t108,26v36h-216z', cap) +
          `<ellipse cx="200" cy="280" rx="90" ry="20" fill="${content}"/><ellipse cx="200" cy="280" rx="90" ry="20" fill="none" stroke="#000" stroke-opacity=".16" stroke-width="1.500"/>`,
        label: { x: 112, y: 304, width: 176, height: 58 },
        foot: [92, 308],
        top: 60,
      };
    // The cap is always near black, whatever `cap` says.
    case 'polish':
      return {
        body: 'M134,262q0,-22 26,-28h80q26,6 26,28v92q0,18 -18,18h-96q-18,0 -18,-18z',
        behind: shaded('M170,96q0,-12 12,-12h36q12,0 12,12l6,142h-72z', '#222326'),
        label: { x: 146, y: 262, width: 108, height: 96 },
        isGlass: true,
        foot: [134, 266],
        top: 84,
      };
    // The neck is painted before the cap and reaches behind both cap and body. The pale strip from
    // 346 to the ground stands for the thick glass base.
    case 'flacon':
      return {
        body: box(104, 178, 192, 194, 16),
        behind: shaded(box(172, 140, 56, 42, 4), '#cdb684') + shaded(box(148, 64, 104, 82, 10), cap),
        front: `<path d="${box(116, 190, 168, 158, 8)}" fill="#fff" opacity=".12"/><path d="M104,346h192v10q0,16 -16,16h-160q-16,0 -16,-16z" fill="#fff" opacity=".3"/>`,
        label: { x: 132, y: 202, width: 136, height: 134 },
        isGlass: true,
        foot: [104, 296],
        top: 64,
      };
  }
}
