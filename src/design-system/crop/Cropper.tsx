import { useState } from 'react';
import type { LayoutRectangle } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { changePicture } from '@/platform/pictures/changePicture';
import { showActionError } from '@/server-access/toasts/toasts';

import { ActionBar } from '../page/ActionBar';
import { Page } from '../page/Page';
import { SimpleModalFullScreen } from '../dialogs/SimpleModalFullScreen';
import { Button } from '../kit/Button';
import { Image } from '../kit/Image';
import { View } from '../kit/View';
import type { CropperProps } from '../overlays/cropStore';
import { areaOf, largestFrame, shapeWithin, wholePicture } from './cropFrame';
import { CropHandles } from './CropHandles';

/** The longest side of a cut picture: small print stays legible, and the upload takes a moment. */
const largest = 1600;

/** JPEG quality of pictures with a fixed size: looks as good as the best quality, in a third of the file size. */
const qualityOfMany = 0.9;

/** The picture with a frame over it that can be moved and pulled. */
export function Cropper({ picture, withBase64, output, onEnd }: CropperProps) {
  const t = useTranslate();
  const [room, setRoom] = useState<LayoutRectangle>();
  const shape = output && shapeWithin(picture, output);
  const [frame, setFrame] = useState(shape ? largestFrame(shape) : wholePicture);
  const [isBusy, setBusy] = useState(false);

  const cut = async () => {
    setBusy(true);
    const crop = areaOf(frame, picture);
    const side = crop.width > crop.height ? 'width' : 'height';
    const resize = output ?? (crop[side] > largest ? { [side]: largest } : undefined);
    try {
      onEnd(
        await changePicture(picture.path, { crop, resize, withBase64, quality: output && qualityOfMany }),
      );
    } catch (error) {
      console.error('The picture was not cut:', error);
      showActionError();
      setBusy(false);
    }
  };

  const scale = room ? Math.min(room.width / picture.width, room.height / picture.height) : 0;
  const size = { width: picture.width * scale, height: picture.height * scale };
  return (
    <SimpleModalFullScreen isOpen hasPage header={t('controls.cropPhoto')} onClose={() => onEnd('cancelled')}>
      <Page
        isFixed
        footer={
          <ActionBar>
            <Button flex outline label={t('cancel')} onPress={() => onEnd('cancelled')} />
            <Button flex label={t('done')} busy={isBusy} onPress={() => void cut()} />
          </ActionBar>
        }
      >
        <View flex padding="xl">
          <View flex center onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
            <View style={size}>
              <Image source={picture.path} contentFit="fill" style={size} />
              <CropHandles frame={frame} size={size} shape={shape} onChange={setFrame} />
            </View>
          </View>
        </View>
      </Page>
    </SimpleModalFullScreen>
  );
}
