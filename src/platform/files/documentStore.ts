import { loadOnce } from '../loading/loadOnce';

function settled<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result));
    request.addEventListener('error', () => reject(request.error));
  });
}

const open = loadOnce(async () => {
  const request = indexedDB.open('velora-documents', 1);
  request.addEventListener('upgradeneeded', () => request.result.createObjectStore('files'));
  return settled(request);
});

/** Resolves when the transaction has completed: a request's success alone is rolled back if the page closes. */
async function change(make: (files: IDBObjectStore) => unknown): Promise<void> {
  const transaction = (await open()).transaction('files', 'readwrite');
  const isKept = new Promise<void>((resolve, reject) => {
    transaction.addEventListener('complete', () => resolve());
    transaction.addEventListener('abort', () => reject(transaction.error));
  });
  make(transaction.objectStore('files'));
  await isKept;
}

/** The browser's place for whole files, by their paths. */
export const documentStore = {
  read: async (path: string): Promise<Blob | undefined> =>
    settled((await open()).transaction('files').objectStore('files').get(path)),
  write: (path: string, file: Blob): Promise<void> => change((files) => files.put(file, path)),
  remove: (path: string): Promise<void> => change((files) => files.delete(path)),
  /** Removes all files whose paths begin with this text. */
  removeAll: (start: string): Promise<void> =>
    change((files) => files.delete(IDBKeyRange.bound(start, `${start}\uffff`))),
};
