import { RowScroller } from '@/design-system/page/RowScroller';
import { type Candidate, isSameProduct, type TemplateProduct } from '../routineTemplateStore';
import type { PlannedStep } from '../templateSteps';
import { TemplateProductCard } from './TemplateProductCard';

export interface ProductCardsProps {
  products: readonly Candidate[];
  step: PlannedStep;
  skinType: string;
  /** The products that have been picked for all steps so far. */
  picked: readonly TemplateProduct[];
  onProductPress: (product: Candidate) => void;
  /** Puts a product into its step, or takes it out again. */
  manageProducts: (product: TemplateProduct) => void;
}

/** Products side by side, each to be taken for the step. The row runs on to the edges of the page. */
export const ProductCards = ({
  products,
  step,
  skinType,
  picked,
  onProductPress,
  manageProducts,
}: ProductCardsProps) => (
  <RowScroller isInMargin gap={10} contentContainerStyle={{ paddingBottom: 6 }}>
    {products.map((product) => (
      <TemplateProductCard
        key={`${product.is_scan ? 'scan' : 'product'} ${product.id}`}
        product={product}
        judgement={step.judge(product)}
        skinType={skinType}
        isSelected={picked.some((one) => isSameProduct(one, product))}
        onProductPress={() => onProductPress(product)}
        onPick={() => manageProducts(step.filledWith(product))}
      />
    ))}
  </RowScroller>
);
