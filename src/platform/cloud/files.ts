import { loadOnce } from '../loading/loadOnce';
import { longPatience, patience, within } from '../network/patience';
import { settings } from '../settings/settings';
import { loadCloudAuth } from './auth';

/** Storage takes the ID token from the auth library, which must be initialised before it. */
const loadFiles = loadOnce(async () => {
  await loadCloudAuth();
  return import('./filesSdk');
});

/** The address by which Google's other services find a file. */
export function storageAddress(path: string): string {
  return `gs://${settings.cloud.storageBucket}/${path}`;
}

/** Uploads a local file and resolves with the address to download it from. */
export async function uploadFile(localAddress: string, path: string): Promise<string> {
  const { files, getDownloadURL, ref, uploadBytes } = await loadFiles();
  // Phones can upload nothing but a real Blob, which only `fetch` makes of a file.
  const content = await (await fetch(localAddress)).blob();
  const target = ref(files, path);
  const contentType = content.type.startsWith('image/') ? content.type : 'image/png';
  await within(longPatience, uploadBytes(target, content, { contentType }));
  return within(patience, getDownloadURL(target));
}

export async function downloadAddress(path: string): Promise<string> {
  const { files, getDownloadURL, ref } = await loadFiles();
  return within(patience, getDownloadURL(ref(files, path)));
}

/** A file that is gone already needs no deleting. */
export async function deleteFile(path: string): Promise<void> {
  const { deleteObject, files, ref } = await loadFiles();
  try {
    await within(patience, deleteObject(ref(files, path)));
  } catch (error) {
    if ((error as { code?: string }).code !== 'storage/object-not-found') throw error;
  }
}

export interface FilePage {
  files: string[];
  folders: string[];
  nextPageToken?: string;
}

export async function listFiles(folder: string, pageToken?: string): Promise<FilePage> {
  const { files, list, ref } = await loadFiles();
  const page = await within(patience, list(ref(files, folder), { pageToken }));
  return {
    files: page.items.map((file) => file.fullPath),
    folders: page.prefixes.map((folder) => folder.fullPath),
    nextPageToken: page.nextPageToken,
  };
}
