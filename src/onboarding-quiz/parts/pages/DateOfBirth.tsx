import { useEffect } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { AgeModal } from '@/account/AgeModal';
import { userDetails } from '@/account/userDetails';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { formatDateToFull } from '@/language/dates';

import { Page } from './Page';
import type { PageProps } from './pagerRoute';
import { usePageTexts } from './usePageTexts';

export function DateOfBirth(page: PageProps) {
  const t = useTranslate();
  const { title, subtitle, emoji, response } = usePageTexts('age');
  const { isOpen, onOpen, onClose } = useDisclose();
  // From the profile and not from the picker, because the dialog may refuse the picked date.
  const dob = userDetails((user) => user.dob);
  const date = dob ? formatDateToFull(dob) : t('select');

  useEffect(() => {
    if (dob) void userDetails.getState().setOnboarding({ dob });
  }, [dob]);

  return (
    <Page {...page} name="Age" {...{ title, subtitle, emoji }} disabled={!dob} response={!!dob && response}>
      <TouchableOpacity
        row
        center
        gap="md"
        br="br40"
        bg="$backgroundDefaultLight"
        outline="$outlinePrimaryMedium"
        aria-haspopup="dialog"
        aria-label={`${t('globalModals.ageModal.heading')}: ${date}`}
        onPress={onOpen}
        style={{ minHeight: 52 }}
      >
        <Text type={dob ? 'text65M' : 'text65R'} color={dob ? '$textDefault' : '$textNeutral'}>
          {date}
        </Text>
        <Icon name="calendar" />
      </TouchableOpacity>
      <AgeModal isOpen={isOpen} onClose={onClose} />
    </Page>
  );
}
