import { type ComponentType, lazy } from 'react';

const Nothing = () => null;

/** `React.lazy` for optional parts of a screen: if the code can't be fetched, only they are missing. */
export const lazyOrNothing = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load().catch((): ComponentType<Props> => Nothing) }));
