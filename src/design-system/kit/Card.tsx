import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';
import { View, type ViewProps } from './View';

interface CardLook {
  /** Shows the card less prominently than others: it isn't due yet, or there is nothing in it. */
  isQuiet?: boolean;
}

/** A raised box for one thing, lighter than any page in both modes; with `onPress` the whole card is one button. */
export function Card({ isQuiet, ...props }: CardLook & (ViewProps | TouchableOpacityProps)) {
  const ground = isQuiet
    ? ({ bg: '$overlayCard' } as const)
    : ({ bg: '$backgroundDefaultLight', shadow: 'sh10' } as const);
  const look = { ...ground, br: 'br40', padding: 'pagePad' } as const;
  return 'onPress' in props && props.onPress ? (
    <TouchableOpacity {...look} {...props} />
  ) : (
    <View {...look} {...(props as ViewProps)} />
  );
}
