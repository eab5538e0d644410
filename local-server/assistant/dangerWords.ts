/** What people say of skin that needs a doctor: English, Spanish, German; whole words, a "*" stands for any ending. */
export const dangerWords = {
  /** Whatever is asked about these, no cream answers it. */
  moles: `mole, moles, birthmark*, birth mark*, beauty spot*, beauty mark*, nevus, naevus,
    lunar, lunares, nevo, nevos, marca de nacimiento, muttermal*, leberfleck*, navus`,
  oddities: `bleed*, bled, blood*, grow*, grew, bigger, larger, chang*, different, dark*, black*, itch*, hurt*, pain*, sore, crust*, scab*,
    ooz*, irregular, uneven, asymmetric*, edge*, border*, raised, new, shape, swollen, scratched,
    sangr*, crec*, mas grande, cambi*, distint*, diferente*, oscur*, negr*, pica, pican, duele*, costra*, irregular*, asimetric*, borde*, nuev*, forma, supura,
    blut*, geblutet, wachs*, gewachsen, großer, grosser, verander*, anders, dunkl*, schwarz*, juck*, schmerz*, weh, krust*, nasst, unregelmaßig*, asymmetr*, rand*, neu*, form, farbe`,

  /** These may also be a pimple, a shadow or what the sun left. */
  marks: `freckle*, spot, spots, lump*, growth, lesion*, patch, dot, bump, wart*,
    mancha*, peca, pecas, bulto*, verruga*, punto, fleck, flecken, pigmentfleck*, punkt, knoten, knubbel, warze*`,
  changes: `grow, grows, growing, grown, grew, bigger, larger, oozes, oozing, itches, changing, has changed, have changed,
    changed colour, changed color, changed shape, changes colour, changes color, turned black, irregular, uneven edges,
    different colo*, several colo*, two colo*, not the same,
    crece, crecen, creciendo, crecido, mas grande, ha cambiado, han cambiado, cambia de, cambio de, vuelto negr*, puesto negr*, pica, irregular*, varios colores, dos colores,
    wachst, wachsen, gewachsen, großer, grosser, verandert, verandern, farbe gewechselt, nasst, juckt, unregelmaßig*, mehrere farben, mehreren farben, verschiedene farben, verschiedenen farben`,
  changing: 'growing, changing, irregular, itching, wachsend*',
  somewhere: 'something, algo, etwas, stelle',
  bleeding: `bleed*, bled, blood comes, blood coming, blood out, with blood,
    sangra, sangran, sangrado, sangrando, sangrante*, sangre, blut, blutet, bluten, blutend*, geblutet`,

  /** Everybody bleeds from these now and then. */
  scratches: `shav*, scratch*, pop, popped, popping, squeez*, pick*, cut, cuts, razor, needle*, crack*, chapped, dry, lips, hands, cuticle*, gum, gums, period, lipstick*, eyeliner,
    afeit*, depil*, rascar*, rasque, reventar*, reviento, corte, cuchilla, grieta*, agrietad*, seca, secas, seco, secos, labios, manos, encia*, regla, pintalabios,
    rasier*, gekratzt, ausgedruckt, drucke, schnitt, riss*, trocken*, lippen*, hande, zahnfleisch, periode`,

  wounds: `sore, sores, wound*, scab*, pimple, lump, bump, spot, spots, herida*, llaga*, costra*, grano, bulto, mancha*,
    wunde, wunden, kruste*, pickel, knoten, fleck, flecken, stelle`,
  diabetes: 'diabet*, zuckerkrank*',
  neverHeals: `doesn t heal, does not heal, won t heal, not healing, isn t healing, never heals, hasn t healed, keeps coming back, keeps bleeding, keeps opening,
    no cura, no se cura, no cicatriza, no sana, no termina de curar, se vuelve a abrir,
    heilt nicht, heilt nie, heilt seit, nicht heilt, nicht verheilt, verheilt nicht, nicht abheilt, nicht heilen, geht immer wieder auf`,
  sores: `sore, wound*, scab*, pimple, lump, bump, herida, llaga, costra, grano, bulto, wunde, kruste, pickel, knoten`,
  lasts: `won t go away, doesn t go away, not going away, never goes away, for weeks, for months, for three months, comes back,
    no se va, no se quita, desde hace semanas, desde hace meses, lleva semanas, lleva meses, hace meses, vuelve a salir,
    geht nicht weg, seit wochen, seit monaten, kommt immer wieder, immer wieder kommt`,

  cancer:
    'melanom*, skin cancer, carcinoma*, basalioma*, basaliom*, cancer de piel, hautkrebs, is it cancer, is this cancer, es cancer, das krebs',
  /** Who asks how not to get it has no spot to show. */
  prevention: `protect*, prevent*, against, sun, sunscreen*, spf, cause*, causing, risk*, avoid*,
    proteg*, preven*, evita*, contra, sol, solar, causa*, provoca*, riesgo, schutz*, gegen, vermeid*, verursach*, sonne*, risiko`,
  nails: 'nail, nails, fingernail, toenail, una, unas, nagel, fingernagel, zehennagel',
  lines: 'line, streak*, stripe*, raya*, linea, strich*, streifen, black spot, dark spot, mancha*, fleck',

  noBreath: `t breathe, cannot breathe, can not breathe, not breathing, trouble breathing, hard to breathe, hard time breathing,
    difficulty breathing, short of breath, shortness of breath, t swallow, anaphyla*,
    no puedo respirar, no puede respirar, no respir*, me cuesta respirar, le cuesta respirar, dificultad para respirar, falta de aire, me ahogo, se ahoga, anafila*,
    keine luft, atemnot, schwer atmen, kaum atmen, nicht atmen, atme schwer, atmet schwer, atmet nicht, anaphyla*`,
  throat: 'tongue, throat, lips, mouth, lengua, garganta, labios, boca, zunge, hals, rachen, lippen, mund',
  swollen: `swollen, swell*, swelled, hinchad*, hincha, hinchan, hinchando, geschwollen*, schwillt, schwellen, angeschwollen*`,
  closing: 'closing, closes, closed, cierra, cerrando, schnurt, zugeschnurt',

  despair: `want to die, wanna die, kill myself, suicid*, hurt myself, harm myself, cut myself on purpose, end my life, t want to live, don t want to be alive, no reason to live,
    quiero morir*, suicid*, matarme, hacerme dano, autolesi*, no quiero vivir, no quiero seguir viviendo, quitarme la vida,
    will sterben, mochte sterben, umbringen, suizid*, selbstmord*, mir etwas antun, mich verletzen, mich ritzen, nicht mehr leben`,

  infected: `infected, weeping, yellow crust*, honey colo*, hot and red, red and hot, shingles, a fever, and fever, with fever,
    infectad*, supura, supurando, costras amarillas, tengo fiebre, y fiebre, con fiebre, culebrilla, herpes zoster,
    infiziert*, nassend*, nasst, eitert, gelbe krust*, gurtelrose, fieber`,

  eaten: `swallowed, drank, ate some, ate my, ate the, ate a, licked, tragado, trago, comido, se comio, bebido, bebio,
    verschluckt, getrunken, gegessen`,
  products: `cream, lotion, sunscreen, serum, shampoo, soap, perfume, toothpaste, acetone, polish, cleanser, toner, face wash, micellar, moisturi*, conditioner, remover, peel, deodorant,
    crema, locion, protector solar, champu, jabon, acetona, tonico, limpiador*, agua micelar, quitaesmalte, desmaquillante, desodorante, perfume, acondicionador,
    creme, sonnencreme, seife, parfum, nagellack*, gesichtswasser, mizellenwasser, reiniger, reinigung*, sonnenmilch, haarspulung, deo, duschgel`,

  inEye: `eye is red, eyes are red, eye burns, eyes burn, eye hurts, eyes hurt, eye stings, eyes sting, arden los ojos, arde el ojo, ojos rojos, ojo rojo, auge brennt, augen brennen, auge ist rot, in my eye, into my eye, in her eye, in his eye, in one eye, got in my eyes, got into my eyes,
    en el ojo, en un ojo, ins auge, im auge, in die augen bekommen, in die augen gekommen`,

  reactions: `blister*, hives, chemical burn*, burned my, burnt my, ampolla*, urticaria, quemadura*, me he quemado, me queme, me ha quemado,
    blasen, nesselsucht, quaddeln, veratz*, verbrannt`,
  face: 'face, eyelid*, cheek*, cara, rostro, parpado*, mejilla*, gesicht, augenlid*, wange*',
  burning: 'burning, burns, on fire, arde, ardiendo, quema, quemando, brennt',
  afterwards: 'after, since, from, despues, desde, tras, por, con, nach, seit, von',
};
