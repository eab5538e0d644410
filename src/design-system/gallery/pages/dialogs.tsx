import { useState } from 'react';

import { showActionError, showInfo, showSuccess } from '@/server-access/toasts/toasts';

import { ActionSheet } from '../../dialogs/ActionSheet';
import { Hint } from '../../dialogs/Hint';
import { useDisclose } from '../../dialogs/useDisclose';
import { Button } from '../../kit/Button';
import { Dialog } from '../../overlays/Dialog';
import { Icon } from '../../kit/Icon';
import { Modal } from '../../overlays/Modal';
import { Sheet } from '../../overlays/Sheet';
import { showAlert } from '../../overlays/showAlert';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

function Dialogs() {
  const sheet = useDisclose();
  const longSheet = useDisclose();
  const centred = useDisclose();
  const modal = useDisclose();
  const above = useDisclose();
  const actions = useDisclose();
  const [answer, setAnswer] = useState('');
  return (
    <>
      <Example name="Dialogs" row>
        <Button label="Sheet" onPress={sheet.onOpen} />
        <Button label="Long sheet" onPress={longSheet.onOpen} />
        <Button label="Centred" onPress={centred.onOpen} />
        <Button label="Full screen" onPress={modal.onOpen} />
        <Button label="Actions" onPress={actions.onOpen} />
      </Example>
      <Example name="Hint" row>
        <Hint message="Twice a week is enough: your skin needs the days between to recover.">
          <Icon name="alert_question" size={18} />
          <Text>Why only twice?</Text>
        </Hint>
      </Example>
      <Example name="Alert" row>
        <Button
          label="Ask"
          outline
          onPress={() =>
            showAlert('Delete this list?', 'Its products stay on your shelf.', [
              { text: 'Cancel', style: 'cancel', onPress: () => setAnswer('kept') },
              { text: 'Delete', style: 'destructive', onPress: () => setAnswer('deleted') },
            ])
          }
        />
        <Text>{answer}</Text>
      </Example>
      <Example name="Toasts" row>
        <Button label="Success" outline onPress={() => showSuccess('Saved')} />
        <Button label="Info" outline onPress={() => showInfo('A new version is there')} />
        <Button label="Error" outline onPress={() => showActionError('1234')} />
        <Button
          label="Error with a way on"
          outline
          onPress={() =>
            showActionError('Your order is not saved yet.', 'bottom', {
              label: 'Try again',
              onPress: () => showSuccess('Saved'),
            })
          }
        />
      </Example>
      <ActionSheet
        isOpen={actions.isOpen}
        onClose={actions.onClose}
        title="Change the picture"
        actions={[
          { label: 'Take a photo', icon: 'camera', onPress: () => setAnswer('photo') },
          { label: 'Upload a photo', icon: 'upload', onPress: () => setAnswer('upload') },
          { label: 'Cancel', icon: 'close' },
        ]}
      />
      <Sheet isOpen={sheet.isOpen} onClose={sheet.onClose} title="Sort by">
        <View gap="md">
          <Text>Opens at the bottom, closes by a drag, a press outside, Escape or the back button.</Text>
          <Button label="Open another above" onPress={above.onOpen} />
          <Button label="Toast above" outline onPress={() => showSuccess('Shown above the sheet')} />
        </View>
      </Sheet>
      <Dialog isOpen={above.isOpen} onClose={above.onClose} place="center" label="Above">
        <View padding="xl" gap="md">
          <Text>The topmost one closes first.</Text>
          <Button label="Done" onPress={above.onClose} />
        </View>
      </Dialog>
      <Sheet isOpen={longSheet.isOpen} onClose={longSheet.onClose} title="Countries">
        {Array.from({ length: 60 }, (_, index) => (
          <Text key={index} paddingV="md">
            Country {index + 1}
          </Text>
        ))}
      </Sheet>
      <Dialog isOpen={centred.isOpen} onClose={centred.onClose} place="center" label="Centred">
        <View padding="xl" gap="md">
          <Text type="text60M">Centred</Text>
          <Button label="Close" onPress={centred.onClose} />
        </View>
      </Dialog>
      <Modal isOpen={modal.isOpen} onClose={modal.onClose} hasTopBar title="Full screen">
        <Text margin="pagePad">A screen of its own.</Text>
      </Modal>
    </>
  );
}

export const dialogs: GalleryPage = { title: 'Dialogs', Examples: Dialogs };
