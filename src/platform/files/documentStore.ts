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

async function files(mode: IDBTransactionMode): Promise<IDBObjectStore> {
  return (await open()).transaction('files', mode).objectStore('files');
}

/** The browser's place for whole files, by their paths. */
export const documentStore = {
  read: async (path: string): Promise<Blob | undefined> => settled((await files('readonly')).get(path)),
  write: async (path: string, file: Blob): Promise<unknown> =>
    settled((await files('readwrite')).put(file, path)),
  remove: async (path: string): Promise<unknown> => settled((await files('readwrite')).delete(path)),
  /** Everything whose path begins so. */
  removeAll: async (start: string): Promise<unknown> =>
    settled((await files('readwrite')).delete(IDBKeyRange.bound(start, `${start}\uffff`))),
};
