/*
 * Keeps the app's files in the phone's document folder. Each method turns its path into a file or
 * folder there, after `documentPath` has refused paths that could lead out of it. The methods that
 * store something create the parent folder first and answer with the file's URI.
 */
import { Directory, File, Paths } from 'expo-file-system';

import { randomId } from '../random/randomId';
import { documentPath } from './documentPath';

const fileAt = (path: string) => new File(Paths.document, documentPath(path));

function makeRoom(file: File): void {
  const folder: Directory = file.parentDirectory;
  // For `pictures/a.png` this creates `pictures`, along with missing folders above it.
  if (!folder.exists) folder.create({ intermediates: true, idempotent: true });
}

export const documents = {
  async addressOf(path: string): Promise<string | undefined> {
    const file = fileAt(path);
    return file.exists ? file.uri : undefined;
  },
  async download(address: string, path: string): Promise<string> {
    const file = fileAt(path);
    makeRoom(file);
    // Downloaded to a temporary name: an interrupted download leaves a partial file.
    const arriving = `${randomId()}.part`;
    try {
      const whole = await File.downloadFileAsync(address, new File(Paths.cache, arriving));
      // Only a complete download reaches the final path, so `addressOf` doesn't find a partial
      // file there.
      await whole.move(file, { overwrite: true });
    } catch (error) {
      const rest = new File(Paths.cache, arriving);
      // The failure may have come before the temporary file was created.
      if (rest.exists) rest.delete();
      throw error;
    }
    return file.uri;
  },
  async copy(address: string, path: string): Promise<string> {
    const file = fileAt(path);
    makeRoom(file);
    await new File(address).copy(file, { overwrite: true });
    return file.uri;
  },
  // The type isn't needed here; the browser's counterpart gives it to its Blob.
  async writeBase64(path: string, content: string, _type: string): Promise<string> {
    const file = fileAt(path);
    makeRoom(file);
    file.write(content, { encoding: 'base64' });
    return file.uri;
  },
  async remove(path: string): Promise<void> {
    const file = fileAt(path);
    // Removing a file that doesn't exist counts as done.
    if (file.exists) file.delete();
  },
  async removeFolder(path: string): Promise<void> {
    const folder = new Directory(Paths.document, documentPath(path));
    if (folder.exists) folder.delete();
  },
};
