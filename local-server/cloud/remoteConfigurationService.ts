import { parameters } from '../../src/platform/cloud/project/remoteconfig.template.json';
import type { Service } from '../frame/service';

const address = /^\/v1\/projects\/[^/]+\/namespaces\/firebase:fetch$/;

/** What a running app can be told without a new version: the values that a real project begins with. */
export function createRemoteConfigurationService(): Service {
  const entries = Object.fromEntries(
    Object.entries(parameters).map(([name, { defaultValue }]) => [name, defaultValue.value]),
  );
  return {
    name: 'remote configuration',
    async handle({ path, method }) {
      if (method !== 'POST' || !address.test(path)) return undefined;
      return { status: 200, body: { state: 'UPDATE', entries } };
    },
  };
}
