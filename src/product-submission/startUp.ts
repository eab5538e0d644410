import type { FeatureStartUp } from '@/routing/featureStartUp';

const load = () => import('./submissionWrites');

export const submissionStartUp: FeatureStartUp = {
  outgoing: { submissions: { load }, submissionPhotos: { load }, barcodeLinks: { load } },
};
