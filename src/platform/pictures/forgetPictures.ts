import { documents } from '../files/documents';

/** Pictures of the person who leaves: the copies that the app has kept. */
export const forgetPictures = (): Promise<void> => documents.removeFolder('pictures');
