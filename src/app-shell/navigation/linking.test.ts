import { type LinkRoute, pathFromState, stateFromPath } from './linking';

const above = (route: LinkRoute) => ({
  index: 1,
  routes: [{ name: 'HomeStack' }, route],
});

describe('links', () => {
  test.each([
    [
      'HomeStack/HomeScreen/ExploreTab',
      {
        routes: [
          {
            name: 'HomeStack',
            state: { routes: [{ name: 'HomeScreen', state: { routes: [{ name: 'ExploreTab' }] } }] },
          },
        ],
      },
    ],
    [
      '/ExploreStack/ProductDetails?item=42&mode=search',
      above({
        name: 'ExploreStack',
        state: { routes: [{ name: 'ProductDetails', params: { item: { id: 42 }, mode: 'search' } }] },
      }),
    ],
    ['ProfileStack', above({ name: 'ProfileStack' })],
  ])('%s opens its screen, with home below it', (path, state) => {
    expect(stateFromPath(path)).toEqual(state);
  });

  test.each([
    ['an unknown route', 'ExploreStack/Nowhere'],
    ['a name from the prototype', '__proto__/constructor'],
    ['a missing parameter', 'ExploreStack/ProductDetails'],
    ['an id that is no number', 'ExploreStack/ProductDetails?item=1;drop'],
    ['a foreign page', 'WebViewScreen?url=https://example.org'],
    ['a broken escape', 'HomeStack/%E0%A4%A'],
    ['nothing', ''],
    ['a field that has no editor', 'ProfileStack/SettingsScreen?eKey=userName'],
  ])('%s opens nothing', (_what, path) => {
    expect(stateFromPath(path)).toBeUndefined();
  });

  test('a form in front of the app has the welcome below it', () => {
    expect(stateFromPath('Login')).toEqual({ index: 1, routes: [{ name: 'Welcome' }, { name: 'Login' }] });
    expect(stateFromPath('Welcome')).toEqual({ routes: [{ name: 'Welcome' }] });
  });

  test('a sheet of the home area has the tabs below it', () => {
    const sheet = { name: 'NoteScreen', params: { noteId: 3 } };
    expect(stateFromPath('HomeStack/NoteScreen?noteId=3')).toEqual({
      routes: [{ name: 'HomeStack', state: { index: 1, routes: [{ name: 'HomeScreen' }, sheet] } }],
    });
  });

  test('foreign parameters are left out', () => {
    expect(stateFromPath('ContentStack/ContentStory?postId=7&initial=false&__proto__=x')).toEqual(
      above({ name: 'ContentStack', state: { routes: [{ name: 'ContentStory', params: { postId: 7 } }] } }),
    );
  });

  test('a screen has an address that opens it again, without the record it was given', () => {
    const item = { id: 42, name: 'Clear Gel', ingredients: ['aqua'] };
    const path = pathFromState(
      above({ name: 'ExploreStack', state: { routes: [{ name: 'ProductDetails', params: { item } }] } }),
    );
    expect(path).toBe('/ExploreStack/ProductDetails?item=42');
    expect(pathFromState(stateFromPath(path)!)).toBe(path);
  });

  test('a reloaded collection shows the products it showed before', () => {
    const params = {
      filters: { extras: ['tag_vegan'], sub_categories: null },
      sortBy: ['createdAt:desc'],
      disable: [],
      addPopularBrands: true,
    };
    const screens = [{ name: 'HomeScreen' }, { name: 'SearchbarCollection', params }];
    const state = { routes: [{ name: 'HomeStack', state: { index: 1, routes: screens } }] };
    expect(stateFromPath(pathFromState(state))).toEqual(state);
    expect(stateFromPath('HomeStack/SearchbarCollection?filters={"extras"')).toEqual({
      routes: [
        {
          name: 'HomeStack',
          state: { index: 1, routes: [{ name: 'HomeScreen' }, { name: 'SearchbarCollection' }] },
        },
      ],
    });
  });

  test('a screen that only the app can open leaves the address of the one below it', () => {
    const product = { name: 'ProductDetails', params: { item: { id: 42 } } };
    const sheet = { name: 'IngredientsScreen', params: { ingredients: ['aqua'] } };
    const path = (...routes: LinkRoute[]) =>
      pathFromState(above({ name: 'ExploreStack', state: { routes } }));
    expect(path(product, sheet, sheet)).toBe('/ExploreStack/ProductDetails?item=42');
    expect(path(sheet)).toBe('/HomeStack');
  });
});
