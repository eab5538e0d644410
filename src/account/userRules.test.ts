import { buildUserDetails, getTimeDiff } from './buildUserDetails';
import { changeTags } from './changeTags';
import { nextRoutineStreak } from './nextRoutineStreak';
import { analyticsProperties } from './segmentProps';
import { handleUserDetails, type SignedInUser } from './signedInUser';
import { versionNumber } from './startAppSession';
import { transformProductCounts } from './transformProductCounts';
import { validateUserDetailsUpdate } from './userFields';

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

describe('the record after a sign-in', () => {
  const nothingSeen = { whatsNew: false, collections: false } as const;
  const build = async (user: Partial<SignedInUser>, seenHere = {}) => {
    const signedIn = { uid: 'ana', ...user };
    const known = await handleUserDetails(signedIn, 'installation');
    return buildUserDetails(signedIn, { ...known, onboarding_progress: seenHere, nothingSeen });
  };

  test("takes over the server's profile, and leaves out what was never answered", async () => {
    const record = await build({
      userId: 4,
      userData: {
        user_details: {
          id: 9,
          name: null,
          skinType: 'dry',
          dob: '2000-02-29',
          age: 3,
          countReviews: 2,
          city: null,
        },
        user_tags: [{ tag: 'follow_aqua' }],
      },
    });
    expect(record).toMatchObject({
      user_strapi_id: 4,
      user_details_id: 9,
      name: 'Daviva Vurar',
      skinType: 'dry',
      listCounts: { countReviews: 2 },
      user_tags: ['follow_aqua'],
    });
    expect(record.age).toBeGreaterThan(20);
    expect(record).not.toHaveProperty('city');
  });

  test('without a profile there is an age of 0 and no profile id', async () => {
    const record = await build({ providerData: [] });
    expect(record).toMatchObject({ age: 0, user_strapi_id: null, onboardingId: null });
    expect(record).not.toHaveProperty('user_details_id');
  });

  test('tours seen on this device stay seen', async () => {
    const seen = hoursAgo(30);
    const log_onboarding = {
      id: 1,
      onboarding_progress: { whatsNew: seen, collections: false, may_25: seen } as const,
    };
    const record = await build({ userData: { log_onboarding } }, { collections: seen });
    expect(record).toMatchObject({
      onboarding_progress: { whatsNew: seen, collections: seen },
      onboarding_progress_completed: true,
      updateInfo: { last24h: false, last72h: true, last7d: true },
    });
  });
});

test.each([
  [undefined, true, true],
  [hoursAgo(24.9), true, true],
  [hoursAgo(25.1), false, true],
  ['never', false, false],
])('a marker of %s is within 24 hours: %s, within 7 days: %s', (time, last24h, last7d) => {
  expect(getTimeDiff(time)).toMatchObject({ last24h, last7d });
});

test.each([
  ['done today', { today: false, streak: 4 }, { today: true, streak: null }, { today: true, streak: 5 }],
  ['undone again', { today: true, streak: 5 }, { today: false, streak: null }, { today: false, streak: 4 }],
  ['never below 0', { today: true, streak: 0 }, { today: false, streak: null }, { today: false, streak: 0 }],
  ['counted anew', { today: true, streak: 5 }, { today: true, streak: 9 }, { today: true, streak: 9 }],
  ['first count', { today: null, streak: null }, { today: false, streak: 3 }, { today: false, streak: 3 }],
  ['nothing told', { today: true, streak: 5 }, null, { today: true, streak: 5 }],
])('routine streak, %s', (_, current, next, expected) => {
  expect(nextRoutineStreak(current, next)).toEqual(expected);
});

test('only fields of the profile may go to the server', () => {
  expect(validateUserDetailsUpdate({ skinType: 'dry', locationGranted: true })).toEqual({
    isValid: false,
    invalidKeys: ['locationGranted'],
  });
  expect(validateUserDetailsUpdate({}).isValid).toBe(true);
});

test('tags are added once and removed wherever they stand', () => {
  expect(changeTags(['a', 'b'], ['b', 'c'], null)).toEqual(['a', 'b', 'c']);
  expect(changeTags(['a', 'b'], '', 'a')).toEqual(['b']);
});

test('analytics learns groups and a few fields, never the name or the place', () => {
  const profile = { name: 'Ana', city: 'Valencia', skinType: 'oily', lifestyleChoices: ['tag_vegan'] };
  expect(analyticsProperties({ ...profile, skinConcerns: ['concern_mild_acne'] })).toMatchObject({
    skinType: 'oily',
    is_vegan: 'true',
    has_acne: 'true',
  });
  expect(Object.keys(analyticsProperties(profile))).not.toEqual(expect.arrayContaining(['name']));
  expect(analyticsProperties(profile)).not.toHaveProperty('city');
});

test('a version travels without its dots', () => {
  expect(['4.8.4', '5.0.10', undefined].map(versionNumber)).toEqual([484, 5010, NaN]);
});

test('the counters of lists, from the number of products on each', () => {
  expect(transformProductCounts({ compared: 3, reviewed: 2, shelf: 4, favourites: 5 })).toEqual({
    countSavedLists: 2,
    countSavedProducts: 9,
    countCompared: 3,
    countReviews: 2,
    countShelf: 4,
  });
});
