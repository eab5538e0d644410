import { useEffect, useEffectEvent } from 'react';

/**
 * The browser's back button closes the topmost overlay instead of leaving the page. For this, an open overlay adds a
 * copy of the page to the history. If it is closed by other means, the next step back also skips the copy.
 */
const mark = 'velora-overlay';
type Marked = { [mark]?: 'page' | 'copy' } | null;

type Close = () => void;
const openOverlays: Close[] = [];

function copyPage() {
  const state = history.state as Marked;
  if (state?.[mark] === 'copy') return;
  history.replaceState({ ...state, [mark]: 'page' }, '');
  history.pushState({ ...state, [mark]: 'copy' }, '');
}

function handleStep(event: PopStateEvent) {
  const { [mark]: kind, ...state } = (event.state as Marked) ?? {};
  if (kind !== 'page') return;
  event.stopImmediatePropagation();
  history.replaceState(state, '');
  const close = openOverlays.at(-1);
  if (!close) return history.back();
  close();
  // For the next step back, an overlay that is still open needs another copy of the page.
  setTimeout(() => openOverlays.length && copyPage());
}

export function useBackButton(isOpen: boolean, close: Close | undefined): void {
  const closeThis = useEffectEvent(() => close?.());
  useEffect(() => {
    if (!isOpen) return;
    // May be called repeatedly: `addEventListener` ignores a listener that is registered already.
    window.addEventListener('popstate', handleStep, { capture: true });
    openOverlays.push(closeThis);
    copyPage();
    return () => void openOverlays.splice(openOverlays.indexOf(closeThis), 1);
  }, [isOpen]);
}
