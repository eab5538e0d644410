import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';

import { showSuccess } from '@/server-access/toasts/toasts';

import { InputModal } from '../dialogs/InputModal';
import { Button } from '../kit/Button';
import { Dialog } from './Dialog';
import { Sheet } from './Sheet';
import { showAlert } from './showAlert';
import { ToastHost } from './ToastHost';
import { AlertHost } from './AlertHost';

function Page() {
  const [open, setOpen] = useState<string[]>([]);
  const close = (name: string) => setOpen((names) => names.filter((other) => other !== name));
  return (
    <>
      <Button label="Open" onPress={() => setOpen(['sheet'])} />
      <Sheet isOpen={open.includes('sheet')} onClose={() => close('sheet')} title="Sheet">
        <Button label="More" onPress={() => setOpen(['sheet', 'dialog'])} />
        <Button label="Next" onPress={() => setOpen(['next'])} />
        <Button label="Beside" onPress={() => setOpen(['sheet', 'next'])} />
        <Dialog
          isOpen={open.includes('dialog')}
          onClose={() => close('dialog')}
          place="center"
          label="Dialog"
        >
          <Button label="Done" onPress={() => close('dialog')} />
        </Dialog>
      </Sheet>
      <Dialog isOpen={open.includes('next')} onClose={() => close('next')} place="center" label="Next one" />
      <AlertHost />
      <ToastHost />
    </>
  );
}

const button = (name: string) => screen.getByRole('button', { name });
const escape = () => fireEvent.keyUp(document.activeElement!, { key: 'Escape' });

it('gives the focus to the topmost dialog, closes that first, and gives the focus back', async () => {
  render(<Page />);
  act(() => button('Open').focus());
  fireEvent.click(button('Open'));
  await waitFor(() =>
    expect(screen.getByRole('dialog', { name: 'Sheet' }).contains(document.activeElement)).toBe(true),
  );
  act(() => button('More').focus());
  fireEvent.click(button('More'));
  await waitFor(() => expect(document.activeElement).toBe(button('Done')));
  escape();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Done' })).toBeNull());
  expect(document.activeElement).toBe(button('More'));
  escape();
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(document.activeElement).toBe(button('Open'));
});

it('gives the focus back that a field took at once', async () => {
  const page = (isOpen: boolean) => (
    <>
      <Button label="Open" />
      <InputModal isOpen={isOpen} header="Name" />
    </>
  );
  const { rerender } = render(page(false));
  act(() => button('Open').focus());
  rerender(page(true));
  await waitFor(() => expect(document.activeElement).toBe(screen.getByRole('textbox')));
  rerender(page(false));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(document.activeElement).toBe(button('Open'));
});

it('shows a toast once, inside the open dialog', async () => {
  render(<Page />);
  fireEvent.click(button('Open'));
  const dialog = await screen.findByRole('dialog', { name: 'Sheet' });
  act(() => showSuccess('Saved'));
  expect(dialog.contains(screen.getByText('Saved'))).toBe(true);
  fireEvent.click(screen.getByText('Saved'));
  await waitFor(() => expect(screen.queryByText('Saved')).toBeNull());
});

it('asks one thing after the other, and Escape means the cancelling answer', async () => {
  render(<Page />);
  const answers: string[] = [];
  const ask = (title: string) =>
    showAlert(title, undefined, [
      { text: 'Cancel', style: 'cancel', onPress: () => answers.push(`${title} kept`) },
      { text: 'Delete', style: 'destructive', onPress: () => answers.push(`${title} deleted`) },
    ]);
  act(() => {
    ask('First');
    ask('Second');
  });
  await screen.findByRole('dialog', { name: 'First' });
  fireEvent.click(button('Delete'));
  await screen.findByRole('dialog', { name: 'Second' });
  escape();
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(answers).toEqual(['First deleted', 'Second kept']);
});

it('opens a dialog once the one beside it is gone, as an iPhone must, and tells of two that stay', async () => {
  const error = jest.spyOn(console, 'error').mockReturnValue();
  const dialogs = () => screen.queryAllByRole('dialog').map((dialog) => dialog.getAttribute('aria-label'));
  render(<Page />);
  fireEvent.click(button('Open'));
  fireEvent.click(button('Next'));
  await waitFor(() => expect(dialogs()).toEqual(['Next one']));
  expect(error).not.toHaveBeenCalled();

  escape();
  await waitFor(() => expect(dialogs()).toEqual([]));
  fireEvent.click(button('Open'));
  fireEvent.click(button('Beside'));
  await waitFor(() => expect(String(error.mock.calls)).toContain('"Next one" opens beside "Sheet"'));
});
