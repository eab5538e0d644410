/** From so many pixels on, a movement is a drag; a shorter one is a click. */
const threshold = 5;

/** Elements that handle dragging themselves. */
const busy = 'input, textarea, [role="slider"], [contenteditable]';

function rowAround(target: EventTarget | null): HTMLElement | null {
  if (!(target instanceof Element) || target.closest(busy)) return null;
  for (let node: Element | null = target; node; node = node.parentElement) {
    const isWider = node.scrollWidth > node.clientWidth + 1;
    if (isWider && /auto|scroll/.test(getComputedStyle(node).overflowX)) return node as HTMLElement;
  }
  return null;
}

/** Lets a mouse drag horizontal scrollers, as a finger would. */
export function dragRows(): void {
  document.addEventListener('pointerdown', (down) => {
    if (down.pointerType !== 'mouse' || down.button !== 0) return;
    const row = rowAround(down.target);
    if (!row) return;
    const { scrollLeft } = row;
    const { scrollSnapType, userSelect } = row.style;
    let isDragging = false;

    const move = ({ clientX }: PointerEvent) => {
      const way = clientX - down.clientX;
      if (!isDragging && Math.abs(way) < threshold) return;
      isDragging = true;
      // Scroll snapping would fight against every step.
      Object.assign(row.style, { scrollSnapType: 'none', userSelect: 'none' });
      row.scrollLeft = scrollLeft - way;
    };
    const end = new AbortController();
    const release = () => {
      end.abort();
      Object.assign(row.style, { scrollSnapType, userSelect });
      if (!isDragging) return;
      // Browsers send a click after a drag. It must not press the element below the mouse.
      const ignore = (event: Event) => event.stopPropagation();
      addEventListener('click', ignore, { capture: true, once: true });
      setTimeout(() => removeEventListener('click', ignore, true));
    };
    const { signal } = end;
    addEventListener('pointermove', move, { signal });
    addEventListener('pointerup', release, { signal });
    addEventListener('pointercancel', release, { signal });
    addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  });
}
