import { currentColorMode, subscribeToColorMode } from './colorMode';
import type { ColorMode } from './colorTable';

type Paint = (mode: ColorMode) => string;

/**
 * In the browser a style names a CSS variable, so a change of mode repaints the page without rendering a
 * single component again.
 */
const paints = new Map<string, Paint>();
const page = typeof document === 'undefined' ? undefined : document.documentElement.style;

function paintPage() {
  page?.setProperty('color-scheme', currentColorMode());
  paints.forEach((paint, name) => page?.setProperty(name, paint(currentColorMode())));
}
subscribeToColorMode(paintPage);
paintPage();

export function livePaint(name: string, paint: Paint, _mode: ColorMode): string {
  const variable = `--${name.replace(/\W/g, '_')}`;
  paints.set(variable, paint);
  // The variable itself waits for a change of mode: setting it would work out every style of the page anew, in the
  // middle of the press that shows a colour for the first time.
  return `var(${variable}, ${paint(currentColorMode())})`;
}

/** Styles hold for both modes here: nothing to subscribe to. */
export const useStyleMode = (): ColorMode => 'light';
