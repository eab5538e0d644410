import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';

import { ActionSheet } from '../dialogs/ActionSheet';
import { Button } from '../kit/Button';
import { Sheet } from '../overlays/Sheet';
import { CropHost } from '../overlays/CropHost';
import { cropPicture } from './cropPicture';

const picture = { path: 'data:image/png;base64,', width: 300, height: 400 };

function Page({ onCut }: { onCut: (cut: unknown) => void }) {
  const [open, setOpen] = useState<string>();
  const cut = () => void cropPicture(picture).then(onCut);
  const close = () => setOpen(undefined);
  return (
    <>
      <Button label="Edit" onPress={() => setOpen('editor')} />
      <Button label="Ways" onPress={() => setOpen('ways')} />
      <Sheet isOpen={open === 'editor'} onClose={close} title="Editor">
        <Button label="Photo" onPress={cut} />
        <Button label="Leave" onPress={close} />
      </Sheet>
      <ActionSheet
        isOpen={open === 'ways'}
        onClose={close}
        title="Ways"
        actions={[{ label: 'Camera', icon: 'camera', onPress: cut }]}
      />
      <CropHost />
    </>
  );
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name, hidden: true }));
const cropper = () => screen.findByRole('dialog', { name: 'Crop the photo' });

it('cuts a photo inside the dialog that asks for it, and on the screen once a sheet of actions is gone', async () => {
  const error = jest.spyOn(console, 'error');
  const onCut = jest.fn();
  render(<Page onCut={onCut} />);
  press('Edit');
  press('Photo');
  await cropper();
  // A dialog that closes takes its cropper along, and `cropPicture` must still settle.
  press('Leave');
  await waitFor(() => expect(onCut).toHaveBeenCalledWith('cancelled'));

  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  press('Ways');
  press('Camera');
  await cropper();
  expect(screen.queryByRole('dialog', { name: 'Ways' })).toBeNull();
  await act(async () => press('Cancel'));
  expect(onCut).toHaveBeenCalledTimes(2);
  expect(error).not.toHaveBeenCalled();
});
