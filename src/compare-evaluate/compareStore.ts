import { createStore, type StoreApi } from 'zustand';

import { t } from '@/language/t';
import { userDetails } from '@/account/userDetails';
import { showAlert } from '@/design-system/overlays/showAlert';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { analyzeIngredients } from '@/product-scanning/analyzeIngredients';
import { forSameAccount } from '@/server-access/accountScope';
import { type ComparedList, saveCompareLog } from '@/server-access/endpoints/comparisons';
import { showFailure } from '@/server-access/toasts/showFailure';
import { showInfo } from '@/server-access/toasts/toasts';
import type { PhotographedProduct } from '@/product-picker/AddProduct';

import { type ComparedRecord, isSameItem, isScanRecord } from './comparedItem';
import { keepComparedItems, refreshComparedLists, renameComparedList } from './comparedLists';
import { createComparisonOnce } from './createComparisonOnce';

/** The saved list that a comparison shows. */
export type SavedComparison = Pick<ComparedList, 'id' | 'listName' | 'slug' | 'owner' | 'dynamicLink'>;

export interface CompareState {
  items: readonly ComparedRecord[];
  /** Null for a comparison that nobody has saved, or that a visitor has changed. */
  list: SavedComparison | null;
  /** Whether the comparison was opened by a shared link. */
  isByLink: boolean;
  /** Whether a new name is being saved. */
  isSaving: boolean;
  chooseItem(record: ComparedRecord): void;
  removeProduct(item: ComparedRecord): void;
  scanProduct(photographed: PhotographedProduct): Promise<void>;
  /** Saves the comparison under a name of the user's own, or renames it. False when that failed. */
  saveListName(name: string): Promise<boolean>;
  /** Logs on the server what was compared, when the screen is left. */
  leave(): Promise<void>;
}

export type CompareStore = StoreApi<CompareState>;

/** Only the owner's changes reach the list; everybody else's make a comparison of their own. */
export const isOwn = (list: SavedComparison | null): boolean =>
  Boolean(list?.owner) && list?.owner === userDetails.getState().uid;

export const idsOf = (items: readonly ComparedRecord[]) => ({
  products: items.flatMap((item) => (isScanRecord(item) ? [] : item.id)),
  product_scans: items.flatMap((item) => (isScanRecord(item) ? item.id : [])),
});

interface Compared {
  products?: readonly ComparedRecord[];
  product_scans?: readonly ComparedRecord[];
}

/** The records to compare of a saved list or a route, products before scans. */
export const recordsOf = ({ products = [], product_scans = [] }: Compared): ComparedRecord[] => [
  ...products,
  ...product_scans.map((scan) => ({ ...scan, isScan: true })),
];

type Start = Partial<Pick<CompareState, 'items' | 'list' | 'isByLink'>>;

/** The state of one comparison screen, until it closes. */
export function createCompareStore({ items = [], list = null, isByLink = false }: Start): CompareStore {
  /** The compared products as the server has them, to send only changes. */
  let kept = items;
  let isOpen = true;
  /** The latest saving of a name. Others wait for it, because it may create the list that they change. */
  let naming: Promise<unknown> = Promise.resolve();
  return createStore<CompareState>()((set, get) => {
    /** Saves changes at once: when the screen is left by a reload or the end of the app, it is too late. */
    function keepOwn() {
      const { items: compared, list: saved } = get();
      if (!saved || !isOwn(saved) || compared === kept) return;
      kept = compared;
      const shown = {
        products: compared.filter((item) => !isScanRecord(item)),
        product_scans: compared.filter(isScanRecord),
      } as Pick<ComparedList, 'products' | 'product_scans'>;
      void keepComparedItems({ list: { id: saved.id, slug: saved.slug }, ids: idsOf(compared), shown });
    }

    function change(next: readonly ComparedRecord[]) {
      set(({ list: saved }) => ({ items: next, list: isOwn(saved) ? saved : null }));
      keepOwn();
    }

    async function rename(saved: SavedComparison, listName: string): Promise<void> {
      set({ list: { ...saved, listName } });
      try {
        await forSameAccount(renameComparedList(saved, listName));
      } catch (error) {
        set({ list: saved });
        throw error;
      }
    }

    async function create(listName: string): Promise<void> {
      const { uid, user_strapi_id, skinType, isoCountryCode, language } = userDetails.getState();
      const { items: saved } = get();
      const made = await forSameAccount(
        createComparisonOnce({
          skinType,
          listName,
          owner: uid,
          language: language ?? undefined,
          user_str: String(user_strapi_id),
          country: isoCountryCode,
          ...idsOf(saved),
        }),
      );
      kept = saved;
      set({ list: { ...made, listName, owner: uid } });
      refreshComparedLists();
      // Saves the products, too, because some may have been added or removed while the list was being created.
      keepOwn();
    }

    async function save(name: string): Promise<boolean> {
      const { list: saved } = get();
      const own = isOwn(saved) ? saved : null;
      // An unchanged name needs no saving, except that of somebody else's comparison, which is saved as a copy.
      if (!name || name === own?.listName) return false;
      set({ isSaving: true });
      try {
        await (own ? rename(own, name) : create(name));
        return true;
      } catch (error) {
        showFailure(error);
        return false;
      } finally {
        set({ isSaving: false });
      }
    }

    return {
      items,
      list,
      isByLink,
      isSaving: false,

      chooseItem(record) {
        const { items: before } = get();
        if (before.some((item) => isSameItem(item, record))) {
          return showAlert(t('compareScreen.alreadyComparing'));
        }
        const next = [...before, record];
        change(next);
        const groups = new Set(
          next.map(({ super_group, output }) => super_group ?? output?.product_DB?.super_group),
        );
        if (groups.size > 1) showAlert(t('compareScreen.mixedCat'));
      },

      removeProduct: (gone) => change(get().items.filter((item) => !isSameItem(item, gone))),

      async scanProduct({ name, photo, ingredients, category }) {
        showInfo(`⏳ ${t('analyzingScan')}`);
        const { user_strapi_id } = userDetails.getState();
        const scan = await forSameAccount(analyzeIngredients(ingredients, category, user_strapi_id));
        // The analysis takes a while: the comparison may have been closed since.
        if (scan && isOpen) get().chooseItem({ ...scan, name: scan.name || name, front_photo: photo });
      },

      saveListName(name) {
        const saved = naming.then(() => save(name));
        naming = saved;
        return saved;
      },

      async leave() {
        isOpen = false;
        await naming;
        const { items: compared, list: saved } = get();
        if (compared.length === 0 && !saved) return;
        const log = saved
          ? saveCompareLog({ fromDynamicLink: isByLink, isOwner: isOwn(saved), listName: saved.id })
          : saveCompareLog({ fromDynamicLink: false, ...idsOf(compared) });
        inBackground(log, 'The comparison was not logged');
      },
    };
  });
}
