import { create } from 'zustand';

import { userDetails } from '@/account/userDetails';
import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';
import { forSameAccount, onLogout } from '@/server-access/accountScope';
import { isTour, onboarding_progress_empty, type TourKey } from '@/account/walkthroughTours';

/** When a tour was closed, or false while it is unseen; "may_25" says when this release first met the user. */
type Progress = Record<string, string | false>;

interface WalkthroughState {
  seen: Record<string, boolean>;
  /** Progress that still has to be sent to the server. */
  unsent: Progress;
  activeKey: TourKey | null;
  markSeen(key: string): void;
  /** Shows a tour, unless one is showing. */
  openModal(key: string): void;
  closeModal(): void;
  resetAll(): void;
  /** Takes over what the server's onboarding record says, and queues what it lacks. */
  mergeRemote(progress: Record<string, unknown> | null | undefined): void;
  /** Sends what is unsent; a failed write leaves it for the next time. */
  flush(): Promise<void>;
}

const entry = 'walkthrough';
const releaseMark = 'may_25';
const nothing = { seen: {}, unsent: {}, activeKey: null };

const countsAsSeen = (value: unknown) =>
  typeof value === 'string' ? value.trim() !== '' && value !== '0' && value !== 'false' : Boolean(value);

export const useWalkthrough = create<WalkthroughState>()((set, get) => ({
  ...nothing,
  seen: readStoredObject<Record<string, boolean>>(entry) ?? {},

  markSeen(key) {
    const { seen, unsent } = get();
    if (seen[key]) return;
    set({ seen: { ...seen, [key]: true }, unsent: { ...unsent, [key]: new Date().toISOString() } });
  },

  openModal(key) {
    if (isTour(key) && !get().activeKey) set({ activeKey: key });
  },

  closeModal() {
    const { activeKey, markSeen } = get();
    if (!activeKey) return;
    markSeen(activeKey);
    set({ activeKey: null });
  },

  resetAll() {
    set(nothing);
    storage.remove(entry);
  },

  mergeRemote(progress) {
    const now = new Date().toISOString();
    const { seen, unsent } = get();
    if (!progress || Object.keys(progress).length === 0) {
      set({ unsent: { ...onboarding_progress_empty, ...unsent, [releaseMark]: now } });
      return;
    }
    const known = Object.entries(progress).map(([key, value]) => [key, countsAsSeen(value)]);
    set({
      seen: { ...seen, ...Object.fromEntries(known) },
      unsent: releaseMark in progress || unsent[releaseMark] ? unsent : { ...unsent, [releaseMark]: now },
    });
  },

  async flush() {
    const sent = get().unsent;
    if (Object.keys(sent).length === 0) return;
    try {
      const { setOnboardingProgress } = userDetails.getState();
      const isWritten = await forSameAccount(setOnboardingProgress({ onboarding_progress: sent }));
      if (!isWritten) return;
      // A tour closed while the server was answering waits for the next time.
      const rest = Object.entries(get().unsent).filter(([key, value]) => sent[key] !== value);
      set({ unsent: Object.fromEntries(rest) });
    } catch (error) {
      console.warn('flush failed; will retry', error);
    }
  },
}));

useWalkthrough.subscribe(({ seen }, before) => {
  if (seen !== before.seen && Object.keys(seen).length > 0) storage.set(entry, JSON.stringify(seen));
});

onLogout(() => useWalkthrough.getState().resetAll());
