import { File } from 'expo-file-system';
import { Image } from 'expo-image';

export const pictureCopies = {
  isThere: async (path: string): Promise<boolean> => new File(path).exists,
  async removeFile(path: string): Promise<void> {
    const file = new File(path);
    if (file.exists) file.delete();
  },
  async forgetShown(_address: string): Promise<void> {
    // Clears the whole cache, because expo-image can't remove a single picture from it.
    await Image.clearMemoryCache();
    await Image.clearDiskCache();
  },
};
