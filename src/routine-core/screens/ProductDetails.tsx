import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { createSimpleAlertFn } from '@/design-system/dialogs/createSimpleAlertFn';
import { DeleteButton } from '@/design-system/dialogs/DeleteButton';
import { Page } from '@/design-system/page/Page';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/overlays/showAlert';
import { View } from '@/design-system/kit/View';
import { wantsLessMotion } from '@/design-system/motion/reducedMotion';
import { useAppStoreReview } from '@/account/useAppStoreReview';
import { localDate } from '@/platform/clock/dayClock';
import { useSetBarVisibility } from '@/platform/navigation-bar/useSetBarVisibility';
import { useEntered } from '@/platform/storage/useEntered';
import { WarningMark } from '@/product-cards/WarningMark';
import { leaveFor } from '@/routing/leaveFor';
import type { ProductSchedule } from '@/server-access/endpoints/routines';
import { simpleClick } from '@/server-access/reporting/clicks';
import { isEqual } from '@/server-access/isEqual';

import { BinarySelection, WaitTimeSelection } from '../parts/applicationSettings';
import { EditorGroup } from '../parts/EditorGroup';
import { MorningTurnWarning } from '../parts/MorningTurnWarning';
import { ProductCardDisplay } from '../parts/ProductCardDisplay';
import { ScheduleSettings } from '../parts/ScheduleSettings';
import { SelectStep, SelectSubStep } from '../parts/stepPickers';
import {
  useDeleteUserRoutineProduct,
  useGetRoutineProductIdByProductId,
  useUpdateUserRoutineProduct,
} from '../productWrites';
import { readSchedule } from '../schedule/readSchedule';
import type { RoutineRoutes } from '../routes';
import { hasValidRotationSelection } from '../schedule/scheduleChoices';
import { smartSchedule } from '../schedule/smartSchedule';
import { isStrong, partnerOf, restOfRoutine } from '../schedule/strongDays';
import { useRoutineProductsStore } from '../store/routineProductsStore';
import { words } from '../words';

type Props = NativeStackScreenProps<RoutineRoutes['RoutinesStack'], 'ProductDetails'>;

/** Positions in the routine after which the app asks for a store review: whoever adds so many products may like it. */
const reviewedPositions = [6, 13];

/** When a product of the routine is used, at which step, and for how long. */
export function ProductDetails({ navigation, route }: Props) {
  const t = useTranslate();
  const { product, from_add: isNew = false, product_index = 0 } = route.params;
  const position = product_index + 1;
  const isScan = Boolean(product.is_scan);
  const catalogueId = 'product_id' in product ? product.product_id : product.id;
  const idOfProduct = useGetRoutineProductIdByProductId();
  const routineProductId = isNew ? idOfProduct(product.id, isScan) : product.id;

  const created_at = 'created_at' in product ? product.created_at : undefined;
  const [before] = useState(() => readSchedule(product.schedule));
  const [schedule, setSchedule] = useEntered(`schedule-${routineProductId}`, before);
  const update = (change: Partial<ProductSchedule>) => setSchedule((edited) => ({ ...edited, ...change }));
  const setting = { schedule, update };
  const { isRotationProduct } = schedule;
  const products = useRoutineProductsStore((routine) => routine.products);
  // A product that takes turns with another is used when that one would be.
  const timing = isRotationProduct
    ? products.find(({ id }) => id === schedule.rotation_products?.[0])?.schedule
    : schedule;

  const saveSchedule = useUpdateUserRoutineProduct();
  const deleteProduct = useDeleteUserRoutineProduct();
  useSetBarVisibility();
  useReviewRequest(reviewedPositions.includes(position));
  const page = useRef<ScrollView>(null);
  useScrollToDetails(page, schedule.freq);

  function save() {
    if (!routineProductId || routineProductId < 0) return showAlert(t('tryAgain'));
    if (!isEqual(schedule, before)) {
      const changes = { schedule, tracking_props: schedule.tracking_props };
      void saveSchedule(routineProductId, changes, before);
    }
    navigation.goBack();
  }
  function remove() {
    if (!routineProductId || routineProductId < 0) return showAlert(t('routines.slowDown'));
    void deleteProduct(routineProductId);
    navigation.goBack();
  }
  function prefill() {
    simpleClick('routineBuilder_prefill_pro');
    createSimpleAlertFn('globalModals.prefillRoutineSchedule', () => {
      const rest = restOfRoutine(products, { today: localDate() }, routineProductId);
      setSchedule((edited) => smartSchedule(edited, product, position, rest));
    });
  }
  function openDetails() {
    leaveFor(navigation, 'ExploreStack', {
      screen: 'ProductDetails',
      params: { mode: isScan ? 'scan' : 'getFull', item: { ...product, id: catalogueId, isScan } },
    });
  }

  return (
    <Page
      ref={page}
      header={
        isRotationProduct && <SemanticBox type="warning" mx={12} message={t('builder.rotation_product')} />
      }
      footer={
        <ActionBar>
          <DeleteButton
            withLabel
            size="medium"
            title="globalModals.deleteProductRoutine.title"
            body="globalModals.deleteProductRoutine.body"
            deleteFn={remove}
          />
          <Button
            flex
            bg="$backgroundSuccessHeavy"
            label={t('save')}
            disabled={!hasValidRotationSelection(schedule)}
            onPress={save}
          />
        </ActionBar>
      }
    >
      <View gap="xl" marginH="pagePad">
        <ProductCardDisplay
          image={product.image_main_link}
          brand={product.brand}
          name={product.name}
          warning={<WarningMark isInUse product={product} />}
          added_at={created_at}
          sub_group={product.sub_group}
          specialIngredientsData={product.specialIngredientsData}
          navigateToProduct={openDetails}
        />
        {!isRotationProduct && (
          <EditorGroup
            title={t('builder.routine_step')}
            action={
              <Button
                size="small"
                outline
                bg="$backgroundDefaultLight"
                icon="sparkle"
                label={t('builder.prefill')}
                onPress={prefill}
              />
            }
          >
            <SelectStep {...setting} />
            {!!schedule.step && <SelectSubStep {...setting} />}
          </EditorGroup>
        )}
        <ScheduleSettings
          {...setting}
          product_id={routineProductId}
          isSingle={product.isSingle}
          hasRotation={product.hasRotation}
        />
        <MorningTurnWarning
          schedule={timing}
          partner={isRotationProduct ? product : partnerOf(products, routineProductId)}
        />
        {schedule.freq === 'need' && isStrong(product) && (
          <SemanticBox mx={0} message={t(words.inPlaceOfAnother)} />
        )}
        <EditorGroup title={t('builder.application')}>
          <WaitTimeSelection {...setting} valKey="duration" />
          <WaitTimeSelection {...setting} valKey="wait_time" />
          <BinarySelection {...setting} />
        </EditorGroup>
      </View>
    </Page>
  );
}

/** Asks for a store review once each time the screen opens, unless it is closed before. */
function useReviewRequest(isWanted: boolean) {
  const askForReview = useRef(useAppStoreReview('routineBuilder'));
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => void askForReview.current(), 2000);
    return () => clearTimeout(timer);
  }, [isWanted]);
}

/** Scrolls down to the details that a frequency needs, such as week days; "daily" needs none. */
function useScrollToDetails(page: React.RefObject<ScrollView | null>, freq: ProductSchedule['freq']) {
  useEffect(() => {
    if (!freq || freq === 'daily') return;
    const timer = setTimeout(() => page.current?.scrollToEnd({ animated: !wantsLessMotion() }), 100);
    return () => clearTimeout(timer);
  }, [page, freq]);
}
