/** A value in Firestore's JSON encoding: one key that names its type. */
export interface DocumentValue {
  nullValue?: null;
  booleanValue?: boolean;
  /** 64-bit integers are encoded as strings. */
  integerValue?: string | number;
  doubleValue?: number | string;
  timestampValue?: string;
  stringValue?: string;
  bytesValue?: string;
  referenceValue?: string;
  geoPointValue?: { latitude?: number; longitude?: number };
  arrayValue?: { values?: DocumentValue[] };
  mapValue?: { fields?: DocumentFields };
}

export type DocumentFields = { [name: string]: DocumentValue };

export function readField(
  fields: DocumentFields,
  [name, ...rest]: readonly string[],
): DocumentValue | undefined {
  if (name === undefined || !Object.hasOwn(fields, name)) return undefined;
  const value = fields[name];
  return rest.length === 0 ? value : readField(value?.mapValue?.fields ?? {}, rest);
}

/** Changes one field in place; an undefined value removes it. Maps on the way are made when needed. */
export function setField(
  fields: DocumentFields,
  [name = '', ...rest]: readonly string[],
  value: DocumentValue | undefined,
): void {
  const old = Object.hasOwn(fields, name) ? fields[name] : undefined;
  if (rest.length > 0) {
    if (!value && !old?.mapValue) return;
    const inner = old?.mapValue?.fields ?? {};
    setField(inner, rest, value);
    value = { mapValue: { fields: inner } };
  }
  if (!value) delete fields[name];
  // Against prototype pollution: assigning to "__proto__" would replace the prototype instead of adding a field.
  else Object.defineProperty(fields, name, { value, configurable: true, enumerable: true, writable: true });
}

/** Firestore sorts values of different types in this order. */
const typeOrder = [
  'nullValue',
  'booleanValue',
  'number',
  'timestampValue',
  'stringValue',
  'bytesValue',
  'referenceValue',
  'geoPointValue',
  'arrayValue',
  'mapValue',
];

function typeOf(value: DocumentValue): string {
  // A loop in place of `Object.keys`, which is slow for the many elements of long lists.
  for (const type in value) return type === 'integerValue' || type === 'doubleValue' ? 'number' : type;
  return 'nullValue';
}

export function compareValues(one: DocumentValue, other: DocumentValue): number {
  const type = typeOf(one);
  const otherType = typeOf(other);
  if (type !== otherType) return typeOrder.indexOf(type) - typeOrder.indexOf(otherType);
  switch (type) {
    case 'nullValue':
      return 0;
    case 'number':
      return numberOf(one) - numberOf(other);
    case 'timestampValue':
      return Date.parse(one.timestampValue ?? '') - Date.parse(other.timestampValue ?? '');
    case 'arrayValue':
      return compareLists(one.arrayValue?.values ?? [], other.arrayValue?.values ?? []);
    case 'mapValue':
      return compareLists(entriesOf(one), entriesOf(other));
    default:
      return compareTexts(plainText(one), plainText(other));
  }
}

export function isSameType(one: DocumentValue, other: DocumentValue): boolean {
  return typeOf(one) === typeOf(other);
}

export function numberOf(value: DocumentValue): number {
  return Number(value.integerValue ?? value.doubleValue);
}

function compareTexts(one: string, other: string): number {
  return Buffer.compare(Buffer.from(one), Buffer.from(other));
}

function plainText(value: DocumentValue): string {
  const [content] = Object.values(value);
  return typeof content === 'object' ? JSON.stringify(content) : String(content);
}

function entriesOf({ mapValue }: DocumentValue): DocumentValue[] {
  return Object.entries(mapValue?.fields ?? {})
    .sort(([one], [other]) => compareTexts(one, other))
    .flatMap(([name, value]) => [{ stringValue: name }, value]);
}

function compareLists(one: readonly DocumentValue[], other: readonly DocumentValue[]): number {
  for (const [index, value] of one.entries()) {
    const partner = other[index];
    const order = partner ? compareValues(value, partner) : 1;
    if (order !== 0) return order;
  }
  return one.length - other.length;
}

/** The types that `documentValue` encodes; the server writes no others. */
export type PlainValue = string | number | boolean | null | { [name: string]: PlainValue };

export function documentFields(record: { [name: string]: PlainValue }): DocumentFields {
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, documentValue(value)]));
}

function documentValue(value: PlainValue): DocumentValue {
  if (value === null) return { nullValue: null };
  if (typeof value === 'string') return { stringValue: value };
  if (typeof value === 'boolean') return { booleanValue: value };
  if (typeof value === 'object') return { mapValue: { fields: documentFields(value) } };
  return Number.isInteger(value) ? { integerValue: String(value) } : { doubleValue: value };
}
