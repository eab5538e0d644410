import { json } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

import type { ChatSubject } from './conversation';

export type AssistantRoutes = {
  Everywhere: { ChatInterface: { extraData?: ChatSubject } | undefined };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    assistant: AssistantRoutes;
  }
}

export const assistantRoutes: FeatureRoutes<AssistantRoutes> = {
  Everywhere: {
    ChatInterface: {
      screen: lazyScreen(() => import('./screens/ChatInterface').then((module) => module.ChatInterface)),
      address: { params: { extraData: json } },
    },
  },
};
