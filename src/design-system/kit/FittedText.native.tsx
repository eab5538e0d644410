import { Text } from 'react-native';

import type { FittedTextProps } from './FittedText';

/** One paragraph that gets smaller instead of being cut. */
export function FittedText({ smallest, ...props }: FittedTextProps) {
  return <Text {...props} adjustsFontSizeToFit minimumFontScale={smallest} />;
}

/** Only browsers can measure words: on phones, a word that is too long is broken. */
export function WholeWords({ smallest: _smallest, ...props }: FittedTextProps) {
  return <Text {...props} />;
}
