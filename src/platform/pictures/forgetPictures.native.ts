import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

import { documents } from '../files/documents';

/** Where the system's camera, gallery and cutter leave what they made. */
const madeHere = ['Camera', 'ImagePicker', 'ImageManipulator'];

/**
 * Deletes the pictures of a user who logs out: the copies that the app has kept, and what was photographed or chosen.
 */
export async function forgetPictures(): Promise<void> {
  await documents.removeFolder('pictures');
  for (const name of madeHere) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
  await Image.clearMemoryCache();
  await Image.clearDiskCache();
}
