import { useEffect, useState } from 'react';

/**
 * Gives the focus back to the control that opened a dialog. React Native's modal can't do so if a field in it has
 * autofocus: when the modal looks for the opener, that field has the focus already.
 */
export function useFocusBack(): void {
  const [opener] = useState(() => document.activeElement as HTMLElement | null);
  useEffect(
    () => () => {
      if (document.activeElement === document.body) opener?.focus();
    },
    [opener],
  );
}
