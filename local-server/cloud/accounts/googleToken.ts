export interface GoogleProfile {
  sub: string;
  email: string;
  name?: string;
  picture?: string;
}

/**
 * Reads what the client library sends after a Google sign-in. On one machine the ID token is the account's
 * profile as plain JSON, made by the account picker; a token of the real service is of no use here.
 */
export function readGoogleToken(postBody: string): GoogleProfile | undefined {
  const form = new URLSearchParams(postBody);
  if (form.get('providerId') !== 'google.com') return undefined;
  try {
    const { sub, email, name, picture } = JSON.parse(form.get('id_token') ?? '') as Partial<GoogleProfile>;
    const texts = [sub, email, name ?? '', picture ?? ''];
    return sub && email && texts.every((text) => typeof text === 'string')
      ? { sub, email, name, picture }
      : undefined;
  } catch {
    return undefined;
  }
}
