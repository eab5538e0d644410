import { createHash } from 'node:crypto';

import { isAskedHere, isOnThisMachine } from '../../frame/crossOrigin';
import { escapeHtml, htmlPage } from '../../frame/htmlPage';
import { requestLanguage } from '../../frame/requestLanguage';
import { HttpError, type ServerAnswer, type ServerRequest, type Service } from '../../frame/service';
import type { AccountStore } from './accountStore';
import { mailLinkPage, outboxPage } from './mailPages';

/**
 * The HTML pages of the local cloud: an outbox in place of a mail server, and a picker in place of Google's sign-in.
 */
export function createAccountPages(accounts: AccountStore): Service {
  return {
    name: 'account pages',
    async handle(request) {
      if (request.method !== 'GET') return undefined;
      if (!/^\/(outbox|google)(\/|$)/.test(request.path)) return undefined;
      if (!isAskedHere(request)) return onlyHere;
      const query = new URLSearchParams(request.query);
      switch (request.path) {
        case '/outbox':
          return unframed(outboxPage(accounts.mailLinks()));
        case '/outbox/open':
          return mailLinkPage(accounts.mailLink(query.get('code') ?? ''), requestLanguage(request));
        case '/google/auth':
          return unframed(pickerPage(accounts, request, query));
        case '/google/choose':
          return chosenAccount(request, query);
        default:
          return undefined;
      }
    },
  };
}

/** Against clickjacking: no other page may show these pages in a frame. */
const unframed = (page: ServerAnswer): ServerAnswer => ({
  ...page,
  headers: { ...page.headers, 'content-security-policy': "frame-ancestors 'self'" },
});

/** The outbox and the picker need no password, so they answer requests from this machine alone. */
const onlyHere = htmlPage(
  'Only on the machine that runs Velora',
  '<p>Mails and Google accounts are stand-ins without a password. Open this page on the machine itself, or sign in with e-mail and password.</p>',
  403,
);

function pickerPage(accounts: AccountStore, request: ServerRequest, query: URLSearchParams): ServerAnswer {
  mustReturnToApp(request, query);
  const kept = ['redirect_uri', 'state', 'nonce']
    .map((name) => `<input type="hidden" name="${name}" value="${escapeHtml(query.get(name) ?? '')}">`)
    .join('');
  const known = accounts
    .all()
    .map(({ email, name }) => {
      const [first, second] = name ? [name, email] : [email, ''];
      return `<button name="email" value="${escapeHtml(email)}"><b>${escapeHtml(first)}</b> ${escapeHtml(second)}</button>`;
    })
    .join('');
  return htmlPage(
    'Choose an account',
    `<p>This page stands in for Google on this machine. Any address will do.</p>
    <form action="/google/choose">${kept}${known}</form>
    <form action="/google/choose">${kept}
      <label>Name <input name="name" autocomplete="off"></label>
      <label>E-mail <input name="email" type="email" required autocomplete="off"></label>
      <button class="main">Use another account</button>
    </form>`,
  );
}

function chosenAccount(request: ServerRequest, query: URLSearchParams): ServerAnswer {
  const target = mustReturnToApp(request, query);
  const email = query.get('email')?.trim().toLowerCase();
  if (!email) throw new HttpError(400, 'Choose an account');
  const profile = {
    sub: `local-${createHash('sha256').update(email).digest('hex').slice(0, 20)}`,
    email,
    email_verified: true,
    name: query.get('name') || undefined,
    nonce: query.get('nonce') ?? undefined,
  };
  const answer = new URLSearchParams({ id_token: JSON.stringify(profile), state: query.get('state') ?? '' });
  return { status: 302, headers: { location: `${target}#${answer}` } };
}

/** Against an open redirect: the account's token would go to whatever page the address names. */
function mustReturnToApp(request: ServerRequest, query: URLSearchParams): string {
  const target = query.get('redirect_uri') ?? '';
  if (
    /^velora:\/\/|^https?:\/\/[\x21-\x7e]+$/i.test(target) &&
    (target.startsWith('velora://') || isOnThisMachine(target, request))
  )
    return target;
  throw new HttpError(400, "redirect_uri isn't an address of the app");
}
