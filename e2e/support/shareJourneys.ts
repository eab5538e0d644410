import { AsyncResource } from 'node:async_hooks';
import { mkdirSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

import { planJourneys, startJourney } from './journey';

/** The folder in which the processes that share all journeys note what one of them has begun. */
const begun = process.env.BEGUN_JOURNEYS!;

const planned = planJourneys();

/** The journeys stand side by side, not within the one that has just ended. */
const startNext = AsyncResource.bind(() => {
  const next = planned.findIndex((_journey, place) => isFirstAt(place));
  if (next < 0) return false;
  const { go, ...journey } = planned[next]!;
  startJourney({ ...journey, go: () => go().finally(startNext) });
  return true;
});

function isFirstAt(place: number): boolean {
  try {
    mkdirSync(join(begun, String(place)));
    return true;
  } catch {
    return false;
  }
}

async function shareJourneys() {
  for (const file of readdirSync('e2e').sort()) if (file.endsWith('.e2e.ts')) await import(`../${file}`);
  // The longest first, or the others wait for it at the end.
  planned.sort((one, other) => other.length - one.length);
  // Without a journey, nothing would ever end this process.
  if (!startNext()) process.exit();
}

void shareJourneys();
