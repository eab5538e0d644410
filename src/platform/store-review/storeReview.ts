/** A web page is in no store. */
export const storeReview = {
  available: async (): Promise<boolean> => false,
  async request(): Promise<void> {},
};
