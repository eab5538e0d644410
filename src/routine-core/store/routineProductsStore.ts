import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

import { t } from '@/language/t';
import { userDetails } from '@/account/userDetails';
import { showAlert } from '@/design-system/overlays/showAlert';
import { localDate } from '@/platform/clock/dayClock';
import { transformProductsToIngredientsSteps } from '@/product-knowledge/ingredients/ingredientSteps';
import { extractDataFromProducts, type ProductSetSummary } from '@/product-knowledge/match/productSetSummary';
import {
  getRoutineEvaluationScore,
  type EvaluationRow,
} from '@/product-knowledge/routine-steps/routineEvaluation';
import { onLogout, sameAccount } from '@/server-access/accountScope';
import { evaluateRoutineIngredients, type UserRoutine } from '@/server-access/endpoints/routines';
import { queryClient } from '@/server-access/queryClient';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

import { scheduleOfPast, setDailyScheduleByDate } from '../schedule/dailySchedule';
import { createDayCounters, type DayCounters } from '../logs/dayCounters';
import { readRoutine, readRoutineDetails, type RoutineContent, type RoutineDetails } from './readRoutine';
import {
  notStored,
  withChangedProduct,
  withoutProduct,
  withProduct,
  type ProductChanges,
} from './routineChanges';
import { routineItems } from '../routineItems';
import type { DayLists, RoutineProduct } from './routineProduct';

type Moment = Date | string;

/** What `addProduct` is given: the product with its own id, and how it is used. */
export type NewRoutineProduct = Omit<
  RoutineProduct,
  'routine_product_id' | 'product_id' | 'is_scan' | 'orderNumber'
>;

/** The routine on the screen, normally the one that the user follows. */
interface ShownRoutine extends RoutineContent {
  /** What is due today, kept so that drawing it doesn't plan the day again. */
  products_for_today: DayLists;
  routine_id: number | null;
  /** Whether the routine comes from the Kelvra program, whose products can be taken over. */
  is_kelvra: boolean;
  routineDetails: RoutineDetails;
  routine_evaluation: ReturnType<typeof getRoutineEvaluationScore> | null;
  routine_evaluation_exists: boolean;
  other_evaluation?: ProductSetSummary;
}

interface RoutineActions {
  /** Plans today's lists anew when the date has changed. */
  refreshProductsForDate(date: string): void;
  updateRoutineDetails(details: Partial<RoutineDetails>): void;
  is_in_routine(productId: number, isScan?: boolean): boolean;
  setRoutine(routine: UserRoutine | null | undefined, date?: Moment): void;
  /** Has today's lists show what the day's log says by now. */
  syncProductUseLog(): void;
  /** Marks a product of today as used, or takes the mark back. */
  setProductAsUsed(id: number, list: keyof DayLists, date?: Moment): void;
  getProductsForDate(date?: Moment): DayLists;
  /** False when the routine has the product already, which the user is told. */
  addProduct(product: NewRoutineProduct, isScan?: boolean): boolean;
  editProductOrder(order: number[]): void;
  updateRoutineProduct(id: number, changes: ProductChanges): void;
  removeProduct(id: number): void;
  evaluate_routine(): Promise<void>;
  getRoutineProductIdByProductId(productId: number | string, isScan?: boolean): number | undefined;
}

export interface RoutineProductsState extends ShownRoutine, DayCounters, RoutineActions {
  /** The date for which today's lists were planned last. */
  _lastCheckedDate: string | null;
}

const nothingDue: DayLists = { amList: [], pmList: [] };

const emptyRoutine: ShownRoutine = {
  products: [],
  products_for_today: nothingDue,
  product_order: [],
  routine_id: null,
  is_kelvra: false,
  routineDetails: { routineName: null, routine_goal: null, emoji: null, unscheduled: false },
  routine_evaluation: null,
  routine_evaluation_exists: false,
  other_evaluation: undefined,
};

export const useRoutineProductsStore = create<RoutineProductsState>()((set, get) => ({
  ...emptyRoutine,
  ...createDayCounters(set, get),
  _lastCheckedDate: null,

  refreshProductsForDate(date) {
    const { products, product_order, _lastCheckedDate } = get();
    if (date === _lastCheckedDate) return;
    console.log('The routine goes on from', _lastCheckedDate, 'to', date);
    set({
      products_for_today: setDailyScheduleByDate(products, product_order, date),
      _lastCheckedDate: date,
    });
  },

  updateRoutineDetails: (details) =>
    set(({ routineDetails }) => ({ routineDetails: { ...routineDetails, ...details } })),

  is_in_routine: (productId, isScan = false) => routineItems(get().products, isScan).has(productId),

  setRoutine(routine, date) {
    if (!routine) return;
    const content = readRoutine(routine, {
      specialIngredients: queryClient.getQueryData(specialIngredientsQuery().queryKey),
      nameOfMissing: t('builder.missingProduct'),
    });
    const isAnother = routine.id !== get().routineDetails.id;
    const unscheduled = content.products.some(({ schedule }) => !schedule.freq);
    set({
      ...content,
      products_for_today: setDailyScheduleByDate(content.products, content.product_order, date),
      routine_id: routine.id,
      is_kelvra: Boolean(routine.routine_order?.length),
      routineDetails: { ...readRoutineDetails(routine), ...(unscheduled && { unscheduled }) },
      ...(isAnother && {
        routine_evaluation: null,
        routine_evaluation_exists: false,
        other_evaluation: undefined,
      }),
    });
  },

  syncProductUseLog: () =>
    set(({ products, product_order }) => ({
      products_for_today: setDailyScheduleByDate(products, product_order),
    })),

  setProductAsUsed(id, list, date) {
    const { products, products_for_today: lists } = get();
    const entry = lists[list].find((one) => one.id === id);
    // Right after midnight the screen still shows yesterday's lists, in which nothing is marked for today.
    if (entry?.log_date !== localDate(date)) return;
    const used = !entry.used;
    set({
      products_for_today: {
        ...lists,
        [list]: lists[list].map((one) => (one === entry ? { ...entry, used } : one)),
      },
      products: products.map((product) => (product.id === id ? { ...product, used } : product)),
    });
  },

  getProductsForDate(date) {
    const { products, product_order, products_for_today } = get();
    const day = localDate(date);
    if (day === localDate()) return products_for_today;
    const plan = day < localDate() ? scheduleOfPast : setDailyScheduleByDate;
    return plan(products, product_order, day);
  },

  addProduct(product, is_scan = false) {
    const { products, product_order } = get();
    const added: RoutineProduct = {
      ...product,
      product_id: product.id,
      routine_product_id: notStored,
      id: notStored,
      is_scan,
      orderNumber: products.length + 1,
    };
    const changed = withProduct({ products, product_order }, added);
    if (changed.products === products) {
      showAlert(t('routines.alreadyAdded'));
      return false;
    }
    set(changed);
    return true;
  },

  editProductOrder: (product_order) =>
    set(({ products }) => ({
      product_order,
      products_for_today: setDailyScheduleByDate(products, product_order),
    })),

  updateRoutineProduct: (id, changes) => set((routine) => withChangedProduct(routine, id, changes)),

  removeProduct: (id) => set((routine) => withoutProduct(routine, id)),

  async evaluate_routine() {
    const { products, routine_evaluation_exists, routineDetails } = get();
    if (routine_evaluation_exists) return;
    const stillHere = sameAccount();
    const pairs = transformProductsToIngredientsSteps(products);
    const rows = (await evaluateRoutineIngredients(pairs)).data;
    if (!Array.isArray(rows) || !stillHere() || get().routineDetails.id !== routineDetails.id) return;
    const { skinType, skinConcerns } = userDetails.getState();
    set({
      routine_evaluation: getRoutineEvaluationScore(pairs, rows as EvaluationRow[]),
      other_evaluation: extractDataFromProducts(products, { skinType, skinConcerns }),
      routine_evaluation_exists: true,
    });
  },

  getRoutineProductIdByProductId: (productId, isScan = false) =>
    routineItems(get().products, isScan).get(Number(productId))?.routine_product_id,
}));

onLogout(() => useRoutineProductsStore.setState(useRoutineProductsStore.getInitialState(), true));

/** The ids of the products, or of the scans, in the routine; components re-render only when these change. */
export const useGetRoutineProductsIds = (isScan: boolean): number[] =>
  useRoutineProductsStore(useShallow(({ products }) => [...routineItems(products, isScan).keys()]));
