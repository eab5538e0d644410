import { navigateWithRef } from '@/routing/navigationRef';
import { isRecord } from '@/server-access/isRecord';

interface Payload {
  stack: string;
  params?: object;
}

/** Tabs are nested two stacks deep, so that `navigate` doesn't find them by name. */
const tabs: readonly string[] = ['HomeTab', 'Routines', 'ExploreTab', 'ProfileTab'];

const tabAt = (screen: string): Payload => ({
  stack: 'HomeStack',
  params: { screen: 'HomeScreen', params: { screen } },
});

function parsed(payload: unknown): unknown {
  if (typeof payload !== 'string') return payload;
  try {
    return JSON.parse(payload);
  } catch (error) {
    console.warn('Error parsing notification payload:', error);
    return undefined;
  }
}

/** Senders name a support thread by its id alone, which the navigator would drop: it carries only records. */
const withRecord = (place: Record<string, unknown>) =>
  typeof place.params === 'number' ? { ...place, params: { id: place.params } } : place;

/** Push messages come from outside: they may name a screen, but open no page in the app that isn't https. */
function readPayload(data: unknown): Payload | undefined {
  const payload = parsed(data);
  if (!isRecord(payload) || typeof payload.stack !== 'string' || payload.stack === '') return undefined;
  const params = isRecord(payload.params) ? withRecord(payload.params) : {};
  if (payload.stack === 'WebViewScreen' && !String(params.url).startsWith('https://')) return undefined;
  if (tabs.includes(payload.stack)) return tabAt(payload.stack);
  return { stack: payload.stack === 'navbar.program' ? 'ProgramsStack' : payload.stack, params };
}

type Way = (data: Record<string, unknown>) => void;

let findWay: (type: string) => Promise<Way | undefined> = async () => undefined;

/** Each feature knows where notifications of its own kinds lead; the start of the app brings them together. */
export const findNotificationWaysWith = (find: typeof findWay): void => void (findWay = find);

/** Goes where a pressed notification leads, by its data. */
export async function followNotification(data: Record<string, unknown>): Promise<void> {
  const { type } = data;
  // A notification without a type leads nowhere: it only opens the app.
  if (typeof type !== 'string' || !type) return console.warn('No data.type found in notification data.');
  const way = await findWay(type);
  if (way) return way(data);
  followPayload(data.payload);
}

/** Goes to the route that a notification names, if it names one. */
export function followPayload(data: unknown): void {
  const payload = readPayload(data);
  if (payload) navigateWithRef(payload.stack, payload.params);
  else if (data !== undefined) console.warn('Invalid payload structure:', data);
}
