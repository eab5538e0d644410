import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useLanguage } from '@/language/useTranslate';
import { getAvailablePrograms, getProgram } from '@/server-access/endpoints/programs';

import { createSchedule } from './guidedProgram';
import { useProgramStore } from './programStore';

/** The programs that are open to all users, in the order of the app. */
export const useGetAvailablePrograms = () =>
  useQuery({
    queryKey: ['programs_available', useLanguage()],
    queryFn: async () => (await getAvailablePrograms()).data.data,
  });

/** One program with its sessions, lessons and quizzes. */
export const useProgramData = (id: number | null | undefined) =>
  useQuery({
    queryKey: ['program_', id, useLanguage()],
    queryFn: async () => (await getProgram(id!)).data.data,
    enabled: Boolean(id),
  });

/** The module that the user follows in the guided program, and its tasks. */
export function useFollowedModule() {
  const module = useProgramData(useProgramStore(({ programId }) => programId));
  const sessions = module.data?.schedule;
  return { module, schedule: useMemo(() => createSchedule(sessions), [sessions]) };
}
