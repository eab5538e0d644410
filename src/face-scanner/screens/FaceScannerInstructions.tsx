import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface GuideTexts {
  howTo: string;
  bullets: readonly string[];
  cta: string;
}

/** Each line of the guide begins with its own emoji. */
const partsOf = (line: string) => /^(\S+)\s+(.*)$/s.exec(line)?.slice(1) ?? ['', line];

/** How to take photos that show something. */
export function FaceScannerInstructions() {
  const t = useTranslate();
  const { goBack } = useNavigation();
  const { howTo, bullets, cta } = t<GuideTexts>('faceScanner.instructionScreen', { returnObjects: true });
  return (
    <Page
      footer={
        <ActionBar>
          <Button flex size="large" label={cta} onPress={goBack} />
        </ActionBar>
      }
    >
      <View gap="lg" marginH="pagePad">
        <Text type="text50M" color="$textPrimary" center heading={1}>
          {howTo}
        </Text>
        <Image picture="photoGuide" br="br40" style={{ width: '100%', aspectRatio: 1.5 }} />
        <View gap="md">
          {bullets.map((bullet) => {
            const [emoji, words] = partsOf(bullet);
            return (
              <Card key={bullet} row centerV gap="lg" paddingV="md" style={{ minHeight: 52 }}>
                <Text center style={{ width: 30, fontSize: 22, lineHeight: 28 }}>
                  {emoji}
                </Text>
                <Text flex type="text70R" lineHeight={22}>
                  {words}
                </Text>
              </Card>
            );
          })}
        </View>
      </View>
    </Page>
  );
}
