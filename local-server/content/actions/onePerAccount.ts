import { onePlaceEach } from '../../frame/onePlaceEach';
import type { Viewer } from '../query/filterSql';
import type { Actions } from './action';

/** The app itself sends its photos one after another. */
const takeTurn = onePlaceEach<Viewer>(10);

export const onePerAccount = (actions: Actions): Actions =>
  Object.fromEntries(
    Object.entries(actions).map(([path, action]) => [
      path,
      (call) => takeTurn(call.viewer, () => action(call)),
    ]),
  );
