import { useEffect } from 'react';

/** No second tap of a double tap comes later, in milliseconds. */
const longestPause = 400;
const fingertip = 48;

/** What closes takes the second tap too: it would press whatever lies beneath. */
export function useSecondTap(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return;
    let lastTap: PointerEvent | undefined;
    const remember = (event: PointerEvent) => void (lastTap = event);
    addEventListener('pointerdown', remember, true);
    return () => {
      removeEventListener('pointerdown', remember, true);
      if (lastTap && performance.now() - lastTap.timeStamp < longestPause) cover(lastTap);
    };
  }, [isOpen]);
}

/** Only the place of the tap: whoever goes on elsewhere needn't wait. */
function cover({ clientX, clientY }: PointerEvent) {
  const shield = document.createElement('div');
  Object.assign(shield.style, {
    position: 'fixed',
    left: `${clientX - fingertip / 2}px`,
    top: `${clientY - fingertip / 2}px`,
    width: `${fingertip}px`,
    height: `${fingertip}px`,
    zIndex: '2147483647',
  });
  document.body.append(shield);
  setTimeout(() => shield.remove(), longestPause);
}
