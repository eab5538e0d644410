const steps: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** In a group of choices or tabs, the arrow keys lead to the next one, which the space bar then chooses. */
export function moveByArrowKeys(): void {
  document.addEventListener('keydown', (event) => {
    const step = steps[event.key];
    // With another key, an arrow means something else: Alt and the left arrow go back a page.
    if (!step || event.defaultPrevented || event.altKey || event.ctrlKey || event.metaKey) return;
    const from = document.activeElement?.closest<HTMLElement>('[role=radio], [role=tab]');
    const group = from?.closest('[role=radiogroup], [role=tablist]');
    if (!from || !group) return;
    const all = [...group.querySelectorAll<HTMLElement>(`[role=${from.getAttribute('role')}]`)];
    // Keeps the arrow keys from scrolling the page.
    event.preventDefault();
    all.at((all.indexOf(from) + step) % all.length)?.focus();
  });
}
