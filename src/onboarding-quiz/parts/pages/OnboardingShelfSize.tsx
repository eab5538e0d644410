import { useTranslate } from '@/language/useTranslate';
import { keepAnswer } from '@/account/keepAnswer';
import { userDetails } from '@/account/userDetails';
import { useEntered } from '@/platform/storage/useEntered';
import { useEnsureShelfListExists } from '@/saved-products/queries';

import { Page } from './Page';
import type { PageProps } from './pagerRoute';
import { ProductSlider } from './ProductSlider';

export function OnboardingShelfSize(page: PageProps) {
  const t = useTranslate();
  useEnsureShelfListExists();
  const [size, setSize] = useEntered('shelfSize', userDetails.getState().initial_shelf_size);
  // Without an answer nothing is saved: 0 would mean that the user has no products.
  const save = () => {
    if (size !== null) void keepAnswer({ initial_shelf_size: size });
  };
  return (
    <Page {...page} name="ShelfSize" title={t('extendedOnboarding.productCount')} emoji="🧴" save={save}>
      <ProductSlider routineSize={size} setRoutineSize={setSize} />
    </Page>
  );
}
