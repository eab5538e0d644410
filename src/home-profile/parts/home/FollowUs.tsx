import { useBlogLanguage } from '@/language/useBlogLanguage';
import { useTranslate } from '@/language/useTranslate';
import type { GroundToken } from '@/design-system/colors/colorTable';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';

const { website, channels } = settings;

/** Links to Velora's blog and its social media channels. */
export function FollowUs({ openWebView }: { openWebView: (address: string) => void }) {
  const t = useTranslate();
  const language = useBlogLanguage();
  const ofApp = (address: string) => address && `${address}?utm_source=app`;
  const links: [label: string, color: GroundToken, address: string][] = [
    ['Blog', 'violet30', `${website}/blog/${language}?app=true&exclude=faq`],
    ['TikTok', 'black', ofApp((language === 'es/' && channels.tiktokSpanish) || channels.tiktok)],
    ['Instagram', 'pink30', ofApp(channels.instagram)],
    ['Reddit', 'orange30', ofApp(channels.reddit)],
    ['YouTube', 'red30', ofApp(channels.youtube)],
    ['Substack', 'orange30', ofApp(channels.substack)],
  ];
  return (
    <Card gap="lg" marginH="pagePad">
      <View row centerV gap="lg">
        <View center br="br100" bg="$red" style={{ width: 35, height: 35 }}>
          <Icon group="icons.filled" name="heart" size={18} color="$iconDangerLight" />
        </View>
        <Text type="text65M" heading={2}>
          {t('homepage.followUs')}
        </Text>
      </View>
      <View row wrap gap="md">
        {links
          .filter(([, , address]) => address)
          .map(([label, color, address]) => (
            <Button key={label} label={label} bg={color} color="white" onPress={() => openWebView(address)} />
          ))}
      </View>
    </Card>
  );
}
