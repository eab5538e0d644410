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
  /** Whether to say that the table ignores schedules. */
  hasNote: boolean;
}

/** The compatibility of products in a table. It is calculated once; later changes of the products don't alter it. */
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
