import type { TextKey } from '@/language/textKey';
import type { MainStackParams } from '@/routing/routes';
import type { IconName } from '@/design-system/kit/useIconPath';

interface ListDoor {
  icon: IconName;
  text: TextKey;
  clickTag: string;
  /** The list's screen; a planned list has none yet, and a press on it says so. */
  opens?: MainStackParams['ProductListsStack'];
}

export const quickAccess: ListDoor[] = [
  {
    icon: 'shelf',
    text: 'sTxt',
    clickTag: 'shelfClick',
    opens: { screen: 'List', params: { listName: 'shelf' } },
  },
  {
    icon: 'bookmark',
    text: 'bTxt',
    clickTag: 'bookmarkedClick',
    opens: { screen: 'List', params: { listName: 'bookmarked' } },
  },
];

export const otherLists: ListDoor[] = [
  { icon: 'scanner', text: 'scans', clickTag: 'navigateToScans', opens: { screen: 'Scans' } },
  {
    icon: 'review',
    text: 'rTxt',
    clickTag: 'reviewedClick',
    opens: { screen: 'List', params: { listName: 'reviewed' } },
  },
  { icon: 'compare', text: 'cTxt', clickTag: 'navigateToListCompared', opens: { screen: 'Compared' } },
  {
    icon: 'upload',
    text: 'submitted',
    clickTag: 'navigateToSubmitted',
    opens: { screen: 'SubmittedProducts' },
  },
  {
    icon: 'stack',
    text: 'navbar.searchProductList',
    clickTag: 'allSavedProducts',
    opens: { screen: 'SearchProductList' },
  },
  {
    icon: 'time',
    text: 'productSearch.searchHistory',
    clickTag: 'searchHistory',
    opens: { screen: 'ProductSearchHistory' },
  },
];

/** Lists that are only shown to users who had the app before version 4. */
export const olderLists: ListDoor[] = [
  {
    icon: 'time',
    text: 'storeMode.screenNameHistory',
    clickTag: 'storeModeHistory',
    opens: { screen: 'StoreModeSavedLogs' },
  },
  { icon: 'empty_circle', text: 'publicLists.heading', clickTag: 'alert' },
];
