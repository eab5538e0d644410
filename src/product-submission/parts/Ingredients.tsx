import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Spinner } from '@/design-system/loading/Spinner';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { useStore } from '../addProductContext';
import { routes_full, type FormPage } from '../addedProduct';
import { usePageTexts } from './formParts';
import type { FormPageProps } from './FormScreen';
import { Slide } from './Slide';

/** The ingredient list that was read from the photo of the back, beside that photo. */
export function Ingredients({ onNext }: FormPageProps) {
  const t = useTranslate();
  const { label, helper } = usePageTexts('ingredients');
  const { photoBack: photo, ingredients: known } = useStore((state) => state.product);
  const { loading, option, setProduct, setFlow } = useStore((state) => state);
  // The list of a scan or an earlier submission is kept until one is read from a photo.
  const ingredients = useStore((state) => state.detectedIngredients) || known;
  const pages: readonly FormPage[] = routes_full[option];
  const [now = '', wait] = t('addScreen.form.ingredients.info').split('... ');
  return (
    <Slide
      title={label}
      explanation={helper}
      isValid={!loading && !!ingredients}
      onNext={() => {
        setProduct({ ingredients });
        onNext();
      }}
    >
      {loading ? (
        <Card hidden padding={0}>
          <View style={styles.wait}>
            {!!photo && <Image source={photo} contentFit="cover" style={[styles.strip, { opacity: 0.3 }]} />}
            <Spinner overlay size="large" />
          </View>
          <View centerH gap="xs" padding="lg">
            <Text type="text65M" center>
              {now}
            </Text>
            <Text type="text80R" center color="$textNeutralHeavy">
              {wait}
            </Text>
          </View>
        </Card>
      ) : ingredients ? (
        <Card hidden padding={0}>
          {!!photo && <Image source={photo} contentFit="cover" style={styles.strip} />}
          <View gap="md" padding="lg">
            <View row centerV gap="md">
              <Icon group="icons.filled" name="success" size={22} color="$iconSuccess" />
              <Text flex type="text65M" heading={2}>
                {t('scanScreen.ingredients.detected')}
              </Text>
            </View>
            <Text type="text80R" lineHeight={22} color="$textNeutralHeavy">
              {ingredients}
            </Text>
          </View>
        </Card>
      ) : (
        <SemanticBox type="error" mx={0} message={t('scanScreen.ingredients.noIngs')}>
          <Button
            size="small"
            selfCenter
            icon="camera"
            label={t('addScreen.form.backImage.btn')}
            onPress={() => setFlow({ pageIndex: pages.indexOf('backImage') })}
          />
        </SemanticBox>
      )}
    </Slide>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%', aspectRatio: 1.5 },
  wait: { minHeight: 120 },
});
