import { useMutation } from '@tanstack/react-query';

import { t } from '@/language/t';
import { keepAnswer } from '@/account/keepAnswer';
import { userDetails } from '@/account/userDetails';
import { sameAccount } from '@/server-access/accountScope';
import { deleteRoutine, updateRoutine, type UserRoutine } from '@/server-access/endpoints/routines';
import { orGone } from '@/server-access/httpClient';
import { shownReason } from '@/server-access/shownReason';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { changeOf, refetchAfterChanges } from '@/server-access/pendingChanges';
import { queryClient } from '@/server-access/queryClient';
import { offerToSendAgain, withdrawOffer } from '@/server-access/refusedWrites';
import { showFailure } from '@/server-access/toasts/showFailure';
import { showSuccess } from '@/server-access/toasts/toasts';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';

import { createRoutineOnce } from './createRoutineOnce';
import {
  kindOfNames,
  routineQueue,
  userRoutineKey,
  userRoutinesKey,
  type RoutineUpdate,
} from './store/routineCache';

type RoutineFields = Parameters<typeof createRoutineOnce>[0];

/** Makes a routine the one that the user follows. */
export async function followRoutine(id: number | string | null | undefined): Promise<void> {
  const current_routine_id = Number(id);
  if (!current_routine_id || current_routine_id === userDetails.getState().current_routine_id) return;
  await keepAnswer({ current_routine_id });
}

/** Creates a routine, ready to be opened. A user's first one becomes the current routine. */
async function addRoutine(fields: RoutineFields): Promise<UserRoutine> {
  const { user_strapi_id, current_routine_id } = userDetails.getState();
  const stillHere = sameAccount();
  const isDefault = !current_routine_id;
  let routine: UserRoutine;
  try {
    const user_id = user_strapi_id ?? undefined;
    routine = await createRoutineOnce({ user_id, ...fields, isDefault });
  } catch (error) {
    if (stillHere()) showFailure(error);
    throw error;
  }
  if (!stillHere()) return routine;
  if (isDefault) void followRoutine(routine.id);
  const routines = queryClient.getQueryData<UserRoutine[]>(userRoutinesKey);
  // Without a cached list nothing is added: a list of the new routine alone would hide the others.
  if (routines) queryClient.setQueryData(userRoutinesKey, [...routines, routine]);
  else void queryClient.invalidateQueries({ queryKey: userRoutinesKey, exact: true });
  queryClient.setQueryData(userRoutineKey(routine.id), {
    ...routine,
    routine_products: routine.routine_products ?? [],
  });
  showSuccess(t('routines.created'));
  return routine;
}

const namesInCache = ({ routine_id, data }: RoutineUpdate) => [
  changeOf<UserRoutine[]>(userRoutinesKey, (routines) =>
    routines.map((routine) => (routine.id === routine_id ? { ...routine, ...data } : routine)),
  ),
  changeOf<UserRoutine>(userRoutineKey(routine_id), (routine) => ({ ...routine, ...data })),
];

/** Outbox for the names of routines. A refused name stays on the screen and on the device until it is sent again. */
const routineNames = createOutbox<RoutineUpdate, unknown>({
  kind: kindOfNames,
  send: ({ routine_id, data }) => {
    const { user_strapi_id } = userDetails.getState();
    return updateRoutine(routine_id, { user_id: user_strapi_id ?? undefined, ...data });
  },
  changes: namesInCache,
  queue: ({ routine_id }) => routineQueue(routine_id),
  onError: (_, update) => {
    for (const { queryKey, change } of namesInCache(update)) {
      queryClient.setQueryData(queryKey, (data: unknown) => data && change(data));
    }
  },
  onRefusal(error, { routine_id }) {
    showFailure(error);
    refetchAfterChanges(userRoutinesKey);
    refetchAfterChanges(userRoutineKey(routine_id));
  },
});

const changeRoutineFields = (update: RoutineUpdate): Promise<unknown> =>
  routineNames.add(update, { key: String(update.routine_id) });

/** Optimistic delete: a routine that the server keeps comes back into the list, with an offer to delete it again. */
const removeRoutine = ({ routine_id }: { routine_id: number }): Promise<unknown> =>
  writeOptimistically(
    {
      send: () => orGone(deleteRoutine(routine_id)),
      changes: () => [
        changeOf<UserRoutine[]>(userRoutinesKey, (routines) =>
          routines.filter(({ id }) => id !== routine_id),
        ),
      ],
      queue: () => routineQueue(routine_id),
      failure: null,
      onSuccess: () => {
        withdrawOffer(routineQueue(routine_id));
        routineNames.discard(String(routine_id));
        // Removed before the routines are invalidated, which would fetch the deleted one again.
        queryClient.removeQueries({ queryKey: userRoutineKey(routine_id) });
        void queryClient.invalidateQueries({ queryKey: userRoutinesKey });
        showSuccess(t('routines.deleted'));
      },
      onError: (error) =>
        offerToSendAgain(
          routineQueue(routine_id),
          () => removeRoutine({ routine_id }).catch(() => undefined),
          shownReason(error),
        ),
    },
    undefined,
  );

export const useAddUserRoutine = () => useMutation({ mutationFn: addRoutine });
export const useUpdateUserRoutine = () => useMutation({ mutationFn: changeRoutineFields });
export const useDeleteUserRoutine = () => useMutation({ mutationFn: removeRoutine });
