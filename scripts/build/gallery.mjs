import { buildWebApp } from './buildWebApp.mjs';

/** The app with its gallery of components, for those who look at it or measure it. */
const { code, output } = await buildWebApp({ withGallery: true });
if (code !== 0) console.error(output);
process.exitCode = code;
