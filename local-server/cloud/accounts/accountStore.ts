import { createHash, randomBytes } from 'node:crypto';

import type { Database } from '../../frame/database';
import { hashPassword } from './passwords';

export interface Account {
  uid: string;
  /** The address in lower case. */
  email: string;
  emailVerified: number;
  name: string | null;
  picture: string | null;
  /** Null for an account that signs in with Google only. */
  password: string | null;
  googleId: string | null;
  createdAt: number;
  lastSignIn: number;
  /** Tokens that were issued before this second are refused: the password was changed since. */
  validSince: number;
}

/** One sign-in of an account; it lasts until the account or its password changes. */
export interface AccountSession {
  uid: string;
  provider: string;
  authTime: number;
}

/** A link in a mail, which lets its reader do one thing once. */
export interface MailLink {
  code: string;
  purpose: 'PASSWORD_RESET' | 'VERIFY_AND_CHANGE_EMAIL';
  uid: string;
  /** The address that the mail was sent to. */
  email: string;
  language: string;
  sentAt: number;
}

export const accountTables = `
  CREATE TABLE IF NOT EXISTS accounts (
    uid TEXT PRIMARY KEY, email TEXT NOT NULL UNIQUE, emailVerified INTEGER NOT NULL, name TEXT, picture TEXT,
    password TEXT, googleId TEXT UNIQUE, createdAt INTEGER NOT NULL, lastSignIn INTEGER NOT NULL,
    validSince INTEGER NOT NULL);
  CREATE TABLE IF NOT EXISTS sessions (
    tokenHash TEXT PRIMARY KEY, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    provider TEXT NOT NULL, authTime INTEGER NOT NULL);
  CREATE TABLE IF NOT EXISTS mailLinks (
    code TEXT PRIMARY KEY, purpose TEXT NOT NULL, uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    email TEXT NOT NULL, language TEXT NOT NULL, sentAt INTEGER NOT NULL);
`;

/** The accounts every installation comes with. */
const readyAccounts = [
  { uid: 'demo-user', email: 'demo@velora.example', name: 'Demo' },
  { uid: 'new-user', email: 'new@velora.example', name: null },
];
const readyPassword = 'velora-demo';

export type AccountStore = ReturnType<typeof openAccountStore>;

export function openAccountStore(database: Database, now: () => number) {
  const hashOf = (token: string) => createHash('sha256').update(token).digest('base64url');

  const store = {
    byUid: (uid: string) => database.get<Account>('SELECT * FROM accounts WHERE uid = ?', uid),
    byEmail: (email: string) =>
      database.get<Account>('SELECT * FROM accounts WHERE email = ?', email.toLowerCase()),
    byGoogleId: (id: string) => database.get<Account>('SELECT * FROM accounts WHERE googleId = ?', id),
    all: () => database.all<Account>('SELECT * FROM accounts ORDER BY createdAt'),

    add(account: Pick<Account, 'email'> & Partial<Account>): Account {
      const uid = account.uid ?? randomBytes(21).toString('base64url');
      database.run(
        'INSERT INTO accounts VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, 0)',
        uid,
        account.email.toLowerCase(),
        account.emailVerified ?? 0,
        account.name ?? null,
        account.picture ?? null,
        account.password ?? null,
        account.googleId ?? null,
        now(),
        now(),
      );
      return store.byUid(uid)!;
    },

    change(uid: string, fields: Partial<Omit<Account, 'uid'>>) {
      for (const [name, value] of Object.entries(fields)) {
        database.run(`UPDATE accounts SET ${name} = ? WHERE uid = ?`, value, uid);
      }
    },

    /** A new password ends all sessions, and voids the links in earlier mails. */
    replacePassword(uid: string, password: string | null) {
      database.transaction(() => {
        store.change(uid, { password, validSince: now() / 1000 });
        database.run('DELETE FROM sessions WHERE uid = ?', uid);
        database.run('DELETE FROM mailLinks WHERE uid = ?', uid);
      });
    },

    isDeleted: (uid: string): boolean => !store.byUid(uid),
    isInForce(uid: string, issuedAt: number): boolean {
      const account = store.byUid(uid);
      if (!account) return false;
      // Ignores a `validSince` in the future: it was written while the clock was wrong, and would refuse every token.
      return issuedAt >= account.validSince || account.validSince > now() / 1000;
    },

    remove: (uid: string) => database.run('DELETE FROM accounts WHERE uid = ?', uid),

    /** Gives the refresh token that stands for the session. It tells whose it was when the account is gone. */
    openSession({ uid, provider, authTime }: AccountSession): string {
      const token = `${randomBytes(32).toString('base64url')}.${uid}`;
      database.run('INSERT INTO sessions VALUES (?, ?, ?, ?)', hashOf(token), uid, provider, authTime);
      return token;
    },
    session: (token: string) =>
      database.get<AccountSession>('SELECT * FROM sessions WHERE tokenHash = ?', hashOf(token)),

    addMailLink(link: Omit<MailLink, 'code' | 'sentAt'>) {
      const code = randomBytes(24).toString('base64url');
      database.run(
        'INSERT INTO mailLinks VALUES (?, ?, ?, ?, ?, ?)',
        code,
        link.purpose,
        link.uid,
        link.email,
        link.language,
        now(),
      );
    },
    mailLink: (code: string) => database.get<MailLink>('SELECT * FROM mailLinks WHERE code = ?', code),
    mailLinks: () => database.all<MailLink>('SELECT * FROM mailLinks ORDER BY sentAt DESC LIMIT 100'),
    removeMailLink: (code: string) => database.run('DELETE FROM mailLinks WHERE code = ?', code),

    /**
     * Creates the demo accounts on the first start alone, with what `seedMore` writes for them: one that was deleted
     * doesn't come back after a restart.
     */
    async seed(seedMore: () => void) {
      if (database.get('SELECT uid FROM accounts LIMIT 1')) return;
      const password = await hashPassword(readyPassword);
      database.transaction(() => {
        for (const account of readyAccounts) store.add({ ...account, password, emailVerified: 1 });
        seedMore();
      });
    },
  };
  return store;
}
