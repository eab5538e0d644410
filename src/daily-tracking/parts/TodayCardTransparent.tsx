import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Section } from '@/design-system/page/Section';

import { SeeAllLogsBtn } from '../SeeAllLogsBtn';

interface TodayCardTransparentProps {
  /** The key of the section's title. */
  title: string;
  onPressSeeAll: () => void;
  children: ReactNode;
}

/** A section of the day for one kind of log, with a button to its history. */
export function TodayCardTransparent({ title, onPressSeeAll, children }: TodayCardTransparentProps) {
  const t = useTranslate();
  const seeAll = <SeeAllLogsBtn onSeeAllPress={onPressSeeAll} aria-label={`${t('seeAll')}: ${t(title)}`} />;
  return (
    <Section marginH="pagePad" title={t(title)} action={seeAll}>
      {children}
    </Section>
  );
}
