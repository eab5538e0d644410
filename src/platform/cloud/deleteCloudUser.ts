import { currentCloudUser, mustHaveSignedInLately, removeCloudAccount } from './auth';
import { listDocuments, writeDocuments } from './documents';
import { deleteFile, listFiles } from './files';
import { userCollection, userCollections, userDocument, userFolder, userFolders } from './userPlaces';

/** More parallel deletions would queue up behind each other and run into the library's timeout. */
const filesAtOnce = 12;
/** A batch holds 500 writes at most. */
const documentsAtOnce = 400;

/** The code of an error after which some of the user's data is gone and the rest, with the account, is still there. */
export const halfDeleted = 'cloud/half-deleted';

/**
 * Deletes the signed-in account with its photos and its diary: the cloud by itself removes the account alone. Refuses,
 * with nothing touched, when the sign-in is too old. Whoever tries again after a failure goes on where it stopped.
 */
export async function deleteCloudUser(): Promise<void> {
  const user = currentCloudUser();
  if (!user) throw new Error('No user logged in');
  await mustHaveSignedInLately();
  try {
    for (const kind of userFolders) await emptyFolder(userFolder(kind, user.uid));
    for (const name of userCollections) await emptyCollection(userCollection(name, user.uid));
    await writeDocuments([{ path: userDocument(user.uid), remove: true }]);
    await removeCloudAccount();
  } catch (error) {
    throw Object.assign(new Error('The account is half deleted', { cause: error }), { code: halfDeleted });
  }
}

async function emptyFolder(path: string): Promise<void> {
  let isMore = true;
  while (isMore) {
    // Always the first page: deleted files are no longer listed.
    const { files, folders, nextPageToken } = await listFiles(path);
    for (let from = 0; from < files.length; from += filesAtOnce)
      await Promise.all(files.slice(from, from + filesAtOnce).map(deleteFile));
    for (const folder of folders) await emptyFolder(folder);
    isMore = Boolean(nextPageToken);
  }
}

async function emptyCollection(path: string): Promise<void> {
  for (;;) {
    const documents = await listDocuments(path, { limit: documentsAtOnce });
    if (documents.length === 0) return;
    await writeDocuments(documents.map(({ id }) => ({ path: `${path}/${id}`, remove: true })));
  }
}
