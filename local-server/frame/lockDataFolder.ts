import Libsql from 'libsql';
import { join } from 'node:path';

/**
 * One server to a data folder: a second one would make writes fail and know nothing of the first one's products.
 * The system frees the lock when the process ends, however it ends. Gives the function that frees it.
 */
export function lockDataFolder(dataDir: string): () => void {
  const file = new Libsql(join(dataDir, 'running.lock'));
  try {
    file.exec('BEGIN EXCLUSIVE');
  } catch (error) {
    file.close();
    if (!/locked/.test(String(error))) throw error;
    throw new Error(`Another Velora is running on the data folder ${dataDir}. Set DATA_DIR to another one.`, {
      cause: error,
    });
  }
  return () => void file.close();
}
