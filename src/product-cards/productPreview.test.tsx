import { NavigationContainer, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { navigationRef } from '@/routing/navigationRef';
import { loadUIAssets } from '@/assets/loadUIAssets';
import { savedListsKey, savedProductsKey } from '@/saved-products/savedCache';
import { queryClient } from '@/server-access/queryClient';

import { ProductPreview } from './ProductPreview';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const product = { id: 30, name: 'Clear Gel', brand: 'Mira', normal: 0.8, sub_group: 'gel cleanser' };
const close = jest.fn();

const Page = ({ route }: { route: RouteProp<Record<string, object | undefined>> }) => (
  <Text testID="place">{JSON.stringify(route.params ?? {})}</Text>
);
const Chat = () => <ProductPreview isOpen item={product} onClose={close} />;

beforeAll(async () => {
  // jsdom has no canvas for the blurred placeholders of pictures, and warns of it.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await loadUIAssets();
});

test.each(['Navigate to product', /Clear Gel/])(
  '"%s" puts the page of the product in the chat\'s place',
  async (name) => {
    queryClient.setQueryData(savedListsKey, []);
    queryClient.setQueryData(savedProductsKey, []);
    render(
      <QueryClientProvider client={queryClient}>
        <NavigationContainer
          ref={navigationRef}
          initialState={{ routes: [{ name: 'HomeStack' }, { name: 'Chat' }] }}
        >
          <Stack.Navigator>
            <Stack.Screen name="HomeStack" component={Page} />
            <Stack.Screen name="Chat" component={Chat} />
            <Stack.Screen name="ExploreStack" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>,
    );
    const button = await screen.findByRole('button', { name });
    await act(async () => void fireEvent.click(button));
    expect(close).toHaveBeenCalled();
    const { routes } = navigationRef.getRootState()!;
    expect(routes.map((route) => route.name)).toEqual(['HomeStack', 'ExploreStack']);
    expect(routes[1]!.params).toEqual({ screen: 'ProductDetails', params: { item: product } });
  },
);
