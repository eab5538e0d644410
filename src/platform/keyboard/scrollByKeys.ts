/** How far each key scrolls, as a part of the visible height. */
const steps: Record<string, number> = { PageDown: 0.9, PageUp: -0.9, ArrowDown: 0.1, ArrowUp: -0.1 };

const canScroll = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

/**
 * Screens scroll in containers, so without a focused element the browser has nothing to scroll by keys. This scrolls
 * the container in the middle of the window.
 */
export function scrollByKeys(): void {
  document.addEventListener('keydown', (event) => {
    const step = steps[event.key];
    if (!step || event.defaultPrevented || document.activeElement !== document.body) return;
    let element = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    while (element && !canScroll(element)) element = element.parentElement;
    element?.scrollBy({ top: step * element.clientHeight });
  });
}
