import { View } from '../../kit/View';
import {
  CardSkeleton,
  ContentSkeleton,
  ListItemSkeletonBox,
  TemplateRowSkeleton,
} from '../../skeletons/cards';
import {
  DailySummarySkeleton,
  FeatureScrollSkeleton,
  HomeScreenSkeleton,
  IconCardSkeleton,
} from '../../skeletons/home';
import {
  BrandSkeletonHorizontal,
  ContentSkeletonHorizontal,
  ProductSkeleton,
  ProductSkeletonHorizontal,
  ReviewPreviewSkeleton,
} from '../../skeletons/lists';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

export const skeletons: GalleryPage = {
  title: 'Skeletons',
  Examples: () => (
    <>
      <Example name="Products">
        <ProductSkeleton />
        <View hidden>
          <ProductSkeletonHorizontal />
        </View>
        <ReviewPreviewSkeleton />
      </Example>
      <Example name="Brands and posts">
        <View hidden gap="lg">
          <BrandSkeletonHorizontal />
          <ContentSkeletonHorizontal />
          <ContentSkeletonHorizontal size="large" />
        </View>
      </Example>
      <Example name="Cards">
        <CardSkeleton />
        <ListItemSkeletonBox />
        <ContentSkeleton />
        <TemplateRowSkeleton />
        <IconCardSkeleton />
        <FeatureScrollSkeleton />
        <DailySummarySkeleton />
      </Example>
      <Example name="Home">
        <HomeScreenSkeleton />
      </Example>
    </>
  ),
};
