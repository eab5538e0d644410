import { Example } from '@/design-system/gallery/Example';
import type { GalleryPage } from '@/design-system/gallery/GalleryPage';
import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';

import {
  AddedByBadge,
  ExpiryBadge,
  OverallScoreBadge,
  PriceBadge,
  RatingBadge,
  SavedBadge,
  SPFBadge,
  WarningBadge,
} from '../badges';
import { CandidateRow } from '../CandidateRow';
import { PickerItem, PickerItemProduct } from '../PickerItem';
import { ProductCardHorizontalNew } from '../ProductCardHorizontalNew';
import { StepBadge, StepBadgeShort } from '../StepBadge';
import { manyProducts, matchOf, productPicture } from './exampleProducts';

const ignore = () => undefined;
const adder = {
  name: 'Maximiliane Hohenstein',
  user_photo_url: `${settings.serverURL}/pictures/avatars/ana.svg`,
};

function ProductRows() {
  const t = useTranslate();
  return (
    <>
      <Example name="Rows">
        {manyProducts.slice(0, 3).map(({ id, ...product }) => (
          <ProductCardHorizontalNew
            key={id}
            {...product}
            main_group={t('categories.cleanser', { count: 1 })}
            onPress={ignore}
          />
        ))}
        <ProductCardHorizontalNew
          {...manyProducts[2]!}
          singleLine
          stepOrder={3}
          spf={50}
          rating={4.5}
          daysToExpire={12}
          savedInLists={3}
          addedBy={adder}
          generateIconRow={<Text type="text100L">A row of the list's own</Text>}
          onPress={ignore}
        />
        <ProductCardHorizontalNew
          brand="Saebit"
          name="No picture, nothing known"
          overAllScore={null}
          onPress={ignore}
        />
      </Example>
      <Example name="Badges" row>
        <SPFBadge spf={50} />
        {[92, 45, 8].map((score) => (
          <OverallScoreBadge key={score} score={score} color={matchOf(score).new_color} />
        ))}
        <WarningBadge warning="pregnancy" />
        <OverallScoreBadge />
        <RatingBadge rating={4.5} />
        <PriceBadge priceEuro={12.5} />
        {[-2, 30, 90].map((days) => (
          <ExpiryBadge key={days} daysToExpire={days} />
        ))}
        <SavedBadge count={0} />
        <SavedBadge boolean />
        <AddedByBadge added_by={adder} />
      </Example>
      <Example name="Steps of a routine" row>
        <StepBadge scheduleStep="cleansing" />
        <StepBadge scheduleStep="cleansing" stepOrder={2} large />
        <StepBadge />
        <StepBadgeShort scheduleStep="moisturizing" />
        <StepBadgeShort />
      </Example>
      <Example name="Rows of pickers">
        <View>
          <PickerItem
            label={t('categories.cleanser', { count: 1 })}
            assetName="bubbles"
            description="overallScore.its"
            isSelected
          />
        </View>
        <View>
          <PickerItemProduct product={{ ...manyProducts[1], image_thumbnail_link: productPicture(25) }} />
        </View>
      </Example>
      <Example name="Perhaps the one in the photo">
        {manyProducts.slice(0, 3).map((product, place) => (
          <CandidateRow
            key={product.id}
            product={{ ...product, image_thumbnail_link: product.image, similarity: 0.95 - 0.2 * place }}
          />
        ))}
      </Example>
    </>
  );
}

export const productRows: GalleryPage = { title: 'Product rows', Examples: ProductRows };
