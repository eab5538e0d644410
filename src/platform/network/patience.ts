/**
 * Milliseconds until a request counts as failed. When a phone loses its signal, the connection can die without a word:
 * Android and browsers then wait for an answer for minutes or for ever, and so would all that is queued behind it.
 */
export const patience = 30_000;
/** The timeout for uploading photos, and for requests that keep the server busy. */
export const longPatience = 5 * 60_000;

/** Adds a timeout to libraries that have none. Their request goes on, and may still be carried out. */
export async function within<Result>(milliseconds: number, request: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`timeout of ${milliseconds}ms exceeded`)), milliseconds);
  });
  return Promise.race([request, end]).finally(() => clearTimeout(timer));
}
