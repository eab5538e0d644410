import { type ComponentType, lazy } from 'react';

const Nothing = () => null;

/** For what a screen can do without: when its code can't be fetched, it stays away and takes nothing with it. */
export const lazyOrNothing = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load().catch((): ComponentType<Props> => Nothing) }));
