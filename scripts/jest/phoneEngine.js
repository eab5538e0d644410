// Removes the built-ins that Hermes lacks, or has only in its newest versions, so that tests fail as a phone would.
const missing = [
  [globalThis, ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'Temporal']],
  [Array, ['fromAsync']],
  [Map, ['groupBy']],
  [Object, ['groupBy']],
  [Promise, ['try', 'withResolvers']],
  [RegExp, ['escape']],
  [
    Set.prototype,
    [
      'difference',
      'intersection',
      'isDisjointFrom',
      'isSubsetOf',
      'isSupersetOf',
      'symmetricDifference',
      'union',
    ],
  ],
  [String.prototype, ['isWellFormed', 'toWellFormed']],
  [Object.getPrototypeOf(Object.getPrototypeOf([].values())), ['filter', 'find', 'map', 'some', 'toArray']],
];
for (const [owner, names] of missing) for (const name of names) delete owner[name];

const itsFormats = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
for (const name of Object.getOwnPropertyNames(Intl)) if (!itsFormats.includes(name)) delete Intl[name];
