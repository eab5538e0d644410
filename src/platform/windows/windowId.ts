import { randomId } from '../random/randomId';

function findId(): string {
  const entry = 'velora window';
  try {
    const id = sessionStorage.getItem(entry) ?? randomId();
    sessionStorage.setItem(entry, id);
    return id;
  } catch {
    // With storage disabled for the site there is nothing to tell apart.
    return '';
  }
}

/** Tells this window of the browser from others, also after a reload. */
export const windowId = findId();
