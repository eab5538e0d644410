import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useKitMode } from '@/design-system/colors/colorMode';
import { GroupedRow } from '@/design-system/cards/GroupedRow';
import { LoadingVelora } from '@/design-system/loading/LoadingVelora';
import { Page } from '@/design-system/page/Page';
import { RowGroup } from '@/design-system/cards/RowGroup';
import { Icon } from '@/design-system/kit/Icon';
import { showAlert } from '@/design-system/overlays/showAlert';
import { LocationShareModal } from '@/onboarding-quiz/LocationShareModal';
import { settings } from '@/platform/settings/settings';
import { CurrencyPicker } from '@/product-search/pickers/CurrencyPicker';
import { simpleClick } from '@/server-access/reporting/clicks';
import { openLink } from '@/platform/web-pages/openLink';
import { useAppStoreReview } from '@/account/useAppStoreReview';

import {
  useChangeColor,
  useChangeLanguage,
  useFullDelete,
  useFullLogout,
} from '../parts/settings/accountActions';
import { ChangeLanguage } from '../parts/settings/ChangeLanguage';
import { Footer } from '../parts/settings/Footer';
import { Item } from '../parts/settings/Item';
import { SettingsModal } from '../parts/settings/SettingsModal';

/** The settings: language, colours, account and information about the app. */
export function AppSettings() {
  const t = useTranslate();
  const navigation = useNavigation();
  const [isLoading, setLoading] = useState(false);
  const [opened, setOpened] = useState<'language' | 'region' | 'privacy' | 'terms'>();
  const close = () => setOpened(undefined);

  const changeLanguage = useChangeLanguage(setLoading);
  const changeColor = useChangeColor();
  const logout = useFullLogout(setLoading);
  const deleteAccount = useFullDelete(setLoading);
  const askForReview = useAppStoreReview();

  const retakeQuiz = () => {
    simpleClick('appSettings_retakeQuiz');
    navigation.navigate('OnboardingStack', {
      screen: 'OnboardingNextSteps',
      params: { from_home: true, isLast: true },
    });
  };
  const open = (event: string, screen: 'MissionVelora' | 'ShareApp' | 'FeedbackCard' | 'Chat') => () => {
    simpleClick(`appSettings_${event}`);
    navigation.navigate('ProfileStack', { screen });
  };
  const rate = async () => {
    if (await askForReview()) return;
    if (settings.storeListing) await openLink(settings.storeListing);
    else navigation.navigate('ProfileStack', { screen: 'FeedbackCard' });
  };
  const confirmDeletion = () =>
    showAlert(t('globalModals.deleteAccount.title'), t('globalModals.deleteAccount.body'), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('delete'), style: 'destructive', onPress: () => void deleteAccount() },
    ]);

  return (
    <>
      <Page>
        <RowGroup marginH="pagePad" title={t('settingspage.skinSettings')}>
          <Item text="retakeQuiz" icon="refresh" onPress={retakeQuiz} />
        </RowGroup>
        <RowGroup marginH="pagePad" title={t('settingspage.appSets')}>
          <Item text="language" icon="type" onPress={() => setOpened('language')} />
          <CurrencyPicker />
          <GroupedRow
            title={t('navbar.notificationSettings')}
            icon="notification"
            onPress={() => navigation.navigate('ProfileStack', { screen: 'NotificationSettings' })}
          />
          <Item text="region" icon="web" onPress={() => setOpened('region')} />
          <Item text="theme" icon="layout" trailing={<ThemeIcon />} onPress={changeColor} />
        </RowGroup>
        <RowGroup marginH="pagePad" title={t('settingspage.accSets')}>
          <Item text="logout" icon="logout" onPress={() => void logout()} />
          <Item text="deleteAccount" icon="close" onPress={confirmDeletion} />
        </RowGroup>
        <RowGroup marginH="pagePad" title={t('settingspage.about')}>
          <Item text="mission" icon="heart" onPress={open('goToMission', 'MissionVelora')} />
          <Item text="rateUs" icon="star" onPress={() => void rate()} />
          <Item text="share" icon="share" onPress={open('goToShare', 'ShareApp')} />
          <Item text="feedback" icon="comment" onPress={open('goToFeedback', 'FeedbackCard')} />
          <Item text="chat" icon="mail" onPress={open('goToChat', 'Chat')} />
          <Item text="privacy" icon="paste" onPress={() => setOpened('privacy')} />
          <Item text="terms" icon="paste" onPress={() => setOpened('terms')} />
        </RowGroup>
        <Footer />
      </Page>
      {isLoading && <LoadingVelora />}

      <ChangeLanguage
        isOpen={opened === 'language'}
        onClose={close}
        change={(code) => {
          close();
          void changeLanguage(code);
        }}
      />
      <LocationShareModal isOpen={opened === 'region'} onClose={close} />
      {(opened === 'privacy' || opened === 'terms') && (
        <SettingsModal isOpen onClose={close} currentModal={opened} />
      )}
    </>
  );
}

function ThemeIcon() {
  return useKitMode() === 'light' ? (
    <Icon name="day" color="$backgroundWarningHeavy" />
  ) : (
    <Icon name="night" color="$backgroundGeneralHeavy" />
  );
}
