import dayjs from 'dayjs';

import { walkthroughTours } from '@/account/walkthroughTours';
import { recalculateDimensionOnConcernChange } from '@/product-knowledge/skin/skinDimensions';

import { getShape } from '../content/collections/shape';
import type { ContentStore } from '../content/contentStore';
import { createAccount } from '../content/session/accounts';
import { updateRecord } from '../content/write/writeRecords';
import { firstStart } from '../frame/firstStart';
import type { ServerContext } from '../frame/service';
import { createAccountWriter } from './accountWriter';
import { demoDays } from './demoDays';
import { demoThreads } from './demoThreads';
import { oldTrackerLogs } from './oldTrackerLogs';
import { createProductChoice } from './productChoice';
import { seedDiary } from './seedDiary';
import { seedLearning } from './seedLearning';
import { seedProgramRoutine, seedWeekendRoutine } from './seedOtherRoutines';
import { seedRoutine } from './seedRoutine';
import { seedScans } from './seedScans';
import { seedShelf } from './seedShelf';

const skinConcerns = ['concern_mild_acne', 'concern_blackheads', 'concern_pores'];

const profile = {
  name: 'Mateo',
  gender: 'male',
  user_group: 'optimizer',
  dob: '1996-04-12',
  language: 'en',
  skinType: 'oily',
  skinConcerns,
  ...recalculateDimensionOnConcernChange(skinConcerns),
  skinTone: '3',
  melaninLevel: '3',
  melaninLevelFitzpatrick: 3,
  lifestyleChoices: ['tag_vegan', 'tag_environmental'],
  blacklisted: ['Alcohol Denat.'],
  whitelisted: ['Niacinamide'],
  city: 'Valencia',
  country: 'Spain',
  isoCountryCode: 'ES',
  initial_shelf_size: 6,
  preliminaryQuestionsAnswered: true,
};

/**
 * A ready account that has used the app for three months. Its cloud account, daily statistics and photos come from
 * `seedDemoJournal`, which tells of the same days.
 */
export function seedDemoAccount(store: ContentStore, context: ServerContext) {
  store.once('demo user', '1', () => {
    const start = firstStart(context);
    const days = demoDays(start);
    const cloudUser = { uid: 'demo-user', email: 'demo@velora.example' };
    const joined = dayjs(start).subtract(170, 'day').toISOString();
    const { id } = store.transactionAt(joined, () => createAccount(store, cloudUser, { language: 'en' }));
    const account = createAccountWriter(store, id, start);
    const choose = createProductChoice(store, ['oily', ...skinConcerns], profile.blacklisted);

    const seen = account.day(91).toISOString();
    const tours = Object.fromEntries(Object.keys(walkthroughTours).map((tour) => [tour, seen]));
    account.create('log-onboardings', {
      onboardingFinished: true,
      onboarding_progress: { ...tours, may_25: seen },
    });

    for (const [collection, records] of Object.entries(oldTrackerLogs(account))) {
      for (const record of records) account.create(collection, record);
    }
    seedProgramRoutine(account, choose);
    const current_routine_id = seedRoutine(account, choose, days);
    seedDiary(account, days);
    seedShelf(account, choose);
    seedScans(account, choose, profile, days);
    seedWeekendRoutine(account, choose);
    seedLearning(account);
    for (const thread of demoThreads(account)) {
      store.transactionAt(thread.messages.at(-1)!.time, () =>
        store.insert('message-users', id, { ...thread }),
      );
    }

    const profileId = store.findOwn('user-datas', id)!.id;
    updateRecord(store, getShape('user-datas'), profileId, { ...profile, current_routine_id }, id);
  });
}
