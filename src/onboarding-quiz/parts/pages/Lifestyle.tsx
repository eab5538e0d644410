import { useTranslate } from '@/language/useTranslate';
import { keepAnswer } from '@/account/keepAnswer';
import { useUserLifestyleChoices } from '@/account/userHooks';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { LifestylePicker } from '@/product-search/pickers/LifestylePicker';
import { tellWhatToStop } from '@/routine-core/tellWhatToStop';

import { Page } from './Page';
import type { PageProps } from './pagerRoute';

export function Lifestyle(page: PageProps) {
  const t = useTranslate();
  const choices = useUserLifestyleChoices();
  const change = (lifestyleChoices: string[]) => {
    void keepAnswer({ lifestyleChoices });
    tellWhatToStop(choices, lifestyleChoices);
    if (page.route.next) page.jumpTo(page.route.next);
  };
  return (
    <Page
      {...page}
      name="Lifestyle"
      title={t('lifestyleChoices')}
      subtitle={t('lifestyleChoicesSubtitle')}
      emoji={emojiMapper.lifestyleChoices?.emoji}
      disabled={choices.length === 0}
    >
      <LifestylePicker items={choices} onChange={change} />
    </Page>
  );
}
