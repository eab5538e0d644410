import { documentPath } from './documentPath';
import { documentStore } from './documentStore';

const addresses = new Map<string, string>();

function addressFor(path: string, file: Blob): string {
  const address = addresses.get(path) ?? URL.createObjectURL(file);
  addresses.set(path, address);
  return address;
}

function forget(path: string): void {
  URL.revokeObjectURL(addresses.get(path) ?? '');
  addresses.delete(path);
}

async function keep(path: string, file: Blob): Promise<string> {
  await documentStore.write(documentPath(path), file);
  forget(path);
  return addressFor(path, file);
}

/**
 * The app's own files, by their path below its document folder. The addresses that it answers can be shown as
 * pictures and hold for this run only: keep the path, not the address.
 */
export const documents = {
  /** The address of a stored file; undefined when there is none under this path. */
  async addressOf(path: string): Promise<string | undefined> {
    const file = await documentStore.read(documentPath(path));
    return file && addressFor(path, file);
  },
  /** Keeps the whole answer or nothing: an error page or a broken download never takes the file's place. */
  async download(address: string, path: string): Promise<string> {
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(`${address} answered ${answer.status}`);
    return keep(path, await answer.blob());
  },
  /** Stores a copy of a file on this device, such as a photo just taken. */
  copy: (address: string, path: string): Promise<string> => documents.download(address, path),
  async writeBase64(path: string, content: string, type: string): Promise<string> {
    const bytes = Uint8Array.from(atob(content), (character) => character.charCodeAt(0));
    return keep(path, new Blob([bytes], { type }));
  },
  async remove(path: string): Promise<void> {
    await documentStore.remove(documentPath(path));
    forget(path);
  },
  async removeFolder(path: string): Promise<void> {
    const folder = `${documentPath(path)}/`;
    await documentStore.removeAll(folder);
    for (const known of addresses.keys()) if (known.startsWith(folder)) forget(known);
  },
};
