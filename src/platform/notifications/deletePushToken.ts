/** A browser never asked for a token. */
export async function deletePushToken(): Promise<void> {}
