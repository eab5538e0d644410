import { featureWords } from '@/language/featureWords';

export const words = featureWords('product-details', {
  en: {
    whereToBuy: 'Where to buy',
    alsoInRoutines_one: 'It will leave your routine {{names}} too.',
    alsoInRoutines_other: 'It will leave your routines {{names}} too.',
    unknownIngredient: "We don't know anything about this ingredient yet.",
    halfRead:
      '**We know only {{known}} of these {{total}} ingredients.** That is too little to say how the product suits you, or what it is free from. Please check whether the list was read correctly.',
    unknownNames_one:
      "**We don't know one of the ingredients:** {{names}}. So we can't promise everything that the product is free from.",
    unknownNames_other:
      "**We don't know {{count}} of the ingredients:** {{names}}. So we can't promise everything that the product is free from.",
    poison:
      '**This product contains a poison: {{names}}.** It collects in the body and harms kidneys and nerves. Stop using it, keep it away from children, and tell your doctor.',
    medicine:
      '**This product contains a medicine: {{names}}.** Use it only as your doctor or pharmacist says, and tell them if you are pregnant, want to be, or breastfeed. We don’t score medicines.',
    retinoidInPregnancy:
      'This product contains **a retinoid, a form of vitamin A**. Too much of it can harm an unborn baby. Skin lets little of it through, so don’t worry if you have used it: just stop, and mention it to your doctor or midwife.',
    avoidInPregnancy:
      'This product contains something that is **better avoided in pregnancy** and while breastfeeding. Please stop using it, and ask your doctor if it was prescribed.',
    burning: {
      title: 'Too strong for your skin',
      body: 'This product contains an acid, a retinoid or benzoyl peroxide. On skin that is sensitive, or has eczema or rosacea, these can sting and make it worse. If your doctor prescribed it for you, follow their advice.',
    },
    notInCosmetics: 'The EU forbids this in cosmetics',
    acneAtYourAge:
      'Against acne, doctors give some of this at your age too. Ask yours or a pharmacist before you begin.',
    perfumed: '**It is perfumed.** Skin that is sensitive, or has eczema or rosacea, does better without.',
    avoided: '**Contains what you avoid**: {{names}}.',
    notAsChosen: '**Doesn’t meet your choices**: {{names}}.',
    tooStrong:
      '**This strength belongs in a practice: {{names}}.** It can burn. We don’t score what nobody should use alone.',
    noScore:
      '**We can’t score this product.** We know too few of its ingredients, or one of them is for a doctor to choose.',
  },
  es: {
    whereToBuy: 'Dónde comprar',
    alsoInRoutines_one: 'También saldrá de tu rutina {{names}}.',
    alsoInRoutines_other: 'También saldrá de tus rutinas {{names}}.',
    unknownIngredient: 'Todavía no sabemos nada de este ingrediente.',
    halfRead:
      '**Solo conocemos {{known}} de estos {{total}} ingredientes.** Es muy poco para decir cómo te va el producto o qué no lleva. Comprueba si la lista se ha leído bien.',
    unknownNames_one:
      '**No conocemos uno de los ingredientes:** {{names}}. Por eso no podemos prometer todo lo que el producto no lleva.',
    unknownNames_other:
      '**No conocemos {{count}} de los ingredientes:** {{names}}. Por eso no podemos prometer todo lo que el producto no lleva.',
    poison:
      '**Este producto contiene un veneno: {{names}}.** Se acumula en el cuerpo y daña los riñones y los nervios. Deja de usarlo, guárdalo lejos de los niños y díselo a tu médico.',
    medicine:
      '**Este producto contiene un medicamento: {{names}}.** Úsalo solo como te diga tu médico o farmacéutico, y avísale si estás embarazada, buscas un embarazo o das el pecho. No puntuamos medicamentos.',
    retinoidInPregnancy:
      'Este producto contiene **un retinoide, una forma de vitamina A**. En exceso puede dañar al bebé durante el embarazo. La piel deja pasar muy poco, así que no te preocupes si ya lo has usado: déjalo y coméntaselo a tu médico o matrona.',
    avoidInPregnancy:
      'Este producto contiene algo que es **mejor evitar en el embarazo** y la lactancia. Deja de usarlo, y consulta a tu médico si te lo recetó.',
    burning: {
      title: 'Demasiado fuerte para tu piel',
      body: 'Este producto contiene un ácido, un retinoide o peróxido de benzoilo. En una piel sensible, con eccema o con rosácea pueden escocer y empeorarla. Si te lo recetó tu médico, sigue sus indicaciones.',
    },
    notInCosmetics: 'La UE lo prohíbe en cosméticos',
    acneAtYourAge:
      'Contra el acné, los médicos también recetan algo así a tu edad. Pregunta al tuyo o en la farmacia antes de empezar.',
    perfumed: '**Lleva perfume.** A la piel sensible, con eccema o con rosácea le va mejor sin él.',
    avoided: '**Contiene lo que evitas**: {{names}}.',
    notAsChosen: '**No cumple lo que elegiste**: {{names}}.',
    tooStrong:
      '**Esta concentración es solo para una consulta médica: {{names}}.** Puede quemar la piel. No puntuamos lo que nadie debería usar por su cuenta.',
    noScore:
      '**No podemos puntuar este producto.** Conocemos muy pocos de sus ingredientes, o alguno lo tiene que elegir un médico.',
  },
});
