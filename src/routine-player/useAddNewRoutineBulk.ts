import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

import { t } from '@/language/t';
import { userDetails } from '@/account/userDetails';
import { calendarDataQuery } from '@/daily-stats/calendarData';
import { localDate } from '@/platform/clock/dayClock';
import { readStoredObject } from '@/platform/storage/storedValues';
import { storage } from '@/platform/storage/storage';
import { isScanned } from '@/product-knowledge/isScanned';
import { createRoutineOnce, findUnanswered } from '@/routine-core/createRoutineOnce';
import { userRoutinesKey } from '@/routine-core/store/routineCache';
import { followRoutine } from '@/routine-core/routineWrites';
import { forSameAccount } from '@/server-access/accountScope';
import {
  bulkAddRoutineProducts,
  deleteRoutineProduct,
  getUserRoutineById,
  updateRoutine,
  type UserRoutine,
} from '@/server-access/endpoints/routines';
import { statusOf } from '@/server-access/httpClient';
import { queryClient } from '@/server-access/queryClient';
import { showFailure } from '@/server-access/toasts/showFailure';
import { showActionError, showSuccess } from '@/server-access/toasts/toasts';

import type { TemplateProduct } from './routineTemplateStore';

interface NewRoutine {
  routineData: { routineName: string; creation_date: string };
  products: readonly TemplateProduct[];
}

const noRoutine = 'no routine';

const storedAs = (product: TemplateProduct, routine_id: number, user_id: number | null) => ({
  routine_id,
  product_id: isScanned(product) ? null : product.id,
  product_scan_id: isScanned(product) ? product.id : null,
  is_scan: isScanned(product),
  user_id,
  schedule: { ...product.schedule, first_day: localDate() },
  tracking_props: product.tracking_props,
});

const storageKey = 'unfinishedRoutine';

/** A routine that was created without its products so far; kept on the device in case the app ends. */
interface Unfinished {
  routineName: string;
  /** The routine's id; missing until the server has answered. */
  id?: number;
}

const keepUnfinished = (routine: Unfinished) => storage.set(storageKey, JSON.stringify(routine));

/**
 * Reuses the routine that an earlier try has left unfinished. One that was begun on this screen, `ownId`, is emptied
 * first, as some of its products may have arrived. Any other is only taken if the user hasn't changed it since.
 */
async function takeUnfinished(routineData: NewRoutine['routineData'], ownId: number | undefined) {
  const left = readStoredObject<Unfinished>(storageKey);
  const id = ownId ?? left?.id ?? (left && (await findUnanswered(left.routineName))?.id);
  if (id === undefined) return undefined;
  try {
    const { routineName, routine_products = [] } = (await getUserRoutineById(id)).data.data;
    const isAsLeft = routineName === left?.routineName && routine_products.length === 0;
    if (ownId === undefined && !isAsLeft) return undefined;
    await Promise.all(routine_products.map((product) => deleteRoutineProduct(product.id)));
    await updateRoutine(id, routineData);
    return id;
  } catch (error) {
    if (statusOf(error) === 404) return undefined;
    throw error;
  }
}

/** Creates a routine with all its products. Another try after a failure goes on with the same routine. */
export function useAddNewRoutineBulk() {
  const begun = useRef<number>(undefined);

  async function send({ routineData, products }: NewRoutine) {
    const user_id = userDetails.getState().user_strapi_id;
    const { routineName } = routineData;
    begun.current = await takeUnfinished(routineData, begun.current);
    if (begun.current === undefined) {
      keepUnfinished({ routineName });
      const routine = await createRoutineOnce({ user_id: user_id ?? undefined, ...routineData });
      if (!routine?.id) throw new Error(noRoutine);
      begun.current = routine.id;
    }
    const routine_id = begun.current;
    keepUnfinished({ routineName, id: routine_id });
    const productsAdded = products.map((product) => storedAs(product, routine_id, user_id));
    if (productsAdded.length > 0) await bulkAddRoutineProducts(productsAdded);
    storage.remove(storageKey);
    return { routine_id, productsAdded };
  }

  return useMutation({
    mutationFn: (routine: NewRoutine) => forSameAccount(send(routine)),
    onSuccess({ routine_id, productsAdded }) {
      const { uid, current_routine_id } = userDetails.getState();
      const routines = queryClient.getQueryData<UserRoutine[]>(userRoutinesKey);
      if (!current_routine_id || routines?.length === 0) void followRoutine(routine_id);
      void queryClient.invalidateQueries({ queryKey: userRoutinesKey });
      void queryClient.invalidateQueries({ queryKey: calendarDataQuery(uid).queryKey });
      showSuccess(t('routines.createdWith', { count: productsAdded.length }));
    },
    onError(error) {
      if (error.message === noRoutine) showActionError(t('controls.messages.routineNotCreated'));
      else showFailure(error);
    },
  });
}
