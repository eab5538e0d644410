import { StackActions, useNavigation } from '@react-navigation/native';

import type { RoutineTemplateRecord } from '@/routine-player/routineTemplate';
import { useRoutineTemplateStore } from '@/routine-player/routineTemplateStore';
import { simpleClick } from '@/server-access/reporting/clicks';

/** The ways from the skin profile to other screens. */
export function useResultRoutes() {
  const navigation = useNavigation();
  return {
    navToPartialQuiz() {
      simpleClick('faceScanner_navToPartialQuiz');
      navigation.dispatch(StackActions.push('ProfileStack', { screen: 'PartialQuiz' }));
    },
    navToWholeQuiz() {
      simpleClick('faceScanner_navToQuiz');
      navigation.navigate('OnboardingStack', { screen: 'OnboardingQuestions' });
    },
    navToSkinConcerns() {
      simpleClick('faceScanner_navToSkinConcerns');
      navigation.dispatch(StackActions.push('ProfileStack', { screen: 'SkinConcernsScreen' }));
    },
    navToTemplate(data: RoutineTemplateRecord) {
      useRoutineTemplateStore.getState().clearOnProductSelect();
      const params = { data, isPersonalized: true };
      navigation.dispatch(StackActions.push('HomeStack', { screen: 'RoutineTemplate', params }));
    },
    navToReanalyze() {
      simpleClick('faceScanner_navToReanalize');
      navigation.dispatch(StackActions.replace('FaceScanner', { reanalyze: true }));
    },
    writeMessage: (entryId: number) =>
      navigation.navigate('ProfileStack', {
        screen: 'NewMessage',
        params: { subject: `Feedback on Skin Analysis #${entryId}` },
      }),
  };
}
