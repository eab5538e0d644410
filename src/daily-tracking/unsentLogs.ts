import { readStoredObject, useStoredObject } from '@/platform/storage/storedValues';
import { storage } from '@/platform/storage/storage';

import type { LogFields, LogKind } from './logKinds';

/** What the user has said and the server has not confirmed; the device keeps it, so that it outlives the app. */
export interface UnsentLog<Kind extends LogKind = LogKind> {
  key: string;
  kind: Kind;
  /** Of the log that it changes; a new one has none. */
  id?: number;
  fields: LogFields<Kind>;
  /** The newest log of the day when this one was first sent: if it has arrived unnoticed, its id is higher. */
  sentAfter?: number;
  /** Logs of the day that arrived meanwhile and were said on their own. */
  others?: number[];
  isRefused?: boolean;
}

const storageKey = 'unsentLogs';
const nothing: UnsentLog[] = [];

export const unsentLogs = (): readonly UnsentLog[] => readStoredObject<UnsentLog[]>(storageKey) ?? nothing;

function store(logs: readonly UnsentLog[]): void {
  if (logs.length > 0) storage.set(storageKey, JSON.stringify(logs));
  else storage.remove(storageKey);
}

/** What was said earlier about the same log counts no more. */
export function keepUnsent(log: UnsentLog): void {
  const isOutdated = ({ kind, id }: UnsentLog) => kind === log.kind && id !== undefined && id === log.id;
  store([...unsentLogs().filter((other) => !isOutdated(other)), log]);
}

export const changeUnsent = (key: string, changes: Pick<UnsentLog, 'sentAfter' | 'isRefused'>): void =>
  store(unsentLogs().map((log) => (log.key === key ? { ...log, ...changes } : log)));

/** The server has one of them: no other is taken for it, however alike they are. */
export const tellApart = (kind: LogKind, id: number): void =>
  store(
    unsentLogs().map((log) => (log.kind === kind ? { ...log, others: [...(log.others ?? []), id] } : log)),
  );

export const dropUnsent = (key: string): void => store(unsentLogs().filter((log) => log.key !== key));

/** Those that the server has refused, or that never reached it. */
export function useRefusedLogs(kind: LogKind): UnsentLog[] {
  const [logs = nothing] = useStoredObject<UnsentLog[]>(storageKey);
  return logs.filter((log) => log.kind === kind && log.isRefused);
}
