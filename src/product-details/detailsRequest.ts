import { createContext, use } from 'react';

import { failureOf, type Reading } from '@/server-access/reading';

const nothingAsked: Reading<unknown> = {
  data: null,
  failureReason: null,
  refetch: () => Promise.resolve(),
};

/** The request for a product's details, so that each card can show its state. */
export const DetailsRequestContext = createContext(nothingAsked);

/** The request for a product's details. `isUnknown` while it loads and after it failed. */
export function useDetailsRequest() {
  const request = use(DetailsRequestContext);
  const isUnknown = request.data === undefined;
  return { request, isUnknown, isPending: isUnknown && !failureOf(request) };
}
