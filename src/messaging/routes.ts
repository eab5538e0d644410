import { id, plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

export type MessagingRoutes = {
  ProfileStack: {
    Chat: undefined;
    Thread: { id: number };
    /** `unsent` is the outbox key of a conversation that could not be sent. */
    NewMessage: { subject?: string; unsent?: string } | undefined;
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    messaging: MessagingRoutes;
  }
}

export const messagingRoutes: FeatureRoutes<MessagingRoutes> = {
  ProfileStack: {
    Chat: {
      screen: lazyScreen(() => import('./screens/Chat').then((module) => module.Chat)),
      title: 'navbar.chat',
      address: plain,
    },
    Thread: {
      screen: lazyScreen(() => import('./screens/Thread').then((module) => module.Thread)),
      options: { title: '' },
      address: { params: { id }, required: ['id'] },
    },
    NewMessage: {
      screen: lazyScreen(() => import('./screens/NewMessage').then((module) => module.NewMessage)),
      title: 'navbar.newMsg',
      address: { params: { subject: text, unsent: text } },
    },
  },
};
