import { readableText } from '@/language/readableText';

/** A check answers whether a value passes; the message is the text key of what to say when it doesn't. */
export interface FieldCheck<Values> {
  passes(value: string, values: Values): boolean;
  message: string;
}

/** Each field's checks in order: the first that fails is the one shown. */
export type FormRules<Values> = { [Field in keyof Values]?: FieldCheck<Values>[] };

export type FormErrors<Values> = { [Field in keyof Values]?: string };

export function validate<Values extends Record<string, string>>(
  values: Values,
  rules: FormRules<Values>,
): FormErrors<Values> {
  const errors: FormErrors<Values> = {};
  for (const field of Object.keys(rules) as (keyof Values)[]) {
    const failed = rules[field]?.find((check) => !check.passes(values[field]!, values));
    if (failed) errors[field] = failed.message;
  }
  return errors;
}

export const isFilled = (value: string) => readableText(value) !== '';
