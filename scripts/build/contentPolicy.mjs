import { createHash } from 'node:crypto';

/** The hosts of Firebase's services, and of the pictures of Google accounts. */
const cloudHosts = [
  'firebaseinstallations.googleapis.com',
  'firebaseremoteconfig.googleapis.com',
  'firebasestorage.googleapis.com',
  'firestore.googleapis.com',
  'identitytoolkit.googleapis.com',
  'securetoken.googleapis.com',
  'lh3.googleusercontent.com',
];

/** The hosts to which usage and errors are reported, by the setting that turns the reports on. */
const reportHosts = {
  EXPO_PUBLIC_ANALYTICS_ID: 'https://www.google-analytics.com',
  EXPO_PUBLIC_CRASH_REPORTS_KEY: 'https://notify.bugsnag.com',
};
const isReport = /_(ANALYTICS|CRASH_REPORTS)_/;

/**
 * The content security policy for the app's pages: they reach their own server and the hosts that the settings name.
 * EXPO_PUBLIC_PICTURE_HOSTS adds those where pictures and films of the catalogue lie besides. A local server puts its
 * addresses in the place of OWN-ADDRESSES.
 */
export function contentPolicy(pages, settings = process.env) {
  const named = Object.keys(settings).filter((name) => name.startsWith('EXPO_PUBLIC_'));
  const valuesOf = (names) => names.flatMap((name) => settings[name].split(/\s+/));
  const cloud = settings.EXPO_PUBLIC_CLOUD_PROJECT ? cloudHosts.map((host) => `https://${host}`) : [];
  const hosts = originsOf([...valuesOf(named.filter((name) => !isReport.test(name))), ...cloud]);
  // Reporting services are allowed for requests but not for pictures: anybody can have an account there, and a
  // picture's address could carry data out.
  const reports = named.filter((name) => isReport.test(name));
  const reported = originsOf([...valuesOf(reports), ...reports.map((name) => reportHosts[name])]);
  const own = settings.EXPO_PUBLIC_SERVER_URL ? '' : ' OWN-ADDRESSES';
  const shown = `'self' data: blob:${own} ${hosts}`;
  return [
    "default-src 'self'",
    `script-src 'self' 'wasm-unsafe-eval' ${pages.flatMap(inlineScripts).join(' ')}`,
    "style-src 'self' 'unsafe-inline'",
    "font-src 'self' data:",
    `img-src ${shown}`,
    `media-src ${shown}`,
    `connect-src ${shown} ${reported}`,
    `frame-src 'self' ${hosts}`,
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'self'",
    "frame-ancestors 'self'",
  ]
    .map((rule) => rule.trim())
    .join('; ');
}

const originsOf = (addresses) =>
  [...new Set(addresses.filter((one) => /^https?:/.test(one)).map((one) => new URL(one).origin))]
    .sort()
    .join(' ');

const inlineScripts = (page) =>
  [...page.matchAll(/<script>([^]*?)<\/script>/g)].map(
    ([, code]) => `'sha256-${createHash('sha256').update(code).digest('base64')}'`,
  );
