type LoadBundle = (files: string | string[]) => Promise<unknown>;

/** What `import()` calls in a built browser app. */
const name = '__loadBundleAsync';

const runtime = globalThis as { [name]?: LoadBundle };
const loadBundle = runtime[name];

function fetchAhead(file: string): void {
  const link = document.createElement('link');
  link.rel = 'preload';
  link.as = 'script';
  link.href = file;
  document.head.append(link);
}

/**
 * A lazily loaded part of the app can name a second file before its own, with the code that it shares with
 * others. Both travel at once, but that code has to be in place first: a part that meets `import()` again
 * before then would start without it, fail, and stay broken.
 */
if (loadBundle) {
  runtime[name] = async (files) => {
    const [first, ...others] = [files].flat();
    others.forEach(fetchAhead);
    if (first) await loadBundle(first);
    for (const file of others) await loadBundle(file);
  };
}
