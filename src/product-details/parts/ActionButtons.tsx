import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { useSavedProduct } from '@/saved-products/queries';

import type { OpenedProduct } from '../openedProduct';
import { useStore } from '../resultsContext';
import { ActionBarDialog } from './ActionBarDialog';
import { PostScanModal } from './scans/PostScanModal';

interface ActionButtonsProps {
  source: OpenedProduct['source'];
  /** Whether a scan can be named, saved and deleted here. */
  can_edit?: boolean;
}

/** The button that opens the actions for a product, such as saving it or adding it to a routine. */
export function ActionButtons({ source, can_edit = true }: ActionButtonsProps) {
  const t = useTranslate();
  const { id, name, scan_saved } = useStore((state) => state.product);
  const isScan = source === 'scan';
  const isSaved = useSavedProduct(id, isScan) !== undefined;
  const isInRoutine = useRoutineProductsStore((routine) => !!id && routine.is_in_routine(id, isScan));
  const actions = useDisclose();
  const scan = useDisclose();
  const isOwnScan = isScan && can_edit;
  // A scan must be saved first: lists and routines would otherwise show it without its name.
  const mustBeSaved = isOwnScan && !(name && scan_saved);
  return (
    <>
      <ActionBar>
        <Button
          flex
          icon={{ group: isSaved || isInRoutine ? 'icons.filled' : 'icons', name: 'heart' }}
          iconRight
          label={t(isOwnScan && !isSaved ? 'save' : 'modals.quickActions')}
          aria-haspopup="dialog"
          onPress={mustBeSaved ? scan.onOpen : actions.onOpen}
        />
      </ActionBar>
      <ActionBarDialog
        isOpen={actions.isOpen}
        onClose={actions.onClose}
        isScan={isScan}
        isRoutineProduct={isInRoutine}
        scan_edit={isOwnScan ? scan.onOpen : undefined}
      />
      {isScan && <PostScanModal isOpen={scan.isOpen} onClose={scan.onClose} />}
    </>
  );
}
