import { Page } from '@/design-system/page/Page';
import { View } from '@/design-system/kit/View';
import { EmptyCustomList } from '@/saved-products/EmptyCustomList';

import { Provider, useStore } from '../pairContext';
import type { PairStore } from '../pairStore';
import { CompatibilityExplanation } from './CompatibilityExplanation';
import { InfoBox } from './InfoBox';
import { InnerTableCompatibility } from './InnerTableCompatibility';

interface CompatibilityTableProps {
  createStore: () => PairStore;
  /** Says that the table knows nothing of schedules. */
  hasNote: boolean;
}

/** The screen once all is compared; what changes afterwards leaves it as it is. */
export function CompatibilityTable({ createStore, hasNote }: CompatibilityTableProps) {
  return (
    <Provider createStore={createStore}>
      <Page isFixed>
        <View flex gap="lg" paddingH="pagePad" paddingV="lg">
          {hasNote && <InfoBox />}
          <TableOrNothing />
        </View>
      </Page>
      <CompatibilityExplanation />
    </Provider>
  );
}

function TableOrNothing() {
  const isEnough = useStore(({ products }) => products.length > 1);
  return isEnough ? <InnerTableCompatibility /> : <EmptyCustomList type="compatibilityList" />;
}
