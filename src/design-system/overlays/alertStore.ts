import { create } from 'zustand';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'destructive';
  isPreferred?: boolean;
}

export interface OpenAlert {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
}

/** Alerts wait for each other: the first one asked for shows first. */
export const alertStore = create<{ alerts: OpenAlert[] }>(() => ({ alerts: [] }));
