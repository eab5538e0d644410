import type { ReactNode } from 'react';

const box = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, minWidth: 0 } as const;

/** Content that is drawn, or covered, but can't be pressed, reached with the keyboard or read aloud while inert. */
export function Inert({ isInert, children }: { isInert: boolean; children: ReactNode }) {
  return (
    <div inert={isInert} style={box}>
      {children}
    </div>
  );
}
