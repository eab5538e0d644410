import { useMemo, useState } from 'react';

/** An open-and-close flag; its actions stay the same for as long as the component lives. */
export function useDisclose(initial = false) {
  const [isOpen, setOpen] = useState(initial);
  const actions = useMemo(
    () => ({
      onOpen: () => setOpen(true),
      onClose: () => setOpen(false),
      onToggle: () => setOpen((open) => !open),
    }),
    [],
  );
  return { isOpen, ...actions };
}
