import { queryOptions, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { getAvailablePrograms, getProgram } from '@/server-access/endpoints/programs';
import { queryClient } from '@/server-access/queryClient';

import { createSchedule } from './guidedProgram';
import { useProgramStore } from './programStore';

/** The programs that anybody may follow, in the order in which the app shows them. */
export const useGetAvailablePrograms = () =>
  useQuery({
    queryKey: ['programs_available'],
    queryFn: async () => (await getAvailablePrograms()).data.data,
  });

const programQuery = (id: number | null | undefined) =>
  queryOptions({
    queryKey: ['program_', id],
    queryFn: async () => (await getProgram(id!)).data.data,
    enabled: Boolean(id),
  });

/** One program with its sessions, lessons and quizzes. */
export const useProgramData = (id: number | null | undefined) => useQuery(programQuery(id));

/** The module of the guided program that the user follows, and what is to do in it. */
export function useFollowedModule() {
  const module = useProgramData(useProgramStore(({ programId }) => programId));
  const sessions = module.data?.schedule;
  return { module, schedule: useMemo(() => createSchedule(sessions), [sessions]) };
}

/** The server writes programs, and the quizzes in them, in the language of the profile: call it when that has changed. */
export async function askForProgramsAnew(): Promise<void> {
  await Promise.all(
    ['programs_available', 'program_', 'quizzes'].map((name) =>
      queryClient.invalidateQueries({ queryKey: [name] }),
    ),
  );
}
