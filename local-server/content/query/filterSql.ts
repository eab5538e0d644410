import type { SqlValue } from '../../frame/database';
import { HttpError } from '../../frame/service';
import { getShape, memberOf, type Member, type Shape } from '../collections/shape';
import { folded, foldedName } from './foldedText';
import { isRecord, listOf, textOf, type Given } from './given';
import { join, sql, type Sql } from './sql';

/** The account id of the user who sends the request. */
export type Viewer = number;

export function filterSql(shape: Shape, filter: Given, viewer: Viewer, alias = 't'): Sql | undefined {
  if (filter === undefined) return undefined;
  if (!isRecord(filter)) throw new HttpError(400, 'A filter must name a field');

  const conditions: (Sql | undefined)[] = Object.entries(filter).map(([name, given]) => {
    if (name === '$and' || name === '$or') {
      const inner = listOf(given).map((one) => filterSql(shape, one, viewer, alias));
      return combine(inner, name === '$and' ? ' AND ' : ' OR ');
    }
    if (name === '$not') return not(filterSql(shape, given, viewer, alias));
    if (name.startsWith('$')) throw new HttpError(400, `There is no filter operator "${name}" here`);
    // Filtering by a private field would reveal its values bit by bit.
    if (shape.privateFields.has(name)) return undefined;
    return memberSql(shape, name, memberOf(shape, name), given, viewer, alias);
  });
  return combine(conditions, ' AND ');
}

/** Records that the viewer may see at all. */
export function visibleSql(shape: Shape, viewer: Viewer, alias = 't'): Sql | undefined {
  return shape.access === 'own' ? sql(`${alias}.owner = ?`, viewer) : undefined;
}

function combine(conditions: readonly (Sql | undefined)[], separator: ' AND ' | ' OR '): Sql | undefined {
  const known = conditions.filter((condition) => condition !== undefined);
  if (known.length === 0) return undefined;
  const { text, values } = join(known, separator);
  return { text: `(${text})`, values };
}

/**
 * The most conditions of a filter, more than the app sends. Each is checked for every record; a condition on related
 * records counts as four.
 */
const mostConditions = 8;

/** Joins conditions into a WHERE clause, without the undefined ones. */
export function whereSql(conditions: readonly (Sql | undefined)[]): Sql {
  const all = combine(conditions, ' AND ');
  if (all && all.text.split(/ AND | OR |SELECT /).length > mostConditions)
    throw new HttpError(400, 'The filter is too complicated');
  return all ? { text: `WHERE ${all.text}`, values: all.values } : sql('');
}

/** SQL expressions for a field of a record. */
export interface Column {
  value: string;
  /** The value without capitals and accents, for searching and sorting. */
  folded: string;
  kind: 'text' | 'number' | 'boolean' | 'other';
}

export function columnOf(shape: Shape, name: string, member: Member, alias = 't'): Column {
  if (member.kind === 'column')
    return { value: `${alias}."${name}"`, folded: `${alias}."${name}"`, kind: 'other' };
  if (member.kind === 'owner') return { value: `${alias}.owner`, folded: `${alias}.owner`, kind: 'number' };
  const value = `${alias}.data ->> '${name}'`;
  if (member.kind !== 'text') {
    const kind = member.kind === 'number' || member.kind === 'boolean' ? member.kind : 'other';
    return { value, folded: value, kind };
  }
  const folded = shape.searched.includes(name)
    ? `${alias}.data ->> '${foldedName(name)}'`
    : `lower(${value})`;
  return { value, folded, kind: 'text' };
}

function memberSql(
  shape: Shape,
  name: string,
  member: Member,
  given: Given,
  viewer: Viewer,
  alias: string,
): Sql | undefined {
  switch (member.kind) {
    case 'part':
      return undefined;
    case 'json':
      // Filtering by a JSON field would write out the JSON of each record as a text.
      throw new HttpError(400, `${name} is no single value to filter by`);
    case 'owner':
      // The owner is always the user of the token, whatever id the filter names.
      return sql(`${alias}.owner = ?`, viewer);
    case 'one':
    case 'many':
    case 'back':
      return relationSql(name, member, given, viewer, alias);
    default:
      return conditionSql(columnOf(shape, name, member, alias), given);
  }
}

/** Records with at least one related record that fits. */
function relationSql(
  name: string,
  member: Extract<Member, { kind: 'one' | 'many' | 'back' }>,
  given: Given,
  viewer: Viewer,
  alias: string,
): Sql | undefined {
  // Filters reach one level of relations: nested subqueries back and forth between two tables multiply their work.
  if (alias !== 't') throw new HttpError(400, 'A filter reaches related records, but not theirs');
  const related = getShape(member.kind === 'back' ? member.from : member.to);
  const inner = `${alias}r`;
  const link =
    member.kind === 'back'
      ? `${backFieldSql(member.by, inner)} = +${alias}.id`
      : `${inner}.id = ${alias}.data ->> '${name}'`;

  const exists = (condition?: Sql) => {
    if (member.kind === 'many') {
      // An uncorrelated subquery: the fitting records are looked for once, not again for each of thousands of lists.
      const { text, values } = whereSql([visibleSql(related, viewer, inner), condition]);
      const fitting = `SELECT ${inner}.id FROM "${related.name}" ${inner} ${text}`;
      const isListed = `value IN (${fitting})`;
      return sql(`EXISTS (SELECT 1 FROM json_each(${alias}.data, '$.${name}') WHERE ${isListed})`, ...values);
    }
    const { text, values } = combine([sql(link), visibleSql(related, viewer, inner), condition], ' AND ')!;
    return sql(`EXISTS (SELECT 1 FROM "${related.name}" ${inner} WHERE ${text})`, ...values);
  };

  if (isRecord(given) && !Array.isArray(given)) {
    if ('$null' in given) return isTrue(given.$null) ? not(exists()) : exists();
    if ('$notNull' in given) return isTrue(given.$notNull) ? exists() : not(exists());
    const isAboutTheId = Object.keys(given).some((key) => operators.has(key) && !logical.has(key));
    if (!isAboutTheId) {
      if (large.has(related.name))
        throw new HttpError(400, `Records are found by the ids of ${related.name}, not by their fields`);
      const asked = filterSql(related, given, viewer, inner);
      // An uncorrelated subquery checks each related record once: thousands of logs may name the same product.
      const { text, values } = whereSql([visibleSql(related, viewer, inner), asked]);
      const fits = `${inner}.id IN (SELECT ${inner}.id FROM "${related.name}" ${inner} ${text})`;
      return asked && exists(sql(fits, ...values));
    }
  }
  const condition = conditionSql({ value: `${inner}.id`, folded: `${inner}.id`, kind: 'number' }, given);
  return condition && exists(condition);
}

/** Large collections: a filter by a field of related records would scan all of them. */
const large = new Set(['product-filters', 'product-details', 'product-reviews']);

const logical = new Set(['$and', '$or', '$not']);

export function backFieldSql(by: string, alias = 't'): string {
  return by === 'owner' ? `${alias}.owner` : `${alias}.data ->> '${by}'`;
}

type Operator = (column: Column, given: Given) => Sql | undefined;

const compare =
  (operator: string): Operator =>
  ({ value, kind }, given) =>
    sql(`${value} ${operator} ?`, asSql(given, kind));

const equals = compare('IS');

const within: Operator = ({ value, kind }, given) =>
  sql(
    `${value} IN (SELECT value FROM json_each(?))`,
    JSON.stringify(listOf(given).map((one) => asSql(one, kind))),
  );

const contains: Operator = (column, given) => sql(`instr(${column.folded}, ?) > 0`, folded(textOf(given)));
/** Case-sensitive, as in Strapi on PostgreSQL. */
const startsWith: Operator = ({ value }, given) => sql(`instr(${value}, ?) = 1`, textOf(given));
const startsWithi: Operator = ({ folded: text }, given) =>
  sql(`instr(${text}, ?) = 1`, folded(textOf(given)));
const isNull: Operator = ({ value }, given) => sql(`${value} IS ${isTrue(given) ? '' : 'NOT '}NULL`);

const opposite =
  (operator: Operator): Operator =>
  (column, given) =>
    not(operator(column, given));

const all =
  (separator: ' AND ' | ' OR '): Operator =>
  (column, given) =>
    combine(
      listOf(given).map((one) => conditionSql(column, one)),
      separator,
    );

const operators = new Map<string, Operator>([
  ['$eq', equals],
  ['$ne', compare('IS NOT')],
  ['$lt', compare('<')],
  ['$lte', compare('<=')],
  ['$gt', compare('>')],
  ['$gte', compare('>=')],
  ['$in', within],
  ['$notIn', opposite(within)],
  ['$contains', contains],
  ['$containsi', contains],
  ['$notContains', opposite(contains)],
  ['$notContainsi', opposite(contains)],
  ['$startsWith', startsWith],
  ['$startsWithi', startsWithi],
  ['$null', isNull],
  ['$notNull', opposite(isNull)],
  ['$not', opposite(conditionSql)],
  ['$and', all(' AND ')],
  ['$or', all(' OR ')],
]);

/** A plain value means equality, a list any of its values, a record holds operators. */
function conditionSql(column: Column, given: Given): Sql | undefined {
  if (Array.isArray(given)) return within(column, given);
  if (!isRecord(given)) return equals(column, given);
  const conditions = Object.entries(given).map(([name, value]) => {
    const operator = operators.get(name);
    if (!operator) throw new HttpError(400, `There is no filter operator "${name}"`);
    return operator(column, value);
  });
  return combine(conditions, ' AND ');
}

function not(condition: Sql | undefined): Sql | undefined {
  // COALESCE, because in SQL both `x = NULL` and its negation are NULL.
  return condition && { text: `NOT COALESCE(${condition.text}, 0)`, values: condition.values };
}

function asSql(given: Given, kind: Column['kind']): SqlValue {
  if (given === null || given === undefined) return null;
  const text = textOf(given);
  if (kind === 'boolean') return isTrue(given) ? 1 : 0;
  const isNumber = text.trim() !== '' && Number.isFinite(Number(text));
  return kind !== 'text' && isNumber ? Number(text) : text;
}

function isTrue(given: Given): boolean {
  return given === true || given === 'true' || given === '1' || given === 1;
}
