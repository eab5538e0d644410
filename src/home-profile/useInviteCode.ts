import { useEffect } from 'react';

import { useUserShareCode } from '@/account/useUserShareCode';
import { t } from '@/language/t';
import { storage } from '@/platform/storage/storage';
import { forSameAccount } from '@/server-access/accountScope';
import { generateInviteCode, updateMe } from '@/server-access/endpoints/account';
import { showActionError } from '@/server-access/toasts/toasts';

/** The user's invite code. A missing one is created, but only if the screen stays open for a moment. */
export function useInviteCode(): string | null {
  const code = useUserShareCode();
  useEffect(() => {
    if (code) return undefined;
    const timer = setTimeout(() => {
      createCode().catch(() => showActionError(t('controls.messages.wentWrong')));
    }, 200);
    return () => clearTimeout(timer);
  }, [code]);
  return code;
}

async function createCode() {
  const { data: share_code } = await forSameAccount(generateInviteCode());
  if (!share_code) return;
  storage.set('user.share_code', share_code);
  await updateMe({ share_code });
}
