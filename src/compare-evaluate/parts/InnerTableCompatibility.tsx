import { useTranslate } from '@/language/useTranslate';
import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { WarningMark } from '@/product-cards/WarningMark';
import type { CompatibilityEntry } from '@/product-knowledge/ingredients/ingredientCompatibility';
import { useCardWarningOf } from '@/product-match/useProductMatch';

import { useStore } from '../pairContext';
import { ComparisonTable } from './ComparisonTable';
import { ComparisonTableRow } from './ComparisonTableRow';
import { InteractionCircles } from './InteractionCircles';

interface Cell {
  item: CompatibilityEntry;
}

const nameCell = ({ item }: Cell) => (
  <Text type="text90M" center numberOfLines={3}>
    {item.name}
  </Text>
);

const warningCell = ({ item }: Cell) => <WarningMark center product={item} />;

const pictureCell = ({ item }: Cell) => <Thumbnail source={item.image_thumbnail_link} width={65} />;

const rowLabel = ({ name, image_thumbnail_link }: CompatibilityEntry) => (
  <>
    <Text type="text90M" center numberOfLines={2}>
      {name}
    </Text>
    <Thumbnail source={image_thumbnail_link} width={45} />
  </>
);

/** The cells of one product's row: what its ingredients do to each of the others. */
function partnerCells(product: CompatibilityEntry) {
  // Where a product is listed twice, the first record counts.
  const partners = new Map(product.interactions.toReversed().map((partner) => [partner.other_id, partner]));
  return ({ item }: Cell) =>
    item.id === product.id ? (
      <View fill center bg="$backgroundElevatedLight">
        <Text color="$textNeutral">-</Text>
      </View>
    ) : (
      <InteractionCircles
        label={`${product.name} × ${item.name}`}
        pair={[product.id, item.id]}
        interactionCount={partners.get(item.id)?.interaction_count}
      />
    );
}

/** The table that compares each product with each other one. */
export function InnerTableCompatibility() {
  const t = useTranslate();
  const products = useStore((state) => state.products);
  const cardWarningOf = useCardWarningOf();
  return (
    <View flex hidden br="br40" bg="$backgroundDefaultLight" shadow="sh10">
      <ComparisonTable flex={1} headerCellWidth={85} cellWidth={100} label={t('navbar.compatibilityMatch')}>
        <ComparisonTableRow
          fixed
          height={57}
          data={products}
          headerCellContent={t('name')}
          cellContent={nameCell}
        />
        <ComparisonTableRow height={31} data={products} headerCellContent={t('brand')} comparing="brand" />
        <ComparisonTableRow height={80} data={products} cellContent={pictureCell} />
        {products.some(cardWarningOf) && (
          <ComparisonTableRow height={50} data={products} cellContent={warningCell} />
        )}
        {products.map((product) => (
          <ComparisonTableRow
            key={`product-row-${product.id}`}
            height={87}
            data={products}
            headerCellContent={() => rowLabel(product)}
            cellContent={partnerCells(product)}
          />
        ))}
      </ComparisonTable>
    </View>
  );
}
