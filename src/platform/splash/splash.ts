import { splashIsGone, splashIsUp } from './afterSplash';

const fade = 200;
const patience = 3000;

/** The page itself draws the splash, so that it stands before any script has arrived. */
export const splash = {
  keep: splashIsUp,
  /** Removes the splash as soon as the fonts of the screen behind it are loaded. */
  hide(): void {
    const picture = document.getElementById('splash');
    if (!picture) return splashIsGone();
    const timeout = new Promise((resolve) => setTimeout(resolve, patience));
    void Promise.race([document.fonts.ready, timeout]).then(() => {
      picture.style.transition = `opacity ${fade}ms`;
      picture.style.opacity = '0';
      picture.style.pointerEvents = 'none';
      setTimeout(() => picture.remove(), fade);
      splashIsGone();
    });
  },
};
