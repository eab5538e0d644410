import { parameters } from '../../src/platform/cloud/project/remoteconfig.template.json';
import type { Service } from '../frame/service';

const address = /^\/v1\/projects\/[^/]+\/namespaces\/firebase:fetch$/;

/** Firebase Remote Config with the default values of a new project. */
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
