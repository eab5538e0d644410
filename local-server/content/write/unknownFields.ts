import type { Shape } from '../collections/shape';
import { recordOf, type Given } from '../query/given';

/** The app names the user in some records; the server knows who it is from the session. */
const sender = new Set(['user', 'uid', 'usr', 'user_str', 'user_id_app']);

/** An app has a few at most; a body can hold thousands, and the next one thousands more. */
const mostTold = 100;

/** Says on the console, once for each, which fields are sent for records of a collection that has none of that name. */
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
