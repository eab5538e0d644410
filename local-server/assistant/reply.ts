import { wordsOf } from '../search/columnWords';

export interface Question {
  /** In small letters, a blank before, between and after the words, so that " retinol " finds a whole word. */
  text: string;
  /** Keys of the user's profile; "" and none when it is empty. */
  skinType: string;
  concerns: readonly string[];
  /** The product tags of the user's way of living, such as "tag_pregnant". */
  preferences?: readonly string[];
  /** The catalogue's record that the chat was opened for. */
  product?: Readonly<Record<string, unknown>>;
}

export interface Reply {
  /** In the markup of posts. */
  response: string;
  /** Where the answer comes from. */
  thinking?: string;
  suggestions?: readonly string[];
  /** A product search that shows what the answer speaks of. */
  filters?: Readonly<Record<string, unknown>>;
}

/** A field of knowledge; undefined when the question belongs to another one. */
export type Answerer = (question: Question) => Reply | undefined;

export const asWords = (text: string) => ` ${wordsOf(text).join(' ')} `;

/** Whether one of the words or phrases stands in the question; a "*" stands for any ending. */
export function asksFor({ text }: Pick<Question, 'text'>, phrases: string): boolean {
  return phrases
    .trim()
    .split(/,\s+/)
    .some((phrase) => text.includes(phrase.endsWith('*') ? ` ${phrase.slice(0, -1)}` : ` ${phrase} `));
}
