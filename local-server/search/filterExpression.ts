import { plain } from './columnWords';
import { invalidFilter } from './searchError';

/** One test on one attribute. It is asked once per distinct value, not once per document. */
export interface Condition {
  attribute: string;
  /** A list passes when one of its elements does; a condition on the `whole` value sees the list itself. */
  whole?: boolean;
  accepts(value: unknown): boolean;
}

export type Filter = { all: Filter[] } | { any: Filter[] } | { not: Filter } | Condition;

/** How often a filter goes through all documents. */
export function stepsOf(filter: Filter): number {
  const inner =
    'all' in filter ? filter.all : 'any' in filter ? filter.any : 'not' in filter ? [filter.not] : [];
  return inner.reduce((sum, part) => sum + stepsOf(part), 1);
}

/** How deep a filter can be nested: deeper than any query builder does, and far from a stack overflow. */
const deepest = 200;

/** Reads a filter as clients send it: an expression, or a list that means "and". A list inside that means "or". */
export function readFilter(given: unknown): Filter | undefined {
  if (given === undefined || given === null) return undefined;
  if (typeof given === 'string') return given.trim() === '' ? undefined : parseFilter(given);
  if (!Array.isArray(given))
    throw invalidFilter('Invalid syntax for the filter parameter: expected a text or a list.');
  const all = given.flatMap((entry: unknown): Filter[] => {
    if (!Array.isArray(entry)) return [readExpression(entry)].flatMap((filter) => filter ?? []);
    const any = entry.flatMap((inner: unknown) => readExpression(inner) ?? []);
    return any.length > 0 ? [{ any }] : [];
  });
  return all.length > 0 ? { all } : undefined;
}

function readExpression(given: unknown): Filter | undefined {
  if (typeof given === 'string') return readFilter(given);
  throw invalidFilter(
    'Invalid syntax for the filter parameter: expected a text, or a list of texts inside a list.',
  );
}

export function parseFilter(expression: string): Filter {
  return new FilterParser(expression).parse();
}

interface Token {
  kind: 'word' | 'quoted' | 'sign' | 'end';
  text: string;
  at: number;
}

const tokenPattern =
  /\s*(?:"([^"\\]*(?:\\[^][^"\\]*)*)"|'([^'\\]*(?:\\[^][^'\\]*)*)'|(!=|>=|<=|[=<>()[\],])|([\p{Letter}\p{Number}_./-]+)|$)/uy;

class FilterParser {
  private token: Token;
  private next: Token;
  private position = 0;
  private depth = 0;

  constructor(private readonly expression: string) {
    this.token = this.read();
    this.next = this.read();
  }

  parse(): Filter {
    const filter = this.either();
    if (this.token.kind !== 'end') this.refuse('Found unexpected characters at the end of the filter');
    return filter;
  }

  private either(): Filter {
    const any = [this.both()];
    while (this.takeWord('OR')) any.push(this.both());
    return any.length === 1 ? any[0]! : { any };
  }

  private both(): Filter {
    const all = [this.negation()];
    while (this.takeWord('AND')) all.push(this.negation());
    return all.length === 1 ? all[0]! : { all };
  }

  private negation(): Filter {
    this.depth += 1;
    if (this.depth > deepest) this.refuse(`The filter is nested deeper than ${deepest} levels`);
    let filter: Filter;
    if (this.takeWord('NOT')) {
      filter = { not: this.negation() };
    } else if (this.takeSign('(')) {
      filter = this.either();
      this.expectSign(')');
    } else {
      filter = this.condition();
    }
    this.depth -= 1;
    return filter;
  }

  private condition(): Filter {
    const attribute = this.value('an attribute');
    if (this.takeSign('=')) return equals(attribute, [this.value()]);
    if (this.takeSign('!=')) return { not: equals(attribute, [this.value()]) };
    if (this.takeSign('>=')) return inRange(attribute, (from) => (value) => value >= from, this.number());
    if (this.takeSign('<=')) return inRange(attribute, (to) => (value) => value <= to, this.number());
    if (this.takeSign('>')) return inRange(attribute, (from) => (value) => value > from, this.number());
    if (this.takeSign('<')) return inRange(attribute, (to) => (value) => value < to, this.number());
    if (this.takeWord('IN')) return equals(attribute, this.list());
    if (this.takeWord('EXISTS')) return exists(attribute);
    if (this.takeWord('IS')) {
      const negated = this.takeWord('NOT');
      const test = this.takeWord('NULL')
        ? isNull(attribute)
        : this.takeWord('EMPTY')
          ? isEmpty(attribute)
          : undefined;
      if (!test) this.refuse('Was expecting `NULL` or `EMPTY`');
      return negated ? { not: test } : test;
    }
    if (this.takeWord('NOT')) {
      if (this.takeWord('IN')) return { not: equals(attribute, this.list()) };
      if (this.takeWord('EXISTS')) return { not: exists(attribute) };
      this.refuse('Was expecting `IN` or `EXISTS`');
    }
    if (this.next.kind === 'word' && this.next.text === 'TO') {
      const from = this.number();
      this.takeWord('TO');
      return inRange(attribute, (to) => (value) => value >= from && value <= to, this.number());
    }
    return this.refuse(
      'Was expecting an operation `=`, `!=`, `>=`, `>`, `<=`, `<`, `IN`, `NOT IN`, `TO`, `EXISTS`, `NOT EXISTS`, `IS NULL`, `IS NOT NULL`, `IS EMPTY` or `IS NOT EMPTY`',
    );
  }

  private list(): string[] {
    this.expectSign('[');
    const values: string[] = [];
    while (!this.takeSign(']')) {
      if (values.length > 0) {
        this.expectSign(',');
        if (this.takeSign(']')) break;
      }
      values.push(this.value());
    }
    return values;
  }

  private value(what = 'a value'): string {
    const { kind, text } = this.token;
    if (kind !== 'quoted' && (kind !== 'word' || keywords.has(text))) this.refuse(`Was expecting ${what}`);
    this.advance();
    return text;
  }

  private number(): number {
    const { text } = this.token;
    const number = text.trim() === '' ? NaN : Number(text);
    if (!Number.isFinite(number)) this.refuse('Was expecting a number');
    this.value();
    return number;
  }

  private takeWord(word: string): boolean {
    return this.take('word', word);
  }

  private takeSign(sign: string): boolean {
    return this.take('sign', sign);
  }

  private take(kind: Token['kind'], text: string): boolean {
    const fits = this.token.kind === kind && this.token.text === text;
    if (fits) this.advance();
    return fits;
  }

  private expectSign(sign: string) {
    if (!this.takeSign(sign)) this.refuse(`Was expecting \`${sign}\``);
  }

  private advance() {
    this.token = this.next;
    this.next = this.read();
  }

  private read(): Token {
    tokenPattern.lastIndex = this.position;
    const found = tokenPattern.exec(this.expression);
    if (!found) return { kind: 'sign', text: this.expression.slice(this.position).trim(), at: this.position };
    this.position = tokenPattern.lastIndex;
    const [, doubleQuoted, singleQuoted, sign, word] = found;
    const quoted = doubleQuoted ?? singleQuoted;
    const at = this.position - (word ?? sign ?? '').length;
    if (quoted !== undefined) return { kind: 'quoted', text: quoted.replace(/\\([^])/g, '$1'), at };
    if (sign !== undefined) return { kind: 'sign', text: sign, at };
    return word === undefined ? { kind: 'end', text: '', at } : { kind: 'word', text: word, at };
  }

  private refuse(expectation: string): never {
    const found = this.token.kind === 'end' ? 'the end of the filter' : `\`${this.token.text.slice(0, 60)}\``;
    throw invalidFilter(`${expectation}, got ${found} at character ${this.token.at + 1}.`);
  }
}

const keywords = new Set(['AND', 'OR', 'NOT', 'IN', 'TO', 'EXISTS', 'IS', 'NULL', 'EMPTY']);

/** Texts are compared without regard to case and accents, numbers and flags by what they mean: 10 is 10.0. */
function equals(attribute: string, wanted: readonly string[]): Condition {
  const texts = new Set(wanted.map(plain));
  const numbers = new Set(wanted.filter((value) => value.trim() !== '').map(Number));
  return {
    attribute,
    accepts: (value) =>
      typeof value === 'number'
        ? numbers.has(value)
        : value !== undefined && value !== null && texts.has(plain(String(value))),
  };
}

function inRange(
  attribute: string,
  test: (bound: number) => (value: number) => boolean,
  bound: number,
): Condition {
  const holds = test(bound);
  return { attribute, accepts: (value) => typeof value === 'number' && holds(value) };
}

const exists = (attribute: string): Condition => ({
  attribute,
  whole: true,
  accepts: (value) => value !== undefined,
});

const isNull = (attribute: string): Condition => ({
  attribute,
  whole: true,
  accepts: (value) => value === null,
});

const isEmpty = (attribute: string): Condition => ({
  attribute,
  whole: true,
  accepts: (value) =>
    value === '' ||
    (Array.isArray(value) && value.length === 0) ||
    (typeof value === 'object' && value !== null && Object.keys(value).length === 0),
});
