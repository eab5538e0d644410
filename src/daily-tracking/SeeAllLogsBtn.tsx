import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';

interface SeeAllLogsBtnProps {
  onSeeAllPress: () => void;
  /** Key of its text. */
  tKey?: string;
  /** Where several stand on one page. */
  'aria-label'?: string;
}

/** Leads from a section to all of its entries. */
export function SeeAllLogsBtn({ onSeeAllPress, tKey = 'seeAll', ...naming }: SeeAllLogsBtnProps) {
  const t = useTranslate();
  return (
    <Button
      selfCenter
      size="small"
      bg="$violet"
      shadow="sh10"
      icon="arrow_up"
      iconRight
      label={t(tKey)}
      onPress={onSeeAllPress}
      {...naming}
    />
  );
}
