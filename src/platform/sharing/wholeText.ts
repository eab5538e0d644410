import type { Shareable } from './share';

/** For what takes a text only: the address has to stand in it, once. */
export const wholeText = ({ message, url }: Shareable): string =>
  url && !message.includes(url) ? `${message}\n${url}` : message;
