type LoadBundle = (files: string | string[]) => Promise<unknown>;

/** What `import()` calls in a built browser app. */
const name = '__loadBundleAsync';

const runtime = globalThis as { [name]?: LoadBundle };
const loadBundle = runtime[name];

/** A lazily loaded part of the app can name a second file, with the code that it shares with others. */
if (loadBundle) runtime[name] = (files) => Promise.all([files].flat().map((file) => loadBundle(file)));
