import { useEffect, useState } from 'react';

import type { TextKey } from '@/language/textKey';
import { useTranslate } from '@/language/useTranslate';
import { updatedWithinLast } from '@/account/updates/updatedWithinLast';
import { useFromOldVersion } from '@/account/updates/useFromOldVersion';
import { useIsFirst24h, useIsFirstTime } from '@/account/userHooks';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Badge } from '@/design-system/kit/Badge';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useSetWalkthroughKey } from '@/tours/useSetWalkthroughKey';
import { settings } from '@/platform/settings/settings';

import type { FirstStep } from '../../firstSteps';
import { firstStepsStart, useFirstSteps } from '../../useFirstSteps';
import { OnboardingBox } from './OnboardingBox';

const titles: Record<FirstStep, TextKey> = {
  whatsNew: 'onboardingToDos.whatsNew',
  skinQuiz: 'onboardingToDos.skinProfile',
  personalize: 'onboardingToDos.personalize',
  shelf: 'onboardingToDos.shelf',
  routine: 'onboardingToDos.routine',
};

/** The first steps in the app, ticked off by what the user has done. */
export function OnboardingScroll() {
  const t = useTranslate();
  const isNew = [useIsFirst24h(), useIsFirstTime()].some(Boolean);
  const [isExpanded, setExpanded] = useState(() => isNew || updatedWithinLast(firstStepsStart).last24h);
  const steps = useFirstSteps();
  useNewsForOldUsers();
  if (steps.length === 0) return null;

  if (!isExpanded) return <StepsInShort steps={steps} onOpen={() => setExpanded(true)} />;

  const close = () => setExpanded(false);
  return (
    <View gap="md">
      <View {...card}>
        <GradientView gradient="violets">
          <TouchableOpacity aria-expanded onPress={close} style={{ aspectRatio: 3 }}>
            <HeaderPicture />
            {/* Dark text in both colour modes, because the picture behind it is always light. */}
            <Text type="text50BO" color="blackish" style={{ padding: 16 }}>
              {t('onboardingToDos.welcome')}
            </Text>
          </TouchableOpacity>
          <View gap="md" padding="lg">
            {steps.map(({ step, isDone, open }) => (
              <OnboardingBox key={step} title={t(titles[step])} isCompleted={isDone} navTo={open} />
            ))}
          </View>
        </GradientView>
      </View>
      <Button ghost selfCenter label={t('showLess')} onPress={close} />
      <SwirlSeparator height={50} />
    </View>
  );
}

const card = { hidden: true, br: 'br40', shadow: 'sh10', marginH: 'pagePad' } as const;

interface StepsInShortProps {
  steps: ReturnType<typeof useFirstSteps>;
  onOpen: () => void;
}

function StepsInShort({ steps, onOpen }: StepsInShortProps) {
  const t = useTranslate();
  return (
    <TouchableOpacity {...card} aria-expanded={false} onPress={onOpen}>
      <GradientView gradient="violets">
        <HeaderPicture isFaint />
        <View row centerV gap="lg" padding="lg">
          <View flex gap="md">
            <Text type="text65M">{t('onboardingToDos.continueProgress')}</Text>
            <View row gap="sm">
              {steps.map(({ step, isDone }) => (
                <View
                  key={step}
                  center
                  br="br100"
                  bg={isDone ? '$backgroundPrimaryHeavy' : '$overlayCard'}
                  style={{ width: 15, height: 15 }}
                >
                  <Icon name="success" size={9} color={isDone ? '$textDefaultLight' : '$iconNeutral'} />
                </View>
              ))}
            </View>
          </View>
          <Badge size={36} paddingH="lg" bg="$backgroundPrimaryHeavy" label={t('continue')} />
        </View>
      </GradientView>
    </TouchableOpacity>
  );
}

const HeaderPicture = ({ isFaint = false }) => (
  <CacheImage
    source={settings.home.firstSteps}
    style={{ position: 'absolute', inset: 0, opacity: isFaint ? 0.15 : 1 }}
  />
);

/** Opens the tour of what is new for users who had an older version of the app. */
function useNewsForOldUsers() {
  const openTour = useSetWalkthroughKey();
  const isFromOldVersion = useFromOldVersion();
  useEffect(() => {
    if (isFromOldVersion) openTour('whatsNew');
  }, [isFromOldVersion, openTour]);
}
