import { useNavigation } from '@react-navigation/native';
import { useInfiniteQuery } from '@tanstack/react-query';
import { useCallback } from 'react';

import { useUserSkinType } from '@/account/userHooks';
import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { HeadingSubheading } from '@/design-system/page/HeadingSubheading';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import type { ProductReview } from '@/server-access/endpoints/reviews';
import { allRows } from '@/server-access/pagedQueries';
import { simpleClick } from '@/server-access/reporting/clicks';

import { RenderReviewPreviewCard } from '../parts/RenderReviewPreviewCard';
import { recentReviewsQuery } from '../queries';

/** The latest reviews of all users, with a button for writing one's own. */
export function ReviewsSlide() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const skinType = useUserSkinType();
  const reviews = useInfiniteQuery({ ...recentReviewsQuery(), select: allRows });
  const renderRow = useCallback(
    (review: ProductReview) => (
      <RenderReviewPreviewCard
        review={review}
        skinType={skinType}
        onPress={({ product }) =>
          product && navigate('ExploreStack', { screen: 'ProductDetails', params: { item: product } })
        }
      />
    ),
    [skinType, navigate],
  );
  const writeReview = () => {
    simpleClick('reviewProduct');
    navigate('ProductListsStack', { screen: 'ReviewProduct' });
  };
  return (
    <Page
      hasList
      footer={
        <ActionBar>
          <Button flex icon="review" label={t('reviewQuestions.gradientBtnH')} onPress={writeReview} />
        </ActionBar>
      }
    >
      <PagedList
        query={reviews}
        renderRow={renderRow}
        header={
          <View paddingH="pagePad" paddingV="lg">
            <HeadingSubheading
              tKey="reviewQuestions"
              heading="recentReviews"
              subheading="recentReviewsSubtitle"
            />
          </View>
        }
        skeleton={<ProductSkeleton />}
        source="reviews"
      />
    </Page>
  );
}
