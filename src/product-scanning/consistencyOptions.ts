import { consistenciesShort } from '@/product-knowledge/consistencies';
import type { ConsistencyGuide } from '@/server-access/endpoints/products';

/** A consistency of products to choose from, such as cream. */
export interface ConsistencyOption {
  consistency: string;
  value: string;
  examples: string;
  picture?: string;
}

/** The short consistencies, each explained by the entries of the guide; `english` says what the server calls them. */
export function consistencyOptions(
  guide: readonly ConsistencyGuide[],
  english: readonly ConsistencyGuide[] = guide,
): ConsistencyOption[] {
  const mainOf = (entries: readonly ConsistencyGuide[], consistency: string) =>
    entries.find(({ category, main }) => category === consistency && main);
  return consistenciesShort.map((consistency) => {
    const entries = guide.filter(({ category }) => category === consistency);
    const examples = entries.map((entry) => entry.examples ?? '');
    // One example of each entry is enough when there are several entries.
    const shown = examples.length > 1 ? examples.map((list) => list.split(',')[0]!) : examples;
    return {
      consistency,
      value: mainOf(english, consistency)?.name.toLowerCase() ?? consistency,
      examples: shown.join(', '),
      picture: mainOf(entries, consistency)?.image?.formats?.thumbnail?.url,
    };
  });
}
