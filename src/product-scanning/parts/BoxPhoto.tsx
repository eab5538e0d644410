import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { Image } from '@/design-system/kit/Image';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

import { useStore } from '../analyzerContext';
import { getPhoto } from '@/photos/userPhotos';
import { ListSources } from './ListSources';

/** The height of a photo from another screen, whose size is unknown here. */
const usualHeight = 230;

/** The photo of the ingredient list, or the ways to hand over a list. */
export function BoxPhoto() {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const [height, setHeight] = useState(usualHeight);
  const { photoUri, hasText, isIllegible, showPhoto, resetPhoto } = useStore((state) => ({
    photoUri: state.photoUri,
    hasText: state.data.ingredients !== '',
    isIllegible: state.isIllegible,
    showPhoto: state.showPhoto,
    resetPhoto: state.resetPhoto,
  }));

  const pick = async (from: 'camera' | 'gallery') => {
    const photo = await getPhoto(from, { withBase64: true });
    if (!photo) return;
    showPhoto(photo.path, photo.base64);
    setHeight((w(70) * photo.height) / photo.width);
  };

  if (!photoUri) return hasText ? null : <ListSources onPick={(from) => void pick(from)} />;
  return (
    <View gap="lg">
      <Image
        source={photoUri}
        alt={t('txtIngredients')}
        br="br30"
        contentFit="contain"
        bg="$backgroundNeutral"
        enableLiveTextInteraction
        style={{ width: '100%', height }}
      />
      {isIllegible && <SemanticBox type="warning" mx={0} message={t('scanScreen.ingredients.noIngs')} />}
      <Button
        selfCenter
        size="small"
        bg="$backgroundDangerLight"
        color="$textDanger"
        icon="delete"
        label={t('reset')}
        onPress={() => {
          setHeight(usualHeight);
          resetPhoto();
        }}
      />
    </View>
  );
}
