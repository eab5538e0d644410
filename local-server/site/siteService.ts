import { htmlPage } from '../frame/htmlPage';
import type { Service } from '../frame/service';

/** Stands in for the app's own web site: its blog, its legal pages and the pages behind shared links. */
export function createSiteService(): Service {
  return {
    name: 'site',
    async handle({ path, method }) {
      if (method !== 'GET' || !/^\/site(\/|$)/.test(path)) return undefined;
      return htmlPage(
        'Velora',
        `<p>Know your skin better.</p>
        <p>This page belongs to Velora’s web site. A real installation names its own site in its settings.</p>
        <p><a href="/" target="_top">Open the app</a></p>`,
      );
    },
  };
}
