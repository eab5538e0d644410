import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { pageWidth } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { TextBold } from '@/design-system/texts/TextBold';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { Carousel } from '@/design-system/pager/Carousel';
import { PageTurner } from '@/design-system/pager/PageTurner';
import { palette } from '@/design-system/colors/palette';
import type { BrandBullet, BrandProfileSection } from '@/server-access/endpoints/brands';

/** A button that opens everything that a brand tells about itself. */
export function BrandStory({ sections }: { sections: readonly BrandProfileSection[] }) {
  const t = useTranslate();
  const story = useDisclose();
  if (!sections.some(({ paragraph }) => paragraph)) return null;
  return (
    <>
      <Button
        ghost
        size="small"
        icon="chev_down"
        iconRight
        label={t('brandProfiles.brandStory')}
        onPress={story.onOpen}
      />
      <SimpleModalFullScreen
        use_t
        header="brandProfiles.brandStory"
        isOpen={story.isOpen}
        onClose={story.onClose}
      >
        <ScrollView tabIndex={0} contentContainerStyle={styles.story}>
          {sections.map((section, place) => (
            <StorySection key={place} {...section} />
          ))}
        </ScrollView>
      </SimpleModalFullScreen>
    </>
  );
}

function StorySection(section: BrandProfileSection) {
  const { main_icon, title, subtitle, paragraph, img_url, bullets, horizontal, paragraph_end } = section;
  return (
    <View gap="lg">
      {!!main_icon && <CacheImage source={main_icon} contentFit="contain" style={styles.mainIcon} />}
      {!!title && (
        <Text type="text50M" center color="$textPrimary" heading={2}>
          {title}
        </Text>
      )}
      {!!subtitle && (
        <Text center marginB="md">
          {subtitle}
        </Text>
      )}
      <TextBold lineHeight={24} text={paragraph} />
      {!!img_url && <CacheImage source={img_url} style={styles.picture} />}
      {!!bullets?.length &&
        (horizontal ? (
          <BulletCarousel bullets={bullets} />
        ) : (
          bullets.map((bullet, place) => <Bullet key={place} {...bullet} />)
        ))}
      <TextBold lineHeight={24} text={paragraph_end} />
    </View>
  );
}

function BulletCarousel({ bullets }: { bullets: readonly BrandBullet[] }) {
  const [index, setIndex] = useState(0);
  return (
    <View>
      <View style={{ height: 100 }}>
        <Carousel index={index} onChangeIndex={setIndex}>
          {bullets.map((bullet, place) => (
            <Bullet key={place} {...bullet} />
          ))}
        </Carousel>
      </View>
      <PageTurner index={index} total={bullets.length} onChangeIndex={setIndex} />
    </View>
  );
}

/** Brand profiles name colours that the app may not have; these become green. */
function boldColorOf(name: string | null | undefined): ColorToken {
  const token = `${name ?? 'green'}30`;
  return token in palette ? (token as ColorToken) : 'green30';
}

function Bullet({ type, icon, text, color }: BrandBullet) {
  const picture = !!icon && <CacheImage source={icon} contentFit="contain" style={styles.icon} />;
  if (type !== 'simple') {
    return (
      <View centerH gap="md">
        {picture}
        <Text center>{text}</Text>
      </View>
    );
  }
  return (
    <Card row centerV gap="md">
      {picture || <Text>🟢</Text>}
      <TextBold flex text={text} boldColor={boldColorOf(color)} />
    </Card>
  );
}

const styles = StyleSheet.create({
  story: { padding: 12, paddingBottom: 24, gap: 32, width: '100%', maxWidth: pageWidth, alignSelf: 'center' },
  mainIcon: { width: 64, height: 64, alignSelf: 'center' },
  icon: { width: 24, height: 24 },
  picture: { width: '100%', aspectRatio: 1.5, borderRadius: 12 },
});
