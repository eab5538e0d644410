import { useRef } from 'react';
import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { TextBold } from '@/design-system/texts/TextBold';
import { useHeaderOffset } from '@/design-system/page/useHeaderOffset';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import type { QuizQuestion } from '@/server-access/endpoints/quizzes';

import { isJudged } from '../quizRules';
import { words } from '../words';

interface QuestionPageProps {
  question: QuizQuestion;
  /** The number of the question, from 1. */
  number: number;
  total: number;
  /** The index of the user's answer. */
  chosen: number | undefined;
  /** Whether answers are right or wrong. If so, the user sees the result before the next question. */
  keepScore: boolean;
  choose: (place: number) => void;
  goOn: () => void;
}

/** One question with its answers. */
export function QuestionPage({ question, number, total, chosen, keepScore, ...act }: QuestionPageProps) {
  const t = useTranslate();
  const { bottom } = useHeaderOffset();
  const page = useRef<ScrollView>(null);
  const hasJustChosen = useRef(false);
  const followAnswer = () => {
    if (hasJustChosen.current) page.current?.scrollToEnd();
    hasJustChosen.current = false;
  };
  const isMarked = keepScore && isJudged(question);
  return (
    <ScrollView
      ref={page}
      tabIndex={0}
      contentContainerStyle={{ gap: 12, padding: 12, paddingBottom: bottom + 12 }}
      // Scrolls to the explanation and the "next" button, which appear below the answers.
      onContentSizeChange={followAnswer}
    >
      <View row center gap="lg">
        <View style={{ width: 200 }}>
          <ProgressBar
            height={6}
            value={(number / total) * 100}
            color="$backgroundPrimaryHeavy"
            track="$backgroundDefaultLight"
          />
        </View>
        <Text type="text90M" color="$textNeutralHeavy">
          {number}/{total}
        </Text>
      </View>
      <Text type="text50M" center heading={1} style={{ marginVertical: 12 }}>
        {question.question}
      </Text>
      <View gap="md" role="radiogroup" aria-label={question.question}>
        {question.answers.map(({ id, answer, isCorrect }, place) => (
          <AnswerBox
            key={id}
            text={answer}
            emoji={question.emojis?.[place]}
            isChosen={place === chosen}
            verdict={isMarked ? (isCorrect ? 'right' : 'wrong') : undefined}
            onPress={() => {
              hasJustChosen.current = keepScore;
              act.choose(place);
            }}
          />
        ))}
      </View>
      {keepScore && chosen !== undefined && (
        <>
          {!!question.explanation && (
            <SemanticBox type="white" mx={0} message={t(words.explanation)}>
              <TextBold text={question.explanation} mainColor="$textDefault" lineHeight={24} />
            </SemanticBox>
          )}
          <Button selfCenter marginT="md" icon="next" iconRight label={t('next')} onPress={act.goOn} />
        </>
      )}
    </ScrollView>
  );
}

/** The looks of a chosen answer: right, wrong, or neither. */
const looks = {
  right: { ground: '$green', line: '$outlineSuccess', text: '$textSuccess', icon: 'success_circle' },
  wrong: { ground: '$red', line: '$outlineDanger', text: '$textDanger', icon: 'close_circle' },
} as const;

interface AnswerBoxProps {
  text: string;
  emoji?: string;
  isChosen: boolean;
  verdict?: keyof typeof looks;
  onPress: () => void;
}

function AnswerBox({ text, emoji, isChosen, verdict, onPress }: AnswerBoxProps) {
  const look = isChosen ? looks[verdict ?? 'right'] : undefined;
  return (
    <View br="br40" bg="$backgroundDefaultLight" shadow="sh10">
      <TouchableOpacity
        row
        centerV
        gap="lg"
        paddingH="lg"
        paddingV="md"
        br="br40"
        bg={look?.ground}
        outline={look?.line ?? '$transparent'}
        role="radio"
        aria-checked={isChosen}
        onPress={onPress}
        style={{ minHeight: 56 }}
      >
        {!!emoji && <Text style={{ fontSize: 24, lineHeight: 32 }}>{emoji}</Text>}
        <Text
          flex
          type={isChosen ? (verdict ? 'text70M' : 'text70R') : 'text70L'}
          lineHeight={20}
          color={look?.text}
          on={look?.ground}
        >
          {text}
        </Text>
        {look && verdict && <Icon name={look.icon} size={22} color={look.text} />}
      </TouchableOpacity>
    </View>
  );
}
