import { useEffect, useEffectEvent } from 'react';

/**
 * The browser's back button closes the topmost overlay instead of leaving the page below it. While one is open,
 * the page stands in the history twice: stepping back from the copy to the page closes the overlay. When it was
 * closed by other means, the copy stays and that same step goes on to the page before.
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
    // `addEventListener` ignores a listener that is registered already.
    window.addEventListener('popstate', handleStep, { capture: true });
    openOverlays.push(closeThis);
    copyPage();
    return () => void openOverlays.splice(openOverlays.indexOf(closeThis), 1);
  }, [isOpen]);
}
