import { Text } from './Text';

/** A heading for screen readers alone, on a screen whose title is a search field. */
export const SpokenHeading = ({ children }: { children: string }) => (
  <Text heading={1} numberOfLines={1} style={unseen}>
    {children}
  </Text>
);

// Visually hidden: with no size or opacity, screen readers would leave the heading out as well.
const unseen = { position: 'absolute', width: 1, height: 1, overflow: 'hidden' } as const;
