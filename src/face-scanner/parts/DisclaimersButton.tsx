import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { SimpleModal } from '@/design-system/dialogs/SimpleModal';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { View } from '@/design-system/kit/View';

interface DisclaimersButtonProps {
  navToQuiz: () => void;
  navToSkinConcerns: () => void;
}

/** For users who disagree with the result of a scan: two ways to correct it. */
export function DisclaimersButton({ navToQuiz, navToSkinConcerns }: DisclaimersButtonProps) {
  const t = useTranslate();
  const [isOpen, setOpen] = useState(false);
  const ways = [
    { key: 'type', go: navToQuiz },
    { key: 'concerns', go: navToSkinConcerns },
  ];
  return (
    <>
      <Button
        selfCenter
        bg="$backgroundDefaultLight"
        color="$textPrimary"
        label={t('faceScanner.results.unhappy')}
        onPress={() => setOpen(true)}
      />
      <SimpleModal isOpen={isOpen} header={t('faceScanner.results.unhappy')} onClose={() => setOpen(false)}>
        <View gap="lg" padding="md">
          {ways.map(({ key, go }) => (
            <Card key={key} gap="lg" padding="lg">
              <TextBold thinBold lineHeight={22} text={t(`faceScanner.concernDisclaimer.${key}`)} />
              <Button
                outline
                label={t(`faceScanner.concernDisclaimer.${key}_cta`)}
                onPress={() => {
                  setOpen(false);
                  go();
                }}
              />
            </Card>
          ))}
        </View>
      </SimpleModal>
    </>
  );
}
