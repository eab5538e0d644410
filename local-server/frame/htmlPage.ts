import type { ServerAnswer } from './service';

const style = `
  :root { color-scheme: light dark; font: 16px/1.5 system-ui, sans-serif; }
  body { max-width: 26rem; margin: 3rem auto; padding: 0 1.25rem; }
  h1 { font-size: 1.5rem; }
  form { display: grid; gap: .75rem; margin: 1.5rem 0; }
  label { display: grid; gap: .25rem; }
  input, button { font: inherit; padding: .75rem 1rem; border-radius: .75rem; border: 1px solid #8888; }
  button { text-align: start; cursor: pointer; background: none; }
  button.main { text-align: center; background: #2f5d50; color: #fff; }
  article { border-top: 1px solid #8884; padding: 1rem 0; }
  time, small { opacity: .75; }
  img { display: block; width: 100%; border-radius: 1rem; }
`;

/** A plain page around `content`, which is HTML: whatever people typed goes through `escapeHtml` first. */
export function htmlPage(title: string, content: string, status = 200): ServerAnswer {
  const body = `<!doctype html><html lang="en"><meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${escapeHtml(title)}</title><style>${style}</style>
    <main><h1>${escapeHtml(title)}</h1>${content}</main></html>`;
  return {
    status,
    headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' },
    body,
  };
}

export function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}
