import { day, flag, record, type AddressParam } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';
import type { DayLists } from '@/routine-core/store/routineProduct';

export type PlayerRoutes = {
  HomeStack: {
    RoutineTemplatesList: { fromToday?: boolean; showRecommended?: boolean } | undefined;
    RoutineTemplate: { data: unknown; isPersonalized?: boolean };
  };
  RoutinesStack: {
    /**
     * The player, by default for the present half of the day. `begun` is the date of its start, with which an evening
     * goes on when the page is reloaded after midnight.
     */
    TrackerCounter: { whichRoutine?: keyof DayLists; whichDay?: string; begun?: string } | undefined;
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'routine-player': PlayerRoutes;
  }
}

const half = (value: unknown) => (value === 'amList' || value === 'pmList' ? value : undefined);
const whichRoutine: AddressParam = { read: half, write: half };

export const playerRoutes: FeatureRoutes<PlayerRoutes> = {
  HomeStack: {
    RoutineTemplatesList: {
      screen: lazyScreen(() =>
        import('./screens/RoutineTemplatesList').then((module) => module.RoutineTemplatesList),
      ),
      options: ({ t }) => ({ title: t('routineTemplate.routineTemplate', { count: 4 }) }),
      address: { params: { showRecommended: flag } },
    },
    RoutineTemplate: {
      screen: lazyScreen(() => import('./screens/RoutineTemplate').then((module) => module.RoutineTemplate)),
      title: 'routineTemplate.yourRoutine',
      options: { gestureEnabled: false },
      address: { params: { data: record, isPersonalized: flag }, required: ['data'] },
    },
  },
  RoutinesStack: {
    TrackerCounter: {
      screen: lazyScreen(() => import('./screens/TrackerCounter').then((module) => module.TrackerCounter)),
      header: 'clear',
      address: { params: { whichRoutine, whichDay: day, begun: day } },
    },
  },
};
