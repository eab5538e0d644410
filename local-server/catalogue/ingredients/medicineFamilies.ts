import type { IngredientFamily } from './ingredientFacts';

const onlyAsTold = 'A medicine: use it only as your doctor or pharmacist says.';

/** Medicines that need a doctor. They are in creams from pharmacies, and unnamed in some bleaching creams. */
export const medicineFamilies: readonly IngredientFamily[] = [
  {
    functions: 'Skin conditioning, Keratolytic',
    about: 'is a strong retinoid that doctors use against acne. It must not be used in pregnancy.',
    opinion: onlyAsTold,
    classes: 'Vitamin_A',
    traits:
      'Avoid_during_pregnancy_and_breastfeeding Can_worsen_dry_skin Avoid_with_eczema Avoid_with_rosacea',
    quality: -3,
    active: true,
    pregnant: 3,
    isMedicine: true,
    names: 'Adapalene, Tazarotene, Trifarotene',
    members: {
      Tretinoin: {
        kinds: 'eu_banned',
        restrictions: 'Banned in cosmetics in the EU; doctors may prescribe it.',
        synonyms: 'Retinoic Acid, All-trans Retinoic Acid, Tretinoina, Vitamin A Acid',
      },
      Isotretinoin: {
        kinds: 'eu_banned',
        restrictions: 'Banned in cosmetics in the EU; doctors may prescribe it.',
        synonyms: '13-cis-retinoic Acid, Isotretinoina',
      },
    },
  },
  {
    functions: 'Skin conditioning',
    about:
      'is a cortisone. It calms inflammation within days, but makes skin thin and fragile when it is used for a long time.',
    opinion: `${onlyAsTold} Creams that bleach skin often hold it in secret.`,
    restrictions: 'Banned in cosmetics in the EU; doctors may prescribe it.',
    kinds: 'eu_banned',
    traits: 'Avoid_prolonged_use Avoid_with_rosacea',
    quality: -3,
    active: true,
    pregnant: 2,
    isMedicine: true,
    names:
      'Fluocinonide, Fluocinolone Acetonide, Triamcinolone Acetonide, Dexamethasone, Desonide, Prednisolone, Methylprednisolone Aceponate, Prednicarbate',
    members: {
      'Clobetasol Propionate': { synonyms: 'Clobetasol' },
      Betamethasone: { synonyms: 'Betamethasone Valerate, Betamethasone Dipropionate' },
      'Mometasone Furoate': { synonyms: 'Mometasone' },
      Hydrocortisone: { synonyms: 'Hydrocortisone Acetate, Hydrocortisone Butyrate, Cortisone' },
    },
  },
  {
    functions: 'Bleaching, Antimicrobial',
    about: 'is a poison that collects in the body and harms kidneys, nerves and unborn children.',
    opinion: 'Stop using the product, keep it away from children, and tell your doctor.',
    restrictions: 'Banned in cosmetics nearly everywhere.',
    kinds: 'eu_banned',
    traits: 'Avoid_during_pregnancy_and_breastfeeding Strong_allergen',
    quality: -3,
    active: true,
    allergen: 3,
    pregnant: 3,
    isMedicine: true,
    members: {
      'Mercurous Chloride': { synonyms: 'Calomel, Mercury Chloride, Mercurous Chloride (calomel)' },
      Mercury: {
        synonyms:
          'Hydrargyrum, Quecksilber, Mercurio, Ammoniated Mercury, Mercuric Iodide, Mercury Iodide, Hg',
      },
    },
  },
  {
    functions: 'Antimicrobial',
    about: 'is an antibiotic against inflamed skin. Used alone and for a long time, it stops working.',
    opinion: onlyAsTold,
    restrictions: 'Banned in cosmetics in the EU; doctors may prescribe it.',
    kinds: 'eu_banned',
    traits: 'Antimicrobial_acne',
    quality: -3,
    active: true,
    pregnant: 2,
    isMedicine: true,
    members: {
      Clindamycin: { synonyms: 'Clindamycin Phosphate' },
      Erythromycin: {},
      Metronidazole: { synonyms: 'Metronidazol', traits: 'Can_help_with_rosacea' },
    },
  },
  {
    functions: 'Skin conditioning',
    about: 'is a medicine for skin that only a doctor or pharmacist should choose.',
    opinion: onlyAsTold,
    quality: -3,
    active: true,
    pregnant: 2,
    isMedicine: true,
    names: 'Tacrolimus, Pimecrolimus, Dapsone, Clascoterone, Calcipotriol, Imiquimod, Mupirocin',
    members: {
      Ketoconazole: { synonyms: 'Ketoconazol' },
      Clotrimazole: { synonyms: 'Clotrimazol' },
      Miconazole: { synonyms: 'Miconazole Nitrate, Miconazol, Miconazolnitrat' },
      Terbinafine: { synonyms: 'Terbinafine Hydrochloride, Terbinafina, Terbinafin' },
      Aciclovir: { synonyms: 'Acyclovir' },
      'Fusidic Acid': { synonyms: 'Sodium Fusidate, Acido Fusidico, Fusidinsaure' },
      Ivermectin: { synonyms: 'Ivermectina' },
      Permethrin: { synonyms: 'Permetrina' },
      Diclofenac: {
        about: 'eases pain in joints and muscles. It isn’t made for the face, nor for pregnancy.',
        pregnant: 3,
        synonyms:
          'Diclofenac Sodium, Diclofenac Diethylammonium, Diclofenac Diethylamine, Diclofenaco, Diclofenaco Sodico, Diclofenaco De Dietilamina, Diclofenac-natrium',
      },
      'Coal Tar': {
        about: 'slows skin that grows too fast. It holds substances that cause cancer.',
        kinds: 'eu_banned',
        pregnant: 3,
        synonyms: 'Coal Tar Solution, Coal Tar Extract, Pix Lithanthracis',
      },
      Minoxidil: { pregnant: 3, kinds: 'eu_banned' },
      Lidocaine: { kinds: 'eu_banned' },
      Spironolactone: { pregnant: 3, kinds: 'eu_banned' },
      Finasteride: { pregnant: 3 },
      Fluorouracil: { pregnant: 3 },
    },
  },
];
