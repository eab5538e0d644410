import { create } from 'zustand';

export interface AlertButton {
  label: string;
  onPress?: () => void;
  isPreferred?: boolean;
}

export interface ShownAlert {
  title: string;
  message?: string;
  /** Empty for a single one that only closes the alert. */
  buttons: AlertButton[];
}

/** What waits to be read, the first one showing. */
export const alertStore = create<{ alerts: ShownAlert[] }>(() => ({ alerts: [] }));

/** A message that stays until the user answers it. The same one isn't asked twice at a time. */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = []): void {
  const { alerts } = alertStore.getState();
  if (alerts.some((alert) => alert.title === title && alert.message === message)) return;
  alertStore.setState({ alerts: [...alerts, { title, message, buttons }] });
}

export function closeAlert(): void {
  alertStore.setState(({ alerts }) => ({ alerts: alerts.slice(1) }));
}
