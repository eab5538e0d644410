import { useUserEmail, useUserUID } from '@/account/userHooks';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { appVersion } from '@/platform/device/appVersion';

/** The app's version, the e-mail address and the account id, which support asks users for. */
export function Footer() {
  const email = useUserEmail();
  const uid = useUserUID();
  return (
    <View row spread gap="lg" marginH="xl">
      <Text type="text90R" color="$textNeutral">
        {appVersion}
      </Text>
      <View right shrink gap="xs">
        {!!email && (
          <Text type="text90R" color="$textNeutral" right>
            {email}
          </Text>
        )}
        <Text type="text90R" color="$textNeutral" right selectable>
          {uid}
        </Text>
      </View>
    </View>
  );
}
