import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { ScreenStackItem } from 'react-native-screens';

import { closablePageGroup, sheetGroup } from './headerOptions';
import { navigationRef } from './navigationRef';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

test('a page above a sheet is one too: iOS would show it beneath', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="ProductDetails" component={Nothing} />
        <Stack.Screen name="AddProductToDB" component={Nothing} options={closablePageGroup} />
        <Stack.Screen name="IngredientsScreen" component={Nothing} options={sheetGroup} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const open = (...names: string[]) =>
    act(async () => navigationRef.reset({ routes: names.map((name) => ({ name })) as never }));
  const lastOne = () => screen.UNSAFE_getAllByType(ScreenStackItem).at(-1)?.props.stackPresentation;
  await open('ProductDetails', 'AddProductToDB');
  expect(lastOne()).toBe('push');
  await open('ProductDetails', 'IngredientsScreen', 'AddProductToDB');
  expect(lastOne()).toBe('modal');
});
