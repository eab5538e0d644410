const opensOutside = /^(https?|mailto|tel|sms):/i;

const ownScheme = /^velora:[/\\]*/i;

/** Opens an address in a new tab, or in the program for it, which may be this one. False when the browser can't. */
export async function openAddress(address: string): Promise<boolean> {
  if (ownScheme.test(address)) {
    window.location.assign(address.replace(ownScheme, '/'));
    return true;
  }
  if (!opensOutside.test(address)) return false;
  window.open(address, '_blank', 'noopener');
  return true;
}

/** A page can't open the browser's settings. */
export async function openAppSettings(): Promise<boolean> {
  return false;
}
