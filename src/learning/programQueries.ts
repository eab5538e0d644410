import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useLanguage } from '@/language/useTranslate';
import { getAvailablePrograms, getProgram } from '@/server-access/endpoints/programs';

import { createSchedule } from './guidedProgram';
import { useProgramStore } from './programStore';

/** The programs that anybody may follow, in the order in which the app shows them. */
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

/** The module of the guided program that the user follows, and what is to do in it. */
export function useFollowedModule() {
  const module = useProgramData(useProgramStore(({ programId }) => programId));
  const sessions = module.data?.schedule;
  return { module, schedule: useMemo(() => createSchedule(sessions), [sessions]) };
}
