import type { Shape } from '../collections/shape';
import { recordOf, type Given } from '../query/given';

/** Fields in which the app names the user. They are never logged: the server knows the user from the session. */
const sender = new Set(['user', 'uid', 'usr', 'user_str', 'user_id_app']);

/** How many unknown fields are logged: an app sends a few at most, but a body can hold thousands. */
const mostTold = 100;

/** Logs, once for each, the fields that the app sends but their collection doesn't have. */
export function createUnknownFields(log: (line: string) => void) {
  const told = new Set<string>();
  return (shape: Shape, given: Given): void => {
    for (const name of Object.keys(recordOf(given))) {
      const field = `${shape.name}.${name}`;
      if (shape.members.has(name) || sender.has(name) || told.has(field) || told.size >= mostTold) continue;
      told.add(field);
      log(`${field} is not kept: local-server/content/collections declares no such field.`);
    }
  };
}
