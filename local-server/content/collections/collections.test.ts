import { validUserDetailFields } from '@/account/userFields';

import { createCatalogue } from '../../catalogue/createCatalogue';
import { getShape, shapes, type Member } from './shape';

const catalogue = createCatalogue();
const idsOf = new Map(
  Object.entries(catalogue).map(([name, records]) => [name, new Set(records.map(({ id }) => id))]),
);
const everywhere = new Set(['owner', 'createdAt', 'updatedAt', 'publishedAt']);

/** Why a value doesn't fit its field in the table; undefined when it does. */
function fault(member: Member | undefined, value: unknown): string | undefined {
  if (!member) return 'is unknown and would be dropped';
  if (value === null || value === undefined) return undefined;
  if (member.kind === 'one' || member.kind === 'many') {
    const missing = [value].flat().filter((id) => id !== null && !idsOf.get(member.to)?.has(id as number));
    return missing.length > 0 ? `points to missing ${member.to} ${missing}` : undefined;
  }
  const type = { text: 'string', number: 'number', boolean: 'boolean' }[member.kind as string];
  return type && typeof value !== type ? `is no ${type}` : undefined;
}

test('the catalogue holds what the collections say, and its relations lead somewhere', () => {
  const faults = new Set<string>();
  for (const [name, records] of Object.entries(catalogue)) {
    const shape = shapes.get(name);
    if (idsOf.get(name)?.size !== records.length) faults.add(`${name}: an id is taken twice`);
    for (const record of records) {
      for (const [field, value] of Object.entries(record)) {
        if (everywhere.has(field) || (shape?.isTranslated && field === 'translations')) continue;
        const found = fault(shape?.members.get(field), value);
        if (found) faults.add(`${name}.${field} ${found}`);
      }
    }
  }
  expect([...faults]).toEqual([]);
});

test('the profile keeps every field that the app writes to it: a dropped answer is gone at the next start', () => {
  const { members } = getShape('user-datas');
  expect(validUserDetailFields.filter((field) => !members.has(field))).toEqual([]);
});
