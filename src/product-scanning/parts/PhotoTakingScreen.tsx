import { useMutation } from '@tanstack/react-query';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { LoadFailure } from '@/design-system/loading/LoadFailure';
import { Page, pageWidth } from '@/design-system/page/Page';
import { WizardActions } from '@/design-system/page/WizardActions';
import { WizardSteps } from '@/design-system/page/WizardSteps';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useOpenCameraCropper } from '@/photos/userPhotos';
import { settings } from '@/platform/settings/settings';

import { processBulkPhoto, type DetectedShelfProduct } from '../photoAnalysis';

interface PhotoTakingScreenProps {
  /** Whether the user came from the shelf, where products can also be added one by one. */
  fromShelf: boolean;
  onPhotoAnalyzed: (products: DetectedShelfProduct[]) => void;
  navToSimple: () => void;
}

/** Tells how to photograph the shelf, and takes the photo. */
export function PhotoTakingScreen({ fromShelf, onPhotoAnalyzed, navToSimple }: PhotoTakingScreenProps) {
  const t = useTranslate();
  const openCamera = useOpenCameraCropper();
  const { title, body } = t<{ title: string; body: string[] }>('shelfAnalyzer.instructions', {
    returnObjects: true,
  });
  const analysis = useMutation({ mutationFn: processBulkPhoto });
  // Callbacks of `mutate` run only while the component is mounted, so a late answer after leaving is ignored.
  const read = (photo: string) => analysis.mutate(photo, { onSuccess: onPhotoAnalyzed });
  const takePhoto = async () => {
    const photo = await openCamera();
    if (photo) read(photo);
  };
  return (
    <>
      <Page
        isFixed
        footer={
          <View selfCenter style={styles.column}>
            <WizardSteps
              labels={[t('shelfAnalyzer.steps.takePhoto'), t('shelfAnalyzer.steps.results')]}
              current={0}
            />
          </View>
        }
      >
        <ScrollView contentContainerStyle={styles.page}>
          {analysis.isError && (
            // A retry uses the same photo, so that nobody has to arrange the products again.
            <LoadFailure size="section" onRetry={() => read(analysis.variables)} />
          )}
          <Card hidden padding={0} br="br60">
            <CacheImage source={settings.examplePhotos.shelf} style={styles.picture} />
            <View gap="lg" padding="lg">
              <Text type="text60M" color="$textPrimary" center heading={1} marginB="xs">
                {title}
              </Text>
              {body.map((advice) => (
                <Text key={advice} type="text70R" lineHeight={20}>
                  {`📸 ${advice}`}
                </Text>
              ))}
            </View>
          </Card>
        </ScrollView>
        <WizardActions>
          <Button
            size="large"
            fullWidth
            icon="camera"
            disabled={analysis.isPending}
            label={t('shelfAnalyzer.steps.takePhoto')}
            onPress={() => void takePhoto()}
          />
          {fromShelf && (
            <Button
              size="large"
              fullWidth
              outline
              label={t('shelfAnalyzer.instructions.ctaSlow')}
              onPress={navToSimple}
            />
          )}
        </WizardActions>
      </Page>
      <LoaderScreenComponent loading={analysis.isPending} mKey="bulkPhotoAnalyzer" duration={11_000} />
    </>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: pageWidth },
  page: { gap: 16, paddingHorizontal: 12, paddingTop: 4, paddingBottom: 24 },
  picture: { width: '100%', aspectRatio: 1.5 },
});
