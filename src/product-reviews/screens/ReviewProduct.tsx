import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { LoadingVelora } from '@/design-system/loading/LoadingVelora';
import { SuccessModal } from '@/design-system/dialogs/SuccessModal';
import { useGetSavedProductsPerList } from '@/saved-products/queries';
import type { ProductReview } from '@/server-access/endpoints/reviews';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';
import { statusOf } from '@/server-access/httpClient';
import { together, type Reading } from '@/server-access/reading';

import { EmptyProduct } from '../parts/EmptyProduct';
import { Questionnaire } from '../parts/Questionnaire';
import { reviewedProductQuery, reviewQuery, useGetAllReviews } from '../queries';
import { useWhenReviewIsSaved } from '../reviewWrites';
import type { ReviewedItem, ReviewParams, ReviewRoutes } from '../routes';
import { words } from '../words';

const noParams: ReviewParams = {};
const nothing: never[] = [];

/** The user's earlier review of the product. It may exist although the product is no longer on any list. */
function useEarlierReview(product: ReviewedItem | undefined, isNew: boolean): Reading<ProductReview | null> {
  const own = useGetAllReviews(isNew && product !== undefined);
  const earlier = own.data?.find(({ id, product_id }) => id > 0 && product_id === product?.id);
  // When the user's reviews can't be loaded, a new one is written all the same.
  return { ...own, data: own.data || own.failureReason ? (earlier ?? null) : undefined };
}

/** Writes or changes a review. The user first chooses a product if there is none, or if it has its review already. */
export function ReviewProduct({
  navigation,
  route,
}: NativeStackScreenProps<ReviewRoutes['ProductListsStack'], 'ReviewProduct'>) {
  const t = useTranslate();
  const { item, review_id, review_data } = route.params ?? noParams;
  const [chosen, setChosen] = useState<{ insteadOf: unknown; product: SavedItem }>();
  const opened = chosen && chosen.insteadOf === item ? chosen.product : item;
  const product = useQuery(reviewedProductQuery(opened));
  const review = useQuery(reviewQuery(review_id, review_data));
  const isEdit = review_id !== undefined;
  const earlier = useEarlierReview(opened, !isEdit);

  const reviewedIds = useGetSavedProductsPerList('reviewed') ?? nothing;
  const isReviewed = opened !== undefined && reviewedIds.includes(opened.id);
  const isGone = product.data === null || statusOf(product.failureReason) === 404;
  const [isSaved, setSaved] = useState(false);
  useWhenReviewIsSaved(
    opened?.id,
    useCallback(() => setSaved(true), []),
  );

  const choice = (
    <EmptyProduct
      reason={isReviewed ? t('reviewQuestions.alreadyReviewed') : isGone ? t(words.productGone) : undefined}
      reviewedIds={reviewedIds}
      onChoose={(product) => setChosen({ insteadOf: item, product })}
    />
  );
  return (
    <>
      {opened && (isEdit || !isReviewed) ? (
        <Loaded
          size="screen"
          query={together(product, isEdit ? review : earlier)}
          skeleton={<LoadingVelora addOverlay={false} />}
          // Shown when the catalogue no longer has the product.
          empty={choice}
        >
          {([product, review]) => <Questionnaire key={product.id} product={product} review={review} />}
        </Loaded>
      ) : (
        choice
      )}
      <SuccessModal isOpen={isSaved} onClose={navigation.goBack} />
    </>
  );
}
