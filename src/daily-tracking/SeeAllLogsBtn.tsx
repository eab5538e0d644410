import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';

interface SeeAllLogsBtnProps {
  onSeeAllPress: () => void;
  /** The key of the button's text. */
  tKey?: string;
  /** Tells the button apart from others on the same page. */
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
