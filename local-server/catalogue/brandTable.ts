/** A brand's style, which decides on its ingredients, product names and packs. */
export type BrandStyle =
  | 'pharmacy'
  | 'botanical'
  | 'actives'
  | 'seoul'
  | 'tokyo'
  | 'luxury'
  | 'everyday'
  | 'playful';

export type Specialty = 'skin' | 'body' | 'sun' | 'hair' | 'makeup' | 'men' | 'nails' | 'mouth' | 'scent';

export interface Brand {
  id: number;
  name: string;
  countryCode: string;
  style: BrandStyle;
  /** The brand's price level: 1 for supermarkets, up to 5 for department stores. */
  priceLevel: number;
  specialty: Specialty;
  /** The colours of the brand's packs: ground, accent and print. */
  colors: readonly [pack: string, accent: string, ink: string];
}

const rows = `
Norrlyn | SE | pharmacy | 3 | skin | #f2f5f4 #7fa8a0 #23413d
Havtorn Studio | DK | botanical | 3 | skin | #f6e3c5 #e08e3c #5b3415
Fjellro | NO | everyday | 2 | skin | #dfe9ef #5d86a6 #1f3a52
Björkvik | SE | botanical | 3 | body | #eef1e4 #9fb27a #3d4a2a
Tundrae | FI | actives | 3 | skin | #e7ebee #8d9aa5 #2a333b
Sølvhavre | DK | pharmacy | 2 | skin | #faf5ec #cdb68c #4d4026
Mosi Reykja | IS | luxury | 5 | skin | #dfe5e1 #5f7f73 #1d2f2a
Heidekraut | DE | botanical | 2 | skin | #efe3ee #a2749f #4a2a49
Lindenhof Apotheke | DE | pharmacy | 2 | skin | #ffffff #5aa469 #1e4d2b
Kieselgrund | DE | actives | 3 | skin | #ececea #9a9a92 #33332f
Dermafeld | DE | pharmacy | 2 | skin | #ffffff #2f7fc1 #123a5c
Weissenbach | AT | luxury | 4 | skin | #f8f6f1 #b79b6b #3f3422
Alpwerk | CH | actives | 5 | skin | #f4f6f8 #d94f45 #2b2b2b
Nordlicht Pflege | DE | everyday | 1 | body | #d7ecf4 #3f9cc4 #14465c
Duinroos | NL | botanical | 2 | skin | #fbe9e7 #d98880 #6b2f2a
Zilte | NL | everyday | 2 | skin | #e3f1ef #58a59c #1c4a45
Veldhart | BE | botanical | 3 | body | #f1efd9 #a8a152 #44411b
Atelier Mirabeau | FR | luxury | 5 | skin | #1f2430 #c8a96a #f3e9d2
Clairelune | FR | luxury | 4 | skin | #eee7f4 #9b83bd #3c2d54
Laboratoire Vésane | FR | pharmacy | 3 | skin | #ffffff #f08a6c #7a3320
Aubrac Soin | FR | botanical | 3 | skin | #eaf0dd #7d9b4e #35451d
Rivoire | FR | everyday | 2 | skin | #fdeef0 #e07a8b #6e2533
Eau de Sorgue | FR | pharmacy | 3 | skin | #e6f4fb #4fb0d9 #12455b
Almendral | ES | botanical | 2 | skin | #faf0e2 #d1a35c #5c4116
Marisma | ES | everyday | 1 | skin | #d9f0ee #2a9d8f #12443e
Dermavía | ES | pharmacy | 3 | skin | #ffffff #e2574c #6b1e18
Casa Brisal | ES | luxury | 4 | skin | #f7efe5 #c26d4b #4b2414
Olivar Norte | ES | botanical | 2 | body | #eceedb #8a9a3b #3a4215
Farolea | ES | playful | 2 | skin | #fff1c9 #f4a261 #7a3e12
Azenha | PT | botanical | 3 | body | #e5eef6 #3a6ea5 #16324e
Marébrava | PT | everyday | 2 | sun | #dff3f7 #ff9f5a #124b59
Fiorelba | IT | botanical | 2 | skin | #fcecf1 #c96b8d #5d2339
Sorvana | IT | luxury | 4 | skin | #2e2a2b #d8b58a #f6eadb
Acqualmare | IT | everyday | 2 | body | #dcebf7 #4b7fb8 #18395c
Terralice | IT | botanical | 3 | skin | #f3e5da #b4674a #4f2314
Thalassira | GR | botanical | 3 | skin | #e8f3f5 #2c7da0 #0f3d52
Melissia | GR | everyday | 2 | skin | #fff3d6 #e9b44c #6a4708
Brzezina | PL | everyday | 1 | skin | #eef5ea #7fb069 #2e4a22
Rumianka | PL | botanical | 1 | skin | #fffbe6 #f1c40f #5f4b00
Ziołoleka | PL | pharmacy | 1 | skin | #ffffff #3d9970 #14432f
Lipová | CZ | botanical | 2 | skin | #f1f6e7 #a3b763 #41501c
Tisza Botanika | HU | botanical | 2 | skin | #e9f0ea #5e8c6a #233f2c
Carpatina | RO | everyday | 1 | skin | #e5ecf6 #6c8ebf #24395a
Penhallow | GB | luxury | 4 | skin | #e9e4da #4f6d5c #1f2f26
Bramblecote | GB | botanical | 3 | skin | #f0e6ef #7b3f61 #3b1a2d
Eddystone Skin | GB | actives | 2 | skin | #f7f7f7 #f2c14e #222222
Thistledown & Co | GB | everyday | 2 | body | #ece8f5 #8674b8 #332857
Harrow & Fen | GB | pharmacy | 2 | skin | #f4f8f6 #4e9f8a #194438
Carrowmoor | IE | botanical | 3 | skin | #e4efe6 #47845a #1a3a26
Wattle & Clay | AU | botanical | 3 | skin | #fdf3d3 #d9a404 #574104
Coorong Botanics | AU | actives | 3 | skin | #f3ece4 #c2724f #4c2616
Parasola | AU | playful | 2 | sun | #ffe7d1 #ff7f50 #6d2a10
Halden & Moss | US | botanical | 3 | skin | #e9ede4 #6b7f5b #2c3824
Northlake Derm | US | pharmacy | 2 | skin | #ffffff #4779b8 #173456
Plainsong Skin | US | actives | 2 | skin | #fafafa #9fb8ad #26332d
Saltmarsh Supply | US | everyday | 2 | body | #e6eee9 #6f9a8d #26423a
Kestrel Lab | US | actives | 3 | skin | #eef0f2 #e4572e #20242a
Wrenfield | US | luxury | 5 | skin | #f5ede6 #a65e4e #40201a
Birchline | US | everyday | 1 | skin | #e8f4f8 #46a3c0 #12424f
Lumen & Lye | US | playful | 3 | skin | #e7fbe9 #57cc99 #12493a
Ambrey | US | luxury | 4 | skin | #f9f1e4 #d48c45 #52310e
Fennwick | US | pharmacy | 3 | skin | #f6fbff #74a7d8 #1f4468
Juniper Eight | CA | actives | 2 | skin | #edf2f0 #4a7c74 #183530
Maplewick | CA | everyday | 2 | body | #fdeee6 #cf5c36 #571f0c
Lac Tremblant | CA | botanical | 4 | skin | #e3ecf3 #5a7d9a #1e3447
Saebit | KR | seoul | 2 | skin | #eaf6ef #6fbf9b #1c4b38
Haneulsol | KR | seoul | 3 | skin | #e4f0fb #77a9e0 #1c3f66
Maehwa Lab | KR | seoul | 3 | skin | #fdeaf0 #ee8fae #6b2540
Onyudam | KR | seoul | 4 | skin | #f5ecdd #b08d57 #46331a
Soonbi | KR | playful | 2 | skin | #fff0f5 #ff8fab #7a1f3d
Chorokwon | KR | seoul | 2 | skin | #e6f3de #74a84a #294613
Byeolmi | KR | playful | 1 | makeup | #efe9ff #9d7bea #35206b
Danbi Note | KR | seoul | 2 | skin | #e0f5f5 #4fb8b8 #124646
Shirakumo | JP | tokyo | 3 | skin | #f5f7f9 #9db4c8 #27394a
Asagiri | JP | tokyo | 4 | skin | #eceff1 #607d8b #1c2a31
Hinatori | JP | tokyo | 2 | sun | #eaf4ff #3f88e0 #103562
Kinusora | JP | tokyo | 4 | skin | #faf3ee #d3a18f #573528
Tsukimori | JP | tokyo | 3 | skin | #e9ece6 #7a8b6f #2c3525
Ipêrosa | BR | playful | 2 | body | #fde5f0 #e0559a #62133c
Nopalia | MX | botanical | 2 | skin | #e7f2e4 #5fa052 #22431b
Neemara | IN | botanical | 1 | skin | #eef3da #87a330 #37430f
Kesarika | IN | luxury | 3 | skin | #fbe9d0 #d2691e #57260a
Negevra | IL | actives | 4 | skin | #f2e9dc #a98f6a #3e311d
Curlwright | US | playful | 2 | hair | #fce8d8 #ef7b45 #5f2408
Combe & Curl | GB | everyday | 2 | hair | #e3eef9 #4a90d9 #123d66
Haarwerkstatt | DE | pharmacy | 2 | hair | #f4f4f4 #6a994e #26391b
Ricciolina | IT | luxury | 3 | hair | #f3e9f7 #8e5bb0 #38204a
Tintery | US | playful | 2 | makeup | #ffe9e3 #ff6f61 #6a1a12
Rougette | FR | luxury | 4 | makeup | #2b1a1e #c2185b #fbe3ea
Palette Neuf | BE | everyday | 2 | makeup | #f6eee9 #b98068 #4a2b1f
Lacquerie | FR | playful | 2 | nails | #fff0f3 #e63965 #5d0c24
Kindling Grooming | GB | actives | 2 | men | #2d3436 #d9a441 #f4f1ea
Razorbill | CA | everyday | 2 | men | #263746 #7fb3d5 #eef5fa
Bartholm | DE | botanical | 2 | men | #3b3a30 #b5a642 #f3f0df
Minty Otter | US | playful | 1 | mouth | #e0f7f4 #26c6a6 #0e4a40
Weissklar | DE | pharmacy | 1 | mouth | #ffffff #1e88e5 #0c3a66
Odd Garden | GB | luxury | 5 | scent | #26302b #8fb996 #f0f4ec
Solvé Noir | FR | luxury | 5 | scent | #151515 #b08d57 #f4ead7
Soapwright | GB | botanical | 2 | body | #f3efe2 #9c8b5e #3e3620
Babbelbad | NL | playful | 1 | body | #fff6d8 #ffb703 #6b4a00
`;

export const brandTable: readonly Brand[] = rows
  .trim()
  .split('\n')
  .map((row, at) => {
    const [name, countryCode, style, priceLevel, specialty, colors] = row.split(' | ') as [
      string,
      string,
      BrandStyle,
      string,
      Specialty,
      string,
    ];
    return {
      id: at + 1,
      name,
      countryCode,
      style,
      priceLevel: Number(priceLevel),
      specialty,
      colors: colors.split(' ') as unknown as Brand['colors'],
    };
  });

export const isCrueltyFree = (brand: Brand) => brand.id % 5 < 3;
