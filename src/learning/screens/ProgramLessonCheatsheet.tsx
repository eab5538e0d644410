import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { LanguageCode } from '@/language/languages';
import { useLanguage, useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Page } from '@/design-system/page/Page';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { PreviewPhotos } from '@/design-system/zoom/PreviewPhotos';
import { settings } from '@/platform/settings/settings';
import { useHeaderTitle } from '@/routing/headerOptions';

import { words } from '../programWords';
import type { LearningRoutes } from '../routes';

/** The sheet's aspect ratio; only its top is shown until it is opened. */
const shape = 1170 / 2394;

type Props = NativeStackScreenProps<LearningRoutes['ProgramsStack'], 'ProgramLessonCheatsheet'>;

/** A picture with all actives. A press opens it on the full screen, where it can be enlarged. */
export function ProgramLessonCheatsheet({ navigation }: Props) {
  const t = useTranslate();
  useHeaderTitle(t(words.cheatsheet), navigation);
  const { isOpen, onOpen, onClose } = useDisclose();
  const sheets: Partial<Record<LanguageCode, string>> = settings.activesSheet;
  const sheet = sheets[useLanguage()] ?? settings.activesSheet.en;
  return (
    <Page>
      <Card padding={0} hidden marginH="pagePad" onPress={onOpen}>
        <View hidden style={{ height: 300 }}>
          <CacheImage source={sheet} contentFit="cover" style={{ width: '100%', aspectRatio: shape }} />
        </View>
        <View row center gap="md" padding="lg" style={{ minHeight: 56 }}>
          <Text shrink type="text70M" color="$textPrimary" center>
            {t(words.seeTable)}
          </Text>
          <Icon name="expand" size={20} color="$iconPrimary" />
        </View>
      </Card>
      <PreviewPhotos isVisible={isOpen} photos={[{ url: sheet }]} onClose={onClose} />
    </Page>
  );
}
