import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { reauthenticate } from '@/account/session/reauthenticate';
import { useUserId } from '@/account/userHooks';
import { EmptySpace } from '@/design-system/page/EmptySpace';
import { IconButtonOverlay } from '@/design-system/kit/IconButtonOverlay';
import { Page } from '@/design-system/page/Page';
import { useRefresh } from '@/design-system/loading/useRefresh';
import { View } from '@/design-system/kit/View';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';
import { useSetBarVisibility } from '@/platform/navigation-bar/useSetBarVisibility';
import { useGetUserRoutines } from '@/routine-core/queries';
import { useGetSavedLists } from '@/saved-products/queries';
import { together } from '@/server-access/reading';
import { simpleClick } from '@/server-access/reporting/clicks';

import { ListsTab } from '../parts/profile/ListsTab';
import { PreferencesTab } from '../parts/profile/PreferencesTab';
import { ProfileAvatar } from '../parts/profile/ProfileAvatar';
import { ProfileTabBar } from '../parts/profile/ProfileTabBar';
import { QuickStatsProfile } from '../parts/profile/QuickStatsProfile';
import { RoutinesPreview } from '../parts/profile/RoutinesPreview';
import { UserName } from '../parts/profile/UserName';

const tabs = [ListsTab, RoutinesPreview, PreferencesTab];

/** The user's own page: who they are, their lists, their routines, their skin. */
export function Profile() {
  const t = useTranslate();
  const [tab, setTab] = useState(0);
  const refresh = useRefresh(together(useGetUserRoutines(), useGetSavedLists()));
  useSignInWatchdog();
  useSetBarVisibility();
  useWalkthroughOnFocus('profile_walkthrough');
  const Tab = tabs[tab] ?? ListsTab;
  return (
    <Page hasSky refresh={refresh} header={<UpperIcons />}>
      <View>
        <View row centerV gap="lg" marginH="pagePad">
          <ProfileAvatar />
          <View flex gap="sm">
            <UserName />
            <QuickStatsProfile />
          </View>
        </View>
        <ProfileTabBar
          labels={[t('tabBar.lists'), t('tabBar.routines'), t('tabBar.skinSettings')]}
          index={tab}
          onChangeIndex={setTab}
        />
        <Tab />
      </View>
      <EmptySpace />
    </Page>
  );
}

function UpperIcons() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const openSettings = () => {
    simpleClick('upperIconsProfile_settings');
    navigate('ProfileStack', { screen: 'Settings' });
  };
  return (
    <View row right paddingH="pagePad" paddingT="md">
      <IconButtonOverlay iconName="settings" aria-label={t('navbar.appSettings')} onPressFn={openSettings} />
    </View>
  );
}

const patience = 10_000;

/** Signs in to the server again if the user's id is still unknown after ten seconds. */
function useSignInWatchdog() {
  const userId = useUserId();
  useEffect(() => {
    if (userId !== null) return;
    const timer = setTimeout(() => void reauthenticate(), patience);
    return () => clearTimeout(timer);
  }, [userId]);
}
