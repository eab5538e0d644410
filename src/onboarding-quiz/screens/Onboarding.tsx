import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { IconButtonOverlay } from '@/design-system/kit/IconButtonOverlay';
import { Page } from '@/design-system/page/Page';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';

import { skipOnboarding } from '../parts/leaveOnboarding';
import { PersonalPages } from '../parts/pages/PersonalPages';
import { SkipAlert } from '../parts/SkipAlert';

const routes = [
  'introName',
  'introAge',
  'introGender',
  'shelfSize',
  'userGroups',
  'discovery',
  'nextSteps',
].map((key, place, keys) => ({ key, next: keys[place + 1] }));

/** A new user's first screen: a few questions, then the choice between face scan and quiz. */
export function Onboarding() {
  const t = useTranslate();
  const { top, bottom } = useInsets();
  const { isOpen, onOpen, onClose } = useDisclose();
  return (
    <Page hasSky isFixed>
      <View flex style={{ paddingBottom: bottom }}>
        <PersonalPages routes={routes} />
      </View>
      <IconButtonOverlay
        iconName="close"
        aria-label={t('close')}
        onPressFn={onOpen}
        extraStyle={[styles.close, { top: top || 8 }]}
      />
      <SkipAlert skipFn={() => skipOnboarding('onboarding_skip')} isOpen={isOpen} onClose={onClose} />
    </Page>
  );
}

const styles = StyleSheet.create({ close: { position: 'absolute', right: 10 } });
