import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { headerHeight, useScreenMetrics } from '@/platform/device/screen';

import { words } from '../programWords';

interface ProgramWelcomeProps {
  isOpen: boolean;
  /** Opens the sessions, however the welcome is closed. */
  onClose: () => void;
}

/** Welcomes users who have just begun the guided program. */
export function ProgramWelcome({ isOpen, onClose }: ProgramWelcomeProps) {
  const t = useTranslate();
  const { width, height: window } = useScreenMetrics();
  const { top, bottom } = useInsets();
  const height = width / 2;
  /** The least height that puts the button at the bottom, in reach of the thumb. */
  const column = window - top - bottom - headerHeight - 12;
  const title = t(words.welcome.title);
  return (
    <SimpleModalFullScreen hasPage isOpen={isOpen} onClose={onClose} label={title}>
      <Page>
        <View style={{ marginTop: -12 }}>
          <View aria-hidden centerH style={{ position: 'absolute', left: 0, right: 0, opacity: 0.5 }}>
            <Image picture="programSunrise" style={{ width, height }} />
          </View>
          <View spread gap="xl" paddingH="pagePad" style={{ paddingTop: height - 100, minHeight: column }}>
            <View centerH gap="xl" paddingH="lg">
              <Image picture="programWelcome" style={{ width: 100, height: 100 }} />
              <View centerH gap="md">
                <Text type="text40BO" color="$textPrimary" center heading={1}>
                  {title}
                </Text>
                <Text type="text65M" color="$textSuccess" center>
                  {t(words.welcome.valuable)}
                </Text>
              </View>
              <Text type="text70R" lineHeight={25} center color="$textNeutralHeavy" style={{ maxWidth: 420 }}>
                {t(words.welcome.goodHands)}
              </Text>
            </View>
            <Button label={t(words.welcome.begin)} icon="next" iconRight onPress={onClose} />
          </View>
        </View>
      </Page>
    </SimpleModalFullScreen>
  );
}
