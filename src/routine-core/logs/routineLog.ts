import { localDate } from '@/platform/clock/dayClock';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';

import type { DayLists, DayProductEntry } from '../store/routineProduct';

/** By the id of the routine product: whether it was used. */
export type UsedFlags = Record<string, boolean>;

/** Which products were used on a date, in each half of the day. */
export interface DayUsage {
  amList: UsedFlags;
  pmList: UsedFlags;
}

/** A product that was due on a date, as it was called then. */
export type ProductLogEntry = Pick<
  DayProductEntry,
  'id' | 'product_id' | 'is_scan' | 'step' | 'sub_step' | 'name' | 'brand' | 'image'
>;

/** A product of a date gone by. A flag is missing when the product was not due in that half. */
export interface LoggedProduct extends Partial<ProductLogEntry> {
  id: number;
  used: { am?: boolean; pm?: boolean };
  used_am?: boolean;
  used_pm?: boolean;
  am?: boolean;
  pm?: boolean;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** One map of flags in a stored log; missing until something of it was saved. */
export const flagsOf = (log: unknown, half: string): UsedFlags | undefined => {
  const flags = isRecord(log) ? log[half] : undefined;
  return isRecord(flags) ? (flags as UsedFlags) : undefined;
};

export const usageOf = (log: unknown): Partial<DayUsage> => ({
  amList: flagsOf(log, 'amList'),
  pmList: flagsOf(log, 'pmList'),
});

/** What is used now, over what an earlier log says of products that aren't due any more. */
export function generateRoutineLog(lists: DayLists, previous: unknown = {}): DayUsage {
  const before = usageOf(previous);
  const flags = (half: keyof DayLists) => ({
    ...before[half],
    ...Object.fromEntries(lists[half].map(({ id, used }) => [id, Boolean(used)])),
  });
  return { amList: flags('amList'), pmList: flags('pmList') };
}

/** A log with flags that are newer. */
export function withMarks(log: unknown, marks: unknown): DayUsage {
  const [before, after] = [usageOf(log), usageOf(marks)];
  return {
    amList: { ...before.amList, ...after.amList },
    pmList: { ...before.pmList, ...after.pmList },
  };
}

/** A log over one that its writer didn't know: what was used stays used. */
export function withEarlierMarks(log: unknown, earlier: unknown): DayUsage {
  const marks = (half: keyof DayLists): UsedFlags => {
    const used = Object.entries(usageOf(earlier)[half] ?? {}).filter(([, isUsed]) => isUsed);
    return { ...usageOf(log)[half], ...Object.fromEntries(used) };
  };
  return { amList: marks('amList'), pmList: marks('pmList') };
}

/** What was due on a day, each half in the order in which it is applied. */
export function generateProductLog({ amList, pmList }: DayLists): ProductLogEntry[] {
  const day = [...amList];
  let next = day.length;
  for (const entry of pmList.toReversed()) {
    const known = day.findIndex(({ id }) => id === entry.id);
    if (known >= 0) next = known;
    else day.splice(next, 0, entry);
  }
  return day.map(({ id, product_id, is_scan, step, sub_step, name, brand, image }) => ({
    id,
    product_id,
    is_scan,
    step,
    sub_step,
    name,
    brand,
    image,
  }));
}

/**
 * Who has used all that was due in a half of the day is done with it, whatever the routine asks for afterwards, until
 * they mark something there again.
 */
export function isDone(flags: UsedFlags = {}, newMarks: UsedFlags = {}): boolean {
  const known = Object.values(flags);
  return known.length > 0 && known.every(Boolean) && Object.keys(newMarks).length === 0;
}

interface DayRecord {
  routine_log: DayUsage;
  product_log: ProductLogEntry[];
}

/**
 * The record of a day with new marks. The routine may have changed since the last ones: what was used stays in the
 * record, also when it isn't due any more.
 */
export function withNewMarks(
  log: Partial<RoutineLog>,
  { marks, due, product_log }: { marks: DayUsage; due: DayUsage; product_log: ProductLogEntry[] },
): DayRecord {
  const before = usageOf(log.routine_log);
  const flags = (half: keyof DayLists): UsedFlags => {
    const known = Object.entries(before[half] ?? {}).filter(([id, used]) => used || id in due[half]);
    const asked = isDone(before[half], marks[half]) ? {} : due[half];
    return { ...asked, ...Object.fromEntries(known), ...marks[half] };
  };
  const routine_log = { amList: flags('amList'), pmList: flags('pmList') };
  const dueIds = new Set(product_log.map(({ id }) => id));
  const earlier = Array.isArray(log.product_log) ? log.product_log.filter(isRecord) : [];
  const usedBefore = (earlier as unknown as ProductLogEntry[]).filter(
    ({ id }) => !dueIds.has(id) && (routine_log.amList[id] || routine_log.pmList[id]),
  );
  return { routine_log, product_log: [...product_log, ...usedBefore] };
}

function loggedProducts({ product_log: products, routine_log: log }: RoutineLog): LoggedProduct[] {
  if (Array.isArray(products)) {
    const { amList, pmList } = usageOf(log);
    return products.filter(isRecord).map((entry) => {
      const { id } = entry as unknown as ProductLogEntry;
      return { ...entry, id, used: { am: amList?.[id], pm: pmList?.[id] } };
    });
  }
  if (!isRecord(products) || !products.am || !products.pm) return [];
  // The first versions kept the halves apart and knew products by their own ids.
  return (['am', 'pm'] as const).flatMap((half) => {
    const entries = products[half];
    return (Array.isArray(entries) ? entries : []).filter(isRecord).map((entry): LoggedProduct => {
      const id = Number(entry.product_id);
      const used = flagsOf(log, half)?.[id];
      return {
        ...entry,
        name: entry.productName as string,
        id,
        [`used_${half}`]: used,
        used: { [half]: used },
      };
    });
  });
}

/** By date; of two logs of a date the later one in the list counts. False when there is no list. */
export function reconstructProductDataFromLog(
  logs: readonly (RoutineLog | null | undefined)[] | null = [],
): Record<string, LoggedProduct[]> | false {
  if (!Array.isArray(logs)) return false;
  const known = (logs as readonly (RoutineLog | null | undefined)[]).filter((log) => log != null);
  return Object.fromEntries(known.map((log) => [log.log_date, loggedProducts(log)]));
}

export interface PreviewProduct extends Pick<LoggedProduct, 'id' | 'name' | 'brand' | 'image'> {
  show: true;
  am: boolean;
  pm: boolean;
  step?: string;
  log_date: string;
  used?: boolean;
}

export interface PreviewSection {
  title: 'amList' | 'pmList' | 'unscheduled';
  data: PreviewProduct[];
}

export function processRoutinePreviewData(
  products: readonly LoggedProduct[],
  today = localDate(),
): PreviewSection[] {
  const section = (half: 'am' | 'pm') =>
    products
      .filter((product) => typeof product.used[half] === 'boolean' || product[half] === true)
      .map(({ id, name, brand, image, step, used }) => ({
        id,
        show: true as const,
        name,
        brand,
        image,
        am: half === 'am',
        pm: half === 'pm',
        ...(step ? { step } : {}),
        log_date: today,
        used: used[half],
      }));
  return [
    { title: 'amList', data: section('am') },
    { title: 'pmList', data: section('pm') },
    { title: 'unscheduled', data: [] },
  ];
}
