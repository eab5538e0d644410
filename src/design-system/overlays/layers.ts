import { createContext, use, useId, useLayoutEffect, useMemo } from 'react';
import { Platform } from 'react-native';
import { create } from 'zustand';

/** A dialog above the page. A closed one stays in the list until it has moved out of sight. */
interface Layer {
  id: string;
  /** The ids of the dialogs that this one lies in, the lowest first. */
  within: readonly string[];
  isOpen: boolean;
  label?: string;
}

/** All dialogs above the page, the topmost last. */
const layers = create<{ all: readonly Layer[] }>(() => ({ all: [] }));

const without = (id: string) => layers.getState().all.filter((layer) => layer.id !== id);

function put(layer: Layer): void {
  const others = without(layer.id);
  const before = layers.getState().all.findIndex(({ id }) => id === layer.id);
  // A dialog inside this one may be registered already, because React runs inner layout effects first.
  const inner = others.findIndex(({ within }) => within.includes(layer.id));
  const place = before >= 0 ? before : inner >= 0 ? inner : others.length;
  layers.setState({ all: others.toSpliced(place, 0, layer) });
}

const topOf = (all: readonly Layer[]) => all.findLast(({ isOpen }) => isOpen)?.id;

/** The id of the dialog that the user sees; undefined where it is the page. */
export const topLayer = (): string | undefined => topOf(layers.getState().all);

export const allLayers = (): readonly string[] => layers.getState().all.map(({ id }) => id);

/** The ids of the dialogs around a component, the lowest first. */
export const LayersAround = createContext<readonly string[]>([]);

/**
 * False while the screen around a component comes, goes, or lies below another one: iOS may refuse to present a dialog
 * from it then, and React Native asks once.
 */
export const CanPresent = createContext(true);

/**
 * Runs what may present something after a modal was unmounted. React Native has iOS dismiss the one and present the
 * next at the same moment, and asks once: what iOS refuses then would never be shown.
 */
export function onceDismissed(next: () => void): void {
  if (Platform.OS === 'ios') setTimeout(next, 100);
  else next();
}

function leave(id: string): void {
  const close = (layer: Layer) => (layer.id === id ? { ...layer, isOpen: false } : layer);
  layers.setState(({ all }) => ({ all: all.map(close) }));
  onceDismissed(() => layers.setState({ all: without(id) }));
}

/** Registers a dialog as the topmost layer for as long as it is mounted. */
export function useLayer(isOpen: boolean, label?: string) {
  const id = useId();
  const within = use(LayersAround);
  useLayoutEffect(() => put({ id, within, isOpen, label }), [id, within, isOpen, label]);
  useLayoutEffect(() => () => leave(id), [id]);
  const isCovered = layers(({ all }) => isOpen && all.some((layer) => layer.id === id) && topOf(all) !== id);
  return { id, isCovered, around: useMemo(() => [...within, id], [within, id]) };
}

export const useIsPageOnTop = () => layers(({ all }) => topOf(all) === undefined);

const beside = (all: readonly Layer[], around: readonly string[]) =>
  all.findLast(({ id }) => !around.includes(id));

/**
 * Whether a dialog may open: an iPhone shows only one dialog, and those inside it. `neighbour` gives the dialog that
 * is in the way.
 */
export function useRoom(isWanted: boolean) {
  const around = use(LayersAround);
  const hasRoom = layers(({ all }) => !isWanted || !beside(all, around));
  const neighbour = () => beside(layers.getState().all, around);
  return { hasRoom, neighbour };
}
