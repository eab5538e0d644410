/** A web page is in no app store where it could be reviewed. */
export const storeReview = {
  available: async (): Promise<boolean> => false,
  async request(): Promise<void> {},
};
