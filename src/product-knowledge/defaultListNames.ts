/** The built-in saved lists; a list of any other name is the user's own. */
export const defaultListNames: readonly string[] = ['bookmarked', 'shelf', 'reviewed'];
