import type { Limit } from '@/server-access/shownReason';

import { HttpError } from '../../frame/service';

/** A refusal that the app explains in the user's language, by the name of the limit. */
export const limitMet = (limit: Limit, message: string): HttpError => new HttpError(400, message, { limit });
