import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import type { GroundToken } from '@/design-system/colors/colorTable';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { Spinner } from '@/design-system/loading/Spinner';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { assetOf, type IconChoice } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';

import { words } from '../programWords';

export const Line = () => <View bg="$outlineDefault" style={{ height: 1 }} />;

interface WrapperProps {
  title: string;
  /** The explanation of the figures; a spinner is shown until it has been written. */
  text?: string;
  children: ReactNode;
}

/** A section of a summary: figures, and below them what they mean. */
export function Wrapper({ title, text, children }: WrapperProps) {
  const t = useTranslate();
  return (
    <Card gap="lg" marginH="pagePad" paddingV="lg">
      <Text type="text50M" color="$textPrimary" center heading={2}>
        {title}
      </Text>
      <Line />
      {children}
      <Line />
      <View gap="xs">
        <Text type="text70M" heading={3}>
          {t(words.calibration.title)}
        </Text>
        {text ? (
          <Text type="text70R" lineHeight={25} color="$textNeutralHeavy">
            {text}
          </Text>
        ) : (
          <View style={{ height: 48 }}>
            <Spinner />
          </View>
        )}
      </View>
    </Card>
  );
}

interface EvaluationRowProps {
  icon: IconChoice;
  label: string;
  value: string;
  color?: GroundToken;
  /** A share in per cent, drawn as a small bar before the value. */
  share?: number;
}

export const EvaluationRow = ({ icon, label, value, color, share }: EvaluationRowProps) => (
  <View row centerV gap="lg" style={{ minHeight: 32 }}>
    <Icon {...assetOf(icon)} size={20} color="$iconPrimaryLight" />
    <Text flex type="text70R">
      {label}
    </Text>
    {share !== undefined && (
      <View style={{ width: 56 }}>
        <ProgressBar height={6} value={share} color={color} />
      </View>
    )}
    <Text
      type="text70M"
      color={color}
      on="$backgroundDefaultLight"
      right
      style={share !== undefined && { minWidth: 46 }}
    >
      {value}
    </Text>
  </View>
);

/** Says why a section has no figures. */
export const Missing = ({ children }: { children: string }) => (
  <Text type="text70M" color="red30" on="$backgroundDefaultLight" center>
    {children}
  </Text>
);
