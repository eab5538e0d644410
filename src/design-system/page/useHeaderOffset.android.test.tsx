import { HeaderHeightContext } from '@react-navigation/elements';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useHeaderOffset } from './useHeaderOffset';

test("the content of an iPhone's screen begins right below its header", () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const insets = { top: 59, right: 0, bottom: 34, left: 0 };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaInsetsContext value={insets}>
      <HeaderHeightContext value={103}>{children}</HeaderHeightContext>
    </SafeAreaInsetsContext>
  );
  expect(renderHook(useHeaderOffset, { wrapper }).result.current.top).toBe(103);
});
