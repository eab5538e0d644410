import { useEffect, useEffectEvent } from 'react';

/**
 * The browser's back button closes the topmost overlay instead of leaving the page. For this, an open overlay adds a
 * copy of the page to the history. The step back to the page is undone, because only the copy has the address of what
 * was chosen in the overlay. If it is closed by other means, the next step back also skips the copy.
 */
const mark = 'velora-overlay';
type Marked = { [mark]?: 'page' | 'copy' } | null;

type Close = () => void;
const openOverlays: Close[] = [];
let isReturning = false;

function copyPage() {
  const state = history.state as Marked;
  if (state?.[mark] === 'copy') return;
  history.replaceState({ ...state, [mark]: 'page' }, '');
  history.pushState({ ...state, [mark]: 'copy' }, '');
}

function handleStep(event: PopStateEvent) {
  const { [mark]: kind, ...state } = (event.state as Marked) ?? {};
  if (isReturning) {
    isReturning = false;
    event.stopImmediatePropagation();
    openOverlays.at(-1)?.();
  } else if (kind === 'page') {
    event.stopImmediatePropagation();
    isReturning = openOverlays.length > 0;
    if (isReturning) return history.forward();
    history.replaceState(state, '');
    history.back();
  }
}

// Registered at import, before the navigator's own listener, which would open the page's old address.
window.addEventListener('popstate', handleStep, { capture: true });

export function useBackButton(isOpen: boolean, close: Close | undefined): void {
  const closeThis = useEffectEvent(() => close?.());
  useEffect(() => {
    if (!isOpen) return;
    openOverlays.push(closeThis);
    copyPage();
    return () => void openOverlays.splice(openOverlays.indexOf(closeThis), 1);
  }, [isOpen]);
}
