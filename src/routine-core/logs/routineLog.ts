import { localDate } from '@/platform/clock/dayClock';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';
import { isRecord } from '@/server-access/isRecord';

import { flagsOf, productsOf, usageOf, type ProductLogEntry } from './dayRecord';

/** A product of a date gone by. A flag is missing when the product was not due in that half. */
export interface LoggedProduct extends Partial<ProductLogEntry> {
  id: number;
  used: { am?: boolean; pm?: boolean };
  used_am?: boolean;
  used_pm?: boolean;
  am?: boolean;
  pm?: boolean;
}

/** What a log says of each product; the first versions wrote it in another form. */
export function loggedProducts(stored: Partial<RoutineLog>): LoggedProduct[] {
  const { product_log: products, routine_log: log } = stored;
  if (Array.isArray(products)) {
    const { amList, pmList } = usageOf(log);
    return productsOf(stored).map((entry) => ({
      ...entry,
      used: { am: amList?.[entry.id], pm: pmList?.[entry.id] },
    }));
  }
  if (!isRecord(products) || !products.am || !products.pm) return [];
  // Logs of the first versions have a list of products for each half, and name products by their catalogue ids.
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

/** The logged products by date; of two logs of a date the later one in the list counts. False without a list. */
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
