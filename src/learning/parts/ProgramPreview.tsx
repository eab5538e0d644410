import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import type { WordKey } from '@/language/featureWords';
import { useTranslate } from '@/language/useTranslate';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { Loaded } from '@/design-system/loading/Loaded';
import { SimpleBadge } from '@/design-system/cards/SimpleBadge';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import type { Program } from '@/server-access/endpoints/programs';
import { simpleClick } from '@/server-access/reporting/clicks';

import { useGetAvailablePrograms } from '../programQueries';
import { words } from '../words';
import { CardRow, CardRowSkeleton } from './CardRow';
import { KelvraIcon, OrvaneIcon, TamselIcon } from './ProgramIcons';

interface ProgramFacts {
  texts: Record<'duration' | 'reason' | 'otherReason', WordKey>;
  lessons: number;
  Picture: ComponentType<{ size?: number }>;
  /** How much time the program takes each day, from 1 to 3. */
  commitment: number;
  family: 'General' | 'Primary';
}

/** Facts about the programs that the server doesn't have, in the order of its list. */
const programPreviewFacts: readonly ProgramFacts[] = [
  { texts: words.programs.beginners, lessons: 16, Picture: OrvaneIcon, commitment: 1, family: 'General' },
  { texts: words.programs.mildAcne, lessons: 26, Picture: TamselIcon, commitment: 1, family: 'General' },
  {
    texts: words.programs.persistentAcne,
    lessons: 30,
    Picture: KelvraIcon,
    commitment: 3,
    family: 'Primary',
  },
];

/** The index of the guided program, the only one with a diary. */
const guidedProgram = 2;

/** A row of cards with all programs. */
export function ProgramPreview() {
  const { navigate } = useNavigation();
  const open = (index: number, title: string) => () => {
    if (index === guidedProgram) {
      simpleClick('content_kelvra_new');
      navigate('ProgramsStack', { screen: 'TrackerDashboard' });
    } else {
      simpleClick(`content_programs_${index}`);
      navigate('ProgramsStack', { screen: 'SimpleProgramPage', params: { index, title } });
    }
  };
  return (
    <Loaded query={useGetAvailablePrograms()} skeleton={<CardRowSkeleton isLarge />}>
      {(programs) => (
        <CardRow>
          {programs.map((program, index) => (
            <ProgramPreviewItem
              key={program.id}
              item={program}
              facts={programPreviewFacts[index]}
              onPress={open(index, program.name)}
            />
          ))}
        </CardRow>
      )}
    </Loaded>
  );
}

interface ProgramPreviewItemProps {
  item: Program;
  /** The facts about the program; missing if it is newer than this version of the app. */
  facts?: ProgramFacts;
  onPress: () => void;
}

function ProgramPreviewItem({ item, facts, onPress }: ProgramPreviewItemProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  return (
    <Card padding={0} onPress={onPress} style={{ width: w(80) }}>
      {facts && <ProgramPreviewCard {...facts} />}
      <View flex padding="lg" gap="lg">
        <View flex gap="xs">
          <Text type="text65M" color="$textPrimary">
            {item.name}
          </Text>
          <Text type="text80R" color="$textNeutral">
            {item.subtitle}
          </Text>
        </View>
        {facts && (
          <View gap="sm">
            <Text type="text90R" color="$textNeutral">
              {t(words.bestFor)}
            </Text>
            <View row wrap gap="sm">
              <SimpleBadge reverse icon="star" text={t(facts.texts.reason)} />
              <SimpleBadge reverse icon="star" text={t(facts.texts.otherReason)} />
            </View>
          </View>
        )}
      </View>
    </Card>
  );
}

function ProgramPreviewCard({ texts, lessons, Picture, commitment, family }: ProgramFacts) {
  const t = useTranslate();
  return (
    <GradientView
      direction="tilted"
      firstColor={`$background${family}Light`}
      secondColor={`$background${family}Medium`}
      extraStyle={styles.band}
    >
      <View row spread bottom paddingH="xl" paddingT="lg">
        <Picture size={110} />
        <View right gap="sm" paddingB="lg">
          <SimpleBadge icon="time" text={t(texts.duration)} />
          <SimpleBadge icon="stack" text={t(words.lessons, { n: lessons })} />
          <IntensityBadge commitment={commitment} />
        </View>
      </View>
    </GradientView>
  );
}

/** Three dots that show how much time a program takes each day. */
function IntensityBadge({ commitment }: { commitment: number }) {
  const t = useTranslate();
  return (
    <View
      row
      centerV
      gap="xs"
      br="br100"
      bg="$backgroundDefaultLight"
      paddingH="md"
      role="img"
      aria-label={t(words.effort, { n: commitment })}
      style={styles.badge}
    >
      <Icon name="bolt" size={14} color="$iconPrimary" />
      {[0, 1, 2].map((place) => (
        <View
          key={place}
          br="br100"
          bg={commitment > place ? 'yellow40' : '$backgroundNeutralMedium'}
          style={styles.dot}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { minHeight: 24 },
  dot: { width: 12, height: 12 },
  band: { flex: 0, flexBasis: 'auto', flexShrink: 0, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
});
