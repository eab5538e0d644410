import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal } from 'react-native';

import { ActionSheet } from './ActionSheet';

it('acts once its modal is unmounted: an iPhone takes away with that whatever opens before', async () => {
  const wasThere: boolean[] = [];
  const openGallery = () => wasThere.push(screen.UNSAFE_queryByType(Modal) !== null);
  function Page() {
    const [isOpen, setOpen] = useState(true);
    const actions = [{ label: 'Upload photo', icon: 'upload', onPress: openGallery }] as const;
    return <ActionSheet isOpen={isOpen} onClose={() => setOpen(false)} title="Picture" actions={actions} />;
  }
  render(<Page />);
  await act(async () => void fireEvent.press(screen.getByText('Upload photo')));
  await waitFor(() => expect(wasThere).toEqual([false]));
});
