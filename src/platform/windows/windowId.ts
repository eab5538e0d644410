import { randomId } from '../random/randomId';

const entry = 'velora window';

function findId(): string {
  try {
    const id = sessionStorage.getItem(entry) ?? randomId();
    // A duplicated window begins with a copy of this storage. So the id lies there only while the page is out of
    // sight, as it also is when it is loaded anew or when a phone ends it.
    const keep = () =>
      document.hidden ? sessionStorage.setItem(entry, id) : sessionStorage.removeItem(entry);
    keep();
    document.addEventListener('visibilitychange', keep);
    return id;
  } catch {
    // With storage disabled for the site there is nothing to tell apart.
    return '';
  }
}

/** Tells this window of the browser from others, also after a reload. */
export const windowId = findId();
