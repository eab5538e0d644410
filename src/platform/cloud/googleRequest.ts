import { randomId } from '../random/randomId';
import { settings } from '../settings/settings';

/** An OpenID Connect request: the address of Google's sign-in page, and a reader that checks the answer's `state`. */
export function googleRequest(returnTo: string) {
  const state = randomId();
  const query = new URLSearchParams({
    response_type: 'id_token',
    scope: 'openid email profile',
    client_id: settings.google.clientId,
    redirect_uri: returnTo,
    nonce: randomId(),
    state,
  });
  return {
    address: `${settings.google.signInURL}?${query}`,
    /** The account's ID token, empty when the answer has none. An answer with another request's `state` is refused. */
    readAnswer(answer: string): string {
      const fields = new URLSearchParams(answer);
      if (fields.get('state') !== state) throw new Error('The answer belongs to another sign-in.');
      const refusal = fields.get('error');
      if (refusal) throw new Error(refusal);
      return fields.get('id_token') ?? '';
    },
  };
}
