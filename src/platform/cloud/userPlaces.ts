/**
 * Folders of the file store with a folder for each user in them. All are emptied when the user deletes the account,
 * also 'photo_logs', to which nothing is added any more.
 */
export const userFolders = ['photo_journal', 'scans', 'faceScanner', 'bulk_analysis', 'photo_logs'] as const;

export const userFolder = (kind: (typeof userFolders)[number], uid: string) => `${kind}/${uid}`;

/** The user's collections in the document database, emptied together with the folders. */
export const userCollections = ['daily_stats', 'photos'] as const;

export const userDocument = (uid: string) => `routine_journal/${uid}`;

export const userCollection = (name: (typeof userCollections)[number], uid: string) =>
  `${userDocument(uid)}/${name}`;
