const fade = 200;

/** The page itself draws the splash, so that it stands before any script has arrived. */
export const splash = {
  keep(): void {},
  hide(): void {
    const picture = document.getElementById('splash');
    if (!picture) return;
    picture.style.transition = `opacity ${fade}ms`;
    picture.style.opacity = '0';
    picture.style.pointerEvents = 'none';
    setTimeout(() => picture.remove(), fade);
  },
};
