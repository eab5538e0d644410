import type { IngredientFamily, UvFilterFacts } from './ingredientFacts';

const harmsWater = [
  'The EU considers this ingredient hazardous to the environment and especially to aquatic life',
];

const chemical = (
  uva: UvFilterFacts['uva'],
  uvb: UvFilterFacts['uvb'],
  pros: string,
  cons: string,
  comment: string,
): UvFilterFacts => ({ type: 'chemical', uva, uvb, pros, cons, comment });

/** UV filters, with the facts that help to choose a sunscreen. */
export const uvFilterFamilies: readonly IngredientFamily[] = [
  {
    functions: 'UV filter, UV absorber',
    about: 'absorbs ultraviolet light before it reaches living skin.',
    opinion: 'No filter covers everything alone, so good sunscreens hold three to five of them.',
    kinds: 'uv_filter',
    traits: 'UV_Filter',
    quality: 2,
    active: true,
    members: {
      Bemotrizinol: {
        quality: 3,
        synonyms: 'Bis-ethylhexyloxyphenol Methoxyphenyl Triazine, Tinosorb S',
        uvFilter: chemical(
          'very high',
          'high',
          'protects against UVA and UVB, very stable, hardly enters the body',
          'a little greasy',
          'The one filter we would take to a desert island.',
        ),
      },
      'Diethylamino Hydroxybenzoyl Hexyl Benzoate': {
        quality: 3,
        synonyms: 'Uvinul A Plus',
        uvFilter: chemical(
          'very high',
          'low',
          'strong against UVA, stable in light',
          'needs a partner against UVB',
          'The modern answer to aging by light.',
        ),
      },
      Octyltriazone: {
        quality: 3,
        synonyms: 'Ethylhexyl Triazone, Uvinul T 150',
        uvFilter: chemical(
          'low',
          'extremely high',
          'the strongest UVB filter, resists water',
          'does little against UVA',
          'A little of it gives a high sun protection factor.',
        ),
      },
      'Diethylhexyl Butamido Triazone': {
        synonyms: 'Iscotrizinol, Uvasorb Heb',
        uvFilter: chemical(
          'low',
          'very high',
          'strong against UVB, resists water',
          'does little against UVA',
          'Often found in sunscreens for sport.',
        ),
      },
      'Drometrizole Trisiloxane': {
        synonyms: 'Mexoryl Xl',
        kinds: 'uv_filter silicone',
        uvFilter: chemical(
          'high',
          'medium',
          'resists water, stable in light',
          'found in few brands only',
          'Works best beside its water-loving twin.',
        ),
      },
      'Terephthalylidene Dicamphor Sulfonic Acid': {
        synonyms: 'Ecamsule, Mexoryl Sx',
        uvFilter: chemical(
          'high',
          'low',
          'good against UVA, feels light',
          'washes off in water',
          'Pleasant under makeup.',
        ),
      },
      'Butyl Methoxydibenzoylmethane': {
        synonyms: 'Avobenzone',
        quality: 1,
        allergen: 1,
        uvFilter: chemical(
          'very high',
          'low',
          'strong against UVA',
          'breaks down in light without partners, can stain white clothes',
          'Good company for it are octocrylene or bemotrizinol.',
        ),
      },
      Ensulizole: {
        synonyms: 'Phenylbenzimidazole Sulfonic Acid',
        quality: 1,
        uvFilter: chemical(
          'low',
          'high',
          'feels light, not greasy',
          'does little against UVA',
          'Makes thin sunscreen milks possible.',
        ),
      },
      Octisalate: {
        synonyms: 'Ethylhexyl Salicylate, Octyl Salicylate',
        quality: 1,
        allergen: 1,
        uvFilter: chemical(
          'low',
          'medium',
          'steadies other filters',
          'weak alone',
          'A helper more than a filter.',
        ),
      },
      'Methylene Bis-benzotriazolyl Tetramethylbutylphenol': {
        synonyms: 'Bisoctrizole, Tinosorb M',
        kinds: 'uv_filter nano',
        uvFilter: chemical(
          'very high',
          'high',
          'protects against UVA and UVB, stable',
          'can leave a white film',
          'Half mirror, half sponge for light.',
        ),
      },
      'Tris-biphenyl Triazine': {
        synonyms: 'Tinosorb A2b',
        kinds: 'uv_filter nano',
        uvFilter: chemical(
          'medium',
          'very high',
          'strong against UVB, stable in light',
          'can leave a white film',
          'Fills the gap between UVB and UVA.',
        ),
      },
      'Phenylene Bis-diphenyltriazine': {
        synonyms: 'Triasorb',
        uvFilter: chemical(
          'high',
          'medium',
          'protects against UVA and UVB, hardly enters the body',
          'can leave a white film',
          'A young filter, so far from one maker.',
        ),
      },
      'Disodium Phenyl Dibenzimidazole Tetrasulfonate': {
        synonyms: 'Bisdisulizole Disodium, Neo Heliopan Ap',
        uvFilter: chemical(
          'high',
          'low',
          'good against UVA, feels light',
          'washes off in water',
          'Makes thin sunscreens possible.',
        ),
      },
      'Polysilicone-15': {
        synonyms: 'Parsol Slx, Dimethicodiethylbenzalmalonate',
        kinds: 'uv_filter silicone',
        quality: 1,
        uvFilter: chemical(
          'low',
          'medium',
          'feels silky, steadies other filters',
          'weak alone',
          'Often found in hair care.',
        ),
      },
    },
  },
  {
    functions: 'UV filter, UV absorber',
    about: 'absorbs ultraviolet light, but has a drawback that newer filters don’t have.',
    kinds: 'uv_filter environmental endocrine_disrupting',
    traits: 'UV_Filter',
    quality: -2,
    active: true,
    environment: harmsWater,
    members: {
      Octocrylene: {
        kinds: 'uv_filter environmental',
        allergen: 2,
        synonyms: 'Octocrilene',
        uvFilter: {
          ...chemical(
            'low',
            'high',
            'steadies other filters, resists water',
            'a frequent allergen among UV filters, harms water life',
            'Throw old bottles away: it slowly turns into benzophenone.',
          ),
          environmental: true,
        },
      },
      Homosalate: {
        pregnant: 2,
        synonyms: 'Homomenthylsalicylate',
        restrictions: 'The EU allows seven and a third percent, and only on the face.',
        uvFilter: {
          ...chemical(
            'low',
            'medium',
            'dissolves other filters',
            'may act like a hormone, harms water life',
            'Being replaced in most new sunscreens.',
          ),
          endocrineDisrupting: true,
          environmental: true,
        },
      },
      Octinoxate: {
        pregnant: 2,
        synonyms: 'Ethylhexyl Methoxycinnamate, Octyl Methoxycinnamate',
        uvFilter: {
          ...chemical(
            'low',
            'high',
            'cheap, feels light',
            'may act like a hormone, harms coral, breaks down in light',
            'Some holiday islands have banned it.',
          ),
          endocrineDisrupting: true,
          environmental: true,
        },
      },
      Oxybenzone: {
        quality: -3,
        allergen: 3,
        pregnant: 2,
        synonyms: 'Benzophenone-3',
        uvFilter: {
          ...chemical(
            'medium',
            'high',
            'protects against some UVA',
            'enters the body, a frequent allergen, may act like a hormone, harms coral',
            'There is no reason left to choose it.',
          ),
          endocrineDisrupting: true,
          environmental: true,
        },
      },
      '4-methylbenzylidene Camphor': {
        quality: -3,
        kinds: 'uv_filter endocrine_disrupting eu_banned',
        pregnant: 3,
        synonyms: 'Enzacamene, 3-(4-methylbenzylidene) Camphor',
        restrictions: 'Banned in cosmetics in the EU since 2025 because it may act like a hormone.',
        uvFilter: {
          ...chemical(
            'low',
            'high',
            'strong against UVB',
            'acts like a hormone, harms water life',
            'Throw old bottles away.',
          ),
          endocrineDisrupting: true,
          environmental: true,
        },
      },
      'Benzophenone-4': {
        kinds: 'uv_filter',
        environment: [],
        allergen: 2,
        synonyms: 'Sulisobenzone, Benzophenone-5',
        uvFilter: chemical(
          'low',
          'medium',
          'keeps colors from fading',
          'a frequent allergen among UV filters',
          'In shampoos it protects the shampoo, not you.',
        ),
      },
      'Ethylhexyl Dimethyl Paba': {
        kinds: 'uv_filter endocrine_disrupting',
        environment: [],
        allergen: 2,
        pregnant: 2,
        synonyms: 'Padimate O, Octyl Dimethyl Paba',
        uvFilter: {
          ...chemical(
            'low',
            'high',
            'strong against UVB',
            'an allergen, may act like a hormone',
            'Hardly anybody uses it anymore.',
          ),
          endocrineDisrupting: true,
        },
      },
      'Menthyl Anthranilate': {
        kinds: 'uv_filter',
        quality: 0,
        environment: [],
        synonyms: 'Meradimate',
        uvFilter: chemical(
          'medium',
          'low',
          'some protection against UVA',
          'weak, not allowed in the EU',
          'Found in American sunscreens.',
        ),
      },
      'Isoamyl P-methoxycinnamate': {
        kinds: 'uv_filter',
        quality: 0,
        environment: [],
        synonyms: 'Amiloxate',
        uvFilter: chemical(
          'low',
          'high',
          'cheap, feels light',
          'does little against UVA',
          'Found in many Asian day creams.',
        ),
      },
    },
  },
  {
    functions: 'UV filter, Opacifying',
    about:
      'lies on skin as a fine powder. It absorbs ultraviolet light like other filters, but hardly enters skin.',
    opinion:
      'The gentlest choice for children, in pregnancy and after treatments. The white film is the price.',
    kinds: 'uv_filter',
    traits: 'UV_Filter Good_for_sensitive_skin',
    quality: 2,
    active: true,
    members: {
      'Zinc Oxide': {
        quality: 3,
        classes: 'Zinc Oxide',
        traits: 'UV_Filter Good_for_sensitive_skin Soothes_and_calms_skin Good_for_acne_prone_skin',
        uvFilter: {
          type: 'mineral',
          uva: 'very high',
          uvb: 'medium',
          pros: 'protects against UVA and UVB, soothes skin, never stings',
          cons: 'leaves a white film',
          comment: 'Also what baby creams are made of.',
        },
      },
      'Titanium Dioxide': {
        uvFilter: {
          type: 'mineral',
          uva: 'medium',
          uvb: 'high',
          pros: 'very well tolerated, works at once',
          cons: 'leaves a white film, weak against long UVA',
          comment: 'Best together with zinc oxide.',
        },
      },
      'Titanium Dioxide (nano)': {
        kinds: 'uv_filter nano',
        quality: 1,
        synonyms: 'Titanium Dioxide [nano]',
        uvFilter: {
          type: 'mineral',
          uva: 'medium',
          uvb: 'very high',
          pros: 'very well tolerated, hardly whitens',
          cons: 'must not be breathed in as a spray',
          comment: 'The particles stay on the surface of healthy skin.',
        },
      },
    },
  },
];
