/** Shadows, named by strength; `sh…Top` falls upwards, for sheets that rise from the bottom edge. */
export const shadows = {
  soft: '0 5px 12px rgba(166, 172, 177, 0.25)',
  sh10: '0 1px 5px rgba(23, 23, 23, 0.12)',
  sh20: '0 2px 10px rgba(23, 23, 23, 0.12)',
  sh30: '0 5px 12px rgba(23, 23, 23, 0.12)',
  sh10Top: '0 -1px 5px rgba(23, 23, 23, 0.12)',
  sh20Top: '0 -2px 10px rgba(23, 23, 23, 0.12)',
  sh30Top: '0 -5px 12px rgba(23, 23, 23, 0.12)',
} as const;

export type ShadowToken = keyof typeof shadows;
