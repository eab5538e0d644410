import { readFileSync, statSync } from 'node:fs';
import { resolve } from 'node:path';

import type { Service } from '../frame/service';

/** The service's code of each language that has texts here, and where they come from. */
const sources: Record<string, string> = {
  en: '../../src/ui-texts/en.json',
  'es-ES': '../../src/ui-texts/es.json',
  de: './de.json',
};

const address = /^\/translations\/[0-9a-z]+(\/.+)$/;

/** The distribution of translations that come over the air: a manifest, and one file a language. */
export function createTranslationService(): Service {
  const files = new Map(
    Object.entries(sources).map(([language, source]) => [
      `/content/${language}/texts.json`,
      { language, source: resolve(__dirname, source) },
    ]),
  );

  function manifest() {
    const changes = [...files.values()].map(({ source }) => statSync(source).mtimeMs);
    return {
      files: [...files.keys()],
      languages: Object.keys(sources),
      timestamp: Math.floor(Math.max(...changes) / 1000),
      content: Object.fromEntries([...files].map(([path, { language }]) => [language, [path]])),
    };
  }

  return {
    name: 'translations',
    async handle(request) {
      const [, path] = address.exec(request.path) ?? [];
      if (request.method !== 'GET' || !path) return undefined;
      if (path === '/manifest.json') return { status: 200, body: manifest() };
      const file = files.get(path);
      if (!file) return { status: 404, body: 'There is no such file in the distribution' };
      const headers = { 'content-type': 'application/json' };
      return { status: 200, headers, body: readFileSync(file.source, 'utf8') };
    },
  };
}
