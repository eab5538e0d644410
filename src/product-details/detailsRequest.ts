import { createContext, use } from 'react';

/** How the request for a product's details stands, for the places that wait for them. */
export interface DetailsRequest {
  isPending: boolean;
  hasFailed: boolean;
  retry(): void;
}

const nothingAsked: DetailsRequest = { isPending: false, hasFailed: false, retry: () => undefined };

export const DetailsRequestContext = createContext(nothingAsked);

/** `isUnknown`: nobody can say yet what the details tell, or the request for them has failed. */
export function useDetailsRequest() {
  const request = use(DetailsRequestContext);
  return { ...request, isUnknown: request.isPending || request.hasFailed };
}
