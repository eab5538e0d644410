import { createContext, use } from 'react';

import { failureOf, type Reading } from '@/server-access/reading';

const nothingAsked: Reading<unknown> = {
  data: null,
  failureReason: null,
  refetch: () => Promise.resolve(),
};

/** The request for a product's details, for the places that wait for them. */
export const DetailsRequestContext = createContext(nothingAsked);

/** `isUnknown`: nobody can say yet what the details tell, or the request for them has failed. */
export function useDetailsRequest() {
  const request = use(DetailsRequestContext);
  const isUnknown = request.data === undefined;
  return { request, isUnknown, isPending: isUnknown && !failureOf(request) };
}
