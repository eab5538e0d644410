import { streamingFetch } from '@/platform/network/streamingFetch';
import { loadsAsPicture } from '@/platform/pictures/loadsAsPicture';

const patience = 10_000;

/** Whether there is a picture at an address; only the headers are fetched. */
export async function isValidImageUrl(address: string): Promise<boolean> {
  const enough = new AbortController();
  const timer = setTimeout(() => enough.abort(), patience);
  const ask = (method: 'HEAD' | 'GET') => streamingFetch(address, { method, signal: enough.signal });
  try {
    let answer = await ask('HEAD');
    if (answer.status === 405) answer = await ask('GET');
    return answer.ok && Boolean(answer.headers.get('content-type')?.startsWith('image/'));
  } catch {
    return loadsAsPicture(address);
  } finally {
    clearTimeout(timer);
    enough.abort();
  }
}
