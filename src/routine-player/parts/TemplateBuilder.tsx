import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useWindowDimensions, type ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { openAboveHome } from '@/routing/openAboveHome';
import { useCare, useUserDetails } from '@/account/userHooks';
import { ActionBar } from '@/design-system/page/ActionBar';
import { InputModal } from '@/design-system/dialogs/InputModal';
import { LoadingVelora } from '@/design-system/loading/LoadingVelora';
import { Page } from '@/design-system/page/Page';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/overlays/showAlert';
import { localDate } from '@/platform/clock/dayClock';
import { useEntered } from '@/platform/storage/useEntered';
import { isScanned } from '@/product-knowledge/isScanned';
import { useExclusionWords } from '@/product-search/filters/useExclusionWords';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

import { extra_concern_filter, type RoutineTemplateRecord } from '../routineTemplate';
import {
  isSameProduct,
  inStepOrder,
  type Candidate,
  type TemplateProduct,
  useRoutineTemplateStore,
  withPick,
} from '../routineTemplateStore';
import { useGetRoutineTemplatesDescriptions } from '../templateQueries';
import type { SuggestionSearch } from '../suggestionSearches';
import { stepsWithCare } from '../stepsWithCare';
import { type PlannedStep, planStep } from '../templateSteps';
import { useAddNewRoutineBulk } from '../useAddNewRoutineBulk';
import { RoutineSlotsRow } from './RoutineSlotsRow';
import { TemplateRow } from './TemplateRow';

interface TemplateBuilderProps {
  template: RoutineTemplateRecord;
  /** Whether the template was made for this user, and not for everybody with a certain concern. */
  isPersonalized: boolean;
}

/** The steps of a template as this user fills them. */
function usePlannedSteps({ template, isPersonalized }: TemplateBuilderProps) {
  const { skinType: knownType, skinConcerns } = useUserDetails();
  const skinType = knownType || 'normal';
  const targetConcerns = useMemo(
    () => (isPersonalized ? extra_concern_filter(template, skinConcerns) : template.concerns),
    [template, isPersonalized, skinConcerns],
  );
  const exclusionWords = useExclusionWords();
  const care = useCare();
  const { data: ingredients } = useQuery(specialIngredientsQuery());
  const steps = useMemo(() => {
    const person = { skinType, skinConcerns, targetConcerns, exclusionWords, care, ingredients };
    return stepsWithCare(template.product_filter, care).map((step) => planStep(step, person));
  }, [template, skinType, skinConcerns, targetConcerns, exclusionWords, care, ingredients]);
  return { steps, skinType, targetConcerns };
}

/** A page that is enlarged, or a phone on its side, has no room for a header that stays. */
const leastHeightOfHeader = 500;
const tight = { paddingHorizontal: 8 };
/** Milliseconds until a closed dialog has given the focus back to its button, which ends any scrolling. */
const untilDialogIsGone = 400;

/** A template's steps, the products for the active one, and the way to a routine. */
export function TemplateBuilder(props: TemplateBuilderProps) {
  const { template } = props;
  const t = useTranslate();
  const navigation = useNavigation();
  const { steps: planned, skinType, targetConcerns } = usePlannedSteps(props);
  const [leftOut, setLeftOut] = useState<readonly string[]>([]);
  const steps = planned.map((step) => (leftOut.includes(step.name) ? { ...step, optional: true } : step));
  const { data: explanations } = useGetRoutineTemplatesDescriptions();
  const { products, setProducts, clearOnProductSelect } = useRoutineTemplateStore();
  // A reload empties the store, so the picked products are also kept as a draft.
  const [kept, keep] = useEntered<typeof products>(`template-${template.id}`, []);
  const restore = useEffectEvent(() => kept.length > 0 && setProducts(kept));
  useEffect(() => void restore(), []);
  useEffect(() => keep(products), [keep, products]);
  const [activeIndex, setActiveIndex] = useState(0);
  const naming = useDisclose();
  const routine = useAddNewRoutineBulk();

  const page = useRef<ScrollView>(null);
  function openStep(index: number) {
    setActiveIndex(index);
    page.current?.scrollTo({ y: 0, animated: false });
  }

  const step = steps[activeIndex];
  const required = steps.filter(({ optional }) => optional === false).length || 1;
  const isComplete = products.length >= required;

  function addProduct(product: TemplateProduct) {
    setProducts(withPick(products, product));
    setTimeout(() => page.current?.scrollToEnd(), untilDialogIsGone);
  }
  function manageProducts(product: TemplateProduct) {
    const others = products.filter((one) => !isSameProduct(one, product));
    if (others.length < products.length) return setProducts(others);
    setProducts(withPick(products, product));
    if (!product.customGroup && activeIndex < steps.length - 1) openStep(activeIndex + 1);
  }
  const leaveOut = ({ name }: PlannedStep) => {
    setLeftOut([...leftOut, name]);
    if (activeIndex < steps.length - 1) openStep(activeIndex + 1);
  };
  const onSlotPress = (stepName: string) => {
    const index = steps.findIndex(({ name }) => name === stepName);
    if (index >= 0) openStep(index);
  };
  const onProductPress = (item: Candidate) =>
    navigation.navigate('ExploreStack', {
      screen: 'ProductDetails',
      params: { mode: isScanned(item) ? 'scan' : 'db', item },
    });
  const navToFilterSearch = (search: SuggestionSearch) =>
    navigation.navigate('HomeStack', {
      screen: 'SearchbarCollection',
      params: {
        ...search,
        title: step && t(`routineTemplate.labels.${step.title}`, { defaultValue: step.title }),
        step: step?.name,
        schedule: step?.plannedSchedule,
        fromTemplates: true,
        user_filters: targetConcerns,
      },
    });
  const evaluate = () => {
    if (!isComplete) return showAlert(t('routineTemplate.evaluateAlert'));
    navigation.navigate('ProductListsStack', {
      screen: 'ProductListEvaluation',
      params: { products, from_routine: true },
    });
  };
  const save = (routineName: string) => {
    naming.onClose();
    // Below the loader, the page can still be reached by keyboard: the routine must not be saved twice.
    if (routine.isPending || routine.isSuccess) return;
    routine.mutate(
      {
        routineData: { routineName, creation_date: localDate() },
        products: inStepOrder(products, steps),
      },
      {
        onSuccess({ routine_id }) {
          clearOnProductSelect();
          openAboveHome('RoutinesStack', { screen: 'RoutineBuilderStack', params: { routine_id } });
        },
      },
    );
  };

  const isLow = useWindowDimensions().height < leastHeightOfHeader;
  const slots = (
    <RoutineSlotsRow steps={steps} products={products} activeIndex={activeIndex} onSlotPress={onSlotPress} />
  );
  return (
    <>
      <Page
        ref={page}
        header={!isLow && slots}
        footer={
          <ActionBar>
            <Button
              flex
              size="large"
              icon="heart"
              label={t('routines.save')}
              disabled={!isComplete}
              onPress={naming.onOpen}
              style={tight}
            />
            <Button
              flex
              size="large"
              icon="sparkle"
              label={t('routineTemplate.evaluate')}
              outline={isComplete || '$outlineNeutral'}
              color={isComplete ? undefined : '$textNeutral'}
              onPress={evaluate}
              style={tight}
            />
          </ActionBar>
        }
      >
        {isLow && slots}
        {step && (
          <TemplateRow
            step={step}
            explanation={explanations?.[step.title]}
            skinType={skinType}
            picked={products}
            manageProducts={manageProducts}
            addProduct={addProduct}
            onProductPress={onProductPress}
            navToFilterSearch={navToFilterSearch}
            onLeaveOut={() => leaveOut(step)}
          />
        )}
      </Page>
      <InputModal
        isOpen={naming.isOpen}
        onClose={naming.onClose}
        onSave={save}
        form={`template-${template.id}`}
        header={t('routines.routineName')}
      />
      {routine.isPending && <LoadingVelora />}
    </>
  );
}
