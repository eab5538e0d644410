import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';

import { userDetails } from '@/account/userDetails';
import { storage } from '@/platform/storage/storage';
import { queryClient } from '@/server-access/queryClient';
import { countriesQuery, uvFiltersQuery } from '@/server-access/referenceQueries';
import { wait } from '@/platform/clock/durations';

import { FilterModal } from '../parts/FilterModal';
import { default_subsets } from './defaultSubsets';
import { initialStateFilter, searchbarStore } from '../searchbarStore';
import type { SearchFilters } from './searchFilters';

const uvFilters = [
  { id: 1, name: 'Zinc Oxide', physical_or_chemical: 'mineral', uva: true },
  { id: 2, name: 'Avobenzone', synonym: 'Parsol', physical_or_chemical: 'chemical', uva: true },
];
const filters = () => searchbarStore.getState().filters;
const onDismiss = jest.fn();

function openSheet(values: Partial<SearchFilters> = {}) {
  searchbarStore.getState().setValues(values);
  render(
    <QueryClientProvider client={queryClient}>
      <FilterModal visible onDismiss={onDismiss} />
    </QueryClientProvider>,
  );
}

const press = async (text: string) => fireEvent.click(await screen.findByText(text));

async function choose(row: string, options: string[]) {
  await press(row);
  for (const option of options) fireEvent.click(await screen.findByLabelText(option));
  await press('Save');
  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  // Presses within 100 ms are ignored as bounces.
  await wait(100);
}

beforeEach(() => {
  queryClient.setQueryData(uvFiltersQuery().queryKey, uvFilters as never);
  queryClient.setQueryData(countriesQuery('en').queryKey, [{ id: 1, iso: 'ES', name: 'spain' }] as never);
  storage.set('app.currency', 'EUR');
  searchbarStore.setState(initialStateFilter);
  userDetails.getState().changeState({ blacklisted: ['Parfum'] });
  onDismiss.mockClear();
});

it('lets chosen shops take the place of chosen regions, and not the other way round', async () => {
  openSheet({ regions: ['ES'] });
  await choose('Stores', ['Sephora']);
  expect(filters()).toMatchObject({ stores: ['Sephora'], regions: [] });
  await choose('Regions', ['Spain']);
  await choose('Stores', ['Sephora']);
  expect(filters()).toMatchObject({ stores: [], regions: ['ES'] });
});

it('keeps lifestyle and sunscreen tags apart, though they share a field', async () => {
  openSheet({ extras: ['tag_spf_50', 'tag_halal'] });
  await choose('Lifestyle Choices', ['Vegan', 'Halal']);
  expect(filters().extras).toEqual(['tag_spf_50', 'tag_vegan']);
  await choose('Sunscreen Properties', ['SPF 30']);
  expect(filters().extras).toEqual(['tag_vegan', 'tag_spf_30']);
});

it('goes on leaving out what the user avoids while sunscreens are chosen', async () => {
  openSheet();
  await press('Avoided ingredients');
  await press('Yes');
  expect(filters()).toMatchObject({ blacklisted: true, exclude_ingredients: ['Parfum'] });
  await choose('Sunscreen Properties', ['Mineral filter']);
  expect(filters().exclude_ingredients).toEqual(['Avobenzone', 'Parsol', 'Parfum']);
  // Avobenzone is a chemical filter, which "Mineral filter" excluded: choosing it by name must bring it back.
  await choose('Sunscreen Ingredients', ['Zinc Oxide', 'Avobenzone']);
  expect(filters()).toMatchObject({
    include_ingredients: ['Avobenzone', 'Parsol'],
    exclude_ingredients: ['Parfum'],
  });
});

it('looks among sunscreens for their properties, unless the user has chosen categories', async () => {
  openSheet({ sub_group: default_subsets });
  await choose('Sunscreen Properties', ['SPF 50']);
  expect(filters().sub_group).toEqual([...default_subsets, 'sun protection']);
  await choose('Sunscreen Properties', ['SPF 50']);
  expect(filters().sub_group).toEqual(default_subsets);
  act(() => searchbarStore.getState().setValues({ sub_group: ['serum'] }));
  await choose('Sunscreen Properties', ['SPF 50']);
  expect(filters().sub_group).toEqual(['serum']);
});

it('forgets sunscreen properties that were ticked and not saved', async () => {
  openSheet();
  await press('Sunscreen Properties');
  fireEvent.click(await screen.findByLabelText('SPF 50'));
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(screen.queryByLabelText('SPF 50')).toBeNull());
  await press('Sunscreen Properties');
  expect((await screen.findByLabelText('SPF 50')).getAttribute('aria-checked')).toBe('false');
});

it.each(['Sunscreen Properties', 'Sunscreen Ingredients'])(
  'keeps chosen sunscreens while the list of "%s" isn\'t there',
  async (row) => {
    jest.spyOn(console, 'log').mockImplementation(() => undefined);
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
    queryClient.removeQueries(uvFiltersQuery());
    openSheet({ include_ingredients: ['Avobenzone'] });
    await press(row);
    await screen.findByText('Something went wrong, please try again');
    await press('Save');
    expect(filters().include_ingredients).toEqual(['Avobenzone']);
  },
);

it('takes a price range away when both ends are emptied', async () => {
  openSheet({ price: [10, 50] });
  await press('Price');
  fireEvent.change(await screen.findByLabelText('min'), { target: { value: '' } });
  expect(screen.getByText('at most 50€')).toBeTruthy();
  fireEvent.change(screen.getByLabelText('max'), { target: { value: '' } });
  await press('Save');
  expect(filters().price).toBeUndefined();
});

it('replaces term, brand and choices by a quick search, keeps out what the user avoids, and closes', async () => {
  openSheet({ searchTerm: 'gel', brand: ['A'], ingredient_filter: ['BHA'], blacklisted: true });
  await press('Quick searches');
  await press('oil cleanser');
  expect(filters()).toMatchObject({
    searchTerm: '',
    brand: [],
    ingredient_filter: [],
    add_name_tokens: ['oil'],
    exclude_ingredients: ['Parfum'],
  });
  expect(onDismiss).toHaveBeenCalled();
});
