import { StackActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useMemo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { formatPercent } from '@/language/numbers';
import { useHeaderSettings } from '@/routing/headerOptions';
import type { GroundToken } from '@/design-system/colors/colorTable';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { GoBackIconBtn } from '@/design-system/page/GoBackIconBtn';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { ProgressRing } from '@/design-system/progress/ProgressRing';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import type { ContentQuiz } from '@/server-access/endpoints/quizzes';

import { ResultRow } from '../parts/ResultRow';
import { useGetQuizById } from '../quizQueries';
import { calculatePercentage, nearestMessage } from '../quizRules';
import type { LearningRoutes } from '../routes';
import { words } from '../words';

type Props = NativeStackScreenProps<LearningRoutes['ContentStack'], 'QuizResult'>;

/** The result of a quiz, and the way back to where it was opened. */
export function QuizResult({ navigation, route }: Props) {
  const t = useTranslate();
  const { quizId, result = '', from_apply, from_programs, from_home } = route.params ?? {};
  const leave = useCallback(() => {
    if (from_apply) navigation.goBack();
    else if (from_programs)
      // Pops the lesson as well: it lies between this screen and the list of sessions.
      navigation.dispatch(StackActions.popTo('ProgramsStack', { screen: 'ProgramInProgress', pop: true }));
    else if (from_home) navigation.dispatch(StackActions.popTo('HomeStack', { screen: 'HomeScreen' }));
    else navigation.popTo('QuizList');
  }, [navigation, from_apply, from_programs, from_home]);
  useHeaderSettings(
    useMemo(() => ({ headerLeft: () => <GoBackIconBtn goBack={leave} /> }), [leave]),
    navigation,
  );
  return (
    <Page>
      <Loaded size="screen" query={useGetQuizById(quizId)} empty={<StateScreen title={t(words.quizGone)} />}>
        {(quiz) =>
          quiz.scoreBased ? (
            <ScoreCard title={quiz.title} result={Number(result) || 0} />
          ) : (
            <OutcomeCard quiz={quiz} result={result} />
          )
        }
      </Loaded>
      <Button selfCenter label={t('goBack')} onPress={leave} />
    </Page>
  );
}

function ScoreCard({ title, result }: { title: string; result: number }) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const message = nearestMessage(result);
  return (
    <Card hidden padding={0} marginH="pagePad">
      <Band isCalm={message === 'low'}>
        <View centerH gap="xs" paddingH="xl" paddingV="xl">
          <Text type="text80R" color="$textNeutralHeavy">
            {t(words.score)}
          </Text>
          <Text type="text50M" color="$textPrimary" center heading={1}>
            {title}
          </Text>
        </View>
      </Band>
      <View centerH gap="xl" padding="xl">
        <ProgressRing
          value={result}
          size={w(60)}
          thickness={14}
          track={result > 91 ? '$transparent' : '$backgroundNeutralMedium'}
        >
          <Text type="text20M">{formatPercent(result)}</Text>
        </ProgressRing>
        <Text type="text50M" center>
          {t(words.scores[message])}
        </Text>
      </View>
    </Card>
  );
}

function OutcomeCard({ quiz, result }: { quiz: ContentQuiz; result: string }) {
  const t = useTranslate();
  const shares = useMemo(() => calculatePercentage(quiz), [quiz]);
  const { title, options = [] } = quiz;
  const own = options.find(({ outcome }) => outcome === result);
  return (
    <View gap="xl" marginH="pagePad">
      <Text type="text65M" color="$textNeutralHeavy" center heading={1}>
        {title}
      </Text>
      {own && (
        <Card hidden padding={0}>
          <Band>
            <View style={{ height: 96 }} />
          </Band>
          <View centerH gap="lg" padding="xl" style={own.image_url && styles.overBand}>
            {!!own.image_url && <CacheImage source={own.image_url} style={styles.picture} />}
            <Text type="text40BO" color="$textPrimary" center heading={2}>
              {own.outcome}
            </Text>
            <Text center lineHeight={25}>
              {own.description}
            </Text>
            <View centerH marginT="md">
              <Text type="text50M" color="$textSuccess">
                {formatPercent(shares.get(result)?.percentage ?? 0)}
              </Text>
              <Text type="text80R" color="$textNeutral" center>
                {t('quiz.ofOthers')}
              </Text>
            </View>
          </View>
        </Card>
      )}
      <View gap="lg">
        <Text type="text65M" color="$textPrimary" center heading={2}>
          {t('quiz.other')}
        </Text>
        <Card paddingV="md">
          {options
            .filter((option) => option !== own)
            .map((option) => (
              <ResultRow
                key={option.outcome}
                result={option}
                percentage={shares.get(option.outcome)?.percentage}
              />
            ))}
        </Card>
      </View>
    </View>
  );
}

/** Confetti in the header of the result: its position in per cent, rotation and colour. */
const paper: readonly [left: number, top: number, turn: number, color: GroundToken][] = [
  [5, 18, 20, 'violet50'],
  [11, 62, -35, 'amber50'],
  [17, 30, 70, 'green50'],
  [22, 82, 10, 'lightBlue50'],
  [27, 8, -20, 'pink50'],
  [38, 14, 45, 'amber50'],
  [50, 6, -60, 'lightBlue50'],
  [62, 12, 25, 'green50'],
  [72, 6, -40, 'violet50'],
  [76, 84, 60, 'pink50'],
  [82, 34, -15, 'amber50'],
  [88, 66, 35, 'lightBlue50'],
  [93, 16, -70, 'green50'],
  [95, 84, 15, 'violet50'],
];

/** The header of a result, with confetti unless there is nothing to celebrate. */
const Band = ({ isCalm, children }: { isCalm?: boolean; children: ReactNode }) => (
  <GradientView firstColor="$violet" secondColor="$backgroundPrimaryMedium" extraStyle={styles.band}>
    <View fill aria-hidden>
      {(isCalm ? [] : paper).map(([left, top, turn, color]) => (
        <View
          key={left}
          bg={color}
          style={[styles.paper, { left: `${left}%`, top: `${top}%`, transform: `rotate(${turn}deg)` }]}
        />
      ))}
    </View>
    {children}
  </GradientView>
);

const styles = StyleSheet.create({
  paper: { position: 'absolute', width: 6, height: 10, borderRadius: 2, opacity: 0.8 },
  band: { flex: 0, flexBasis: 'auto', flexShrink: 0, overflow: 'hidden' },
  overBand: { marginTop: -76 },
  picture: { width: 80, height: 80, borderRadius: 20 },
});
