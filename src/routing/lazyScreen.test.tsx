import { fireEvent, render, screen } from '@testing-library/react';

import { lazyScreen } from './lazyScreen';

test('a screen whose code did not arrive can be asked for again, and stands at once when it is opened next', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Hello = ({ name }: { name: string }) => <p>Hello {name}</p>;
  const load = jest.fn(async () => Hello);
  load.mockRejectedValueOnce(new Error('No network'));
  const Screen = lazyScreen(load);

  const opened = render(<Screen name="Ada" />);
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Hello Ada');
  opened.unmount();

  render(<Screen name="Bea" />);
  expect(screen.getByText('Hello Bea')).toBeTruthy();
});
