import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { ScreenSeparator } from '@/design-system/page/ScreenSeparator';
import { SimpleModalNoScrollNoHeaderAdjustable } from '@/design-system/dialogs/SimpleModalNoScrollNoHeaderAdjustable';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { ContentQuiz } from '@/server-access/endpoints/quizzes';

import { useQuizLog } from '../logQueries';
import { calculatePercentage } from '../quizRules';
import { ResultRow } from './ResultRow';

interface QuizPreviewProps {
  /** The quiz to preview; the dialog is closed without one. */
  item: ContentQuiz | undefined;
  onClose: () => void;
  navToQuiz: (quiz: ContentQuiz) => void;
}

/** A dialog about a quiz, with the results of other users. */
export const QuizPreview = ({ item, onClose, navToQuiz }: QuizPreviewProps) => (
  <SimpleModalNoScrollNoHeaderAdjustable isOpen={!!item} onClose={onClose} label={item?.title}>
    {item && <Preview item={item} start={() => navToQuiz(item)} />}
  </SimpleModalNoScrollNoHeaderAdjustable>
);

function Preview({ item, start }: { item: ContentQuiz; start: () => void }) {
  const t = useTranslate();
  const outcome = useQuizLog(item.id)?.outcome;
  const shares = calculatePercentage(item);
  return (
    <>
      <ScrollView tabIndex={0} style={{ flexShrink: 1 }}>
        <View padding="pagePad" gap="xl">
          <View gap="sm">
            <Text type="text50M" color="$textPrimary" center heading={2}>
              {item.title}
            </Text>
            <Text center lineHeight={24}>
              {item.description}
            </Text>
          </View>
          {!!item.options?.length && (
            <Card>
              <Text type="text65M" center heading={3}>
                {t('quiz.results')}
              </Text>
              <ScreenSeparator space="md" />
              {item.options.map((option) => (
                <ResultRow
                  key={option.outcome}
                  result={option}
                  percentage={shares.get(option.outcome)?.percentage}
                  isOutcome={option.outcome === outcome}
                />
              ))}
            </Card>
          )}
        </View>
      </ScrollView>
      <View padding="pagePad">
        <Button label={t('quiz.takeQuiz')} onPress={start} />
      </View>
    </>
  );
}
