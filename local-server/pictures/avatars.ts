/*
 * Draws a portrait of 200 by 200 as SVG text, layering wall, hair, shirt, neck, face and features.
 * Its choices come from one generator seeded with the name, so nothing has to be stored to get the
 * same face again. The order of the draws is therefore part of the result: a draw that is added,
 * dropped or moved changes the ones after it, and with them existing portraits.
 */
import { seededRandom } from '../catalogue/seededRandom';
import { darker } from './colors';
import { svg } from './svg';

const skins = ['#f6d5bd', '#eebf9f', '#d9a27e', '#b97a56', '#8d5a3c', '#5f3a28'];
const hairs = ['#2b211d', '#4a3124', '#7a4a2b', '#b5793f', '#d9b27c', '#8d8d93', '#6e2f2a'];
const walls = ['#dbe8e4', '#f5dfd2', '#e3def2', '#f6e9c4', '#d7e6f3', '#f3d9e1'];
const shirts = ['#45806f', '#c9694b', '#6b5b95', '#d9a441', '#3f6f9f', '#a34b62', '#ffffff'];

/** An invented portrait, always the same for a name. */
export function drawAvatar(name: string): string {
  const random = seededRandom(`face of ${name}`);
  const skin = random.pick(skins);
  const hair = random.pick(hairs);
  // One number selects both the hair behind the head and the hair over the forehead, so the two
  // lists must stay equally long and in matching order. The last cut has nothing behind.
  const cut = random.whole(0, 4);
  const back = [
    '<path d="M52,104q0,-62 48,-62t48,62l6,62h-108z"/>',
    '<path d="M56,100q0,-58 44,-58t44,58v8h-88z"/>',
    '<circle cx="100" cy="40" r="17"/><path d="M54,102q0,-60 46,-60t46,60z"/>',
    '<path d="M48,112q-8,-70 52,-72q60,2 52,72q2,20 -14,22h-76q-16,-2 -14,-22z"/>',
    '',
  ][cut]!;
  const front = [
    '<path d="M60,92q4,-38 46,-38q34,2 36,40q-22,-6 -34,-24q-16,20 -48,22z"/>',
    '<path d="M60,88q2,-36 40,-36t40,36q-8,-14 -22,-16q-30,2 -58,16z"/>',
    '<path d="M60,92q0,-38 40,-38t40,38q-10,-22 -40,-22t-40,22z"/>',
    '<path d="M60,92q4,-36 40,-36t40,36q-18,-16 -40,-16t-40,16z"/>',
    '<path d="M58,92q-2,-42 42,-42t42,42q-4,-12 -12,-18q-30,8 -60,0q-8,6 -12,18z"/>',
  ][cut]!;
  const glasses = random.chance(0.25)
    ? '<g fill="none" stroke="#3a3a3a" stroke-width="2.500"><circle cx="84" cy="102" r="11"/><circle cx="116" cy="102" r="11"/><path d="M95,102h10"/></g>'
    : '';
  const smile = random.pick(['M88,124q12,10 24,0', 'M90,126q10,6 20,0', 'M86,122q14,16 28,0z']);
  // The wall and the shirt are drawn from the generator here, after the smile. A smile whose path
  // ends in "z" is a closed shape and gets white teeth; the others are mere lines.
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${random.pick(walls)}"/><g fill="${hair}">${back}</g><path d="M36,200q4,-44 46,-48h36q42,4 46,48z" fill="${random.pick(shirts)}"/><path d="M84,134h32v20q-16,14 -32,0z" fill="${darker(skin, 0.1)}"/><ellipse cx="100" cy="102" rx="38" ry="44" fill="${skin}"/><g fill="${hair}">${front}</g><g fill="#2c2320"><circle cx="85" cy="103" r="3.600"/><circle cx="115" cy="103" r="3.600"/></g><circle cx="76" cy="116" r="7" fill="#e2725b" opacity=".22"/><circle cx="124" cy="116" r="7" fill="#e2725b" opacity=".22"/><path d="${smile}" fill="${smile.endsWith('z') ? '#fff' : 'none'}" stroke="${darker(skin, 0.45)}" stroke-width="2.500" stroke-linecap="round" stroke-linejoin="round"/>${glasses}`,
  );
}
