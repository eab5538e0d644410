import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';

const box = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, minWidth: 0 } as const;

/** A covered screen is hidden and loses the keyboard: going back returns it to where it was. */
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
