import { HttpError } from '../../frame/service';

const name = /^projects\/[^/]+\/databases\/[^/]+\/documents\/(.+)$/;

/** "projects/…/documents/routine_journal/u1" as "routine_journal/u1". */
export function pathOfName(full: string): string {
  const path = name.exec(full)?.[1];
  if (!path) throw new HttpError(400, `"${full}" names no document`);
  return path;
}

/** Refuses paths that lie outside the user's own documents. */
export function mustOwn(path: string, uid: string): void {
  const [collection, owner] = path.split('/');
  if (collection !== 'routine_journal' || owner !== uid) throw new HttpError(403, 'Missing permissions');
}
