import { plain } from '@/app-shell/navigation/addressParams';
import type { FeatureRoutes } from '@/app-shell/navigation/featureRoute';

export type PlayerRoutes = {
  HomeStack: {
    RoutineTemplatesList: { fromToday?: boolean; showRecommended?: boolean } | undefined;
    RoutineTemplate: { data: unknown; isPersonalized?: boolean };
  };
  RoutinesStack: {
    /** The player. */
    TrackerCounter: Record<string, unknown> | undefined;
  };
};

export const playerRoutes: FeatureRoutes<PlayerRoutes> = {
  HomeStack: {
    RoutineTemplatesList: {
      options: ({ t }) => ({ title: t('routineTemplate.routineTemplate', { count: 4 }) }),
      address: plain,
    },
    RoutineTemplate: { options: { gestureEnabled: false } },
  },
  RoutinesStack: { TrackerCounter: { header: 'clear', address: plain } },
};
