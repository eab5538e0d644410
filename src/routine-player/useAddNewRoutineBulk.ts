import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

import { t } from '@/app-shell/language/t';
import { userDetails } from '@/app-shell/user/userDetails';
import { calendarDataQuery } from '@/daily-tracking/calendarData';
import { isScanned } from '@/product-knowledge/isScanned';
import { createRoutineOnce } from '@/routine-core/createRoutineOnce';
import { userRoutinesKey } from '@/routine-core/routineCache';
import { followRoutine } from '@/routine-core/routineWrites';
import { forSameAccount } from '@/server-access/accountScope';
import {
  bulkAddRoutineProducts,
  deleteRoutineProduct,
  getUserRoutineById,
  updateRoutine,
  type UserRoutine,
} from '@/server-access/endpoints/routines';
import { serverReason, statusOf } from '@/server-access/httpClient';
import { queryClient } from '@/server-access/queryClient';
import { showActionError, showSuccess } from '@/server-access/toasts/toasts';

import type { TemplateProduct } from './routineTemplateStore';

interface NewRoutine {
  routineData: { routineName: string; creation_date: string };
  products: readonly TemplateProduct[];
}

const noRoutine = 'Failed to create routine';

const storedAs = (product: TemplateProduct, routine_id: number, user_id: number | null) => ({
  routine_id,
  product_id: isScanned(product) ? null : product.id,
  product_scan_id: isScanned(product) ? product.id : null,
  is_scan: isScanned(product),
  user_id,
  schedule: product.schedule,
  tracking_props: product.tracking_props,
});

/** Empties the routine of an earlier try, some of whose products may have arrived. False when it is gone. */
async function startAnew(id: number, routineData: NewRoutine['routineData']): Promise<boolean> {
  try {
    const { data } = await getUserRoutineById(id);
    await Promise.all((data.data.routine_products ?? []).map((product) => deleteRoutineProduct(product.id)));
    await updateRoutine(id, routineData);
    return true;
  } catch (error) {
    if (statusOf(error) === 404) return false;
    throw error;
  }
}

/** Makes a routine with all its products. Tried again after a failure it goes on with the same routine. */
export function useAddNewRoutineBulk() {
  const begun = useRef<number>(undefined);

  async function send({ routineData, products }: NewRoutine) {
    const user_id = userDetails.getState().user_strapi_id;
    if (begun.current !== undefined && !(await startAnew(begun.current, routineData)))
      begun.current = undefined;
    if (begun.current === undefined) {
      const routine = await createRoutineOnce({ user_id: user_id ?? undefined, ...routineData });
      if (!routine?.id) throw new Error(noRoutine);
      begun.current = routine.id;
    }
    const routine_id = begun.current;
    const productsAdded = products.map((product) => storedAs(product, routine_id, user_id));
    if (productsAdded.length > 0) await bulkAddRoutineProducts(productsAdded);
    return { routine_id, productsAdded };
  }

  return useMutation({
    mutationFn: (routine: NewRoutine) => forSameAccount(send(routine)),
    onSuccess({ routine_id, productsAdded }) {
      const { uid, current_routine_id } = userDetails.getState();
      const routines = queryClient.getQueryData<UserRoutine[]>(userRoutinesKey);
      // A list that was never opened says nothing of the routine that the user follows.
      if (routines ? routines.length === 0 : !current_routine_id) void followRoutine(routine_id);
      void queryClient.invalidateQueries({ queryKey: userRoutinesKey });
      void queryClient.invalidateQueries({ queryKey: calendarDataQuery(uid).queryKey });
      showSuccess(t('routines.createdWith', { count: productsAdded.length }));
    },
    onError: (error) => showActionError(error.message === noRoutine ? noRoutine : serverReason(error)),
  });
}
