const opensOutside = /^(https?|mailto|tel|sms):/i;

/** Opens an address in a new tab, or in the program for it. False when the browser can't. */
export async function openAddress(address: string): Promise<boolean> {
  if (!opensOutside.test(address)) return false;
  window.open(address, '_blank', 'noopener');
  return true;
}

/** A page can't open the browser's settings. */
export async function openAppSettings(): Promise<boolean> {
  return false;
}
