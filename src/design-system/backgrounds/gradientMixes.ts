import type { ColorMode, ColorToken } from '../colors/colorTable';

/** A point in a view's unit square: x to the right, y downward. */
export type GradientPoint = readonly [x: number, y: number];

export interface GradientMix {
  colors: readonly (ColorToken | `#${string}`)[];
  /** One stop from 0 to 1 for each colour; without them the colours are spread evenly. */
  locations?: readonly number[];
  start: GradientPoint;
  end: GradientPoint;
}

export const gradientMixes = {
  forestGreen: {
    light: {
      colors: ['green40', 'green50', 'green60', 'green70'],
      locations: [0, 0.3, 0.7, 1],
      start: [0, 0.3],
      end: [1, 1],
    },
    dark: {
      colors: ['green1', 'green5', 'green20', 'green40'],
      locations: [0, 0.3, 0.7, 1],
      start: [0, 0],
      end: [1, 1],
    },
  },
  twilightViolet: {
    light: {
      colors: ['violet40', 'violet50', 'violet60', 'violet70'],
      locations: [0, 0.3, 0.7, 1],
      start: [0, 0.2],
      end: [1, 1],
    },
    dark: {
      colors: ['violet30', 'violet20', 'violet10', 'violet1'],
      locations: [0, 0.3, 0.7, 1],
      start: [0, 0],
      end: [1, 1],
    },
  },
  oceanBreeze: {
    light: {
      colors: ['lightBlue30', 'lightBlue40', 'lightBlue50', 'lightBlue70'],
      locations: [0, 0.2, 0.8, 1],
      start: [0, 0.3],
      end: [1, 1],
    },
    dark: {
      colors: ['lightBlue1', 'lightBlue5', 'lightBlue10', 'lightBlue20'],
      locations: [0, 0.3, 0.7, 1],
      start: [0, 0],
      end: [1, 1],
    },
  },
  sunsetAmber: {
    light: {
      colors: ['amber30', 'amber40', 'amber50', 'amber70'],
      locations: [0, 0.2, 0.7, 1],
      start: [0, 0.3],
      end: [1, 1],
    },
    dark: {
      colors: ['amber1', 'amber5', 'amber10', 'amber20'],
      locations: [0, 0.3, 0.7, 1],
      start: [0, 0.2],
      end: [1, 1],
    },
  },
  midnightBlue: {
    light: {
      colors: ['blue30', 'blue40', 'blue50', 'blue60'],
      locations: [0, 0.2, 0.7, 1],
      start: [0, 0.3],
      end: [1, 1],
    },
    dark: {
      colors: ['blue1', 'blue5', 'blue10', 'blue20'],
      locations: [0, 0.3, 0.7, 1],
      start: [0, 0],
      end: [1, 1],
    },
  },
  softGreen: {
    light: {
      colors: ['green80', 'green70', 'green60', 'green80'],
      locations: [0, 0.25, 0.75, 1],
      start: [0, 0],
      end: [1, 1],
    },
    dark: {
      colors: ['green1', 'green5', 'green10', 'green5'],
      locations: [0, 0.25, 0.75, 1],
      start: [0, 0],
      end: [1, 1],
    },
  },
  lavenderSky: {
    light: {
      colors: ['lightBlue50', 'lightBlue60', 'violet60', 'violet70'],
      locations: [0, 0.25, 0.75, 1],
      start: [0, 0.2],
      end: [1, 1],
    },
    dark: {
      colors: ['violet1', 'violet5', 'violet10', 'lightBlue10'],
      locations: [0, 0.25, 0.75, 1],
      start: [0, 0.2],
      end: [1, 1],
    },
  },
  blueGray: {
    light: {
      colors: ['blueGray40', 'blueGray50', 'blueGray60', 'blueGray70'],
      locations: [0, 0.25, 0.75, 1],
      start: [0, 0],
      end: [1, 1],
    },
    dark: {
      colors: ['blueGray1', 'blueGray5', 'blueGray10', 'blueGray20'],
      locations: [0, 0.3, 0.7, 1],
      start: [0, 0],
      end: [1, 1],
    },
  },
  springGreen: {
    light: {
      colors: ['green50', 'green60', 'green70', 'green80'],
      locations: [0, 0.25, 0.75, 1],
      start: [0, 0.2],
      end: [1, 1],
    },
    dark: {
      colors: ['green20', 'green30', 'green40', 'green50'],
      locations: [0, 0.3, 0.7, 1],
      start: [0, 0.2],
      end: [1, 1],
    },
  },
  amberVioletFusion: {
    light: {
      colors: ['amber30', 'violet30', 'violet50', 'amber50'],
      locations: [0, 0.25, 0.75, 1],
      start: [0, 0],
      end: [1, 1],
    },
    dark: {
      colors: ['amber1', 'violet1', 'violet5', 'amber10'],
      locations: [0, 0.3, 0.7, 1],
      start: [0, 0],
      end: [1, 1],
    },
  },
  morningRoutine: {
    light: {
      colors: ['lightBlue50', 'blue60', 'lightBlue60'],
      locations: [0.1, 0.4, 0.85],
      start: [0.1, 0.1],
      end: [1, 0.9],
    },
    dark: {
      colors: ['lightBlue30', 'blue40', 'lightBlue40'],
      locations: [0.05, 0.4, 1],
      start: [0.2, 0],
      end: [0.9, 1],
    },
  },
  eveningRoutine: {
    light: {
      colors: ['violet40', 'purple50', 'violet50'],
      locations: [0.1, 0.6, 0.9],
      start: [0.2, 0],
      end: [0.8, 1],
    },
    dark: {
      colors: ['violet20', 'blue30', 'darkBlue30'],
      locations: [0.05, 0.5, 0.9],
      start: [0.3, 0.2],
      end: [1, 1],
    },
  },
  buttonGradient: {
    light: {
      colors: ['blue60', 'violet70', '$lightBlue', '$lightBlue', 'violet70', 'blue60'],
      locations: [0, 0.1, 0.45, 0.55, 0.9, 1],
      start: [0, 0.5],
      end: [1, 0.5],
    },
    dark: {
      colors: ['blue30', 'violet30', 'coolGray50', 'coolGray50', 'violet30', 'blue30'],
      locations: [0, 0.1, 0.45, 0.55, 0.9, 1],
      start: [0, 0.5],
      end: [1, 0.5],
    },
  },
  violets: {
    light: {
      colors: ['#9B9EEB', '#A0A6EE', '#A7C2F9', '#B4DFFF', '#E3DEF4', '#DDCAF7'],
      start: [1, 0],
      end: [0, 1],
    },
    dark: { colors: ['violet1', 'lightBlue1'], locations: [0.1, 0.6], start: [1, 0], end: [0, 1] },
  },
  gradientMixTilted: {
    light: {
      colors: ['amber70', 'green70', 'violet70', 'lightBlue70'],
      locations: [0.1, 0.3, 0.7, 1],
      start: [1, 0],
      end: [0, 1],
    },
    dark: { colors: ['violet1', 'lightBlue1'], locations: [0.1, 0.6], start: [1, 0], end: [0, 1] },
  },
  gradientMixNoYellow: {
    light: {
      colors: ['green80', 'violet70', 'lightBlue70'],
      locations: [0.3, 0.7, 1],
      start: [1, 0],
      end: [0, 1],
    },
    dark: {
      colors: ['blue1', 'violet1', 'lightBlue1'],
      locations: [0.3, 0.7, 1],
      start: [1, 0],
      end: [0, 1],
    },
  },
  gradientMixNoYellowReversed: {
    light: {
      colors: ['lightBlue80', 'violet70', 'green80'],
      locations: [0.3, 0.7, 1],
      start: [1, 0],
      end: [0, 1],
    },
    dark: {
      colors: ['lightBlue1', 'blue1', 'violet1'],
      locations: [0, 0.2, 0.5],
      start: [1, 0],
      end: [0, 1],
    },
  },
  gradientMixTiltedReversed: {
    light: {
      colors: ['amber70', 'green70', 'violet70', 'lightBlue70'],
      locations: [0.1, 0.3, 0.7, 1],
      start: [0, 1],
      end: [1, 0],
    },
    dark: { colors: ['violet50', 'lightBlue50'], locations: [0.4, 0.9], start: [0, 0.3], end: [1, 1] },
  },
  violetBlueLight: {
    light: { colors: ['violet70', 'lightBlue70'], locations: [0.2, 0.8], start: [0, 0.2], end: [1, 1] },
    dark: { colors: ['violet30', 'lightBlue30'], locations: [0.2, 0.8], start: [0, 0.2], end: [1, 1] },
  },
  violetBlueMedium: {
    light: { colors: ['violet50', 'lightBlue50'], locations: [0.1, 0.9], start: [0, 0], end: [1, 1] },
    dark: { colors: ['violet20', 'lightBlue20'], locations: [0.1, 0.9], start: [0, 0], end: [1, 1] },
  },
} as const satisfies Record<string, Record<ColorMode, GradientMix>>;

export type GradientName = keyof typeof gradientMixes;
