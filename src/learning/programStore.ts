import { create } from 'zustand';

import { storage } from '@/platform/storage/storage';
import { onLogout } from '@/server-access/accountScope';

const moduleKey = 'start_module';

interface ProgramState {
  /** The module that the user follows, 1 or 2. */
  programId: number;
  /** The place of the session that is open. */
  currentSession: number;
  /** Since the start of the app the user has begun the program. */
  firstTime: boolean;
}

const beginning: ProgramState = { programId: 1, currentSession: 0, firstTime: false };

/** Where the user is in the guided program. */
export const useProgramStore = create<ProgramState>()(() => ({
  ...beginning,
  programId: storage.getNumber(moduleKey) === 2 ? 2 : 1,
}));

onLogout(() => useProgramStore.setState(beginning));

export const changeSession = (currentSession: number) => useProgramStore.setState({ currentSession });

export function toggleModule(programId: number): void {
  storage.set(moduleKey, programId);
  useProgramStore.setState({ programId, currentSession: 0 });
}
