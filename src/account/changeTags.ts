type Tags = string | readonly string[] | null | undefined;

const listOf = (tags: Tags): readonly string[] =>
  typeof tags === 'string' ? [tags].filter(Boolean) : (tags ?? []);

export function changeTags(tags: readonly string[], add: Tags, remove: Tags): string[] {
  const removed = listOf(remove);
  return [...new Set([...tags, ...listOf(add)])].filter((tag) => !removed.includes(tag));
}
