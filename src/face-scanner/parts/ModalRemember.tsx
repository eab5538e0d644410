import { useTranslate } from '@/language/useTranslate';
import { SimpleModalCenter } from '@/design-system/dialogs/SimpleModalCenter';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Image } from '@/design-system/kit/Image';
import { View } from '@/design-system/kit/View';

/** Reassures users while they wait for the result of a scan. */
export function ModalRemember({ isOpen, onCloseModal }: { isOpen: boolean; onCloseModal: () => void }) {
  const t = useTranslate();
  return (
    <SimpleModalCenter isOpen={isOpen} onClose={onCloseModal} label={t('faceScanner.rememberModal.cta')}>
      <View centerH gap="xl" padding="xl">
        <Image picture="heartBalloon" style={{ width: 100, height: 100 }} />
        <TextBold
          boldColor="pink30"
          textAlign="center"
          lineHeight={25}
          text={t('faceScanner.rememberModal.text')}
        />
        <Button
          bg="pink30"
          color="white"
          fullWidth
          label={t('faceScanner.rememberModal.cta')}
          onPress={onCloseModal}
        />
      </View>
    </SimpleModalCenter>
  );
}
