import type { ReactNode } from 'react';

import { Button } from '../kit/Button';
import { Text } from '../kit/Text';
import type { IconName } from '../kit/useIconPath';
import { View } from '../kit/View';
import { CardButton, type CardButtonProps } from './CardButton';

interface GradientCardProps {
  title: string;
  subtitle?: string;
  leftButton?: Omit<CardButtonProps, 'right'>;
  rightButton?: Omit<CardButtonProps, 'right'>;
  bottomButton?: { title: string; icon: IconName; fn: () => void };
  children?: ReactNode;
}

/** A card with a heading band, small buttons in it, and one button at its end. */
export function GradientCard({
  title,
  subtitle,
  leftButton,
  rightButton,
  bottomButton,
  children,
}: GradientCardProps) {
  const hasButtons = !!leftButton || !!rightButton;
  return (
    <View margin="pagePad" addShadow br="br40">
      <View hidden br="br40" bg="$backgroundNeutral">
        <View centerV marginB="lg" style={{ minHeight: hasButtons ? 55 : 105 / 1.1 - 50 }}>
          <View row spread margin="md" marginB="sm" style={{ minHeight: 18 }}>
            {leftButton ? <CardButton {...leftButton} /> : <View />}
            {rightButton && <CardButton {...rightButton} right />}
          </View>
          <View paddingL="pagePad" paddingB="lg">
            <Text type="heading" color="$textPrimary" center heading={2}>
              {title}
            </Text>
            {!!subtitle && (
              <Text type="label" center numberOfLines={1}>
                {subtitle}
              </Text>
            )}
          </View>
        </View>
        <View bg="$backgroundDefaultLight" paddingV="lg">
          {children}
        </View>
        {bottomButton && (
          <Button
            marginH="pagePad"
            marginV="xl"
            bg="$backgroundGeneral"
            color="$textDefault"
            label={bottomButton.title}
            icon={bottomButton.icon}
            iconRight
            onPress={bottomButton.fn}
          />
        )}
      </View>
    </View>
  );
}
