import { useTranslate } from '@/language/useTranslate';
import { simpleClick } from '@/server-access/reporting/clicks';

import { Button } from '../kit/Button';

interface SeeAllBtnProps {
  fn: () => void;
  /** Text key of the label. */
  text?: string;
  /** Tells in the usage reports which list was opened. */
  type?: string;
}

export function SeeAllBtn({ fn, text = 'seeAll', type = '' }: SeeAllBtnProps) {
  const t = useTranslate();
  const press = () => {
    simpleClick(`seeAll_${type}`);
    fn();
  };
  return <Button label={t(text)} icon="chev_right" iconRight onPress={press} />;
}
