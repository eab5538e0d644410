import { onePlaceEach } from '../../frame/onePlaceEach';
import type { Viewer } from '../query/filterSql';
import type { Actions } from './action';

/** An account's photos are judged one after another, and ten can wait; the app itself waits for each answer. */
const takeTurn = onePlaceEach<Viewer>(10);

export const onePerAccount = (actions: Actions): Actions =>
  Object.fromEntries(
    Object.entries(actions).map(([path, action]) => [
      path,
      (call) => takeTurn(call.viewer, () => action(call)),
    ]),
  );
