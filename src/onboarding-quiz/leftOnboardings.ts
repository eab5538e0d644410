/** By the keys of their routes. They stay in the browser's history, where they would begin anew. */
export const leftOnboardings = new Set<string>();
