import { useState, type ReactNode } from 'react';

import { Button } from '../kit/Button';
import { Dialog } from './Dialog';
import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { alertStore, type AlertButton, type OpenAlert } from './alertStore';
import { allLayers, LayersAround } from './layers';

/** Shows the alerts of `showAlert`; rendered once, at the app's root. */
export function AlertHost() {
  const alert = alertStore(({ alerts }) => alerts[0]);
  if (!alert) return null;
  return (
    <AboveAll key={alert.id}>
      <Alert alert={alert} />
    </AboveAll>
  );
}

/** Lets an alert open above all dialogs, as phones do. */
function AboveAll({ children }: { children: ReactNode }) {
  const [all] = useState(allLayers);
  return <LayersAround value={all}>{children}</LayersAround>;
}

function Alert({ alert }: { alert: OpenAlert }) {
  const [isOpen, setOpen] = useState(true);
  const cancel =
    alert.buttons.find(({ style }) => style === 'cancel') ??
    (alert.buttons.length === 1 ? alert.buttons[0] : undefined);
  const choose = (button: AlertButton | undefined) => {
    if (!button || !isOpen) return;
    setOpen(false);
    alertStore.setState(({ alerts }) => ({ alerts: alerts.filter(({ id }) => id !== alert.id) }));
    button.onPress?.();
  };
  return (
    <Dialog
      isOpen={isOpen}
      place="center"
      label={alert.title}
      width="86%"
      containerStyle={{ maxWidth: 400 }}
      onClose={() => choose(cancel)}
      onPressOutside={() => undefined}
    >
      <View padding="xl" gap="lg">
        <Text type="text65M" center heading={2}>
          {alert.title}
        </Text>
        {!!alert.message && (
          <Text type="text80R" center color="$textNeutralHeavy">
            {alert.message}
          </Text>
        )}
        <View gap="md" marginT="md">
          {alert.buttons.map((button) => (
            <Button
              key={button.text}
              label={button.text}
              ghost={button.style === 'cancel'}
              outline={button.style !== 'cancel' && button.isPreferred === false}
              bg={button.style === 'destructive' ? '$backgroundDangerHeavy' : undefined}
              onPress={() => choose(button)}
            />
          ))}
        </View>
      </View>
    </Dialog>
  );
}
