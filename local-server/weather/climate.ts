import { seededRandom } from '../catalogue/seededRandom';
import type { Position } from '../places/placeThread';

export interface Conditions {
  /** Temperature in degrees Celsius. */
  temperature: number;
  /** Humidity and clouds in per cent. */
  humidity: number;
  cloud: number;
  /** Wind in kilometres an hour. */
  wind: number;
  uvIndex: number;
  isDay: boolean;
  /** Air quality from 1, good, to 6, hazardous. */
  airQuality: number;
}

interface Climate {
  /** Mean temperatures of the coldest and the warmest month. */
  coldest: number;
  warmest: number;
  humidity: number;
  cloud: number;
}

/** Climates by distance from the equator, in degrees. */
const climates: readonly (Climate & { latitude: number })[] = [
  { latitude: 0, coldest: 26, warmest: 28, humidity: 80, cloud: 60 },
  { latitude: 20, coldest: 20, warmest: 29, humidity: 70, cloud: 40 },
  { latitude: 30, coldest: 12, warmest: 28, humidity: 58, cloud: 30 },
  { latitude: 40, coldest: 5, warmest: 25, humidity: 60, cloud: 40 },
  { latitude: 50, coldest: 1, warmest: 19, humidity: 74, cloud: 60 },
  { latitude: 60, coldest: -6, warmest: 16, humidity: 78, cloud: 65 },
  { latitude: 70, coldest: -15, warmest: 11, humidity: 78, cloud: 65 },
  { latitude: 90, coldest: -33, warmest: 0, humidity: 75, cloud: 60 },
];

/** Deserts, where latitude alone would promise rain: south, north, west and east border. */
const deserts: readonly [number, number, number, number][] = [
  [15, 33, -15, 57], // Sahara and Arabia
  [25, 35, 57, 73], // Iran to the Thar
  [36, 45, 55, 108], // Karakum to Gobi
  [30, 38, -118, -104], // the south-west of North America
  [-31, -19, 118, 142], // inner Australia
  [-28, -17, 13, 24], // Namib and Kalahari
  [-28, -16, -71, -68], // Atacama
];

function climateAt({ latitude, longitude }: Position): Climate {
  const distance = Math.abs(latitude);
  const next = Math.max(
    1,
    climates.findIndex((climate) => climate.latitude >= distance),
  );
  const [nearer, farther] = [climates[next - 1]!, climates[next]!];
  const share = (distance - nearer.latitude) / (farther.latitude - nearer.latitude);
  const between = (field: keyof Climate) => nearer[field] + (farther[field] - nearer[field]) * share;
  const isDesert = deserts.some(
    ([south, north, west, east]) =>
      latitude >= south && latitude <= north && longitude >= west && longitude <= east,
  );
  return {
    coldest: between('coldest'),
    warmest: between('warmest') + (isDesert ? 6 : 0),
    humidity: isDesert ? 24 : between('humidity'),
    cloud: isDesert ? 8 : between('cloud'),
  };
}

const day = 86_400_000;

/** How high the sun stands: 1 at the zenith, below 0 at night. */
function sunHeight({ latitude, longitude }: Position, time: number): number {
  const radians = Math.PI / 180;
  const sinceMidwinter = (dayOfYear(time) + 10) / 365.25;
  const tilt = -23.44 * radians * Math.cos(2 * Math.PI * sinceMidwinter);
  const hour = 2 * Math.PI * ((time % day) / day + longitude / 360 - 0.5);
  const north = latitude * radians;
  return Math.sin(north) * Math.sin(tilt) + Math.cos(north) * Math.cos(tilt) * Math.cos(hour);
}

const dayOfYear = (time: number) => (time - Date.UTC(new Date(time).getUTCFullYear(), 0)) / day;

/** Believable weather: what the season brings there, with a mood of its own each day and the sun's way through it. */
export function conditionsAt(position: Position, time: number): Conditions {
  const { latitude, longitude } = position;
  const climate = climateAt(position);
  // Places within a degree of each other share their weather.
  const region = `${Math.round(latitude)},${Math.round(longitude)}`;
  const random = seededRandom(`weather of ${new Date(time).toISOString().slice(0, 10)} at ${region}`);
  const mood = (spread: number) => random.whole(-spread, spread);

  // The warmest days come a month after the longest.
  const summer = (1 - Math.cos((2 * Math.PI * (dayOfYear(time) - 20)) / 365.25)) / 2;
  const warmth = latitude >= 0 ? summer : 1 - summer;
  const cloud = within(0, climate.cloud + mood(35), 100);
  const sun = sunHeight(position, time);
  const temperature = climate.coldest + (climate.warmest - climate.coldest) * warmth + mood(3) + sun * 5;
  return {
    temperature: Math.round(temperature * 10) / 10,
    humidity: Math.round(within(8, climate.humidity + cloud / 5 - 10 - sun * 8 + mood(6), 99)),
    cloud: Math.round(cloud),
    wind: within(2, 12 + mood(9) + (random.chance(0.1) ? 20 : 0), 90),
    uvIndex: Math.round(12.5 * Math.max(0, sun) ** 2.4 * (1 - (0.6 * cloud) / 100) * 10) / 10,
    isDay: sun > 0,
    airQuality: random.chance(0.7) ? 1 : random.chance(0.8) ? 2 : 3,
  };
}

const within = (least: number, value: number, most: number) => Math.min(most, Math.max(least, value));
