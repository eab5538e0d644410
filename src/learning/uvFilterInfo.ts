export interface UVFilterInfo {
  name?: string | null;
  synonym?: string | null;
  physical_or_chemical?: 'chemical' | 'mineral' | null;
  uva?: boolean | null;
  uvb?: boolean | null;
  uva_protection?: boolean | null;
  uvb_protection?: boolean | null;
  /** Concerns about the UV filter: true means that there is one. */
  endocrine_disrupting?: boolean | null;
  pregnant?: boolean | null;
  environmental?: boolean | null;
  /** How likely the UV filter causes allergies; 0 means not at all. */
  allergen?: number | null;
  comment?: string | null;
  /** Advantages of the UV filter, separated by ", ". */
  pros?: string | null;
  cons?: string | null;
}

/** The text keys for users that a UV filter suits, by the field that is set when it doesn't suit them. */
export const suitabilities = {
  endocrine_disrupting: 'daily',
  pregnant: 'pregnant',
  environmental: 'environmental',
  allergen: 'allergen',
} as const;
