import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { LoadFailure } from '@/design-system/loading/LoadFailure';
import { Spinner } from '@/design-system/loading/Spinner';
import { Button } from '@/design-system/kit/Button';
import { Image } from '@/design-system/kit/Image';
import { View } from '@/design-system/kit/View';
import { getPhoto } from '@/photos/userPhotos';

import { useStore } from '../addProductContext';
import type { Side } from '../addProductStore';
import { Slide } from './Slide';

interface ProcessImageProps {
  side: Side;
  /** Called when a new photo was read, or when the user keeps the one that is there. */
  onPhotoTaken: () => void;
}

/** One photo of the pack: what it should show, then the photo itself. */
export function ProcessImage({ side, onPhotoTaken }: ProcessImageProps) {
  const t = useTranslate();
  const { label, helper, btn } = t<Record<'label' | 'helper' | 'btn', string>>(
    `addScreen.form.${side}Image`,
    { returnObjects: true },
  );
  const photoFront = useStore((state) => state.product.photoFront);
  const isBusy = useStore((state) => state.loading);
  const process = useStore((state) => state.processPhotoAnalysis);
  const [photo, setPhoto] = useState(side === 'front' ? photoFront : null);
  const [hasFailed, setFailed] = useState(false);

  const read = async (path: string) => {
    setPhoto(path);
    const isRead = await process(path, side);
    if (isRead === undefined) return;
    setFailed(!isRead);
    if (isRead) onPhotoTaken();
  };
  const take = async (from: 'camera' | 'gallery') => {
    const taken = await getPhoto(from);
    if (taken) await read(taken.path);
  };
  return (
    <Slide
      title={label}
      explanation={helper}
      actions={
        <>
          {side === 'front' && !!photoFront && !isBusy && !hasFailed && (
            <Button
              ghost
              icon={{ group: 'icons.filled', name: 'success' }}
              iconColor="$iconSuccess"
              label={t('addScreen.form.frontImage.looksGood')}
              onPress={onPhotoTaken}
            />
          )}
          <Button
            size="large"
            fullWidth
            icon="camera"
            label={btn}
            disabled={isBusy}
            onPress={() => void take('camera')}
          />
          <Button
            ghost
            icon="upload"
            iconColor="$iconPrimary"
            label={btn}
            aria-label={`${btn}: ${t('globalModals.uploadPhoto')}`}
            disabled={isBusy}
            onPress={() => void take('gallery')}
          />
        </>
      }
    >
      {hasFailed && !isBusy && !!photo && (
        // A retry uses the same photo, so that nobody has to take it again.
        <LoadFailure size="section" onRetry={() => void read(photo)} />
      )}
      <View flex center gap="md">
        <View center hidden br="br60" bg="$backgroundDefaultLight" shadow="sh20" style={styles.frame}>
          {photo ? (
            <Image
              source={photo}
              contentFit="contain"
              aria-label={label}
              style={[styles.photo, { opacity: isBusy ? 0.3 : 1 }]}
            />
          ) : (
            <Image picture={`dummyProduct_${side}`} style={styles.drawing} />
          )}
          {isBusy && <Spinner overlay size="large" />}
        </View>
      </View>
    </Slide>
  );
}

const styles = StyleSheet.create({
  frame: { width: 200, height: 300 },
  photo: { width: '100%', height: '100%' },
  drawing: { width: 184, height: 250 },
});
