/** How a screen's parameter is written into its address and read from it; undefined for a value that doesn't fit. */
export interface AddressParam {
  read(text: string): unknown;
  write(value: unknown): string | undefined;
}

export const text: AddressParam = {
  read: (value) => (value.length <= 200 ? value : undefined),
  write: (value) => (typeof value === 'string' && value !== '' && value.length <= 200 ? value : undefined),
};

export const id: AddressParam = {
  read: (value) => (/^[1-9]\d{0,14}$/.test(value) ? Number(value) : undefined),
  write: (value) => (Number.isSafeInteger(value) && Number(value) > 0 ? String(value) : undefined),
};

const isDay = (value: unknown): value is string =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value) && !Number.isNaN(Date.parse(value));

/** A date "YYYY-MM-DD". */
export const day: AddressParam = {
  read: (value) => (isDay(value) ? value : undefined),
  write: (value) => (isDay(value) ? value : undefined),
};

export const index: AddressParam = {
  read: (value) => (/^\d{1,2}$/.test(value) ? Number(value) : undefined),
  write: (value) => (Number.isInteger(value) ? String(value) : undefined),
};

export const flag: AddressParam = {
  read: (value) => (value === 'true' ? true : value === 'false' ? false : undefined),
  write: (value) => (typeof value === 'boolean' ? String(value) : undefined),
};

/** A record that is handed to the screen. The address only keeps its id, from which the screen loads the rest. */
export const record: AddressParam = {
  read: (value) => {
    const known = id.read(value);
    return known === undefined ? undefined : { id: known };
  },
  write: (value) => id.write((value as { id?: unknown } | undefined)?.id),
};

const longestJson = 3000;

/** A small record or list. Its screen checks what came in, as it does with any parameter. */
export const json: AddressParam = {
  read: (value) => {
    if (value.length > longestJson) return undefined;
    try {
      return (JSON.parse(value) as unknown) ?? undefined;
    } catch {
      return undefined;
    }
  },
  write: (value) => {
    const written = value == null ? undefined : JSON.stringify(value);
    return written && written.length <= longestJson ? written : undefined;
  },
};

export interface LinkableRoute {
  params?: Record<string, AddressParam>;
  /** Parameters without which the screen has nothing to show: a link that lacks one is refused. */
  required?: string[];
  /** Parameters that only the app itself can hand over: a screen that was opened with one has no address. */
  handedOver?: string[];
  screens?: Record<string, LinkableRoute>;
}

/** A screen that needs no parameter. */
export const plain: LinkableRoute = {};
