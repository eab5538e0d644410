import { Text } from './Text';

/** For a screen whose title is a search field: a screen reader finds its beginning, and nobody sees it. */
export const SpokenHeading = ({ children }: { children: string }) => (
  <Text heading={1} numberOfLines={1} style={unseen}>
    {children}
  </Text>
);

// Without any size or opacity a screen reader would leave it out as well.
const unseen = { position: 'absolute', width: 1, height: 1, overflow: 'hidden' } as const;
