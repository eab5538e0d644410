import { QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';

import { userDetails } from '@/account/userDetails';
import { loadUIAssets } from '@/assets/loadUIAssets';
import { queryClient } from '@/server-access/queryClient';

import { SectionDifficultyDialog } from './parts/SectionDifficultyDialog';
import { RoutineCards } from './RoutineCards';
import { readTemplates, type TemplateSection, yourTemplates } from './routineTemplate';
import { templateSectionQuery } from './templateQueries';

const sectionOf = (...levels: (string | undefined)[]): TemplateSection => ({
  key: 'user',
  title: 'yourTemplates',
  data: readTemplates(levels.map((complexity, index) => ({ id: index + 1, complexity }))),
});
const buttons = (name: RegExp) => screen.queryAllByRole('button', { name }).map((one) => one.textContent);

beforeAll(loadUIAssets);
afterEach(() => {
  cleanup();
  queryClient.clear();
});

test('a collection offers one routine a level, the first that the server named, the easiest on top', () => {
  const onSelect = jest.fn();
  const section = sectionOf('advanced', 'intermediate', undefined, 'intermediate', 'extreme', 'simple');
  render(
    <SectionDifficultyDialog visible section={section} onDismiss={() => undefined} onSelect={onSelect} />,
  );
  const offered = buttons(/Routine/);
  expect(offered.map((text) => text?.match(/^\w+/)?.[0])).toEqual(['Essential', 'Complete', 'Power']);
  fireEvent.click(screen.getByRole('button', { name: /Complete Routine/ }));
  expect(onSelect).toHaveBeenCalledWith('intermediate', expect.objectContaining({ id: 2 }));
});

test.each([
  [null, ['Power']],
  ['beginner', ['Complete']],
  ['optimizer', ['High']],
  ['somebody else', []],
])('the routine that suits %s is recommended', async (user_group, recommended) => {
  userDetails.setState({ user_group });
  queryClient.setQueryData(
    templateSectionQuery(yourTemplates(userDetails.getState())).queryKey,
    sectionOf('simple', 'intermediate', undefined, 'advanced', 'ultra'),
  );
  await act(async () => {
    render(
      <QueryClientProvider client={queryClient}>
        <RoutineCards navToTemplate={() => undefined} />
      </QueryClientProvider>,
    );
  });
  const marked = buttons(/Recommended for you/);
  expect(marked.map((text) => text?.match(/Recommended for you(\w+)/)?.[1])).toEqual(recommended);
});
