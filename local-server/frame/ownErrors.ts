import { HttpError, type Service } from './service';

/** Refusals in the form that the clients of a service know, in place of this server's common one. */
export function withOwnErrors(
  handle: Service['handle'],
  errorBody: (error: HttpError) => object,
): Service['handle'] {
  return async (request) => {
    try {
      return await handle(request);
    } catch (error) {
      if (!(error instanceof HttpError)) throw error;
      return { status: error.status, body: errorBody(error) };
    }
  };
}
