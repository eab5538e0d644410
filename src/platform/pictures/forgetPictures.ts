import { documents } from '../files/documents';

/** Deletes the copies of pictures that the app has kept of a user who logs out. */
export const forgetPictures = (): Promise<void> => documents.removeFolder('pictures');
