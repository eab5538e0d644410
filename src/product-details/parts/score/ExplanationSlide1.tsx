import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useUserSkinType } from '@/account/userHooks';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { TextBold } from '@/design-system/texts/TextBold';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { itsA } from '@/product-cards/itsA';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { useMatchScore } from '@/product-match/useProductMatch';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

import { InfoBox } from '../warnings/InfoBox';
import { ExplanationSlide } from './ExplanationSlide';
import { ScaleBarGradient } from './ScaleBarGradient';

const texts = 'extendedOnboarding.resultsSlides.slide1';

/** Explains the match score by the example of one product. */
export function ExplanationSlide1({ product }: { product: Partial<CatalogueProduct> }) {
  const t = useTranslate();
  const skinType = useUserSkinType();
  const match = useMatchScore()(product);
  const title = t(`${texts}.title`);
  if (match?.score === undefined) {
    return (
      <ExplanationSlide name="ExplanationSlide1" title={title}>
        <InfoBox dKey={skinType ? 'noFaceCare' : 'noSkinType'} />
      </ExplanationSlide>
    );
  }
  const { score, color } = match;
  const ground = `$${color}` as const;
  const star = emojiMapper.velora?.emoji;
  const isGood = score >= 50;
  return (
    <ExplanationSlide name="ExplanationSlide1" title={title}>
      <View hidden selfCenter br="br40" bg="white">
        <CacheImage source={product.image_main_link} contentFit="contain" style={styles.picture} />
      </View>
      <View rounded padding="lg" bg={ground}>
        <Text type="text60R" center scale color="$textDarkBlue" on={ground}>
          {itsA(score, t)} {star} <Text type="text60H" color="$textDarkBlue" on={ground}>{`${score}%`}</Text>{' '}
          {star} {t('overallScore.match')}
        </Text>
      </View>
      <TextBold textAlign="center" lineHeight={24} text={t(`${texts}.explanation`)} />
      <Text type="text60M" center>
        {t(`${texts}.${isGood ? 'textPositive' : 'textNegative'}`, {
          perc: isGood ? score : 100 - score,
          sub_group: t(`categories.${product.sub_group}`, {
            count: 3,
            defaultValue: product.sub_group ?? '',
          }),
        })}
      </Text>
      <ScaleBarGradient perc={score} img={product.image_thumbnail_link} />
      <TextBold textAlign="center" lineHeight={24} text={t(`${texts}.explanation2`)} />
    </ExplanationSlide>
  );
}

const styles = StyleSheet.create({ picture: { width: 80, height: 80 } });
