/**
 * What is known about an ingredient. Keys of classes and traits are the ones the app has texts and icons for;
 * lists stand in one text, traits and kinds separated by blanks, functions and classes by ", ".
 */
export interface IngredientFacts {
  /** What it does in a formula, as ingredient lists of the trade name it. */
  functions: string;
  /** Completes a sentence that begins with the ingredient's name. */
  about: string;
  /** What a friend who knows would say about it. */
  opinion?: string;
  classes?: string;
  /** What it does for skin, good and bad. */
  traits?: string;
  /** Product tags it sets, without "tag_". */
  kinds?: string;
  /** 3 excellent … 0 neutral, -2 questionable, -3 to be avoided. */
  quality?: number;
  /** Works in small amounts, so its place far down the label says little. */
  active?: true;
  /** With more percent than this it burns, and only a practice should use it. */
  mostAtHome?: number;
  /** How well known it is as an allergen, from 1 to 3. */
  allergen?: number;
  /** How likely it clogs pores, from 0 to 5. */
  comedogenic?: number;
  /** 2: ask a doctor when pregnant, 3: avoid. */
  pregnant?: number;
  /** 1: may come from animals, 2: does, 3: comes from slaughtered ones. */
  animal?: number;
  environment?: readonly string[];
  restrictions?: string;
  /** Belongs to a doctor or pharmacist: nobody should be told how well it suits them. */
  isMedicine?: true;
  /** With more percent than this, a cosmetic becomes a medicine. */
  mostInCosmetics?: number;
  /** Names under which labels print it as well. */
  synonyms?: string;
  /** A part of perfumes that only new packs name beside them: it says nothing that the perfume hasn't said. */
  isPartOfPerfume?: true;
  surfactant?: SurfactantFacts;
  uvFilter?: UvFilterFacts;
}

export interface SurfactantFacts {
  type: 'anionic' | 'cationic' | 'amphoteric' | 'nonionic' | 'nonionic_plant_based';
  /** 0 mild … 3 harsh. */
  irritation: number;
  pros: string;
  cons: string;
}

export type UvProtection = 'low' | 'medium' | 'high' | 'very high' | 'extremely high';

export interface UvFilterFacts {
  type: 'chemical' | 'mineral';
  uva: UvProtection;
  uvb: UvProtection;
  pros: string;
  cons: string;
  comment: string;
  endocrineDisrupting?: true;
  environmental?: true;
}

/** Ingredients that have most facts in common: `names` separated by ", ", `members` with what sets them apart. */
export interface IngredientFamily extends IngredientFacts {
  names?: string;
  members?: Readonly<Record<string, Partial<IngredientFacts>>>;
}
