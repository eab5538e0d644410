/** The weather conditions that matter for the skin, in the order in which the advice is given. */
export const weatherParameters = ['uv', 'aqi', 'humidity', 'temperature', 'wind'] as const;
export type WeatherParameter = (typeof weatherParameters)[number];

const colors = ['green', 'yellow', 'orange', 'red'] as const;

/** How good a weather condition is for the skin. Title and comment are text keys; all colours but green warn. */
export interface WeatherLevel {
  title: string;
  comment: string;
  color: (typeof colors)[number];
  /** How far the condition's bar is filled, in per cent. */
  progressBar: number;
}

export type WeatherLevels = Partial<Record<WeatherParameter, WeatherLevel>>;

type Step = [limit: number, level: string, color: WeatherLevel['color'], progressBar: number];

const below = (value: number, limit: number) => value < limit;
const equal = (value: number, limit: number) => value === limit;

/** Makes the function from a measured value to its level: the first step whose limit fits, or else the last one. */
const mapper =
  (parameter: WeatherParameter, fits: (value: number, limit: number) => boolean, ...steps: Step[]) =>
  (value: number): WeatherLevel => {
    const [, level, color, progressBar] = steps.find(([limit]) => fits(value, limit)) ?? steps.at(-1)!;
    return {
      title: `${parameter}.${level}.title`,
      comment: `${parameter}.${level}.comment`,
      color,
      progressBar,
    };
  };

export const weatherMappers: Record<WeatherParameter, (value: number) => WeatherLevel> = {
  uv: mapper(
    'uv',
    below,
    [3, 'low', 'green', 10],
    [6, 'moderate', 'yellow', 30],
    [8, 'high', 'orange', 50],
    [11, 'veryHigh', 'red', 80],
    [Infinity, 'extreme', 'red', 95],
  ),
  /** The air quality index of the US EPA, from 1 to 6. */
  aqi: mapper(
    'aqi',
    equal,
    [1, 'good', 'green', 10],
    [2, 'moderate', 'yellow', 35],
    [3, 'unhealthyForSensitiveGroups', 'orange', 50],
    [4, 'unhealthy', 'red', 70],
    [5, 'veryUnhealthy', 'red', 80],
    [6, 'hazardous', 'red', 99],
  ),
  /** The relative humidity in per cent. */
  humidity: mapper(
    'humidity',
    below,
    [30, 'low', 'yellow', 10],
    [60, 'moderate', 'green', 50],
    [Infinity, 'high', 'yellow', 80],
  ),
  /** The temperature in degrees Celsius. */
  temperature: mapper(
    'temperature',
    below,
    [10, 'cold', 'yellow', 10],
    [28, 'mild', 'green', 50],
    [Infinity, 'warmToHot', 'yellow', 80],
  ),
  /** The wind speed in kilometres an hour. */
  wind: mapper(
    'wind',
    below,
    [20, 'low', 'green', 10],
    [40, 'moderate', 'yellow', 40],
    [Infinity, 'high', 'red', 80],
  ),
};

const isLevel = (level: unknown): level is WeatherLevel => {
  const { title, comment, color } = (level ?? {}) as Partial<WeatherLevel>;
  return typeof title === 'string' && typeof comment === 'string' && colors.includes(color!);
};

/** The levels in a stored weather log, without invalid ones. */
export const readLevels = (stored: unknown): WeatherLevels =>
  Object.fromEntries(
    weatherParameters
      .map((parameter) => [parameter, (stored as WeatherLevels | null)?.[parameter]] as const)
      .filter(([, level]) => isLevel(level)),
  );
