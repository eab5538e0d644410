import { NavigationContainer, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { isReadyRef, navigationRef } from '@/routing/navigationRef';
import { findNotificationWay } from '@/app-shell/start-up/startServices';
import { alertStore } from '@/design-system/overlays/alertStore';
import { storage } from '@/platform/storage/storage';

import { findNotificationWaysWith } from './followNotification';
import { handleNotificationEvent } from './handleNotificationEvent';

type Routes = Record<string, object | undefined>;

const Stack = createNativeStackNavigator<Routes>();

const Place = ({ route }: { route: RouteProp<Routes> }) => (
  <Text testID="place">{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);

const names = [
  'HomeStack',
  'ExploreStack',
  'ProfileStack',
  'ContentStack',
  'ProductListsStack',
  'ProgramsStack',
  'WebViewScreen',
];

findNotificationWaysWith(findNotificationWay);

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const)
    jest.spyOn(console, method).mockImplementation(() => undefined);
  render(
    <NavigationContainer ref={navigationRef} onReady={() => (isReadyRef.current = true)}>
      <Stack.Navigator>
        {names.map((name) => (
          <Stack.Screen key={name} name={name} component={Place} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

const notification = (data?: Record<string, unknown>) => ({ id: 'n1', title: '', body: 'Hello', data });

test.each([
  [
    { type: 'navToProduct', product: 7 },
    'ExploreStack {"screen":"ProductDetails","params":{"item":{"id":7}}}',
  ],
  [{ type: 'navToStory', postId: 3 }, 'ContentStack {"screen":"ContentStory","params":{"postId":3}}'],
  [
    { type: 'expirationReminders', product: { id: 5 } },
    'ProductListsStack {"screen":"List","params":{"listName":"shelf","fromNotification":5}}',
  ],
  [{ type: 'payload', payload: '{"stack":"navbar.program","params":{"a":1}}' }, 'ProgramsStack {"a":1}'],
  [
    { type: 'payload', payload: { stack: 'ProfileStack', params: { screen: 'Thread', params: 8 } } },
    'ProfileStack {"screen":"Thread","params":{"id":8}}',
  ],
  [
    { type: 'payload', payload: { stack: 'WebViewScreen', params: { url: 'https://a.example' } } },
    'WebViewScreen {"url":"https://a.example"}',
  ],
  [
    { type: 'payload', payload: { stack: 'WebViewScreen', params: { url: 'javascript:alert(1)' } } },
    'HomeStack {}',
  ],
  [
    { type: 'payload', payload: { stack: 'Routines' } },
    'HomeStack {"screen":"HomeScreen","params":{"screen":"Routines"}}',
  ],
  [{ payload: { stack: 'ProgramsStack' } }, 'HomeStack {}'],
  [{ type: 'payload', payload: '{"stack":' }, 'HomeStack {}'],
  [undefined, 'HomeStack {}'],
])('a press on a notification with %j leads to %s', async (data, place) => {
  storage.set('notifications.n1', '{}');
  await act(() =>
    handleNotificationEvent({ type: 'pressed', detail: { notification: notification(data) } }, true),
  );
  expect(screen.getAllByTestId('place').at(-1)?.textContent).toBe(place);
  expect(storage.contains('notifications.n1')).toBe(false);
});

test('a push message leads to the place that it names, also without a kind', async () => {
  const push = { ...notification({ payload: '{"stack":"ProgramsStack"}' }), isPush: true };
  await act(() => handleNotificationEvent({ type: 'pressed', detail: { notification: push } }, false));
  expect(screen.getAllByTestId('place').at(-1)?.textContent).toBe('ProgramsStack {}');
});

test('a delivery is recorded with what it carries inside, and told at once only to who has the app open', async () => {
  const embedded = { notification: JSON.stringify({ title: 'News', data: { postId: 3 } }), from: 'push' };
  const event = { type: 'delivered', detail: { notification: notification(embedded) } } as const;
  await handleNotificationEvent(event, false);
  expect(alertStore.getState().alerts).toEqual([]);
  await act(() => handleNotificationEvent(event, true));
  expect(alertStore.getState().alerts[0]).toMatchObject({ title: 'News', message: 'Hello' });
  expect(JSON.parse(storage.getString('notifications.n1') ?? '')).toMatchObject({
    id: 'n1',
    title: 'News',
    postId: 3,
  });
});
