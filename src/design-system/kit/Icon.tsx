import { useStyleMode } from '../colors/livePaint';
import type { ColorToken } from '../colors/colorTable';
import { paintsIn } from './styler';
import { useIconPath, type IconAsset } from './useIconPath';

export type IconProps = IconAsset & {
  size?: number;
  color?: ColorToken;
  /** The colour as a value, in place of a token. */
  tint?: string;
  /** Only for an icon that says something its neighbours don't. */
  'aria-label'?: string;
};

/** An icon of one colour. Without a label of its own it is decoration, and screen readers pass it by. */
export function Icon({ size = 20, color = '$iconNeutral', tint, 'aria-label': label, ...asset }: IconProps) {
  const path = useIconPath(asset);
  const paints = paintsIn(useStyleMode());
  const fill = tint ?? paints.color(color);
  return (
    <svg
      width={size}
      height={size}
      viewBox="0 0 256 256"
      style={{ fill, flexShrink: 0 }}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={label ? undefined : true}
    >
      <path d={path} />
    </svg>
  );
}
