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
  // The CSS variable is only set when the mode changes, and until then its fallback applies: setting a variable on
  // the root recalculates all styles of the page.
  return `var(${variable}, ${paint(currentColorMode())})`;
}

/** With CSS variables a style fits both modes, so components needn't subscribe. */
export const useStyleMode = (): ColorMode => 'light';
