export async function installReferrer(): Promise<string | null> {
  return null;
}
