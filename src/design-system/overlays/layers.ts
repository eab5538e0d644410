import { useEffect, useId } from 'react';
import { create } from 'zustand';

/** What lies open above the page, the last one on top. */
const layers = create<{ ids: readonly string[] }>(() => ({ ids: [] }));

/** Puts a layer on top for as long as it is open, and says whether another one covers it. */
export function useIsCovered(isOpen: boolean): boolean {
  const id = useId();
  useEffect(() => {
    if (!isOpen) return;
    layers.setState(({ ids }) => ({ ids: [...ids, id] }));
    return () => layers.setState(({ ids }) => ({ ids: ids.filter((other) => other !== id) }));
  }, [id, isOpen]);
  return layers(({ ids }) => ids.includes(id) && ids.at(-1) !== id);
}

export const useIsPageOnTop = () => layers(({ ids }) => ids.length === 0);
