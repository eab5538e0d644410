import {
  memo,
  startTransition,
  useCallback,
  useDeferredValue,
  useMemo,
  useState,
  type Dispatch,
  type SetStateAction,
} from 'react';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable, { type SortableGridRenderItem } from 'react-native-sortables';

import { useTranslate } from '@/language/useTranslate';
import { disabledInPlace } from '@/design-system/kit/disabledInPlace';
import { Icon } from '@/design-system/kit/Icon';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { StepBadgeShort } from '@/product-cards/StepBadge';
import { hasMouse } from '@/platform/device/hasMouse';

import type { RoutineProduct } from '../store/routineProduct';
import { words } from '../words';
import { BuilderProductCard } from './BuilderProductCard';

interface ReorderListProps {
  /** Main products with their partners as `rotation_product`, since products that take turns move together. */
  products: RoutineProduct[];
  /** The ids of the products in their present order. */
  order: readonly number[];
  onReorder: Dispatch<SetStateAction<number[]>>;
}

const keyOfProduct = ({ id }: RoutineProduct) => String(id);

/** Milliseconds of touch before a product can be dragged: a finger that moves sooner scrolls the list. */
const touchBeforeDrag = 200;

/** The products of a routine, to be dragged or moved step by step with buttons. */
export function ReorderList({ products, order, onReorder }: ReorderListProps) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const [dragDelay] = useState(() => (hasMouse() ? 0 : touchBeforeDrag));

  const move = useCallback(
    (id: number, by: -1 | 1) =>
      onReorder((before) => {
        const moved = [...before];
        const from = moved.indexOf(id);
        moved.splice(from + by, 0, ...moved.splice(from, 1));
        return moved;
      }),
    [onReorder],
  );
  const inOrder = useMemo(
    () => order.flatMap((id) => products.find((product) => product.id === id) ?? []),
    [order, products],
  );
  const last = inOrder.length - 1;
  const renderItem: SortableGridRenderItem<RoutineProduct> = useCallback(
    ({ item, index }) => <Row product={item} isFirst={index === 0} isLast={index === last} move={move} />,
    [last, move],
  );
  return (
    <Animated.ScrollView ref={scroller} tabIndex={0} contentContainerStyle={{ padding: 12 }}>
      <Sortable.Grid
        customHandle
        data={inOrder}
        renderItem={renderItem}
        keyExtractor={keyOfProduct}
        rowGap={8}
        scrollableRef={scroller}
        overDrag="vertical"
        dragActivationDelay={dragDelay}
        activeItemScale={0.94}
        inactiveItemOpacity={1}
        onDragEnd={({ data }) => startTransition(() => onReorder(data.map(({ id }) => id)))}
      />
    </Animated.ScrollView>
  );
}

interface RowProps {
  product: RoutineProduct;
  isFirst: boolean;
  isLast: boolean;
  move: (id: number, by: -1 | 1) => void;
}

const Row = memo(function Row({ product, isFirst, isLast, move }: RowProps) {
  const t = useTranslate();
  const { id, name, rotation_product: partner } = product;
  // Deferred, because React gives the focus back to a row that it has moved: a disabled button wouldn't take it.
  const isOnTop = useDeferredValue(isFirst);
  const isAtEnd = useDeferredValue(isLast);
  const arrow = (label: string, icon: 'chev_up' | 'chev_down', by: -1 | 1, isOff: boolean) => (
    <TouchableOpacity
      center
      aria-label={`${label}: ${name}`}
      {...disabledInPlace(isOff)}
      onPress={() => move(id, by)}
      style={{ width: 44, height: 28, opacity: isOff ? 0.3 : 1 }}
    >
      <Icon name={icon} size={16} color="$textDefault" />
    </TouchableOpacity>
  );
  return (
    <View
      row
      centerV
      bg="$backgroundDefaultLight"
      br="br40"
      outline="$outlineDefault"
      style={{ minHeight: 56 }}
    >
      <View flex>
        <Sortable.Handle style={{ flexDirection: 'row', alignItems: 'center', paddingLeft: 12 }}>
          <StepBadgeShort scheduleStep={product.schedule.step || undefined} />
          <View flex>
            {[product, partner].map((one) => one && <BuilderProductCard key={one.id} product={one} />)}
          </View>
          <Icon name="reorder" size={20} />
        </Sortable.Handle>
      </View>
      <View>
        {arrow(t(words.moveUp), 'chev_up', -1, isOnTop)}
        {arrow(t(words.moveDown), 'chev_down', 1, isAtEnd)}
      </View>
    </View>
  );
});
