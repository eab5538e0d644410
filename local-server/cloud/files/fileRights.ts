/** What a signed-in user may do with a file or folder, by its path. */
export function fileRights(path: string, uid: string) {
  const [kind, owner, ...rest] = path.split('/');
  const hasOwner = Boolean(kind) && owner === uid && rest.length > 0;
  // Photos of whole shelves lie in one folder, kept for their analysis.
  const isShelfPhoto = kind === 'bulk_analysis' && Boolean(owner) && rest.length === 0;
  return {
    read: hasOwner || isShelfPhoto,
    create: hasOwner || isShelfPhoto,
    change: hasOwner,
    list: hasOwner,
  };
}
