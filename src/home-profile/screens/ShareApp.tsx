import { useQuery } from '@tanstack/react-query';
import { LinearGradient } from 'expo-linear-gradient';

import { shareLink } from '@/account/sharing/onPressLinkShare';
import { userDetails } from '@/account/userDetails';
import { useColor } from '@/design-system/colors/colorMode';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { EmptySpace } from '@/design-system/page/EmptySpace';
import { Page, pageWidth } from '@/design-system/page/Page';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { settings } from '@/platform/settings/settings';
import { forSameAccount } from '@/server-access/accountScope';
import { getAppShares, shareAppLog } from '@/server-access/endpoints/account';
import { queryClient } from '@/server-access/queryClient';
import { simpleClick } from '@/server-access/reporting/clicks';

import { useInviteCode } from '../useInviteCode';
import { words } from '../words';

const sharesKey = ['app_shares'];
const readShares = async () => (await getAppShares()).data.log_app_shares?.length ?? 0;

/** Lets the user invite friends, and shows how often that has happened. */
export function ShareApp() {
  const t = useTranslate();
  const paint = useColor();
  const { bottom } = useInsets();
  const code = useInviteCode();
  const { data: count } = useQuery({ queryKey: sharesKey, queryFn: readShares });

  async function share() {
    if (!code) return showAlert(t('shareApp.alert'));
    simpleClick('shareApp_banner');
    const link = settings.website;
    const message = `Velora | ${t(words.invitation)} 🦄 | ${link}`;
    const activityType = await forSameAccount(shareLink(message, link));
    if (!activityType) return;
    queryClient.setQueryData<number>(sharesKey, (known = 0) => known + 1);
    const { user_strapi_id: user_id, uid } = userDetails.getState();
    await shareAppLog({ user_id, uid, activityType, link });
  }

  return (
    <>
      <Page>
        <Card hidden marginH="pagePad" marginT="xl" padding={0} br="br60">
          <View style={{ aspectRatio: 2, backgroundColor: '#ddd6fe' }}>
            <CacheImage source={settings.invitationPicture} style={{ flex: 1 }} />
            <LinearGradient
              colors={[paint('violet20', 0), paint('violet20', 0.85), paint('violet20', 0.95)]}
              locations={[0, 0.45, 1]}
              style={{ position: 'absolute', left: 0, right: 0, bottom: 0 }}
            >
              <Text type="text40BO" center color="white" paddingT="xl" paddingB="md" heading={2}>
                {t('shareApp.title')}
              </Text>
            </LinearGradient>
          </View>
          <View gap="xl" padding="xl" paddingH="lg">
            <Text type="text65M" center>
              {t('shareApp.subtitle')}
            </Text>
            <View gap="lg">
              <Text type="text80R" color="$textNeutralHeavy" center>
                {t('shareApp.info')}
              </Text>
              {count !== undefined && <ShareCircles count={count} />}
            </View>
          </View>
        </Card>
        <EmptySpace />
      </Page>
      <View
        centerH
        paddingH="pagePad"
        pointerEvents="box-none"
        style={{ position: 'absolute', left: 0, right: 0, bottom: bottom + 16 }}
      >
        <Button
          size="large"
          icon="share"
          label={t('shareApp.share')}
          onPress={() => inBackground(share(), 'A share is not counted')}
          style={{ width: '100%', maxWidth: pageWidth - 24 }}
        />
      </View>
    </>
  );
}

/** A heart for each time the app was shared. There are at least five circles to fill, and at most a hundred. */
function ShareCircles({ count }: { count: number }) {
  const circles = Math.min(100, Math.max(5, count));
  return (
    <View row wrap center gap="md" role="img" aria-label={String(count)}>
      {Array.from({ length: circles }, (_, place) => (
        <View
          key={place}
          center
          br="br100"
          bg={count > place ? '$backgroundSuccessHeavy' : '$backgroundNeutral'}
          style={{ width: 45, height: 45 }}
        >
          {count > place ? (
            <Icon group="icons.filled" name="heart" size={20} color="$iconDefaultLight" />
          ) : (
            <Icon name="heart" size={20} color="$textNeutral" />
          )}
        </View>
      ))}
    </View>
  );
}
