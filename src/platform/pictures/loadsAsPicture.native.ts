/** Only a browser keeps answers of other sites from the app: here the request has told already. */
export const loadsAsPicture = async (_address: string): Promise<boolean> => false;
