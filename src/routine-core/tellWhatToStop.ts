import { showAlert } from '@/design-system/overlays/showAlert';
import { t } from '@/language/t';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { savedProductsQuery } from '@/saved-products/queries';
import { savedProductIndex } from '@/saved-products/savedProductIndex';
import { forSameAccount } from '@/server-access/accountScope';
import { queryClient } from '@/server-access/queryClient';

import { productsToStop } from './productsToStop';
import { userRoutineQuery, userRoutinesQuery } from './queries';
import { readRoutine } from './store/readRoutine';
import { words } from './words';

/** The products on the user's shelf and in all routines, also in those that aren't followed now. */
async function ownedProducts() {
  const [saved, routines] = await Promise.all([
    queryClient.ensureQueryData(savedProductsQuery()),
    queryClient.ensureQueryData(userRoutinesQuery()),
  ]);
  const filled = await Promise.all(
    routines.map(({ id }) => queryClient.ensureQueryData(userRoutineQuery(id))),
  );
  return [
    ...filled.flatMap((routine) => readRoutine(routine, { nameOfMissing: '' }).products),
    ...(savedProductIndex(saved).lists.shelf ?? []).map(({ product_details }) => product_details),
  ];
}

async function tell() {
  const { stop, ask } = productsToStop(await forSameAccount(ownedProducts()));
  const parts = [
    { names: stop, ...words.stopInPregnancy },
    { names: ask, ...words.askInPregnancy },
  ].filter(({ names }) => names.length > 0);
  if (!parts[0]) return;
  const text = parts.map(({ names, body }) => `${t(body)}\n\n${names.join('\n')}`);
  showAlert(t(parts[0].title), text.join('\n\n'));
}

/** Tells a user who has just said that she is pregnant which of her products to stop, and which to ask about. */
export function tellWhatToStop(before: readonly string[], chosen: readonly string[]): void {
  if (before.includes('tag_pregnant') || !chosen.includes('tag_pregnant')) return;
  inBackground(tell(), 'Nobody was told what to stop in pregnancy');
}
