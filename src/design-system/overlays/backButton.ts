import { useEffect, useRef } from 'react';

/**
 * The browser's back button closes the topmost overlay instead of leaving the page below it. While one is open,
 * the history holds a second entry for that page. The entry goes when the overlay is closed by other means;
 * when that also opened another page, it stays behind and a later back press skips it.
 */
const marker = 'velora-overlay';

type Close = () => void;
const openOverlays: Close[] = [];
let ownSteps = 0;
let standsOnMarker = false;
let isListening = false;

const isMarker = (state: unknown) => typeof state === 'object' && state !== null && marker in state;

function handleStep(event: PopStateEvent) {
  const cameFromMarker = standsOnMarker;
  standsOnMarker = isMarker(event.state);
  if (ownSteps > 0) {
    ownSteps -= 1;
    event.stopImmediatePropagation();
    return;
  }
  if (!cameFromMarker || standsOnMarker) return;
  event.stopImmediatePropagation();
  const close = openOverlays.at(-1);
  if (!close) return history.back();
  close();
  // An overlay below the closed one (or one that refuses to close) still wants the next back press.
  setTimeout(() => openOverlays.length && mark());
}

function mark() {
  if (!isListening) window.addEventListener('popstate', handleStep, { capture: true });
  isListening = true;
  if (isMarker(history.state)) return;
  history.pushState({ ...(history.state as object | null), [marker]: true }, '');
  standsOnMarker = true;
}

function unmark() {
  if (openOverlays.length || !isMarker(history.state)) return;
  ownSteps += 1;
  history.back();
}

export function useBackButton(isOpen: boolean, close: Close | undefined): void {
  const latest = useRef(close);
  useEffect(() => void (latest.current = close));
  useEffect(() => {
    if (!isOpen) return;
    const closeThis = () => latest.current?.();
    openOverlays.push(closeThis);
    mark();
    return () => {
      openOverlays.splice(openOverlays.indexOf(closeThis), 1);
      // A page that the same press opens has taken its place in the history by then.
      setTimeout(unmark, 100);
    };
  }, [isOpen]);
}
