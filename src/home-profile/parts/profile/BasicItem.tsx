import { ListRow } from '@/design-system/components/ListRow';
import { Icon } from '@/design-system/kit/Icon';
import type { IconName } from '@/design-system/kit/useIconPath';
import { simpleClick } from '@/server-access/reporting/clicks';

interface BasicItemProps {
  title: string;
  subtitle?: string;
  /** Wins over the icon. */
  emoji?: string;
  icon?: IconName;
  /** How a press is counted. */
  clickTag: string;
  onPress: () => void;
}

/** A door to a list or an editor. */
export function BasicItem({ clickTag, onPress, ...row }: BasicItemProps) {
  return (
    <ListRow
      {...row}
      tone="primary"
      trailing={<Icon name="chev_right" size={20} />}
      onPress={() => {
        simpleClick(clickTag);
        onPress();
      }}
    />
  );
}
