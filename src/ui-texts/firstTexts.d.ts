/** A copy of what can be read before the sign-in, which each build makes anew (scripts/build/writeFirstTexts.mjs). */
declare module '*/firstTexts.json' {
  const texts: Record<'en' | 'es', import('./textTable').TextTable>;
  export default texts;
}
