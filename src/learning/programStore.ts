import { create } from 'zustand';

import { storage } from '@/platform/storage/storage';
import { onLogout } from '@/server-access/accountScope';

const moduleKey = 'start_module';

interface ProgramState {
  /** The module that the user follows, 1 or 2. */
  programId: number;
  /** The index of the open session. */
  currentSession: number;
  /** Whether the user has begun the program since the app was started; they are welcomed then. */
  firstTime: boolean;
}

const beginning: ProgramState = { programId: 1, currentSession: 0, firstTime: false };

/** The user's place in the guided program. */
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
