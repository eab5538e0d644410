/**
 * The facts about an ingredient. Classes and traits are keys with texts and icons in the app. Lists are written as one
 * text: traits and kinds separated by blanks, functions and classes by ", ".
 */
export interface IngredientFacts {
  /** The ingredient's functions in a formula, as the trade names them. */
  functions: string;
  /** A description that continues a sentence after the ingredient's name. */
  about: string;
  /** A friendly expert's opinion of the ingredient. */
  opinion?: string;
  classes?: string;
  /** The ingredient's good and bad effects on skin. */
  traits?: string;
  /** The product tags that the ingredient sets, without "tag_". */
  kinds?: string;
  /** The ingredient's quality: 3 excellent, 0 neutral, -2 questionable, -3 to be avoided. */
  quality?: number;
  /** Whether the ingredient works in small amounts, so that its position on the label matters little. */
  active?: true;
  /** The percentage above which the ingredient burns, and only professionals should use it. */
  mostAtHome?: number;
  /** How strong an allergen the ingredient is, from 1 to 3. */
  allergen?: number;
  /** How likely the ingredient clogs pores, from 0 to 5. */
  comedogenic?: number;
  /** In pregnancy: 2 for "ask a doctor", 3 for "avoid". */
  pregnant?: number;
  /** Animal origin: 1 possible, 2 certain, 3 from slaughtered animals. */
  animal?: number;
  environment?: readonly string[];
  restrictions?: string;
  /** Whether the ingredient is a medicine. Products with it get no scores, because a doctor has to judge them. */
  isMedicine?: true;
  /** The percentage above which a cosmetic with the ingredient is a medicine. */
  mostInCosmetics?: number;
  /** Other names of the ingredient on labels. */
  synonyms?: string;
  /** Whether the ingredient is a part of perfumes that only newer packs list; beside "Parfum" it isn't scored again. */
  isPartOfPerfume?: true;
  surfactant?: SurfactantFacts;
  uvFilter?: UvFilterFacts;
}

export interface SurfactantFacts {
  type: 'anionic' | 'cationic' | 'amphoteric' | 'nonionic' | 'nonionic_plant_based';
  /** How strongly the surfactant irritates: 0 mild, 3 harsh. */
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

/**
 * Ingredients that share most facts: `names` has those without differences, separated by ", ", and `members` those with
 * facts of their own.
 */
export interface IngredientFamily extends IngredientFacts {
  names?: string;
  members?: Readonly<Record<string, Partial<IngredientFacts>>>;
}
