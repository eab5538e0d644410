import { HttpError } from '../../frame/service';
import { idTokenSeconds, type CloudUser, type IdTokens } from '../idTokens';
import type { Account, AccountStore } from './accountStore';
import { createAttemptLimit } from './attemptLimit';
import { readGoogleToken } from './googleToken';
import { hashPassword, isPassword } from './passwords';

export type Fields = Record<string, unknown>;

export interface AccountRequestOptions {
  now(): number;
  /** Against email enumeration: no answer tells whether an address has an account. New real projects do the same. */
  hidesAccounts: boolean;
}

/** Changing the address or deleting the account needs a sign-in of the last minutes. */
const recentSeconds = 5 * 60;
const mailLinkMilliseconds = 60 * 60 * 1000;

/** Firebase's client library maps these codes to its own, such as "auth/email-already-in-use". */
const refuse = (code: string): never => {
  throw new HttpError(400, code);
};

export function createAccountRequests(
  store: AccountStore,
  idTokens: IdTokens,
  { now, hidesAccounts }: AccountRequestOptions,
) {
  const attempts = createAttemptLimit(now);

  function tokensOf(account: Account, provider: string, authTime: number, refreshToken?: string) {
    const { uid, email, name, picture, emailVerified } = account;
    const user: CloudUser = {
      uid,
      email,
      emailVerified: Boolean(emailVerified),
      name: name ?? undefined,
      picture: picture ?? undefined,
      provider,
      authTime,
    };
    return {
      idToken: idTokens.issue(user),
      refreshToken: refreshToken ?? store.openSession({ uid, provider, authTime }),
      expiresIn: String(idTokenSeconds),
      localId: uid,
      email,
    };
  }

  function signIn(account: Account, provider: string) {
    store.change(account.uid, { lastSignIn: now() });
    return tokensOf(account, provider, Math.floor(now() / 1000));
  }

  /** The account that the ID token in the body belongs to. */
  function caller(body: Fields): { account: Account; user: CloudUser } {
    const user = idTokens.verify(String(body.idToken ?? '')) ?? refuse('TOKEN_EXPIRED');
    return { account: store.byUid(user.uid) ?? refuse('USER_NOT_FOUND'), user };
  }

  function mustBeRecent(user: CloudUser) {
    if (now() / 1000 - user.authTime > recentSeconds) refuse('CREDENTIAL_TOO_OLD_LOGIN_AGAIN');
  }

  function openLink(code: unknown) {
    const link = store.mailLink(String(code)) ?? refuse('INVALID_OOB_CODE');
    if (now() - link.sentAt > mailLinkMilliseconds) refuse('EXPIRED_OOB_CODE');
    return link;
  }

  return {
    async signUp(body: Fields) {
      const email = readEmail(body.email);
      const password = readPassword(body.password);
      if (store.byEmail(email)) refuse('EMAIL_EXISTS');
      const hash = await hashPassword(password);
      // Checked again, because another request may have taken the address while the password was hashed.
      if (store.byEmail(email)) refuse('EMAIL_EXISTS');
      return signIn(store.add({ email, password: hash }), 'password');
    },

    async signInWithPassword(body: Fields) {
      const email = readEmail(body.email);
      if (!body.password || typeof body.password !== 'string') refuse('MISSING_PASSWORD');
      if (attempts.isOver(email))
        refuse('TOO_MANY_ATTEMPTS_TRY_LATER : Too many failed sign-ins. Try again later.');
      const account = store.byEmail(email);
      // Attempts are counted before the slow password check, or parallel ones would get past the limit.
      attempts.count(email);
      if (!account?.password || !(await isPassword(String(body.password), account.password))) {
        if (hidesAccounts) refuse('INVALID_LOGIN_CREDENTIALS');
        return refuse(account ? 'INVALID_PASSWORD' : 'EMAIL_NOT_FOUND');
      }
      attempts.forget(email);
      return signIn(account, 'password');
    },

    async signInWithIdp(body: Fields) {
      const google = readGoogleToken(String(body.postBody ?? '')) ?? refuse('INVALID_IDP_RESPONSE');
      const profile = { googleId: google.sub, emailVerified: 1 };
      let known = store.byGoogleId(google.sub);
      if (!known) {
        known = store.byEmail(google.email);
        // Against account pre-hijacking: somebody else may have registered with this address and be waiting for its
        // owner.
        if (known && !known.emailVerified) store.replacePassword(known.uid, null);
        if (known) store.change(known.uid, profile);
      }
      const account =
        known ?? store.add({ ...profile, email: google.email, name: google.name, picture: google.picture });
      return {
        ...signIn(account, 'google.com'),
        providerId: 'google.com',
        isNewUser: !known,
        rawUserInfo: JSON.stringify(google),
      };
    },

    async lookup(body: Fields) {
      return { users: [describeAccount(caller(body).account)] };
    },

    async sendOobCode(body: Fields, language: string) {
      if (body.requestType === 'PASSWORD_RESET') {
        const email = readEmail(body.email);
        const account = store.byEmail(email);
        if (!account && !hidesAccounts) refuse('EMAIL_NOT_FOUND');
        if (account) store.addMailLink({ purpose: 'PASSWORD_RESET', uid: account.uid, email, language });
        return { email };
      }
      if (body.requestType !== 'VERIFY_AND_CHANGE_EMAIL') return refuse('OPERATION_NOT_ALLOWED');
      const { account, user } = caller(body);
      mustBeRecent(user);
      const email = readEmail(body.newEmail);
      if (store.byEmail(email)) refuse('EMAIL_EXISTS');
      store.addMailLink({ purpose: 'VERIFY_AND_CHANGE_EMAIL', uid: account.uid, email, language });
      return { email: account.email };
    },

    /** Without `newPassword` the client only asks which address the link belongs to. */
    async resetPassword(body: Fields) {
      const link = openLink(body.oobCode);
      if (link.purpose !== 'PASSWORD_RESET') refuse('INVALID_OOB_CODE');
      if (body.newPassword !== undefined) {
        const password = readPassword(body.newPassword);
        store.removeMailLink(link.code);
        store.replacePassword(link.uid, await hashPassword(password));
        // Opening the link proves that the user reads mail at this address.
        if (store.byUid(link.uid)?.email === link.email) store.change(link.uid, { emailVerified: 1 });
        attempts.forget(link.email);
      }
      return { email: link.email, requestType: link.purpose };
    },

    async update(body: Fields) {
      if (body.oobCode) {
        const link = openLink(body.oobCode);
        if (link.purpose !== 'VERIFY_AND_CHANGE_EMAIL') refuse('INVALID_OOB_CODE');
        if (store.byEmail(link.email)) refuse('EMAIL_EXISTS');
        store.change(link.uid, { email: link.email, emailVerified: 1 });
        store.removeMailLink(link.code);
        return { email: link.email };
      }

      const { account, user } = caller(body);
      const { uid } = account;
      if (body.email !== undefined || body.password !== undefined) mustBeRecent(user);
      if (body.email !== undefined) {
        if (hidesAccounts) refuse('OPERATION_NOT_ALLOWED : Verify the new address before changing it.');
        const email = readEmail(body.email);
        const owner = store.byEmail(email);
        if (owner && owner.uid !== uid) refuse('EMAIL_EXISTS');
        store.change(uid, { email, emailVerified: 0 });
      }
      if (body.displayName !== undefined) store.change(uid, { name: String(body.displayName) });
      if (body.photoUrl !== undefined) store.change(uid, { picture: String(body.photoUrl) });
      if (body.password !== undefined)
        store.replacePassword(uid, await hashPassword(readPassword(body.password)));
      const changed = store.byUid(uid) ?? refuse('USER_NOT_FOUND');
      return { ...describeAccount(changed), ...tokensOf(changed, user.provider, user.authTime) };
    },

    async delete(body: Fields) {
      const { account, user } = caller(body);
      mustBeRecent(user);
      // The documents and files of a deleted account stay: as in real projects, the app deletes them itself.
      store.remove(account.uid);
      return {};
    },

    /** A new ID token for a refresh token. */
    async token(form: URLSearchParams) {
      const refreshToken = form.get('refresh_token') ?? '';
      const [, owner] = refreshToken.split('.');
      if (owner && store.isDeleted(owner)) refuse('USER_NOT_FOUND');
      const session = store.session(refreshToken) ?? refuse('TOKEN_EXPIRED');
      const account = store.byUid(session.uid) ?? refuse('USER_NOT_FOUND');
      const { idToken, expiresIn } = tokensOf(account, session.provider, session.authTime, refreshToken);
      return {
        access_token: idToken,
        id_token: idToken,
        refresh_token: refreshToken,
        expires_in: expiresIn,
        token_type: 'Bearer',
        user_id: account.uid,
      };
    },
  };
}

/** The longest address that mail servers accept. */
const longestEmail = 254;

function readEmail(value: unknown): string {
  const email = String(value ?? '').trim();
  if (email.length > longestEmail || !/^[^\s@]+@[^\s@]+\.[^\s@.]+$/.test(email)) refuse('INVALID_EMAIL');
  return email.toLowerCase();
}

function readPassword(value: unknown): string {
  const password = String(value ?? '');
  if (!password) refuse('MISSING_PASSWORD');
  if (password.length < 6) refuse('WEAK_PASSWORD : Password should be at least 6 characters');
  return password;
}

function describeAccount(account: Account) {
  const { uid, email, name, picture } = account;
  const profile = { email, displayName: name ?? undefined, photoUrl: picture ?? undefined };
  const providers = [
    account.password && { providerId: 'password', rawId: email, federatedId: email, ...profile },
    account.googleId && {
      providerId: 'google.com',
      rawId: account.googleId,
      federatedId: account.googleId,
      ...profile,
    },
  ];
  return {
    localId: uid,
    ...profile,
    emailVerified: Boolean(account.emailVerified),
    providerUserInfo: providers.filter(Boolean),
    createdAt: String(account.createdAt),
    lastLoginAt: String(account.lastSignIn),
    validSince: String(Math.floor(account.validSince)),
  };
}
