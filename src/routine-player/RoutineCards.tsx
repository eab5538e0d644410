import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useUserGroup } from '@/account/userHooks';
import { Loaded } from '@/design-system/loading/Loaded';
import { Section } from '@/design-system/page/Section';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Badge } from '@/design-system/kit/Badge';
import { Card } from '@/design-system/kit/Card';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ListItemSkeleton } from '@/design-system/skeletons/cards';

import { ComplexityEmoji } from './parts/ComplexityEmoji';
import { complexities, type Complexity, type RoutineTemplateRecord } from './routineTemplate';
import { useYourTemplates } from './templateQueries';

/** The level of effort that is recommended to each group of users. */
const recommendedComplexity: Readonly<Partial<Record<string, Complexity>>> = {
  beginner: 'intermediate',
  ineffective: 'intermediate',
  explorer: 'advanced',
  optimizer: 'ultra',
  desperate: 'intermediate',
};

interface RoutineCardsProps {
  navToTemplate: (template: RoutineTemplateRecord) => void;
  /** Leaves out the ornament above the title. */
  showRecommendedOnly?: boolean;
}

/** The routines made for the user's own skin, one for each level of effort. */
export function RoutineCards({ navToTemplate, showRecommendedOnly }: RoutineCardsProps) {
  const t = useTranslate();
  const recommended = recommendedComplexity[useUserGroup()];
  return (
    <View gap="lg">
      {!showRecommendedOnly && (
        <View centerH aria-hidden>
          <SwirlSeparator height={40} />
          <Image picture="sparkle" style={styles.sparkle} />
          <Text style={styles.emoji}>💫</Text>
        </View>
      )}
      <Section title={t('faceScanner.results.routineBridge.cta')}>
        <View gap="md" marginH="pagePad">
          <Loaded query={useYourTemplates()} skeleton={<ListItemSkeleton />}>
            {({ data }) =>
              data.map((template) => (
                <RoutineCard
                  key={template.id}
                  template={template}
                  isRecommended={template.complexity !== undefined && template.complexity === recommended}
                  onPress={() => navToTemplate(template)}
                />
              ))
            }
          </Loaded>
        </View>
      </Section>
    </View>
  );
}

interface RoutineCardProps {
  template: RoutineTemplateRecord;
  isRecommended: boolean;
  onPress: () => void;
}

function RoutineCard({ template: { complexity }, isRecommended, onPress }: RoutineCardProps) {
  const t = useTranslate();
  const name = `routineTemplate.complexity.${complexity}`;
  return (
    <Card isQuiet={!isRecommended} gap="sm" onPress={onPress}>
      <View row centerV spread gap="md">
        <ComplexityEmoji complexity={complexity} />
        {isRecommended && <Image picture="sparkle" tint="amber50" style={styles.star} />}
        {isRecommended && <Badge shrink label={t('recommendedForYou')} bg="$amber" color="$textWarning" />}
      </View>
      <Text type="text65M" numberOfLines={2}>
        {t(name)}
      </Text>
      <EffortDots level={complexities.findIndex((one) => one === complexity)} />
      <Text type="text80R" color="$textNeutral">
        {t(`${name}_description`)}
      </Text>
    </Card>
  );
}

/** Hidden from screen readers, because the card's title names the effort in words. */
const EffortDots = ({ level }: { level: number }) => (
  <View row aria-hidden gap="xs" padding="xs" br="br100" bg="$backgroundDisabled" style={styles.dots}>
    {complexities.slice(1).map((complexity, place) => (
      <View
        key={complexity}
        br="br100"
        bg={place < level ? '$backgroundSuccessHeavy' : 'white'}
        style={styles.dot}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  sparkle: { position: 'absolute', width: 150, height: 100, opacity: 0.2 },
  emoji: { fontSize: 48, lineHeight: 60 },
  star: { width: 44, height: 44, opacity: 0.5 },
  dots: { alignSelf: 'flex-start' },
  dot: { width: 8, height: 8 },
});
