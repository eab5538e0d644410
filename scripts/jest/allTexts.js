module.exports = { en: require('../../src/ui-texts/en.json'), es: require('../../src/ui-texts/es.json') };
