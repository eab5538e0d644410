import { randomInt } from 'node:crypto';

import { readableName } from '@/language/readableText';

import type { CloudUser } from '../../cloud/idTokens';
import { getShape, type Shape } from '../collections/shape';
import type { ContentStore, RecordData, Row } from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { present, type ContentRecord } from '../query/readRecords';
import { plainRecords } from '../query/recordQuery';
import { sql } from '../query/sql';
import { updateRecord } from '../write/writeRecords';

const users = getShape('users');
const profiles = getShape('user-datas');
const onboardings = getShape('log-onboardings');

export function findAccount(store: ContentStore, uid: string): Row | undefined {
  return store.rows('users', sql(`WHERE t.data ->> 'uid' = ?`, uid))[0];
}

/** The account and its profile are made at the same moment: the app takes the time of either. */
export function createAccount(
  store: ContentStore,
  user: Pick<CloudUser, 'uid' | 'email' | 'name'>,
  device: RecordData,
): Row {
  return store.transaction(() => {
    const { uid, email = null, name } = user;
    const { language = null, os = null } = device;
    const account = store.insert('users', 0, { uid, email, language, os, share_code: newShareCode() });
    store.insert('user-datas', account.id, { uid, name: readableName(name ?? '') || null, language });
    return account;
  });
}

/** What the app learns about its user at every sign-in. */
export function sessionOf(store: ContentStore, account: Row) {
  const tags = { ...plainRecords, fields: new Set(['tag']) };
  const query = { ...plainRecords, populate: new Map([['user_tags', tags]]) };
  const [record] = present(store, users, [account], query, account.id);
  const profile = ownRecord(store, profiles, account.id);
  const onboarding = ownRecord(store, onboardings, account.id);
  return {
    userId: account.id,
    share_code: record!.share_code,
    userData: {
      createdAt: account.createdAt,
      isoCountryCode: record!.isoCountryCode,
      user_details: profile,
      log_onboarding: onboarding && {
        id: onboarding.id,
        onboarding_progress: onboarding.onboarding_progress,
      },
      user_tags: record!.user_tags,
    },
  };
}

/** For an app that doesn't know its profile's id: writes the fields and tells both ids. */
export function linkProfile(store: ContentStore, fields: unknown, viewer: Viewer) {
  const profile = store.findOwn(profiles.name, viewer);
  const row = updateRecord(store, profiles, profile!.id, fields, viewer);
  return { ...present(store, profiles, [row], plainRecords, viewer)[0], user_strapi_id: viewer };
}

/** A code for sharing: short enough to be read out, without letters that look alike. */
export function newShareCode(): string {
  const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
  return Array.from({ length: 8 }, () => letters[randomInt(letters.length)]).join('');
}

function ownRecord(store: ContentStore, shape: Shape, viewer: Viewer): ContentRecord | null {
  const row = store.findOwn(shape.name, viewer);
  return row ? present(store, shape, [row], plainRecords, viewer)[0]! : null;
}
