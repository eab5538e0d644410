type LoadBundle = (files: string | string[]) => Promise<unknown>;

declare const globalThis: { __loadBundleAsync?: LoadBundle };

const loadBundle = globalThis.__loadBundleAsync;

/** A lazily loaded part of the app can name a second file, with the code that it shares with others. */
if (loadBundle) {
  globalThis.__loadBundleAsync = (files) => Promise.all([files].flat().map((file) => loadBundle(file)));
}
