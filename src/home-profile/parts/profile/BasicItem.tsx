import { ListRow } from '@/design-system/cards/ListRow';
import { Icon } from '@/design-system/kit/Icon';
import type { IconName } from '@/design-system/kit/useIconPath';
import { simpleClick } from '@/server-access/reporting/clicks';

interface BasicItemProps {
  title: string;
  subtitle?: string;
  /** The row's emoji, which is shown in place of its icon. */
  emoji?: string;
  icon?: IconName;
  /** The event name under which presses are counted. */
  clickTag: string;
  onPress: () => void;
}

/** A row that opens a list or an editor. */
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
