import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { getAllChatMessages, getOneThread, type SupportThread } from '@/server-access/endpoints/messages';
import { statusOf } from '@/server-access/httpClient';

const hour = 60 * 60 * 1000;

export const threadsKey = ['allThreads'];
export const threadKey = (id: number) => ['chatStream', id];

export const readThreads = async () => (await getAllChatMessages()).data.velora_messages ?? [];
export const readThread = async (id: number) => (await getOneThread(id)).data.data;

/** The conversations with Velora's support team. No push message announces an answer, so they are read every hour. */
export const useGetAllMessages = () =>
  useQuery({
    queryKey: threadsKey,
    queryFn: readThreads,
    staleTime: hour,
    refetchInterval: hour,
    refetchIntervalInBackground: true,
  });

export function useGetUnreadMessages(): readonly SupportThread[] {
  const { data } = useGetAllMessages();
  return useMemo(() => data?.filter(({ read }) => read === false) ?? [], [data]);
}

/** A conversation with the support team, which is polled for answers while it is on the screen. */
export const useGetOneThread = (id: number, isInSight: boolean) =>
  useQuery({
    queryKey: threadKey(id),
    queryFn: () => readThread(id),
    enabled: Boolean(id),
    refetchInterval: ({ state }) => isInSight && statusOf(state.error) !== 404 && 15_000,
  });
