import type { Service } from './service';

/** A service whose code and data are loaded by its first request, so that the start doesn't wait for them. */
export function loadWhenAsked(root: string, load: () => Promise<Service['handle']>): Service {
  let handle: Promise<Service['handle']> | undefined;
  return {
    name: root.slice(1),
    handle: async (request) =>
      request.path === root || request.path.startsWith(`${root}/`)
        ? (await (handle ??= load()))(request)
        : undefined,
  };
}
