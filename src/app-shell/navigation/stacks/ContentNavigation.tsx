import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTranslate } from '@/app-shell/language/useTranslate';

import { closingGroup, useBlurHeaderOptions, useStackDefaults } from '../headerOptions';
import type { ContentStackParams } from '../routes';
import { screens } from '../screens';

const Stack = createNativeStackNavigator<ContentStackParams>();

export function ContentNavigation() {
  const t = useTranslate();
  const blurred = useBlurHeaderOptions();
  return (
    <Stack.Navigator screenOptions={useStackDefaults()}>
      <Stack.Screen
        name="SearchboxContent"
        component={screens.SearchboxContent}
        options={{ headerShown: false }}
      />
      <Stack.Screen name="ContentList" component={screens.ContentList} />
      <Stack.Screen
        name="ContentStory"
        component={screens.ContentStory}
        options={{ headerShown: true, ...blurred }}
      />
      <Stack.Screen
        name="SuncareFilters"
        component={screens.SuncareFilters}
        options={{ headerShown: true, title: t('navbar.suncareFilters') }}
      />
      <Stack.Screen
        name="ContentQuiz"
        component={screens.ContentQuiz}
        options={{ headerShown: true, headerTransparent: false, title: '' }}
      />
      <Stack.Screen
        name="QuizResult"
        component={screens.QuizResult}
        options={{ headerShown: true, headerTransparent: true, title: '' }}
      />
      <Stack.Screen
        name="QuizList"
        component={screens.QuizList}
        options={{ headerShown: true, title: 'Quizzes' }}
      />
      <Stack.Group screenOptions={closingGroup}>
        <Stack.Screen
          name="ContentScreen"
          component={screens.ContentScreen}
          options={{ headerTransparent: true }}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
