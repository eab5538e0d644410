import { useWalkthrough } from './useWalkthrough';

/** Opens a tour that the user hasn't seen, or any with `force`. */
function openTour(key: string, force = false) {
  const { seen, openModal } = useWalkthrough.getState();
  if (force || !seen[key]) openModal(key);
}

export const useSetWalkthroughKey = () => openTour;
