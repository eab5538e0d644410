import { patience, within } from '../network/patience';
import { settings } from '../settings/settings';

const service = settings.cloud.localTwin
  ? `${settings.cloud.localTwin}/securetoken.googleapis.com`
  : 'https://securetoken.googleapis.com';

/**
 * Whether the account of a refresh token is deleted. Asks without the cloud's library, which only knows the signed-in
 * account. Rejects when the cloud doesn't answer.
 */
export async function isAccountDeleted(refreshToken: string): Promise<boolean> {
  const request = fetch(`${service}/v1/token?key=${settings.cloud.apiKey}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: `grant_type=refresh_token&refresh_token=${encodeURIComponent(refreshToken)}`,
  });
  const answer = await within(patience, request);
  if (answer.status === 429 || answer.status >= 500) throw new Error(`The cloud answered ${answer.status}`);
  return !answer.ok && (await answer.text()).includes('USER_NOT_FOUND');
}
