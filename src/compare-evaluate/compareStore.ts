import { createStore, type StoreApi } from 'zustand';

import { t } from '@/app-shell/language/t';
import { userDetails } from '@/app-shell/user/userDetails';
import { showAlert } from '@/design-system/kit/showAlert';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { analyzeIngredients } from '@/product-scanning/analyzeIngredients';
import { forSameAccount } from '@/server-access/accountScope';
import {
  type ComparedList,
  saveCompareLog,
  saveCompareProductList,
  updateCompareProductList,
} from '@/server-access/endpoints/comparisons';
import { serverReason } from '@/server-access/httpClient';
import { showActionError, showInfo } from '@/server-access/toasts/toasts';

import { type ComparedRecord, isSameItem, isScanRecord } from './comparedItem';
import { refreshComparedLists } from './comparedLists';
import { listSlug } from './listSlug';
import type { PhotographedProduct } from './parts/FromScan';

/** The saved list that a comparison shows. */
export type SavedComparison = Pick<ComparedList, 'id' | 'listName' | 'owner' | 'dynamicLink'>;

export interface CompareState {
  items: readonly ComparedRecord[];
  /** Null for a comparison that nobody has saved, or that a visitor has changed. */
  list: SavedComparison | null;
  /** Somebody shared it. */
  isByLink: boolean;
  /** The search for another product is open. */
  isAdding: boolean;
  setAdding(isAdding: boolean): void;
  chooseItem(record: ComparedRecord): void;
  removeProduct(item: ComparedRecord): void;
  scanProduct(photographed: PhotographedProduct): Promise<void>;
  /** Saves the comparison under a name of the user's own, or renames it. False when that failed. */
  saveListName(name: string): Promise<boolean>;
  /** Keeps what the owner has changed, and tells the server what was compared. */
  leave(): void;
}

export type CompareStore = StoreApi<CompareState>;

/** Only the owner's changes reach the list; everybody else's make a comparison of their own. */
export const isOwn = (list: SavedComparison | null): boolean =>
  Boolean(list?.owner) && list?.owner === userDetails.getState().uid;

const idsOf = (items: readonly ComparedRecord[]) => ({
  products: items.flatMap((item) => (isScanRecord(item) ? [] : item.id)),
  product_scans: items.flatMap((item) => (isScanRecord(item) ? item.id : [])),
});

interface Compared {
  products?: readonly ComparedRecord[];
  product_scans?: readonly ComparedRecord[];
}

/** What a saved list or a route brings, products first. */
export const recordsOf = ({ products = [], product_scans = [] }: Compared): ComparedRecord[] => [
  ...products,
  ...product_scans.map((scan) => ({ ...scan, isScan: true })),
];

type Start = Partial<Pick<CompareState, 'items' | 'list' | 'isByLink'>>;

/** One opening of the comparison. */
export function createCompareStore({ items = [], list = null, isByLink = false }: Start): CompareStore {
  /** The products that the server has of the list. */
  let kept = items;
  return createStore<CompareState>()((set, get) => {
    const change = (next: readonly ComparedRecord[]) =>
      set(({ list: saved }) => ({ items: next, list: isOwn(saved) ? saved : null }));

    async function rename(saved: SavedComparison, listName: string): Promise<void> {
      set({ list: { ...saved, listName } });
      try {
        await forSameAccount(updateCompareProductList(saved.id, { listName }));
      } catch (error) {
        set({ list: saved });
        throw error;
      }
    }

    async function create(listName: string): Promise<void> {
      const { uid, user_strapi_id, skinType, isoCountryCode, language } = userDetails.getState();
      const { items: saved } = get();
      const { data } = await forSameAccount(
        saveCompareProductList({
          skinType,
          listName,
          slug: listSlug(listName),
          owner: uid,
          language: language ?? undefined,
          user_str: String(user_strapi_id),
          country: isoCountryCode,
          ...idsOf(saved),
        }),
      );
      kept = saved;
      set({ list: { ...data.data, listName, owner: uid } });
    }

    return {
      items,
      list,
      isByLink,
      isAdding: items.length === 0,
      setAdding: (isAdding) => set({ isAdding }),

      chooseItem(record) {
        set({ isAdding: false });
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
        set({ isAdding: false });
        showInfo(`⏳ ${t('analyzingScan')}`);
        const { user_strapi_id } = userDetails.getState();
        const scan = await forSameAccount(analyzeIngredients(ingredients, category, user_strapi_id));
        if (scan) get().chooseItem({ ...scan, name: scan.name || name, front_photo: photo });
      },

      async saveListName(name) {
        const { list: saved } = get();
        if (!name || name === saved?.listName) return false;
        try {
          await (saved && isOwn(saved) ? rename(saved, name) : create(name));
          refreshComparedLists();
          return true;
        } catch (error) {
          showActionError(serverReason(error));
          return false;
        }
      },

      leave() {
        const { items: compared, list: saved } = get();
        if (compared.length === 0 && !saved) return;
        const ids = idsOf(compared);
        if (saved && isOwn(saved) && compared !== kept) {
          updateCompareProductList(saved.id, ids).then(refreshComparedLists, (error: unknown) =>
            showActionError(serverReason(error)),
          );
        }
        const log = saved
          ? saveCompareLog({ fromDynamicLink: isByLink, isOwner: isOwn(saved), listName: saved.id })
          : saveCompareLog({ fromDynamicLink: false, ...ids });
        inBackground(log, 'The comparison was not logged');
      },
    };
  });
}
