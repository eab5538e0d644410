import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { TextBold } from '@/design-system/texts/TextBold';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { Carousel } from '@/design-system/pager/Carousel';
import { PageTurner } from '@/design-system/pager/PageTurner';

import type { FaceAnalysis } from '../faceAnalysis';
import { AreaPicture } from './AreaPicture';

const mostPages = 6;

/** What the analysis says of the face, area by area; as high as the longest of its pages. */
export function DescriptionBox({ data }: { data: FaceAnalysis['texts'] }) {
  const t = useTranslate();
  const [index, setIndex] = useState(0);
  const pages = data.slice(0, mostPages).flatMap(([area, text]) => {
    const key =
      area === 'overall'
        ? 'faceScanner.results.photoDescription'
        : `faceScanner.results.photoSections.${area}`;
    const title = t(key);
    // An area without a name in the text tables is left out, as its title would be a key.
    return title === key ? [] : [{ area, text, title }];
  });
  if (pages.length === 0) return null;
  return (
    <Card hidden padding={0} paddingB="xs" marginH="pagePad">
      <Carousel isWide isFitted index={index} onChangeIndex={setIndex}>
        {pages.map(({ area, text, title }) => (
          <View key={area} gap="lg" padding="lg">
            <View row centerV gap="md">
              <AreaPicture area={area} />
              <Text flex type="text65M" heading={3}>
                {title}
              </Text>
            </View>
            <View bg="$outlineDefault" style={{ height: 1 }} />
            <TextBold thinBold lineHeight={24} text={text} />
          </View>
        ))}
      </Carousel>
      {pages.length > 1 && <PageTurner index={index} total={pages.length} onChangeIndex={setIndex} />}
    </Card>
  );
}
