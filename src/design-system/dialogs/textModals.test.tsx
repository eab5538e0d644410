import { act, fireEvent, render, screen } from '@testing-library/react';

import { loadUIAssets } from '@/assets/loadUIAssets';
import { toastStore } from '@/server-access/toasts/toastStore';

import { InputModal } from './InputModal';
import { ModalTextField } from './ModalTextField';

beforeAll(loadUIAssets);

const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));

it('saves one line without the blanks around it', async () => {
  const save = jest.fn();
  render(<InputModal isOpen header="Name of the list" onSave={save} />);
  const field = screen.getByPlaceholderText<HTMLInputElement>('Name of the list');
  expect(field.maxLength).toBe(240);
  fireEvent.change(field, { target: { value: '  Summer ' } });
  await press('Save');
  fireEvent.change(field, { target: { value: '   ' } });
  await new Promise((resolve) => setTimeout(resolve, 110));
  await press('Save');
  expect(save.mock.calls).toEqual([['Summer'], ['']]);
});

it('says when the name that has to be there holds nothing to be seen', async () => {
  const save = jest.fn();
  render(<InputModal isOpen isRequired header="Name" onSave={save} />);
  fireEvent.change(screen.getByPlaceholderText('Name'), { target: { value: '\u200B ' } });
  await press('Save');
  expect(save).not.toHaveBeenCalled();
  screen.getByText('Field is required');
});

it('pastes in place of the whole text, keeps it when there is nothing to paste, and says when that is refused', async () => {
  const readText = jest.fn<Promise<string>, []>().mockResolvedValue(' Water, Glycerin ');
  Object.defineProperty(navigator, 'clipboard', { configurable: true, value: { readText } });
  const save = jest.fn();
  const close = jest.fn();
  render(<ModalTextField isOpen header="Ingredients" initInput="old" saveInput={save} onClose={close} />);
  const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 110)));
  await press('Paste');
  for (const answer of [() => Promise.resolve(''), () => Promise.reject(new Error('refused'))]) {
    readText.mockImplementationOnce(answer);
    await pause();
    await press('Paste');
  }
  expect(screen.getByRole<HTMLTextAreaElement>('textbox').value).toBe('Water, Glycerin');
  expect(toastStore.getState().toasts).toMatchObject([
    { kind: 'danger', description: expect.stringContaining('cannot read the clipboard') },
  ]);
  await press('Save');
  expect(save).toHaveBeenCalledWith('Water, Glycerin');
  expect(close).toHaveBeenCalledTimes(1);
});
