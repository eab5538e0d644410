/** Phones have no CORS, so the request before has already told whether the picture exists. */
export const loadsAsPicture = async (_address: string): Promise<boolean> => false;
