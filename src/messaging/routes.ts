import { plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';

export type MessagingRoutes = {
  ProfileStack: {
    Chat: undefined;
    Thread: { id: number };
    NewMessage: { subject?: string } | undefined;
  };
  Everywhere: { ChatInterface: Record<string, unknown> | undefined };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    messaging: MessagingRoutes;
  }
}

export const messagingRoutes: FeatureRoutes<MessagingRoutes> = {
  ProfileStack: {
    Chat: { title: 'navbar.chat', address: plain },
    Thread: {},
    NewMessage: { title: 'navbar.newMsg', address: { params: { subject: text } } },
  },
  Everywhere: { ChatInterface: { address: plain } },
};
