import { isDevelopmentBuild } from '@/platform/settings/settings';

/** Development builds also see what editors haven't published yet. */
export const publicationState = isDevelopmentBuild ? 'preview' : 'live';
