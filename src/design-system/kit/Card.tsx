import { TouchableOpacity, type TouchableOpacityProps } from './TouchableOpacity';
import { View, type ViewProps } from './View';

/** A raised box for one thing; with `onPress` the whole card is one button. */
export function Card(props: ViewProps | TouchableOpacityProps) {
  const look = { bg: '$backgroundElevated', br: 'br50', shadow: 'sh10', padding: 'pagePad' } as const;
  return 'onPress' in props && props.onPress ? (
    <TouchableOpacity {...look} {...props} />
  ) : (
    <View {...look} {...(props as ViewProps)} />
  );
}
