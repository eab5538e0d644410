import { Icon } from '@/design-system/kit/Icon';
import { Picker } from '@/design-system/fields/Picker';
import type { PickerItem } from '@/design-system/fields/pickerSelection';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { useScreenMetrics } from '@/platform/device/screen';
import type { Reading } from '@/server-access/reading';

interface PropertyTileProps {
  placeholder: string;
  value: string | null;
  items: readonly PickerItem<string>[];
  /** The query that loads the items, if they come from the server. */
  query?: Reading<unknown>;
  onChange: (value: string) => void;
}

/** One property of the product, chosen from a list. */
export function PropertyTile({ placeholder, value, ...picker }: PropertyTileProps) {
  const { w } = useScreenMetrics();
  const ground = value ? '$green' : '$backgroundNeutral';
  return (
    <Picker
      {...picker}
      label={placeholder}
      value={value}
      renderInput={({ open, text }) => (
        <TouchableOpacity
          center
          gap="md"
          padding="lg"
          br="br40"
          bg={ground}
          aria-haspopup="dialog"
          aria-label={value ? `${placeholder}: ${text}` : placeholder}
          onPress={open}
          style={{ width: w(43), minHeight: 96, flexShrink: 1 }}
        >
          {value ? (
            <Icon group="icons.filled" name="success" size={24} color="$iconSuccess" />
          ) : (
            <Icon name="plus" size={24} color="$iconPrimary" />
          )}
          <Text center type="text80M" numberOfLines={value ? 1 : 2} on={ground}>
            {text || placeholder}
          </Text>
        </TouchableOpacity>
      )}
    />
  );
}
