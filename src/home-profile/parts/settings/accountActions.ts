import { changeLanguage } from '@/language/changeLanguage';
import { i18n } from '@/language/i18n';
import { t } from '@/language/t';
import { deleteUser } from '@/account/session/deleteUser';
import { logout } from '@/account/session/logout';
import { keepAnswer } from '@/account/keepAnswer';
import { userDetails } from '@/account/userDetails';
import { processBatchedUpdates } from '@/daily-stats/dailyStatsWrites';
import { currentColorMode } from '@/design-system/colors/colorMode';
import { showAlert } from '@/design-system/overlays/showAlert';
import { changeAnnouncementsLanguage } from '@/messaging/pushRegistration';
import { cloudErrorCode, currentCloudUser } from '@/platform/cloud/auth';
import { halfDeleted } from '@/platform/cloud/deleteCloudUser';
import { translateReminders } from '@/messaging/keepReminders';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { storage } from '@/platform/storage/storage';
import { queryClient } from '@/server-access/queryClient';
import { consistenciesQuery, quizLogsQuery } from '@/server-access/referenceQueries';
import { sendEverything } from '@/server-access/refusedWrites';
import { messageOf } from '@/server-access/shownReason';
import { simpleClick } from '@/server-access/reporting/clicks';
import { showActionError } from '@/server-access/toasts/toasts';

import { words } from '../../words';

type SetLoading = (isLoading: boolean) => void;

/** Keeps the loading state on until `work` has ended, even if it fails. */
const whileLoading =
  <Given extends unknown[]>(setLoading: SetLoading, work: (...given: Given) => Promise<void>) =>
  async (...given: Given) => {
    setLoading(true);
    try {
      await work(...given);
    } finally {
      setLoading(false);
    }
  };

const longestWaitForWrites = 5000;

/** Sends all unsent changes, and then the daily statistics, which would otherwise follow a second later. */
async function sendAll(): Promise<boolean> {
  const isSent = await sendEverything();
  await processBatchedUpdates().catch((error: unknown) => console.warn('A day was not counted:', error));
  return isSent;
}

/** Sends all unsent changes to the server; false if that fails or takes too long. */
const isAllSaved = () =>
  new Promise<boolean>((resolve) => {
    const timer = setTimeout(() => resolve(false), longestWaitForWrites);
    void sendAll()
      .then(resolve)
      .finally(() => clearTimeout(timer));
  });

export const useFullLogout = (setLoading: SetLoading) =>
  whileLoading(setLoading, async () => {
    simpleClick('settings_logout');
    if (await isAllSaved()) return logout();
    showAlert(t('routines.notSaved'), t('controls.messages.lostByLogout'), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('controls.messages.logOutNow'), style: 'destructive', onPress: () => void logout() },
    ]);
  });

export const useFullDelete = (setLoading: SetLoading) =>
  whileLoading(setLoading, async () => {
    if (!currentCloudUser()) return showAlert(t('settingspage.deleteNotPossible'));
    simpleClick('settings_deleteAccount');
    try {
      // Waits for running uploads: a photo or a count that arrives after the deletion would stay for good.
      await isAllSaved();
      await deleteUser();
    } catch (error) {
      console.warn('The account was not deleted:', error);
      await explainRefusal(error);
    }
  });

async function explainRefusal(error: unknown): Promise<void> {
  switch (cloudErrorCode(error)) {
    case 'auth/requires-recent-login':
      return showAlert(t('controls.messages.accountDeletion'), t('controls.messages.logInAgain'), [
        { text: t('controls.messages.logOutNow'), onPress: () => void logout() },
      ]);
    case 'auth/network-request-failed':
      // No logout: without a network nobody can sign in again, and unsent changes would be lost.
      return showActionError(t('controls.messages.accountNotDeleted', { reason: t('deviceOfflineError') }));
    case halfDeleted:
      return showActionError(t(words.halfDeleted));
    default:
      showActionError(t('controls.messages.accountNotDeleted', { reason: messageOf(error) }));
      return logout();
  }
}

/** Changes the app's language. It may stay as it was if that fails, so profile and announcements follow the result. */
export const useChangeLanguage = (setLoading: SetLoading) =>
  whileLoading(setLoading, async (code: string) => {
    const before = i18n.getState().language;
    await changeLanguage(code);
    const { language } = i18n.getState();
    if (language !== userDetails.getState().language) void keepAnswer({ language });
    if (language === before) return;
    changeAnnouncementsLanguage();
    for (const { queryKey } of [consistenciesQuery(language), quizLogsQuery()])
      void queryClient.invalidateQueries({ queryKey });
    inBackground(translateReminders(), 'The reminders keep their language');
  });

export const useChangeColor = () => () => {
  simpleClick('settings_changeColorMode');
  storage.set('app.theme', currentColorMode() === 'light' ? 'dark' : 'light');
};
