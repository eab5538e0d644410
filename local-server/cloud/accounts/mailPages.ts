import { escapeHtml, htmlPage } from '../../frame/htmlPage';
import type { ServerAnswer } from '../../frame/service';
import type { MailLink } from './accountStore';

interface MailTexts {
  subject: string;
  text: string;
  link: string;
  /** The title of the page that the mail's link opens. */
  title: string;
  button: string;
  done: string;
}

/** Mails and the pages behind their links, by language; English for all languages that are missing. */
const mailTexts: Record<MailLink['purpose'], Record<string, MailTexts>> = {
  PASSWORD_RESET: {
    en: {
      subject: 'Reset your Velora password',
      text: 'Someone asked for a new password for this address. If it wasn’t you, ignore this email.',
      link: 'Choose a new password',
      title: 'Choose a new password',
      button: 'Save',
      done: 'Your password has been changed. You can sign in with it now.',
    },
    es: {
      subject: 'Restablece tu contraseña de Velora',
      text: 'Alguien pidió una contraseña nueva para esta dirección. Si no fuiste tú, ignora este correo.',
      link: 'Elegir una contraseña nueva',
      title: 'Elige una contraseña nueva',
      button: 'Guardar',
      done: 'Tu contraseña ha cambiado. Ya puedes entrar con ella.',
    },
    de: {
      subject: 'Neues Passwort für Velora',
      text: 'Jemand hat für diese Adresse ein neues Passwort angefordert. Warst du das nicht, ignoriere diese E-Mail.',
      link: 'Neues Passwort wählen',
      title: 'Wähl ein neues Passwort',
      button: 'Speichern',
      done: 'Dein Passwort ist geändert. Du kannst dich jetzt damit anmelden.',
    },
  },
  VERIFY_AND_CHANGE_EMAIL: {
    en: {
      subject: 'Confirm your new email address',
      text: 'Your Velora account will use this address as soon as you confirm it.',
      link: 'Confirm this address',
      title: 'Confirm your new address',
      button: 'Confirm',
      done: 'Your address has been changed.',
    },
    es: {
      subject: 'Confirma tu nueva dirección de correo',
      text: 'Tu cuenta de Velora usará esta dirección en cuanto la confirmes.',
      link: 'Confirmar esta dirección',
      title: 'Confirma tu nueva dirección',
      button: 'Confirmar',
      done: 'Tu dirección ha cambiado.',
    },
    de: {
      subject: 'Bestätige deine neue E-Mail-Adresse',
      text: 'Dein Velora-Konto verwendet diese Adresse, sobald du sie bestätigst.',
      link: 'Diese Adresse bestätigen',
      title: 'Bestätige deine neue Adresse',
      button: 'Bestätigen',
      done: 'Deine Adresse ist geändert.',
    },
  },
};

const textsOf = ({ purpose, language }: Pick<MailLink, 'purpose' | 'language'>): MailTexts =>
  mailTexts[purpose][language.slice(0, 2)] ?? mailTexts[purpose].en!;

const pageTexts: Record<string, { newPassword: string; failed: string; used: string; askAgain: string }> = {
  en: {
    newPassword: 'New password',
    failed: 'That didn’t work. Please ask for a new email and try again.',
    used: 'This link has been used or never existed',
    askAgain: 'Ask for a new email.',
  },
  es: {
    newPassword: 'Contraseña nueva',
    failed: 'No ha funcionado. Pide un correo nuevo e inténtalo otra vez.',
    used: 'Este enlace ya se ha usado o nunca existió',
    askAgain: 'Pide un correo nuevo.',
  },
  de: {
    newPassword: 'Neues Passwort',
    failed: 'Das hat nicht geklappt. Fordere eine neue E-Mail an und versuch es noch einmal.',
    used: 'Dieser Link wurde schon benutzt oder hat nie existiert',
    askAgain: 'Fordere eine neue E-Mail an.',
  },
};

/** All mails that the cloud would have sent, the newest first. */
export function outboxPage(links: readonly MailLink[]): ServerAnswer {
  const mails = links.map((sent) => {
    const { email, sentAt, code } = sent;
    const { subject, text, link } = textsOf(sent);
    return `<article><small>To ${escapeHtml(email)}, <time>${new Date(sentAt).toISOString().slice(0, 16).replace('T', ' ')}</time></small>
      <h2>${subject}</h2><p>${text}</p><a href="/outbox/open?code=${code}">${link}</a></article>`;
  });
  return htmlPage('Outbox', mails.join('') || '<p>No emails yet.</p>');
}

/**
 * The page that a mail's link opens, in the mail's language. A used link has no mail any more: then the browser's
 * language counts. The form sends the same requests as the client library.
 */
export function mailLinkPage(link: MailLink | undefined, browserLanguage = 'en'): ServerAnswer {
  const language = link?.language.slice(0, 2) ?? browserLanguage;
  const { newPassword, failed, used, askAgain } = pageTexts[language] ?? pageTexts.en!;
  if (!link) return htmlPage(used, `<p>${askAgain}</p>`, 404);
  const isReset = link.purpose === 'PASSWORD_RESET';
  const field = isReset
    ? `<label>${newPassword} <input name="newPassword" type="password" minlength="6" required autocomplete="new-password"></label>`
    : '';
  const { title, button, done } = textsOf(link);
  return htmlPage(
    title,
    `<p>${escapeHtml(link.email)}</p>
    <form id="form">${field}<button class="main">${button}</button></form>
    <p id="outcome" role="status"></p>
    <script>
      form.onsubmit = async (event) => {
        event.preventDefault();
        const body = { oobCode: ${JSON.stringify(link.code)}, ...Object.fromEntries(new FormData(form)) };
        const address = '/identitytoolkit.googleapis.com/v1/accounts:${isReset ? 'resetPassword' : 'update'}';
        const answer = await fetch(address, { method: 'POST', body: JSON.stringify(body) });
        if (answer.ok) form.remove();
        outcome.textContent = answer.ok ? ${JSON.stringify(done)} : ${JSON.stringify(failed)};
      };
    </script>`,
  );
}
