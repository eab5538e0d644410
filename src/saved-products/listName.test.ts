import { cutEmoji, decideOnName } from './listName';

const names = ['shelf', 'summer trip'];
const trip = { id: 5, listName: 'summer trip', emoji: '🏝' };

test.each([
  [' x', '', undefined, { alert: 'alertShort' }],
  ['  ', '', trip, { alert: 'alertShort' }],
  ['x'.repeat(151), '', undefined, { alert: 'alertLong' }],
  ['Shelf', '', undefined, { alert: 'alertExists' }],
  [' Winter ', '🌋', undefined, { list: { listName: 'winter', emoji: '🌋' }, isRenamed: false }],
  ['summer trip', '🏝', trip, { isUnchanged: true }],
  ['summer trip', '🌋', trip, { list: { listName: 'summer trip', emoji: '🌋' }, isRenamed: false }],
  ['winter', '🏝', trip, { list: { listName: 'winter', emoji: '🏝' }, isRenamed: true }],
  ['shelf', '🏝', trip, { alert: 'alertExists' }],
  ['shelf', '🌋', trip, { list: { listName: 'summer trip', emoji: '🌋' }, isRenamed: false }],
])('"%s" with "%s" for %j', (listName, emoji, edited, decision) => {
  expect(decideOnName({ listName, emoji }, names, edited)).toEqual(decision);
});

test.each([
  ['🌋👍', '🌋'],
  ['☀️', '☀️'],
  ['☺👍', '☺'],
  ['👩‍🔬', '👩'],
])('of "%s" stays "%s"', (typed, kept) => expect(cutEmoji(typed)).toBe(kept));
