import { navigateWithRef } from '@/app-shell/navigation/navigationRef';
import { storage } from '@/platform/storage/storage';

interface Payload {
  stack: string;
  params?: object;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function parsed(payload: unknown): unknown {
  if (typeof payload !== 'string') return payload;
  try {
    return JSON.parse(payload);
  } catch (error) {
    console.warn('Error parsing notification payload:', error);
    return undefined;
  }
}

/** Push messages come from outside: they may name a screen, but open no page in the app that isn't https. */
function readPayload(data: unknown): Payload | undefined {
  const payload = parsed(data);
  if (!isRecord(payload) || typeof payload.stack !== 'string' || payload.stack === '') return undefined;
  const params = isRecord(payload.params) ? payload.params : {};
  if (payload.stack === 'WebViewScreen' && !String(params.url).startsWith('https://')) return undefined;
  return { stack: payload.stack === 'navbar.program' ? 'ProgramsStack' : payload.stack, params };
}

/** Goes where a pressed notification leads, by its data. */
export function followNotification(data: Record<string, unknown>): void {
  const { type, product, postId } = data;
  if (type === 'navToProduct') {
    navigateWithRef('ExploreStack', { screen: 'ProductDetails', params: { item: { id: product } } });
  } else if (type === 'navToStory') {
    navigateWithRef('ContentStack', { screen: 'ContentStory', params: { postId } });
  } else if (type === 'expirationReminders') {
    if (!isRecord(product)) return;
    storage.remove(`notifications.expirationReminders.${String(product.id)}`);
    const params = { listName: 'shelf', fromNotification: product.id };
    navigateWithRef('ProductListsStack', { screen: 'List', params });
  } else {
    const payload = readPayload(data.payload);
    if (payload) navigateWithRef(payload.stack, payload.params);
    else if (data.payload !== undefined) console.warn('Invalid payload structure:', data.payload);
    else if (type === undefined) console.warn('No data.type found in notification data.');
  }
}
