/** Opens a comparison by link: its name in plain letters, and enough digits to tell it from others of that name. */
export function listSlug(name: string): string {
  const plain = name
    .normalize('NFKD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
  return ['slug', plain, Math.random().toString(16).slice(8)].filter(Boolean).join('-');
}
