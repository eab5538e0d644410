/** What is known of one UV filter. */
export interface UVFilterInfo {
  name?: string | null;
  synonym?: string | null;
  physical_or_chemical?: 'chemical' | 'mineral' | null;
  uva?: boolean | null;
  uvb?: boolean | null;
  uva_protection?: boolean | null;
  uvb_protection?: boolean | null;
  /** What speaks against it: a set value is a concern. */
  endocrine_disrupting?: boolean | null;
  pregnant?: boolean | null;
  environmental?: boolean | null;
  /** 0 for none. */
  allergen?: number | null;
  comment?: string | null;
  /** Separated by ", ". */
  pros?: string | null;
  cons?: string | null;
}

/** The keys of what a filter suits, by the field that says that it doesn't. */
export const suitabilities = {
  endocrine_disrupting: 'daily',
  pregnant: 'pregnant',
  environmental: 'environmental',
  allergen: 'allergen',
} as const;
