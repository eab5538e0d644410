import type { Service } from '../frame/service';

const address = /^\/v1\/projects\/[^/]+\/namespaces\/firebase:fetch$/;

/** What a running app can be told without a new version; parameters that are left out keep its defaults. */
const parameters = {
  initialMode: 'barcode',
  faceScannerLimit: 3,
  // Off by default, so that real installations can open it step by step.
  faceScanner: true,
  featured_brand: '',
  travelKitPriceTier: 'higher',
  quickActionProductButton: 'compare',
};

export function createRemoteConfigurationService(): Service {
  // Every value travels as text.
  const entries = Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [name, String(value)]),
  );
  return {
    name: 'remote configuration',
    async handle({ path, method }) {
      if (method !== 'POST' || !address.test(path)) return undefined;
      return { status: 200, body: { state: 'UPDATE', entries } };
    },
  };
}
