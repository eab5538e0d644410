import { t } from '@/app-shell/language/t';

/** Shared by all option lists; they keep the language that the app had when the first of them was loaded. */
export const topBarProps = { doneLabel: t('save') } as const;
export const searchStyle = { search: t('search') } as const;
