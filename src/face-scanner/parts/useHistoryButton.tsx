import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { IconButton } from '@/design-system/kit/IconButton';
import { simpleClick } from '@/server-access/reporting/clicks';

interface HistoryButtonOptions {
  isShown: boolean;
  /** Whether the button leads to comparisons only. */
  from_comparison: boolean;
}

/** Adds a button for earlier scans to the screen's header. */
export function useHistoryButton({ isShown, from_comparison }: HistoryButtonOptions) {
  const t = useTranslate();
  const navigation = useNavigation();
  const header = useMemo(() => {
    const open = () => {
      simpleClick('faceScanner_history');
      navigation.navigate('ProfileStack', { screen: 'FaceScannerHistory', params: { from_comparison } });
    };
    const label = t('faceScanner.pastScans');
    return {
      headerRight: () =>
        isShown ? <IconButton iconName="calendar" aria-label={label} onPress={open} /> : null,
    };
  }, [isShown, from_comparison, t, navigation]);
  useHeaderSettings(header, navigation);
}
