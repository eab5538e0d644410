import type { Specialty } from '../brandTable';

/** The kinds of packs that the picture service draws. */
export type Container =
  | 'tube'
  | 'pump'
  | 'dropper'
  | 'jar'
  | 'bottle'
  | 'spray'
  | 'foamer'
  | 'stick'
  | 'lipstick'
  | 'bar'
  | 'sachet'
  | 'wipes'
  | 'compact'
  | 'polish'
  | 'flacon';

export interface ProductKind {
  sub_group: string;
  /** Names for this kind of product on the front of packs. */
  titles: readonly string[];
  en: string;
  es: string;
  de: string;
  consistencies: readonly string[];
  sizes: readonly string[];
  /** The usual price in euros, for a brand of price level 2. */
  price: number;
  container: Container;
  recipe: string;
  themes: readonly string[];
  /** The percentage of a brand's products that are of this kind, by the brand's trade. */
  share: Partial<Record<Specialty, number>>;
}

const rows = `
gel cleanser | Gel Cleanser, Cleansing Gel, Gel Wash | Gel cleanser | Gel limpiador | Reinigungsgel | gel, wash | 150 ml, 200 ml | 11 | pump | cleanser | clear, pores, calm, hydrate, smooth | skin 8 men 8
foam cleanser | Foam Cleanser, Cleansing Foam, Cleansing Mousse | Foam cleanser | Espuma limpiadora | Reinigungsschaum | foam, mousse | 150 ml | 12 | foamer | cleanser | pores, hydrate, glow, calm | skin 5
cream cleanser | Cream Cleanser, Cleansing Milk, Creamy Cleanser | Cream cleanser | Crema limpiadora | Reinigungscreme | cream, milk, lotion | 150 ml, 200 ml | 12 | tube | creamCleanser | calm, barrier, nourish, hydrate | skin 5
face wash | Face Wash, Facial Wash, Daily Face Wash | Face wash | Limpiador facial | Gesichtsreiniger | wash, liquid, gel | 150 ml | 9 | tube | cleanser | clear, pores, fresh, hydrate | skin 4 men 14
micellar water | Micellar Water, Cleansing Water | Micellar water | Agua micelar | Mizellenwasser | water | 200 ml, 400 ml | 9 | bottle | micellar | calm, hydrate, fresh | skin 4 makeup 6
oil cleanser | Cleansing Oil, Cleansing Balm, Oil Cleanser | Oil cleanser | Limpiador en aceite | Ölreiniger | oil, balm | 150 ml, 100 ml | 17 | bottle | oilCleanser | nourish, calm, glow, hydrate | skin 4 makeup 5
cleansing wipes | Cleansing Wipes, Face Wipes | Cleansing wipes | Toallitas limpiadoras | Reinigungstücher | wipes | 25 wipes | 5 | wipes | micellar | fresh, calm | skin 1 body 3 makeup 4
cleansing bar | Cleansing Bar, Face Soap | Cleansing bar | Pastilla limpiadora | Festes Waschstück | bar | 100 g | 7 | bar | soap | clear, calm, pores, fresh | skin 2 body 6 men 3
makeup remover | Makeup Remover, Eye Makeup Remover | Makeup remover | Desmaquillante | Make-up-Entferner | liquid, water | 125 ml | 9 | bottle | twoPhase | calm, fresh | skin 1 makeup 6
moisturizing gel | Gel Cream, Water Gel, Moisture Gel | Gel cream | Gel hidratante | Feuchtigkeitsgel | gel | 50 ml | 18 | jar | gelCream | hydrate, pores, calm, clear | skin 6 men 6
moisturizing lotion | Lotion, Emulsion, Fluid Moisturizer | Light lotion | Loción hidratante | Leichte Lotion | lotion, light cream, fluid, milk | 75 ml, 100 ml | 17 | pump | lotion | hydrate, pores, calm, glow, clear | skin 6 men 5
day cream | Day Cream, Cream, Moisturizer | Day cream | Crema de día | Tagescreme | cream, light cream | 50 ml | 20 | jar | cream | hydrate, barrier, calm, firm, glow, nourish, protect | skin 9 men 8
day cream spf | Day Cream SPF 30, Moisturizer SPF 30, Day Cream SPF 15 | SPF day cream | Crema de día SPF | LSF-Tagescreme | cream, light cream, fluid | 50 ml | 23 | tube | dayCreamSpf | protect, glow, firm, hydrate | skin 5 sun 12 men 4
night cream | Night Cream, Overnight Cream, Sleeping Cream | Night cream | Crema de noche | Nachtcreme | cream, heavy cream | 50 ml | 24 | jar | richCream | renew, barrier, firm, nourish, spots | skin 6
face balm and butter | Face Balm, Rescue Balm, Comfort Balm | Face balm | Bálsamo facial | Gesichtsbalsam | balm, butter, heavy cream | 40 ml, 50 ml | 19 | tube | balm | barrier, nourish, calm | skin 3
eye cream | Eye Cream, Eye Gel, Eye Serum | Eye care | Contorno de ojos | Augenpflege | cream, gel, light cream | 15 ml | 22 | tube | eyeCream | eyes, eyes, firm | skin 5
toner | Toner, Essence, Face Mist, Lotion Toner | Toner | Tónico | Gesichtswasser | water, liquid, mist | 150 ml, 200 ml | 14 | bottle | toner | hydrate, calm, smooth, glow, pores, clear | skin 7
scrub | Face Scrub, Facial Polish | Face scrub | Exfoliante facial | Gesichtspeeling | cream, gel | 75 ml | 11 | tube | scrub | pores, smooth, fresh | skin 2 men 5 body 5
peeling exfoliator | Peeling Solution, Exfoliating Liquid, Exfoliant, Peel Pads | Exfoliating liquid | Exfoliante líquido | Flüssiges Peeling | liquid, gel | 30 ml, 100 ml | 18 | dropper | peeling | smooth, smooth, clear | skin 4
serum | Serum, Ampoule, Concentrate, Drops | Serum | Sérum | Serum | liquid, fluid, gel | 30 ml | 24 | dropper | serum | glow, hydrate, firm, spots, renew, pores, clear, calm, protect, barrier, smooth | skin 17
treatment | Treatment, Spot Treatment, Corrective Cream, Suspension | Treatment | Tratamiento | Intensivpflege | cream, gel, lotion | 15 ml, 30 ml | 21 | tube | treatment | clear, spots, renew, clear | skin 5
treatment mask | Mask, Sleeping Mask, Overnight Mask | Treatment mask | Mascarilla de tratamiento | Pflegemaske | cream, gel | 75 ml | 19 | jar | mask | hydrate, calm, glow, nourish, barrier | skin 3
cleansing and peeling mask | Peeling Mask, Purifying Mask | Purifying mask | Mascarilla purificante | Klärende Maske | cream, gel | 75 ml | 18 | tube | peelingMask | smooth, clear, glow | skin 2
sheet mask | Sheet Mask, Cloth Mask | Sheet mask | Mascarilla de tela | Tuchmaske | sheet | 1 mask, 5 masks | 4 | sachet | essenceMask | hydrate, calm, glow, firm | skin 4
clay and mud mask | Clay Mask, Mud Mask | Clay mask | Mascarilla de arcilla | Tonerdemaske | clay | 75 ml, 100 ml | 15 | jar | clayMask | pores, pores, clear | skin 2 men 2
bb and cc cream | BB Cream, CC Cream, Skin Tint | Tinted cream | Crema de color | Getönte Creme | light cream, cream | 30 ml | 18 | tube | tintedCream | colour, protect | skin 1 makeup 9
concealer | Concealer, Corrector | Concealer | Corrector | Concealer | cream, stick, liquid | 7 ml | 14 | stick | foundation | colour | makeup 10
foundation | Foundation, Liquid Foundation, Fluid Makeup | Foundation | Base de maquillaje | Foundation | liquid, fluid, cream | 30 ml | 22 | pump | foundation | colour | makeup 16
eye makeup | Mascara, Eyeliner, Brow Gel, Eyeshadow Stick | Eye makeup | Maquillaje de ojos | Augen-Make-up | liquid, cream, stick | 8 ml | 14 | stick | mascara | colour | makeup 16
makeup | Pressed Powder, Blush, Highlighter, Setting Powder | Face powder | Polvos faciales | Gesichtspuder | powder | 9 g | 17 | compact | powder | colour | makeup 16
sun protection | Sunscreen SPF 50, Sun Cream SPF 50, Sun Fluid SPF 50, Sun Gel SPF 30, Sun Stick SPF 50 | Sunscreen | Protector solar | Sonnenschutz | cream, fluid, lotion, gel, spray, stick, milk | 50 ml, 150 ml | 17 | tube | sunscreen | sun | skin 6 sun 62 body 3
aftersun | After Sun Gel, After Sun Lotion | After-sun care | Aftersun | After-Sun-Pflege | gel, lotion | 200 ml | 10 | bottle | lotion | calm, hydrate | sun 14 body 2
bath and shower gel | Shower Gel, Body Wash, Shower Cream, Bubble Bath | Shower and bath gel | Gel de ducha y baño | Dusch- und Badegel | gel, liquid | 250 ml, 400 ml | 6 | bottle | shower | fresh, nourish | body 16 men 10
body cream | Body Cream, Body Moisturizer | Body cream | Crema corporal | Körpercreme | cream, heavy cream | 200 ml | 13 | jar | bodyCream | nourish, barrier, hydrate | body 9 skin 1
body milk and lotion | Body Lotion, Body Milk | Body lotion | Leche corporal | Körperlotion | lotion, milk | 250 ml, 400 ml | 10 | pump | lotion | nourish, hydrate, fresh, firm | body 12 skin 1
body balm and butter | Body Butter, Body Balm | Body butter | Manteca corporal | Körperbutter | butter, balm | 200 ml | 14 | jar | balm | nourish | body 7
hand cream | Hand Cream, Hand Balm | Hand cream | Crema de manos | Handcreme | cream | 50 ml, 75 ml | 7 | tube | bodyCream | nourish, barrier, fresh | body 11 skin 1
hand soap | Hand Wash, Hand Soap | Hand soap | Jabón de manos | Handseife | liquid, foam | 300 ml | 6 | pump | shower | fresh | body 8
foot care | Foot Cream, Heel Balm | Foot cream | Crema de pies | Fußcreme | cream, heavy cream | 75 ml | 8 | tube | bodyCream | nourish | body 6
intimate hygiene | Intimate Wash, Intimate Gel | Intimate wash | Gel íntimo | Intimwaschlotion | liquid, gel | 200 ml | 7 | bottle | shower | calm | body 3
face oil | Face Oil, Facial Oil, Dry Oil | Face oil | Aceite facial | Gesichtsöl | oil | 30 ml | 23 | dropper | faceOil | nourish, glow, renew, calm | skin 4
body oil | Body Oil, Dry Body Oil, Bath Oil | Body oil | Aceite corporal | Körperöl | oil | 100 ml | 15 | bottle | faceOil | nourish, fresh | body 7
lip care | Lip Balm, Lip Butter, Lip Mask | Lip balm | Bálsamo labial | Lippenpflege | balm, stick, butter | 10 ml, 4.8 g | 5 | stick | lipBalm | nourish, barrier | skin 2 body 3 sun 6 makeup 3
lip stick | Lipstick, Lip Tint, Liquid Lipstick | Lipstick | Barra de labios | Lippenstift | stick, liquid | 3.5 g | 15 | lipstick | lipstick | colour | makeup 14
shampoo | Shampoo, Scalp Shampoo | Shampoo | Champú | Shampoo | liquid, gel | 250 ml | 9 | bottle | shampoo | hair | hair 34 men 6
conditioner | Conditioner, Hair Mask | Conditioner | Acondicionador | Spülung | cream, lotion | 200 ml, 250 ml | 10 | tube | conditioner | hair | hair 28
haircare | Hair Oil, Curl Cream, Scalp Serum, Hair Milk | Hair care | Cuidado del cabello | Haarpflege | oil, cream, liquid, spray | 100 ml | 14 | spray | conditioner | hair | hair 38
perfume | Eau de Parfum, Eau de Toilette, Body Mist | Perfume | Perfume | Parfum | spray, liquid | 50 ml, 100 ml | 48 | flacon | perfume | fresh | scent 90
shaving | Shaving Cream, Shaving Gel, After Shave Balm | Shaving care | Cuidado del afeitado | Rasurpflege | cream, gel, foam | 100 ml, 150 ml | 9 | tube | shaving | calm, fresh | men 20
deodorant | Deodorant, Deo Spray, Deo Roll-on | Deodorant | Desodorante | Deodorant | spray, liquid, stick | 50 ml, 75 ml | 6 | stick | deodorant | fresh | body 6 men 6
deodorant cream | Deodorant Cream | Deodorant cream | Crema desodorante | Deocreme | cream | 50 ml | 9 | jar | deodorantCream | fresh | body 3
nail care | Nail Polish, Nail Hardener, Cuticle Oil, Top Coat | Nail care | Cuidado de uñas | Nagelpflege | liquid, oil | 10 ml | 8 | polish | nailPolish | colour | nails 100
oral care | Toothpaste, Mouthwash | Oral care | Higiene bucal | Mundpflege | cream, liquid | 75 ml | 4 | tube | toothpaste | fresh | mouth 100
sanitizer | Hand Sanitizer, Cleansing Hand Gel | Hand sanitizer | Gel desinfectante | Händedesinfektion | gel, liquid, spray | 50 ml, 100 ml | 4 | bottle | sanitizer | fresh | body 3 scent 10
`;

const listed = (text: string) => text.split(', ');

export const productKindTable: readonly ProductKind[] = rows
  .trim()
  .split('\n')
  .map((row) => {
    const [sub_group, titles, en, es, de, consistencies, sizes, price, container, recipe, themes, shares] =
      row.split(' | ') as [
        string,
        string,
        string,
        string,
        string,
        string,
        string,
        string,
        Container,
        string,
        string,
        string,
      ];
    const share = shares.split(' ');
    return {
      sub_group,
      titles: listed(titles),
      en,
      es,
      de,
      consistencies: listed(consistencies),
      sizes: listed(sizes),
      price: Number(price),
      container,
      recipe,
      themes: listed(themes),
      share: Object.fromEntries(
        share.flatMap((specialty, at) => (at % 2 === 0 ? [[specialty, Number(share[at + 1])]] : [])),
      ),
    };
  });

export const kindOf = (sub_group: string | null | undefined) =>
  productKindTable.find((kind) => kind.sub_group === sub_group);
