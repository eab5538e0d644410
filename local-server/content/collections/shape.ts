import { HttpError } from '../../frame/service';
import { names, type Access, type BackRelation, type Collection } from './collection';
import { collections } from './collections';

export type PlainKind = 'text' | 'number' | 'boolean' | 'json';

export type Member =
  | { kind: PlainKind | 'part' }
  | { kind: 'one'; to: string }
  | { kind: 'many'; to: string }
  | ({ kind: 'back' } & BackRelation)
  /** A column that every record has. */
  | { kind: 'column' }
  /** The user whom the record belongs to. */
  | { kind: 'owner' };

/** A collection as the queries need it: each name with what it stands for. */
export interface Shape {
  name: string;
  access: Access;
  drafts: boolean;
  isInner: boolean;
  isTranslated: boolean;
  /** A Map and not an object, because names come from requests: "constructor" must not find anything. */
  members: ReadonlyMap<string, Member>;
  /** The names that a record holds when a query doesn't choose its fields. */
  fields: readonly string[];
  privateFields: ReadonlySet<string>;
  serverFields: ReadonlySet<string>;
  onePer: readonly string[];
  searched: readonly string[];
}

const plainKinds = ['text', 'number', 'boolean', 'json'] as const;

function shapeOf(name: string, collection: Collection): Shape {
  const members = new Map<string, Member>([['id', { kind: 'column' }]]);
  for (const kind of plainKinds) for (const field of names(collection[kind])) members.set(field, { kind });
  if (collection.access !== 'catalogue') members.set('user_id', { kind: 'owner' });
  for (const column of ['createdAt', 'updatedAt']) members.set(column, { kind: 'column' });
  if (collection.drafts) members.set('publishedAt', { kind: 'column' });
  const fields = [...members.keys()];

  for (const part of names(collection.parts)) members.set(part, { kind: 'part' });
  for (const kind of ['one', 'many'] as const) {
    for (const [relation, to] of Object.entries(collection[kind] ?? {})) members.set(relation, { kind, to });
  }
  for (const [relation, back] of Object.entries(collection.back ?? {})) {
    members.set(relation, { kind: 'back', ...back });
  }
  return {
    name,
    access: collection.access,
    drafts: collection.drafts ?? false,
    isInner: collection.inner ?? false,
    isTranslated: collection.translated ?? false,
    members,
    fields,
    privateFields: new Set(names(collection.privateFields)),
    serverFields: new Set(names(collection.serverFields)),
    onePer: names(collection.onePer),
    searched: names(collection.searched),
  };
}

export const shapes: ReadonlyMap<string, Shape> = new Map(
  Object.entries(collections).map(([name, collection]) => [name, shapeOf(name, collection)]),
);

/** Refuses unknown names: a misspelt one would silently filter or sort nothing. */
export function memberOf(shape: Shape, name: string): Member {
  const member = shape.members.get(name);
  if (!member) throw new HttpError(400, `Invalid key ${name}`);
  return member;
}

/** For the names of collections in our own code: an unknown one is a bug, not a bad request. */
export function getShape(name: string): Shape {
  const shape = shapes.get(name);
  if (!shape) throw new Error(`There is no collection "${name}"`);
  return shape;
}
