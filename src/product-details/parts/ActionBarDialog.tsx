import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { ActionRow } from '@/design-system/dialogs/ActionRow';
import { SimpleModal } from '@/design-system/dialogs/SimpleModal';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { View } from '@/design-system/kit/View';
import { SaveProductElement } from '@/product-cards/SaveProductElement';
import { pickFields } from '@/product-knowledge/pickFields';
import { useAddToRoutine } from '@/routine-core/useAddToRoutine';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';
import { simpleClick } from '@/server-access/reporting/clicks';

import { correctableFields } from '../mistakeReport';
import { useGetProductChat } from '../selectors';
import { ReportMistake } from './mistakes/ReportMistake';

interface ActionBarDialogProps {
  isOpen: boolean;
  onClose: () => void;
  isScan: boolean;
  isRoutineProduct: boolean;
  /** Opens the editor of a scan; missing if the scan can't be edited. */
  scan_edit?: () => void;
}

/** Everything that can be done with the product on the screen. */
export function ActionBarDialog({ isOpen, onClose, ...actions }: ActionBarDialogProps) {
  const t = useTranslate();
  return (
    <SimpleModal
      isOpen={isOpen}
      onClose={onClose}
      header={t('modals.quickActions')}
      bg="$backgroundGeneralLight"
    >
      <Actions {...actions} onClose={onClose} />
    </SimpleModal>
  );
}

function Actions({ onClose, isScan, isRoutineProduct, scan_edit }: Omit<ActionBarDialogProps, 'isOpen'>) {
  const t = useTranslate();
  const navigation = useNavigation();
  const addToRoutine = useAddToRoutine();
  const product = useGetProductChat() as SavedItem;
  const report = useDisclose();
  const products = [{ ...product, is_scan: isScan }];

  const closeAnd = (act: () => void) => () => {
    onClose();
    act();
  };
  const add = () => {
    simpleClick('addToRoutine_fromProduct');
    void addToRoutine({ ...product, is_scan: isScan });
  };
  const goToCompare = () => {
    simpleClick('quickAction_fromProduct');
    simpleClick('compare_fromProduct');
    navigation.navigate('ExploreStack', { screen: 'Compare', params: { products } });
  };
  const navToCompatibility = () => {
    simpleClick('quickAction_fromProduct');
    simpleClick('compatibility_fromProduct');
    const params = { products, compareWithList: 'shelf' };
    navigation.navigate('ProductListsStack', { screen: 'CompatibilityMatch', params });
  };
  const navToReview = () => {
    simpleClick('review_fromProduct');
    navigation.navigate('ProductListsStack', { screen: 'ReviewProduct', params: { item: product } });
  };

  return (
    <View gap="md" marginH="md">
      <ActionRow
        icon="product"
        label={t(isRoutineProduct ? 'modals.inRoutine' : 'modals.addToRoutine')}
        isQuiet={isRoutineProduct}
        disabled={isRoutineProduct}
        onPress={closeAnd(add)}
      />
      <SaveProductElement asRow product_id={product.id} product={product} isScan={isScan} />
      <ActionRow icon="compare" label={t('modals.compare')} onPress={closeAnd(goToCompare)} />
      <ActionRow icon="bolt" label={t('modals.compatibility')} onPress={closeAnd(navToCompatibility)} />
      {scan_edit && <ActionRow icon="edit_text" label={t('modals.edit')} onPress={closeAnd(scan_edit)} />}
      {!isScan && (
        <>
          <ActionRow icon="review" label={t('modals.review')} onPress={closeAnd(navToReview)} />
          <ActionRow icon="alert_info" label={t('modals.mistake')} onPress={report.onOpen} />
          <ReportMistake
            isOpen={report.isOpen}
            onClose={report.onClose}
            product_id={product.id}
            detailsToCorrect={pickFields(product, correctableFields)}
          />
        </>
      )}
    </View>
  );
}
