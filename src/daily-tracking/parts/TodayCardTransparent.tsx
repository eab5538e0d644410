import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Section } from '@/design-system/page/Section';

import { SeeAllLogsBtn } from '../SeeAllLogsBtn';

interface TodayCardTransparentProps {
  /** Key of its text. */
  title: string;
  onPressSeeAll: () => void;
  children: ReactNode;
}

/** One thing that can be logged of a day, with the way to its history. */
export function TodayCardTransparent({ title, onPressSeeAll, children }: TodayCardTransparentProps) {
  const t = useTranslate();
  const seeAll = <SeeAllLogsBtn onSeeAllPress={onPressSeeAll} aria-label={`${t('seeAll')}: ${t(title)}`} />;
  return (
    <Section marginH="pagePad" title={t(title)} action={seeAll}>
      {children}
    </Section>
  );
}
