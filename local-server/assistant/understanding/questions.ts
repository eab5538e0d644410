import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** What people ask, and what it is about. */
export type Example = readonly [text: string, topic: string];

export interface Topic {
  name: string;
  questions: readonly string[];
  /** The topic's answer by language; the file has it in lines such as "en: Yes." */
  answers: Readonly<Record<string, string>>;
}

const answerLine = /^(en|es|de): (.*)$/;

/** A file of `questions`: under each topic its answers, if it brings its own, and how people ask about it. */
function readTopics(file: string): Topic[] {
  return readFileSync(join(__dirname, 'questions', file), 'utf8')
    .split(/^=== /m)
    .slice(1)
    .map((part) => {
      const [name = '', ...lines] = part.trim().split('\n');
      const answers = lines.flatMap((line) => {
        const [, language, answer] = answerLine.exec(line) ?? [];
        return language && answer ? [[language, answer]] : [];
      });
      return {
        name,
        questions: lines.filter((line) => !answerLine.test(line)),
        answers: Object.fromEntries(answers),
      };
    });
}

export const examplesOf = (topics: readonly Topic[]): Example[] =>
  topics.flatMap(({ name, questions }) => questions.map((question) => [question, name] as const));

export const dangers = readTopics('dangers.txt');
export const everyday = readTopics('everyday.txt');
export const people = readTopics('people.txt');
