import { useState } from 'react';

import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

import { dimensionsOf, knownValue, type DimensionRecord } from '../shownProfile';
import { DimensionModal, emojiOfValue, nameOfDimension } from './DimensionModal';

/** The dimensions of the user's skin, one a row; a press on it opens an explanation. */
export function DimensionBox({ dimensions }: { dimensions: DimensionRecord }) {
  const t = useTranslate();
  const [open, setOpen] = useState<string>();
  const keys = dimensionsOf(dimensions);
  return (
    <Card gap="lg" marginH="pagePad">
      <Text type="text60M" color="$textPrimary" center heading={2}>
        {t('faceScanner.results.your_skin')}
      </Text>
      <View gap="md">
        {keys.map((key) => {
          const value = knownValue(dimensions[key]);
          return (
            <TouchableOpacity
              key={key}
              row
              centerV
              gap="md"
              paddingH="md"
              paddingR="lg"
              paddingV="sm"
              br="br100"
              bg="$backgroundElevatedLight"
              onPress={() => setOpen(key)}
              style={{ minHeight: 52 }}
            >
              <Text center aria-hidden numberOfLines={1} style={{ fontSize: 20, lineHeight: 28, width: 60 }}>
                {emojiOfValue(value)}
              </Text>
              <View flex>
                <Text type="text70M" lineHeight={20} scale color={value ? undefined : '$textNeutral'}>
                  {asTitle(t(value ?? 'missing'))}
                </Text>
                <Text type="text90R" color="$textNeutral" on="$backgroundElevatedLight">
                  {asTitle(t(nameOfDimension(key)))}
                </Text>
              </View>
              <Icon name="chev_right" size={16} color="$iconNeutral" />
            </TouchableOpacity>
          );
        })}
      </View>
      {open && (
        <DimensionModal
          dimension={open}
          value={knownValue(dimensions[open])}
          onClose={() => setOpen(undefined)}
        />
      )}
    </Card>
  );
}
