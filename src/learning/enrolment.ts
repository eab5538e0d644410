import { userDetails } from '@/account/userDetails';
import { localDate } from '@/platform/clock/dayClock';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { storage } from '@/platform/storage/storage';

import { saveProgramLog } from './logWrites';
import { useProgramStore } from './programStore';

/** The storage key that says whether the user began the guided program on this device. */
export const newcomerKey = 'kelvra.new_kelvra';

/** Starts the guided program for the user, at its first module by default. */
export function enrol(programId = 1): void {
  const today = localDate();
  storage.set(newcomerKey, true);
  inBackground(
    userDetails.getState().addUserTags(['kelvra_2023', 'kelvra_part_1', 'kelvra_part_2']),
    'The tags of the program were not saved',
  );
  const saved = saveProgramLog(programId, {
    purchase_date: today,
    extra: { kelvra_start_date: today },
    from_bundle: true,
    program_bundle: 1,
  });
  inBackground(saved, 'The beginning of the program waits on the device');
  useProgramStore.setState({ programId, firstTime: true });
}
