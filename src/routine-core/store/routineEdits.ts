import {
  deleteRoutineProduct,
  getUserRoutineById,
  updateRoutine,
  updateRoutineProduct,
  type ProductSchedule,
  type TrackingProps,
} from '@/server-access/endpoints/routines';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { refetchAfterChanges } from '@/server-access/pendingChanges';
import { showFailure } from '@/server-access/toasts/showFailure';

import { mergeSchedule } from '../schedule/mergeSchedule';
import { readSchedule } from '../schedule/readSchedule';
import { routineQueue, userRoutineKey } from './routineCache';
import { useRoutineProductsStore } from './routineProductsStore';

export interface ScheduleChanges {
  schedule: ProductSchedule;
  tracking_props?: TrackingProps;
}

/** A new order of the products, or changes to one of them; without changes, the product is deleted. */
type Edit = { order: number[] } | { id: number; changes?: ScheduleChanges; before?: ProductSchedule };

type RoutineEdit = Edit & { routine: number };

/** The changes to a schedule, put into what another phone may have made of it since it was opened here. */
async function withLatest(id: number, edited: ProductSchedule, before: ProductSchedule, routine: number) {
  const { routine_products } = (await getUserRoutineById(routine)).data.data;
  const stored = routine_products?.find((product) => product.id === id);
  if (!stored) return { schedule: edited, tracking_props: edited.tracking_props };
  const latest = readSchedule(stored.schedule);
  const tracking_props = stored.tracking_props ?? latest.tracking_props;
  const schedule = mergeSchedule({ ...latest, tracking_props }, before, edited);
  return { schedule, tracking_props: schedule.tracking_props };
}

async function send(edit: RoutineEdit): Promise<unknown> {
  if ('order' in edit) return updateRoutine(edit.routine, { product_order: edit.order });
  const { id, changes, before, routine } = edit;
  if (!changes) return deleteRoutineProduct(id);
  return updateRoutineProduct(id, before ? await withLatest(id, changes.schedule, before, routine) : changes);
}

/** What the user has changed in a routine. Refused, it stays on the screen and waits to be sent again. */
const routineEdits = createOutbox<RoutineEdit, unknown>({
  kind: 'routineEdits',
  send,
  queue: ({ routine }) => routineQueue(routine),
  refetch: ({ routine }) => [userRoutineKey(routine)],
  // The server refuses an edit, for instance, when another phone has deleted the product.
  onRefusal(error, { routine }) {
    refetchAfterChanges(userRoutineKey(routine));
    showFailure(error);
  },
});

function show(edit: Edit): void {
  const {
    editProductOrder,
    updateRoutineProduct: change,
    removeProduct,
  } = useRoutineProductsStore.getState();
  if ('order' in edit) editProductOrder(edit.order);
  else if (edit.changes) change(edit.id, edit.changes);
  else removeProduct(edit.id);
}

/** Puts into the routine on the screen what the server doesn't have yet. */
export function showEdits(): void {
  const { routine_id } = useRoutineProductsStore.getState();
  for (const { content } of routineEdits.getAll()) if (content.routine === routine_id) show(content);
}

/** Changes the routine on the screen, then on the server. */
export async function editRoutine(edit: Edit): Promise<void> {
  const { routine_id: routine } = useRoutineProductsStore.getState();
  show(edit);
  if (routine === null) return;
  const key = 'order' in edit ? `order-${routine}` : `product-${edit.id}`;
  const earlier = routineEdits.get(key)?.content;
  // An earlier edit that is still unsent becomes part of this one, so both are compared with the schedule before it.
  const unsent = earlier && 'id' in earlier ? { before: earlier.before } : {};
  // The outbox shows failures to the user.
  await routineEdits.add({ ...edit, ...unsent, routine }, { key }).catch(() => undefined);
}
