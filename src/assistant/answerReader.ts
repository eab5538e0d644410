import { endOf, readText, readValue } from './looseJson';

/** What an answer holds so far. */
export interface Answer {
  text: string;
  /** How the assistant came to the answer. */
  thinking?: string;
  /** Questions that the user could ask next. */
  actions?: readonly string[];
  /** A product search for what the answer speaks of. It comes from outside, so it is checked before it is used. */
  filters?: object;
}

const fence = '```';

/** Puts the pieces of an answer together. Some services repeat all that they have written with each piece. */
function collectPieces() {
  let written = '';
  /** Where the record between the fences begins. */
  let block: number | undefined;
  const startsAgain = (piece: string, from: number) =>
    // The lengths are compared first: most pieces are too short to repeat everything, and `slice` makes a copy.
    written.length > from && piece.length >= written.length - from && piece.startsWith(written.slice(from));
  return (piece: string): string => {
    if (piece.includes(fence)) {
      if (block !== undefined && piece === `${fence}json`) return written;
      block = block === undefined ? written.length + piece.length : undefined;
    }
    const from = [0, block ?? 0].find((place) => startsAgain(piece, place)) ?? written.length;
    return (written = written.slice(0, from) + piece);
  };
}

function extrasOf(json: string): Omit<Answer, 'text'> {
  const actions = readValue(json, 'follow-up suggestions');
  const filters = readValue(json, 'filters');
  return {
    thinking: readText(json, 'thinking') || undefined,
    actions: Array.isArray(actions) ? actions.filter((action) => typeof action === 'string') : undefined,
    filters: filters && !Array.isArray(filters) ? (filters as object) : undefined,
  };
}

/** A plain text may begin with a brace too, but in JSON a name in quotes follows. */
const recordStart = /(?:```(?:json)?|^)\s*\{(?=\s*(?:"|$))/;

/** An answer is plain text, or a JSON record between fences; its extras count once it is complete. */
function readAnswer(written: string, isDone: boolean): Answer {
  const answer: Answer = { text: '' };
  let rest = written;
  for (;;) {
    const { 0: opening, index } = recordStart.exec(rest) ?? {};
    if (opening === undefined || index === undefined) break;
    const start = index + opening.length - 1;
    const { end, missing } = endOf(rest, start);
    const json = rest.slice(start, end);
    answer.text += rest.slice(0, index) + (readText(json, 'response') ?? '');
    if (isDone || !missing) Object.assign(answer, extrasOf(json));
    rest = rest.slice(end).replace(/^\s*`{1,3}/, '');
  }
  // The code fence after a JSON record is never shown, not even while it is still arriving.
  answer.text += rest.replace(isDone ? /```(?:json)?\s*$/ : /`+(?:json)?\s*$/, '');
  return answer;
}

function parse(line: string): { type?: unknown; content?: unknown } {
  const content = line.trim().replace(/^data: /, '');
  if (content === line.trim() || content.trim() === '[DONE]') return {};
  try {
    return (JSON.parse(content) as object | null) ?? {};
  } catch (error) {
    console.warn('A line of the answer could not be read:', error);
    return {};
  }
}

/**
 * Reads the stream of one answer: lines of "data: " and a JSON record each, of which only what is new is looked at.
 * The network cuts the stream anywhere, so its last line waits for its end.
 */
export function createAnswerReader(onThread: (id: string) => void) {
  const collect = collectPieces();
  let read = 0;
  let written = '';
  return (stream: string, isDone = false): Answer => {
    const end = isDone ? stream.length : stream.lastIndexOf('\n') + 1;
    for (const line of stream.slice(read, end).split('\n')) {
      const { type, content } = parse(line);
      if (typeof content !== 'string') continue;
      if (type === 'thread_id') onThread(content);
      if (type === 'response') written = collect(content);
    }
    read = Math.max(read, end);
    return readAnswer(written, isDone);
  };
}
