import type { ReactNode } from 'react';

import type { ColorToken, GroundToken } from '../colors/colorTable';
import { Icon } from './Icon';
import { Text } from './Text';
import type { IconAsset } from './useIconPath';
import { View } from './View';

interface CalloutStyle {
  bg: GroundToken;
  icon: IconAsset;
  color: ColorToken;
}

const question = { group: 'icons', name: 'alert_question' } as const;
const info = { group: 'icons.filled', name: 'alert_info' } as const;

export const calloutStyles = {
  success: { bg: '$green', icon: { group: 'icons.filled', name: 'success' }, color: '$iconSuccess' },
  info: {
    bg: '$backgroundGeneralMedium',
    icon: { group: 'icons.filled', name: 'alert_question' },
    color: '$iconGeneral',
  },
  error: { bg: '$red', icon: info, color: '$iconDanger' },
  warning: { bg: '$amber', icon: info, color: '$backgroundWarningHeavy' },
  white: { bg: '$backgroundDefaultLight', icon: question, color: '$iconGeneral' },
  outline: { bg: '$backgroundDefaultLight', icon: question, color: '$iconGeneral' },
} satisfies Record<string, CalloutStyle>;

interface SemanticBoxProps {
  type?: keyof typeof calloutStyles;
  message?: string;
  /** Margins at the sides, and above and below. */
  mx?: number;
  my?: number;
  children?: ReactNode;
}

const whole = (margin: unknown) => (typeof margin === 'number' ? Math.trunc(margin) : 0);

/** A coloured callout: what went well, what to know, what went wrong. */
export function SemanticBox({ type = 'info', message = '', mx = 8, my = 0, children }: SemanticBoxProps) {
  const { bg, icon, color } = calloutStyles[type] ?? calloutStyles.info;
  return (
    <View
      bg={bg}
      padding="pagePad"
      br="br40"
      gap="md"
      marginH={whole(mx)}
      marginV={whole(my)}
      outline={type === 'outline'}
    >
      <View row centerV gap="sm">
        <Icon {...icon} color={color} />
        {message ? (
          <Text flex type={children ? 'text70M' : 'text80R'} color={color} on={bg}>
            {message.replaceAll('**', '')}
          </Text>
        ) : (
          <View flex>{children}</View>
        )}
      </View>
      {message ? children : null}
    </View>
  );
}
