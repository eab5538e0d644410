import { useId, type ReactNode } from 'react';
import Svg, { Circle, Defs, Ellipse, G, Path, RadialGradient, Stop } from 'react-native-svg';

interface ProgramIconProps {
  size?: number;
}

// ---- The bust that the three icons share; each path is one layer ----

const neck = 'M69 104h36v20c0 8 8 11 17 14l-2 12-33 12-33-12-2-12c9-3 17-6 17-14z';

const top = 'M14 174c2-20 17-31 39-37 5 13 18 20 34 20s29-7 34-20c22 6 37 17 39 37z';

const face =
  'M54 60c0-24 13-36 33-36s33 12 33 36c5-3 9 1 8 8s-5 11-10 10c-4 22-16 37-31 37s-27-15-31-37c-5 1-9-3-10-10s3-11 8-8z';

const dots = (places: readonly (readonly [x: number, y: number, radius: number])[]) =>
  places.map(([x, y, r]) => `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`).join('');

const freckles = dots([
  [68, 85, 1.1],
  [73, 88, 1.3],
  [78, 85, 0.9],
  [71, 92, 0.9],
  [84, 82, 0.8],
  [90, 83, 0.9],
  [96, 85, 0.9],
  [101, 88, 1.3],
  [106, 85, 1.1],
  [103, 92, 0.9],
]);

const hair =
  'M74 20c-7-12 2-19 13-19s20 7 13 19c22 5 32 23 27 50-1 8-3 14-6 19 0-12-2-21-6-28-13-2-23-9-28-21-5 12-15 19-28 21-4 7-6 16-6 28-3-5-5-11-6-19-5-27 5-45 27-50z';

const outline = [
  // Hair, its parting and the knot.
  'M53 89c-3-5-5-11-6-19-5-27 5-45 27-50-7-12 2-19 13-19s20 7 13 19c22 5 32 23 27 50-1 8-3 14-6 19',
  'M59 61c13-2 23-9 28-21 5 12 15 19 28 21M79 21c5 2 11 2 16 0',
  // Jaw.
  'M56 80c5 21 17 35 31 35s26-14 31-35',
  // Brows, closed eyes, nose, mouth.
  'M66 68c4-3 9-3 13-1M108 68c-4-3-9-3-13-1',
  'M66 76c4 4 9 4 13 0M95 76c4 4 9 4 13 0M67 77l-2 2M107 77l2 2',
  'M86 80c-2 5-3 8 1 9M79 99c5 5 11 5 16 0',
  // Neck, collar and shoulders.
  'M69 112v12c0 7-7 11-16 13-22 6-37 17-39 36M105 112v12c0 7 7 11 16 13 22 6 37 17 39 36',
  'M53 137c5 13 18 20 34 20s29-7 34-20M41 173c0-5 1-9 3-13M133 173c0-5-1-9-3-13',
].join('');

const Freckles = () => <Path d={freckles} fill="#D8A990" fillOpacity={0.4} />;
const Hair = () => <Path d={hair} fill="#AF7A5A" />;
const Outline = () => (
  <Path d={outline} stroke="#3C3D43" strokeWidth={1.8} strokeLinecap="round" strokeLinejoin="round" />
);

function Bust({ size = 174, children }: ProgramIconProps & { children: ReactNode }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 174 174" fill="none">
      <Path d={neck} fill="#F4C2B5" />
      <Path d={top} fill="#5A4DED" />
      <Path d={face} fill="#FFEADD" />
      {children}
    </Svg>
  );
}

/** The icon of the beginner course: a face with clear skin. */
export const OrvaneIcon = ({ size }: ProgramIconProps) => (
  <Bust size={size}>
    <Freckles />
    <Hair />
    <Outline />
  </Bust>
);

// ---- Blemishes ----

/** A blemish's centre and radius; `d` marks a darker one. */
type Spot = readonly [x: number, y: number, radius: number, tone?: 'd'];

/** Blemishes that fade from red to transparent. Each drawing needs a gradient with its own id. */
function Blemishes({ spots, lastIsRound }: { spots: readonly Spot[]; lastIsRound?: boolean }) {
  const id = useId().replaceAll(':', '');
  const fill = `url(#${id})`;
  return (
    <>
      <Defs>
        <RadialGradient id={id} cx="50%" cy="50%" r="50%">
          <Stop offset="0" stopColor="#734721" stopOpacity={0.4} />
          <Stop offset="0.25" stopColor="#FF2F07" stopOpacity={0.4} />
          <Stop offset="0.65" stopColor="#FF6547" stopOpacity={0.4} />
          <Stop offset="1" stopColor="#FFB6A8" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      {spots.map(([x, y, radius, tone], place) => {
        const look = { cx: x, cy: y, fill, fillOpacity: tone && 0.7 };
        return lastIsRound && place === spots.length - 1 ? (
          <Circle key={place} {...look} r={radius} />
        ) : (
          <Ellipse key={place} {...look} rx={radius} ry={radius * 0.86} />
        );
      })}
    </>
  );
}

const tamselSpots: readonly Spot[] = [
  // Forehead
  [87, 51, 3],
  [80, 57, 3.6, 'd'],
  [93, 58, 2.8],
  [86, 63, 3.4],
  [74, 62, 2.6],
  [100, 63, 3.2],
  [92, 68, 2.4],
  // Cheeks
  [63, 84, 3.6],
  [70, 86, 4.2, 'd'],
  [66, 91, 3],
  [75, 92, 3.6],
  [71, 97, 3.2],
  [62, 79, 2.4],
  [78, 87, 2.6],
  [74, 102, 2.8],
  [111, 84, 3.4],
  [104, 86, 3.8],
  [108, 91, 4.2, 'd'],
  [99, 92, 3],
  [103, 97, 3.4],
  [112, 79, 2.6],
  [97, 86, 2.4],
  [100, 102, 3],
  // Nose and chin
  [88, 84, 2.6],
  [82, 108, 3.6],
  [90, 110, 4, 'd'],
  [96, 107, 2.8],
  [86, 94, 2.2],
  [78, 106, 2.4, 'd'],
];

const tamselMarks = dots([
  [68, 88, 1.1],
  [106, 89, 1.2],
  [81, 59, 1],
  [98, 61, 0.9],
  [89, 109, 1.2],
  [73, 95, 0.9],
]);

/** The icon of the second acne course: a face with some blemishes. */
export const TamselIcon = ({ size }: ProgramIconProps) => (
  <Bust size={size}>
    <Blemishes spots={tamselSpots} />
    <Path d={tamselMarks} fill="#FF704A" fillOpacity={0.5} />
    <Freckles />
    <Hair />
    <Outline />
  </Bust>
);

const kelvraSpots: readonly Spot[] = [
  ...tamselSpots,
  [83, 47, 2.4],
  [91, 47, 2.8, 'd'],
  [76, 56, 2.4],
  [98, 55, 2.8, 'd'],
  [70, 65, 2.6],
  [104, 66, 2.8, 'd'],
  [82, 68, 2.4],
  [60, 87, 2.6, 'd'],
  [64, 96, 3.2, 'd'],
  [68, 102, 3, 'd'],
  [72, 82, 2.6],
  [80, 94, 2.4],
  [114, 87, 2.6, 'd'],
  [110, 96, 3.2, 'd'],
  [106, 102, 3, 'd'],
  [102, 82, 2.6],
  [95, 94, 2.4, 'd'],
  [76, 109, 2.8, 'd'],
  [98, 110, 2.8],
  [86, 112, 2.6, 'd'],
  [84, 78, 2],
  [91, 89, 2.2, 'd'],
  [67, 80, 2],
  [107, 80, 1.8, 'd'],
];

const flush =
  'M58 82c5-5 15-4 19 1s4 14-1 19-13 2-16-6-4-11-2-14zM116 82c-5-5-15-4-19 1s-4 14 1 19 13 2 16-6 4-11 2-14zM73 62c4-7 24-7 28 0s-4 8-14 8-18-1-14-8z';
const reddened = 'M62 86c4-3 10-2 12 2s1 9-3 11-8-1-10-5-1-6 1-8z';
const reddenedRight = 'M112 86c-4-3-10-2-12 2s-1 9 3 11 8-1 10-5 1-6-1-8z';

const bumps = [
  [66, 86],
  [70, 91],
  [74, 97],
  [63, 91],
  [78, 89],
  [108, 86],
  [104, 91],
  [100, 97],
  [111, 92],
  [96, 88],
  [82, 55],
  [93, 61],
  [87, 66],
  [83, 109],
  [92, 108],
] as const;

const kelvraMarks = dots([
  [69, 95, 1.2],
  [105, 95, 1.2],
  [78, 61, 1],
  [96, 64, 1],
  [87, 111, 1.1],
]);

const pale = dots([
  [76, 85, 1.6],
  [98, 84, 1.6],
  [90, 54, 1.6],
  [80, 103, 1.5],
]);

/** The icon of the acne program: a face with many blemishes. */
export const KelvraIcon = ({ size }: ProgramIconProps) => (
  <Bust size={size}>
    <Hair />
    <Outline />
    <Path d={flush} fill="#F2BAAC" fillOpacity={0.4} />
    <G fillOpacity={0.35}>
      <Path d={reddened} fill="#D08C8F" />
      <Path d={reddenedRight} fill="#E1999C" />
    </G>
    <Blemishes spots={kelvraSpots} lastIsRound />
    {bumps.map(([x, y]) => (
      <Circle key={`${x} ${y}`} cx={x} cy={y} r={1.1} fill="#FBECCD" stroke="#EC8875" strokeWidth={0.1} />
    ))}
    <Path d={kelvraMarks} fill="#FF704A" />
    <Path d="M70 100a1.400 1.400 0 1 0 2.800 0a1.400 1.400 0 1 0 -2.800 0" fill="#FF704A" fillOpacity={0.3} />
    <Freckles />
    <Path d={pale} fill="#E2C5BE" />
  </Bust>
);
