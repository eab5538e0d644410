import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { removeEntry } from '@/platform/storage/windowEntries';
import { useEnsureShelfListExists } from '@/saved-products/queries';

import { AnalyzerResultsScreen } from '../parts/AnalyzerResultsScreen';
import { PhotoTakingScreen } from '../parts/PhotoTakingScreen';
import type { ScanningRoutes } from '../routes';
import { changeShelfDraft, readShelfDraft, shelfDraft } from '../shelfDraft';

type Props = NativeStackScreenProps<ScanningRoutes['HomeStack'], 'BulkProductAnalyzer'>;

/** Puts what one photo shows on the shelf. */
export function BulkProductAnalyzer({ route }: Props) {
  const navigation = useNavigation();
  const fromShelf = route.params?.fromShelf === true;
  const [results, setResults] = useState(() => readShelfDraft().results);
  useEffect(() => () => removeEntry(shelfDraft), []);
  useEnsureShelfListExists();
  const startAnew = () => {
    removeEntry(shelfDraft);
    setResults(undefined);
  };
  if (results) return <AnalyzerResultsScreen {...{ results, fromShelf }} onNewPhoto={startAnew} />;
  return (
    <PhotoTakingScreen
      fromShelf={fromShelf}
      onPhotoAnalyzed={(results) => {
        changeShelfDraft({ results, decisions: [] });
        setResults(results);
      }}
      navToSimple={() =>
        navigation.navigate('HomeStack', { screen: 'OnboardingShelfScreen', params: { fromShelf } })
      }
    />
  );
}
