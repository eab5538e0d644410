/** Gives the text of a text key: the app's `t`, or a substitute where there is no interface. */
export type Translate = (key: string, values?: Record<string, unknown>) => string;
