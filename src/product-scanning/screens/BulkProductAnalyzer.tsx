import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useEnsureShelfListExists } from '@/saved-products/queries';

import { AnalyzerResultsScreen } from '../parts/AnalyzerResultsScreen';
import { PhotoTakingScreen } from '../parts/PhotoTakingScreen';
import type { DetectedShelfProduct } from '../photoAnalysis';
import type { ScanningRoutes } from '../routes';

type Props = NativeStackScreenProps<ScanningRoutes['HomeStack'], 'BulkProductAnalyzer'>;

/** Puts what one photo shows on the shelf. */
export function BulkProductAnalyzer({ route }: Props) {
  const navigation = useNavigation();
  const fromShelf = route.params?.fromShelf === true;
  const [results, setResults] = useState<DetectedShelfProduct[]>();
  useEnsureShelfListExists();
  if (results) {
    return <AnalyzerResultsScreen {...{ results, fromShelf }} onNewPhoto={() => setResults(undefined)} />;
  }
  return (
    <PhotoTakingScreen
      fromShelf={fromShelf}
      onPhotoAnalyzed={setResults}
      navToSimple={() =>
        navigation.navigate('HomeStack', { screen: 'OnboardingShelfScreen', params: { fromShelf } })
      }
    />
  );
}
