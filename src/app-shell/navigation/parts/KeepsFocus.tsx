import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';

const box = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, minWidth: 0 } as const;

/** In the browser, a covered screen loses the keyboard focus: going back restores it. */
export function KeepsFocus({ children }: { children: ReactNode }) {
  const isOnTop = useIsFocused();
  const lastTouched = useRef<HTMLElement>(null);

  useEffect(() => {
    if (isOnTop && document.activeElement === document.body) {
      lastTouched.current?.focus({ preventScroll: true });
    }
  }, [isOnTop]);

  return (
    <div style={box} onFocus={({ target }) => void (lastTouched.current = target)}>
      {children}
    </div>
  );
}
