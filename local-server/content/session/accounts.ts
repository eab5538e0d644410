import { randomInt } from 'node:crypto';

import type { CloudUser } from '../../cloud/idTokens';
import { getShape } from '../collections/shape';
import type { ContentStore, RecordData, Row } from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { present, type ContentRecord } from '../query/readRecords';
import { plainRecords } from '../query/recordQuery';
import { sql } from '../query/sql';
import { updateRecord } from '../write/writeRecords';

const users = getShape('users');
const profiles = getShape('user-datas');
const onboardings = getShape('log-onboardings');

export function findAccount(store: ContentStore, id: number): Row | undefined {
  return store.rows('users', sql('WHERE t.id = ?', id))[0];
}

export function findAccountByUid(store: ContentStore, uid: string): Row | undefined {
  return store.rows('users', sql(`WHERE t.data ->> 'uid' = ?`, uid))[0];
}

/** The account and its profile are made at the same moment: the app takes the time of either. */
export function createAccount(store: ContentStore, user: CloudUser, device: RecordData): Row {
  return store.transaction(() => {
    const { uid, email = null, name = null } = user;
    const { language = null, os = null } = device;
    const account = store.insert('users', 0, { uid, email, language, os, share_code: newShareCode() });
    store.insert('user-datas', account.id, { uid, name, language });
    return account;
  });
}

/** What the app learns about its user at every sign-in. */
export function sessionOf(store: ContentStore, account: Row) {
  const tags = { ...plainRecords, fields: new Set(['tag']) };
  const query = { ...plainRecords, populate: new Map([['user_tags', tags]]) };
  const [record] = present(store, users, [account], query, account.id);
  const profile = onlyRecord(store, profiles.name, account.id);
  const onboarding = onlyRecord(store, onboardings.name, account.id);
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
  const [profile] = store.rows(profiles.name, sql('WHERE t.owner = ? LIMIT 1', viewer));
  const row = updateRecord(store, profiles, profile!.id, fields, viewer);
  return { ...present(store, profiles, [row], plainRecords, viewer)[0], user_strapi_id: viewer };
}

/** Short enough to be read out, without letters that look alike. */
export function newShareCode(): string {
  const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
  return Array.from({ length: 8 }, () => letters[randomInt(letters.length)]).join('');
}

function onlyRecord(store: ContentStore, collection: string, owner: number): ContentRecord | null {
  const rows = store.rows(collection, sql('WHERE t.owner = ? ORDER BY t.id LIMIT 1', owner));
  return present(store, getShape(collection), rows, plainRecords, owner)[0] ?? null;
}
