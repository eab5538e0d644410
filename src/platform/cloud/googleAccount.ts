import { googleRequest } from './googleRequest';

const returnPage = '/google-return.html';

/** Lets the user pick a Google account in a small window. Undefined when they close it. */
export function pickGoogleAccount(): Promise<string | undefined> {
  const { address, readAnswer } = googleRequest(`${window.location.origin}${returnPage}`);
  const picker = window.open(address, 'google-account', 'popup,width=480,height=640');
  if (!picker) return Promise.reject(new Error('The browser opens no window for Google.'));
  return new Promise((resolve, reject) => {
    let wasClosed = false;
    const watch = setInterval(() => {
      // The popup closes right after posting its answer, so the message can arrive after the first poll that finds it
      // closed.
      if (wasClosed) finish(() => resolve(undefined));
      wasClosed = picker.closed;
    }, 500);
    const receive = ({ origin, data }: MessageEvent<{ googleReturn?: unknown } | null>) => {
      const answer = data?.googleReturn;
      if (origin !== window.location.origin || typeof answer !== 'string') return;
      finish(() => resolve(readAnswer(answer)));
    };
    const finish = (settle: () => void) => {
      clearInterval(watch);
      window.removeEventListener('message', receive);
      try {
        settle();
      } catch (error) {
        reject(error);
      }
    };
    window.addEventListener('message', receive);
  });
}
