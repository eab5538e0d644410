import { createStore, type StoreApi } from 'zustand';

import { t } from '@/language/t';
import { userDetails } from '@/account/userDetails';
import { showAlert } from '@/design-system/overlays/showAlert';
import { readEntry, removeEntry, writeEntry } from '@/platform/storage/windowEntries';
import { settings } from '@/platform/settings/settings';
import { analyzeScanPaste, type ProductScan } from '@/server-access/endpoints/scans';
import { callGoogleVisionAsync } from '@/server-access/outside-services/callGoogleVisionAsync';
import { crashLog } from '@/server-access/reporting/crashLog';
import { showFailure } from '@/server-access/toasts/showFailure';
import { formatDateInFigures, formatTime } from '@/language/dates';

import { analysedAs } from './analyzeIngredients';
import type { AnalyzerParams } from './routes';
import { words } from './words';

interface AnalyzerData {
  /** The ingredient list. A single blank stands for an empty field that is open for typing. */
  ingredients: string;
  category: string | null;
  consistency: string | null;
}

export interface AnalyzerState {
  data: AnalyzerData;
  /** The address of the shown photo. */
  photoUri: string | null;
  /** Whether the text of a photo is being recognised. */
  isReading: boolean;
  /** Whether no text was found on the photo. */
  isIllegible: boolean;
  scanMode: 'scan' | 'saveScan';
  results: ProductScan | null;
  /** From the press of "Analyze" until the result is taken over, or until it failed. */
  loading: boolean;
  setState(value: string | null, key: keyof AnalyzerData): void;
  resetAll(): void;
  /** Removes the photo, with everything that was read from it. */
  resetPhoto(): void;
  setExample(): void;
  showPhoto(photoUri: string, base64?: string): void;
  /** Recognises the text of the photo, unless that is done or under way. */
  readPhoto(): Promise<void>;
  /** Has the ingredient list analysed, once the text of its photo has been read. */
  analyzeIngredients(): Promise<void>;
}

export type AnalyzerStore = StoreApi<AnalyzerState>;

const noData: AnalyzerData = { ingredients: '', category: null, consistency: null };
const noPhoto = { photoUri: null, isReading: false, isIllegible: false };
const defaults = { data: noData, ...noPhoto, scanMode: 'scan', results: null, loading: false } as const;

const exampleList =
  'Aloe Barbadensis Leaf Juice, Aqua (Water), Gluconolactone, Panthenol, Butylene Glycol, Lactic Acid, Xanthan Gum, Sodium Benzoate, Sodium Hydroxide';

const log = (step: string) => crashLog(`Ingredient Analyzer ${step}`);

const draft = 'ingredientAnalyzer';

/** Keeps the entered list for a reload, while the screen is open. */
export function keepWhileOpen(store: AnalyzerStore): () => void {
  const stop = store.subscribe(({ data }) => writeEntry<AnalyzerData>(draft, data));
  return () => {
    stop();
    removeEntry(draft);
  };
}

/** The state of one analyzer screen. */
export function createAnalyzerStore({
  photoUri,
  base64,
  pasted = '',
  scanMode = 'scan',
}: AnalyzerParams = {}) {
  /** The photo whose text is needed. An answer for another photo is ignored, because it comes too late. */
  let unread = base64;
  let reading: Promise<void> = Promise.resolve();

  return createStore<AnalyzerState>()((set, get) => {
    async function read(photo: string) {
      log('Extracting From Photo');
      set({ isReading: true, isIllegible: false });
      const ingredients = (await callGoogleVisionAsync(photo)) ?? '';
      if (unread !== photo) return;
      // A photo without a recognised text is kept for another try.
      if (ingredients) unread = undefined;
      set(({ data }) => ({ data: { ...data, ingredients }, isReading: false, isIllegible: !ingredients }));
    }

    const fail = (message: string, reason: string) => {
      crashLog(`❌ Ingredient Analyzer analyzeIngredients: ${reason}`);
      set({ loading: false });
      showAlert(message);
    };

    async function analyze() {
      log('analyzeIngredients clicked');
      await get().readPhoto();
      // Stops if the user has removed the photo while its text was being read.
      if (!get().loading) return;
      const { data, scanMode: mode, photoUri: photo } = get();
      const failure = photo ? t('scanScreen.alerts.a1') : t(words.listFailed);
      if (!data.ingredients.trim()) return fail(failure, 'no ingredients');
      const { user_strapi_id } = userDetails.getState();
      if (!user_strapi_id) return fail(t('scanScreen.alerts.a3'), "user_strapi_id doesn't exist");
      try {
        const { data: scan } = await analyzeScanPaste({
          ingredients_text: data.ingredients,
          sub_group: analysedAs(data.category).sub_group,
          consistency: data.consistency ?? 'cream',
          user_str: String(user_strapi_id),
          vision: photo !== null,
          mode,
          ...(mode === 'saveScan' && nameOfSavedScan(data.category)),
        });
        if (scan === 'timeout') return fail(t('controls.messages.timeout'), 'timeout');
        if (!scan?.output) return fail(failure, "product doesn't exist");
        log('analyzeIngredients: product fetched');
        set({ results: scan, data: noData });
      } catch (error) {
        showFailure(error);
        fail(failure, 'error');
      }
    }

    return {
      ...defaults,
      data: {
        ...noData,
        ...(pasted || photoUri ? { ingredients: pasted } : readEntry<AnalyzerData>(draft)),
      },
      photoUri: photoUri ?? null,
      scanMode,
      setState: (value, key) => set(({ data }) => ({ data: { ...data, [key]: value } })),
      resetAll() {
        unread = undefined;
        set(defaults);
      },
      resetPhoto() {
        unread = undefined;
        set(({ data }) => ({
          ...noPhoto,
          data: { ...data, ingredients: '' },
          loading: false,
          results: null,
        }));
      },
      setExample() {
        unread = undefined;
        set(({ data }) => ({
          ...noPhoto,
          photoUri: settings.examplePhotos.ingredients,
          data: { ...data, ingredients: exampleList },
        }));
      },
      showPhoto(path, photo) {
        unread = photo;
        set({ photoUri: path, isReading: false });
        void get().readPhoto();
      },
      readPhoto() {
        if (unread && !get().isReading) reading = read(unread);
        return reading;
      },
      async analyzeIngredients() {
        if (get().loading) return;
        set({ loading: true });
        await analyze();
      },
    };
  });
}

/** The name of a scan that is saved at once: the time and date, until the user names it. */
const nameOfSavedScan = (category: string | null) => ({
  brand: `${formatTime(Date.now())}, ${formatDateInFigures(Date.now())}`,
  ...(category && { name: t(`categories.${category}`, { count: 1 }) }),
});
