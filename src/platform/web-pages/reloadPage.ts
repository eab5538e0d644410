/**
 * Loads the page anew: one that was open during an update of the app asks for files that are gone. False when the
 * server doesn't answer, and there would be no page at all.
 */
export async function reloadPage(): Promise<boolean> {
  const answer = await fetch('/', { cache: 'no-store' }).catch(() => undefined);
  if (!answer?.ok) return false;
  window.location.reload();
  return true;
}
