import { useEffect, useState } from 'react';

/**
 * A field that takes the focus as it appears has it before the modal asks where it was. Closing would leave the
 * keyboard at the top of the page.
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
