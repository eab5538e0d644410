import { useState } from 'react';

import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

import type { DimensionRecord } from '../shownProfile';
import { words } from '../words';
import { DimensionModal, emojiOfValue, nameOfDimension } from './DimensionModal';

/** The quiz may end a dimension without an outcome. */
const knownValue = (value?: string | null) => (value && value !== 'inconclusive' ? value : undefined);

interface DimensionBoxProps {
  dimensions: DimensionRecord;
  takeQuiz: () => void;
}

/** What the skin is like, one dimension a row; each explains itself. */
export function DimensionBox({ dimensions, takeQuiz }: DimensionBoxProps) {
  const t = useTranslate();
  const [open, setOpen] = useState<string>();
  const keys = Object.keys(dimensions).filter((key) => key !== 'skinType');
  if (!keys.some((key) => knownValue(dimensions[key]))) {
    return (
      <Card centerH gap="lg" padding="xl" marginH="pagePad">
        <Text type="text60M" color="$textPrimary" center heading={2}>
          {t('faceScanner.results.your_skin')}
        </Text>
        <Text type="text70R" center>
          {t(words.notInPhotos)}
        </Text>
        <Button outline label={t('quiz.takeQuiz')} onPress={takeQuiz} />
      </Card>
    );
  }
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
