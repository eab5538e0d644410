import { useState } from 'react';

import { userDetails } from '@/account/userDetails';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { SimpleModal } from '@/design-system/dialogs/SimpleModal';
import { SimpleModalCenter } from '@/design-system/dialogs/SimpleModalCenter';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import type { GradientName } from '@/design-system/backgrounds/gradientMixes';
import type { TextKey } from '@/language/textKey';
import { useLanguage, useTranslate } from '@/language/useTranslate';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { storage } from '@/platform/storage/storage';
import { postLocalNotificationsLog } from '@/server-access/endpoints/messages';
import { simpleClick } from '@/server-access/reporting/clicks';
import { showSuccess } from '@/server-access/toasts/toasts';
import { formatTime } from '@/language/dates';

import { scheduleOnboardingNotifications, tipsAccepted, tipTimes, type PartOfDay } from './onboardingTips';
import { askPushNotificationsAsync } from './pushRegistration';

interface OnboardingNotificationModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Offers a week of daily tips, then asks when they should come. */
export function OnboardingNotificationModal({ isOpen, onClose }: OnboardingNotificationModalProps) {
  const t = useTranslate();
  const language = useLanguage();
  const [isChoosing, setChoosing] = useState(false);

  async function accept() {
    simpleClick('notificationsAccepted');
    if (await askPushNotificationsAsync()) setChoosing(true);
    else showAlert(t('simpleAlerts.enableNotifications'));
  }

  async function choose(partOfDay: PartOfDay) {
    setChoosing(false);
    onClose();
    if (!(await scheduleOnboardingNotifications(partOfDay))) return;
    storage.set(tipsAccepted, true);
    showSuccess(`${t('controls.messages.success')} 🥳`, 'top');
    simpleClick('onboardingNotifications');
    const { user_strapi_id: user } = userDetails.getState();
    if (user === null) return;
    const log = { user_id: String(user), language, notification_key: 'onboarding_2025', time: partOfDay };
    await postLocalNotificationsLog(log);
  }

  return (
    <>
      <SimpleModal
        label={t('onboardingNotificationModal.title')}
        isOpen={isOpen && !isChoosing}
        onClose={onClose}
        bg="$backgroundGeneralLight"
      >
        <View centerH gap="lg" paddingH="lg" paddingT="md">
          <View center br="br70" bg="$backgroundPrimaryMedium" style={{ width: 88, height: 88 }}>
            <Icon group="icons.filled" name="notification" size={48} color="$iconPrimary" />
          </View>
          <Text type="text50M" color="$textPrimary" center heading={2} marginT="md">
            {t('onboardingNotificationModal.title')}
          </Text>
          <Text type="text70R" color="$textNeutralHeavy" center>
            {t('onboardingNotificationModal.subheading')}
          </Text>
          <View gap="sm" marginT="lg" style={{ alignSelf: 'stretch' }}>
            <Button
              size="large"
              label={t('onboardingNotificationModal.btnY')}
              onPress={() => inBackground(accept(), 'Notifications could not be asked for')}
            />
            <Button ghost label={t('onboardingNotificationModal.btnN')} onPress={onClose} />
          </View>
        </View>
      </SimpleModal>
      <TimeChoice
        isOpen={isOpen && isChoosing}
        onClose={() => setChoosing(false)}
        onChoose={(partOfDay) => inBackground(choose(partOfDay), 'The choice of tips is not counted')}
      />
    </>
  );
}

interface Choice {
  icon: IconName;
  gradient: GradientName;
  label: TextKey;
}

const choices: Record<PartOfDay, Choice> = {
  am: { icon: 'day', gradient: 'morningRoutine', label: 'onboardingNotificationModal.morning' },
  pm: { icon: 'night', gradient: 'eveningRoutine', label: 'onboardingNotificationModal.evening' },
};

interface TimeChoiceProps {
  isOpen: boolean;
  onClose: () => void;
  onChoose: (partOfDay: PartOfDay) => void;
}

function TimeChoice({ isOpen, onClose, onChoose }: TimeChoiceProps) {
  const t = useTranslate();
  const question = t('onboardingNotificationModal.selectTimeTxt');
  return (
    <SimpleModalCenter isOpen={isOpen} onClose={onClose} label={question}>
      <View padding="xl" gap="xl">
        <Text type="text70R" center>
          {question}
        </Text>
        <View row gap="md">
          {(['am', 'pm'] as const).map((partOfDay) => {
            const { icon, gradient, label } = choices[partOfDay];
            return (
              <TouchableOpacity
                key={partOfDay}
                flex
                hidden
                br="br40"
                shadow="sh10"
                onPress={() => onChoose(partOfDay)}
              >
                <GradientView gradient={gradient}>
                  <View centerH gap="sm" paddingV="xl" paddingH="md">
                    <Icon name={icon} size={32} color="$textDefault" />
                    <Text type="text65M" color="$textDefault" center>
                      {t(label)}
                    </Text>
                    <Text type="text80R" color="$textDefault" center>
                      {formatTime(`2000-01-01T${tipTimes[partOfDay]}`)}
                    </Text>
                  </View>
                </GradientView>
              </TouchableOpacity>
            );
          })}
        </View>
      </View>
    </SimpleModalCenter>
  );
}
