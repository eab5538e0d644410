import { useEffect, useEffectEvent, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Page } from '@/design-system/page/Page';
import { Section } from '@/design-system/page/Section';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Spinner } from '@/design-system/loading/Spinner';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { AlgorithmicGroup } from '@/product-knowledge/match/algorithmicGroups';
import { useRenderAlgorithmicGroupsShort } from '@/product-scanning/analyzerOptions';
import { useOpenCameraCropper } from '@/photos/userPhotos';
import { callGoogleVisionAsync } from '@/server-access/outside-services/callGoogleVisionAsync';
import { formatDateInFigures, formatTime } from '@/language/dates';

/** A product of which only the photo of its ingredient list is known. */
export interface PhotographedProduct {
  name: string;
  /** Where the photo lies on the device. */
  photo: string;
  ingredients: string;
  /** What kind of product it is. */
  category: string;
}

interface Photo {
  path: string;
  /** The text in the photo: undefined while it is being read, null when there is none. */
  text?: string | null;
}

/** The two categories on the short list that an analysis doesn't know, and the kinds as which it judges them. */
const analysedKinds: Readonly<Record<string, AlgorithmicGroup>> = {
  actives: 'serum',
  suncare: 'sun protection',
};

export interface FromScanProps {
  getProduct: (product: PhotographedProduct) => void;
}

/** Takes the photo of an ingredient list at once; while it is read, the user says what the product is. */
export function FromScan({ getProduct }: FromScanProps) {
  const t = useTranslate();
  const takePhoto = useOpenCameraCropper();
  const categories = useRenderAlgorithmicGroupsShort();
  const [photo, setPhoto] = useState<Photo>();
  const [category, setCategory] = useState<string>();

  async function capture() {
    const taken = await takePhoto(true);
    if (!taken) return;
    const [path, base64 = ''] = taken;
    setPhoto({ path });
    const text = await callGoogleVisionAsync(base64);
    // A race: another photo may have been taken while this one was read.
    setPhoto((shown) => (shown?.path === path ? { path, text } : shown));
  }
  const begin = useEffectEvent(() => void capture());
  // oxlint-disable-next-line react/set-state-in-effect -- only once there is a photo
  useEffect(() => begin(), []);

  const handOver = useEffectEvent((product: Omit<PhotographedProduct, 'name'>) =>
    getProduct({ ...product, name: `Scan ${formatDateInFigures(Date.now())}, ${formatTime(Date.now())}` }),
  );
  useEffect(() => {
    if (!photo?.text || !category) return;
    handOver({
      photo: photo.path,
      ingredients: photo.text,
      category: analysedKinds[category] ?? category,
    });
  }, [photo, category]);

  const isReading = photo !== undefined && photo.text === undefined;
  return (
    <Page>
      <Card row centerV gap="lg" marginH="pagePad" onPress={() => void capture()}>
        {photo ? (
          <CacheImage source={photo.path} style={{ width: 50, height: 50, borderRadius: 10 }} />
        ) : (
          <Icon name="camera" size={24} color="$iconGeneral" />
        )}
        <Text flex type="text70M">
          {t(isReading ? 'analyzing' : photo?.text ? 'added' : 'scanScreen.photo.title')}
        </Text>
        {isReading && <Spinner />}
      </Card>
      {photo?.text === null && (
        <SemanticBox type="warning" mx={12} message={t('scanScreen.ingredients.noIngs')} />
      )}
      {category && isReading ? (
        <LoaderScreen overlay={false} message={t('analyzing')} />
      ) : (
        <Section title={t('addScreen.form.category.label')} marginH="pagePad">
          {categories.map(({ value, label, renderItem }) => (
            <TouchableOpacity
              key={value}
              hidden
              br="br40"
              role="radio"
              aria-checked={value === category}
              aria-label={label}
              onPress={() => setCategory(value)}
            >
              {renderItem?.({ isSelected: value === category, isItemDisabled: false })}
            </TouchableOpacity>
          ))}
        </Section>
      )}
    </Page>
  );
}
