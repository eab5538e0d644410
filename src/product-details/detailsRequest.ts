import { createContext, use } from 'react';

/** How the request for a product's details stands, for the places that wait for them. */
export interface DetailsRequest {
  isPending: boolean;
  hasFailed: boolean;
  retry(): void;
}

const nothingAsked: DetailsRequest = { isPending: false, hasFailed: false, retry: () => undefined };

export const DetailsRequestContext = createContext(nothingAsked);
export const useDetailsRequest = () => use(DetailsRequestContext);
