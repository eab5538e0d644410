import { WarningMark } from '@/product-cards/WarningMark';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';

import { SimpleProductCard } from './SimpleProductCard';

interface MarkedProductCardProps {
  product: Partial<CatalogueProduct>;
  addPadding?: boolean;
}

/** A product of a routine in one short row, with a warning when it doesn't suit the user. */
export const MarkedProductCard = ({ product, addPadding }: MarkedProductCardProps) => (
  <SimpleProductCard
    name={product.name}
    brand={product.brand}
    image={product.image_thumbnail_link}
    addPadding={addPadding}
    warning={<WarningMark isInUse product={product} />}
  />
);
