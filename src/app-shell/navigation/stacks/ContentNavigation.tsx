import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTranslate } from '@/app-shell/language/useTranslate';

import {
  closingGroup,
  floatingHeader,
  hiddenHeader,
  useBlurHeaderOptions,
  useStackDefaults,
} from '../headerOptions';
import type { ContentStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<ContentStackParams>();

export function ContentNavigation() {
  const t = useTranslate();
  const blurred = useBlurHeaderOptions();
  return (
    <Stack.Navigator screenOptions={useStackDefaults()}>
      <Stack.Screen name="SearchboxContent" component={screens.SearchboxContent} options={hiddenHeader} />
      <Stack.Screen name="ContentList" component={screens.ContentList} />
      <Stack.Screen name="ContentStory" component={screens.ContentStory} options={blurred} />
      <Stack.Screen
        name="SuncareFilters"
        component={screens.SuncareFilters}
        options={{ title: t('navbar.suncareFilters') }}
      />
      <Stack.Screen name="ContentQuiz" component={screens.ContentQuiz} />
      <Stack.Screen name="QuizResult" component={screens.QuizResult} options={floatingHeader} />
      <Stack.Screen name="QuizList" component={screens.QuizList} options={{ title: 'Quizzes' }} />
      <Stack.Group screenOptions={closingGroup}>
        <Stack.Screen name="ContentScreen" component={screens.ContentScreen} options={floatingHeader} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
