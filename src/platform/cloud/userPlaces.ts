/**
 * Folders of the file store with a folder for each user in them. Who deletes an account empties them all, also that of
 * the first tracker, to which nothing is added any more.
 */
export const userFolders = ['photo_journal', 'scans', 'faceScanner', 'bulk_analysis', 'photo_logs'] as const;

export const userFolder = (kind: (typeof userFolders)[number], uid: string) => `${kind}/${uid}`;

/** What the document database keeps below a user, likewise. */
export const userCollections = ['daily_stats', 'photos'] as const;

export const userDocument = (uid: string) => `routine_journal/${uid}`;

export const userCollection = (name: (typeof userCollections)[number], uid: string) =>
  `${userDocument(uid)}/${name}`;
