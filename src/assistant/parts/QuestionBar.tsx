import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { SendBar } from '@/messaging/SendBar';
import { useOpenCameraCropper } from '@/photos/userPhotos';

import { questionDraft } from '../conversation';
import { words } from '../words';

/** The text field for questions. A picture can be taken, but it isn't sent to the assistant. */
export function QuestionBar({ onAsk }: { onAsk: (question: string) => void }) {
  const t = useTranslate();
  const openCamera = useOpenCameraCropper();
  const [picture, setPicture] = useState<string>();
  const takePicture = async () => {
    const taken = await openCamera();
    if (taken) setPicture(taken);
  };
  return (
    <SendBar
      draft={questionDraft}
      maxLength={1250}
      placeholder={t(words.placeholder)}
      onSend={onAsk}
      leading={
        <Button
          ghost
          icon="camera"
          iconSize={24}
          aria-label={t(words.picture)}
          onPress={() => void takePicture()}
          style={styles.camera}
        />
      }
      attachment={picture && <TakenPicture source={picture} onRemove={() => setPicture(undefined)} />}
    />
  );
}

function TakenPicture({ source, onRemove }: { source: string; onRemove: () => void }) {
  const t = useTranslate();
  return (
    <View row centerV gap="md">
      <View style={styles.frame}>
        <Image source={source} contentFit="cover" style={styles.picture} />
        <TouchableOpacity
          center
          br="br100"
          bg="$backgroundInverted"
          aria-label={t('remove')}
          hitSlop={12}
          onPress={onRemove}
          style={styles.remove}
        >
          <Icon name="close" size={12} color="$iconDefaultLight" />
        </TouchableOpacity>
      </View>
      <Text flex type="text90R" color="$textNeutral">
        {t(words.pictureStays)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { width: 44, paddingHorizontal: 0 },
  frame: { width: 62 },
  picture: { width: 50, height: 50, marginTop: 6, borderRadius: 8 },
  remove: { position: 'absolute', top: 0, right: 2, width: 20, height: 20 },
});
