/** Copies the named fields of a record, also those that are null; missing ones stay missing. */
export function pickFields<Source extends object, Field extends string>(
  record: Source,
  fields: readonly Field[],
): Partial<Pick<Source, Field & keyof Source>> {
  const picked: Partial<Record<string, unknown>> = {};
  for (const field of fields) {
    const value = (record as Record<string, unknown>)[field];
    if (value !== undefined) picked[field] = value;
  }
  return picked as Partial<Pick<Source, Field & keyof Source>>;
}
