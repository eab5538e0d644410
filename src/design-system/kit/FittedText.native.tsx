import { Text } from 'react-native';

import type { FittedTextProps } from './FittedText';

/** One paragraph that gets smaller instead of being cut. */
export function FittedText({ smallest, ...props }: FittedTextProps) {
  return <Text {...props} adjustsFontSizeToFit minimumFontScale={smallest} />;
}

/** Phones have no such measure: a long word is broken. */
export function WholeWords({ smallest: _smallest, ...props }: FittedTextProps) {
  return <Text {...props} />;
}
