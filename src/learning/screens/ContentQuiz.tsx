import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Carousel } from '@/design-system/pager/Carousel';
import { localDate } from '@/platform/clock/dayClock';
import { inBackground } from '@/platform/crash-reports/inBackground';
import type { QuizLog } from '@/server-access/endpoints/learningLogs';
import type { ContentQuiz as Quiz } from '@/server-access/endpoints/quizzes';
import { together } from '@/server-access/reading';

import { useGetQuizLog } from '../logQueries';
import { keepQuizLog, saveQuizLog, sendQuizLog } from '../logWrites';
import { QuestionPage } from '../parts/QuestionPage';
import { idFrom } from '../posts';
import { useGetQuizById } from '../quizQueries';
import { calculatePercentage, chooseAnswer, readAnswers, resultOf, type QuizAnswers } from '../quizRules';
import type { LearningRoutes, QuizOrigin } from '../routes';
import { words } from '../words';

type Routes = LearningRoutes['ContentStack'];

/** A quiz, question by question. Each answer is saved at once, so that the quiz can be continued on another phone. */
export function ContentQuiz({ navigation, route }: NativeStackScreenProps<Routes, 'ContentQuiz'>) {
  const t = useTranslate();
  const { quizId, quizid, quiz_id, ...origin } = route.params ?? {};
  const id = idFrom(quizId) ?? idFrom(quizid) ?? idFrom(quiz_id);
  const query = together(useGetQuizById(id), useGetQuizLog());
  const gone = (
    <StateScreen
      title={t(words.quizGone)}
      buttonLabel={t(words.quizzes)}
      onPress={() => navigation.replace('QuizList')}
    />
  );
  // A link that names no quiz would load for ever.
  if (id === undefined) return <Page isFixed>{gone}</Page>;
  return (
    <Page isFixed>
      <Loaded
        size="screen"
        query={query}
        isEmpty={([{ questionsAnswers }]) => !questionsAnswers?.length}
        empty={gone}
      >
        {([quiz, logs]) => (
          <Questions
            key={quiz.id}
            quiz={quiz}
            log={logs.find((log) => log.quiz_id === quiz.id)}
            origin={origin}
            navigation={navigation}
          />
        )}
      </Loaded>
    </Page>
  );
}

interface QuestionsProps {
  quiz: Quiz;
  /** The log with the user's earlier answers. */
  log: QuizLog | undefined;
  origin: QuizOrigin;
  navigation: NativeStackNavigationProp<Routes, 'ContentQuiz'>;
}

function Questions({ quiz, log, origin, navigation }: QuestionsProps) {
  const { id: quizId, questionsAnswers: questions = [] } = quiz;
  const isLogged = !origin.from_apply;
  const [index, setIndex] = useState(0);
  const [answers, setAnswers] = useState(() => readAnswers(log?.answers));
  // Read once at mount: when a finished quiz is taken again, its log stays "completed" with the old result until the
  // new one is there.
  const [wasCompleted] = useState(log?.completed);
  useBeginning(isLogged, log, quizId, origin.from_programs);

  const finish = (answers: QuizAnswers) => {
    const result = resultOf(quiz, answers);
    if (isLogged) {
      const saved = saveQuizLog(quizId, {
        answers,
        completed: true,
        completion_date: localDate(),
        outcome: result,
        outcome_letter: calculatePercentage(quiz).get(result)?.outcome_letter ?? '',
      });
      inBackground(saved, 'The result waits on the device');
    }
    // After a quiz without right answers, users may go back and change theirs; a scored quiz has shown the solutions.
    if (quiz.scoreBased) navigation.replace('QuizResult', { ...origin, quizId, result });
    else navigation.navigate('QuizResult', { ...origin, quizId, result });
  };
  const goOn = (answers: QuizAnswers) =>
    index + 1 < questions.length ? setIndex(index + 1) : finish(answers);
  const choose = (place: number) => {
    const chosen = chooseAnswer(quiz, answers, index + 1, place);
    setAnswers(chosen);
    if (isLogged && !wasCompleted) keepQuizLog(quizId, { answers: chosen });
    if (!quiz.scoreBased) goOn(chosen);
  };

  return (
    <Carousel index={index} onChangeIndex={setIndex}>
      {questions.map((question, place) => (
        <QuestionPage
          key={place}
          question={question}
          number={place + 1}
          total={questions.length}
          chosen={answers.indexAnswers[place + 1]}
          keepScore={!!quiz.scoreBased}
          choose={choose}
          goOn={() => goOn(answers)}
        />
      ))}
    </Carousel>
  );
}

/** Logs that the quiz was started, and sends the answers when the user leaves. */
function useBeginning(
  isLogged: boolean,
  log: QuizLog | undefined,
  quizId: number,
  from_programs: boolean | undefined,
) {
  const [isNew] = useState(!log);
  useEffect(() => {
    if (!isLogged) return undefined;
    if (isNew) inBackground(saveQuizLog(quizId, { from_programs }), 'The beginning waits on the device');
    return () => inBackground(sendQuizLog(quizId), 'The answers wait on the device');
  }, [isLogged, isNew, quizId, from_programs]);
}
