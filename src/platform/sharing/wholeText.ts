import type { Shareable } from './share';

/** For targets that take only a text: appends the address, unless the message contains it. */
export const wholeText = ({ message, url }: Shareable): string =>
  url && !message.includes(url) ? `${message}\n${url}` : message;
