import { useState, type ReactNode } from 'react';

import { Icon } from './Icon';
import { Text } from './Text';
import { TouchableOpacity } from './TouchableOpacity';
import { View } from './View';

export interface CollapsibleProps {
  /** The header's text, or a function that draws the header; `label` is then its name. */
  header: string | ((isExpanded: boolean) => ReactNode);
  label?: string;
  /** Makes the component controlled: its owner holds the state, and changes it in `onToggle`. */
  isExpanded?: boolean;
  onToggle?: (isExpanded: boolean) => void;
  children: ReactNode;
}

/** A header that opens and closes what stands below it. */
export function Collapsible({ header, label, isExpanded, onToggle, children }: CollapsibleProps) {
  const [own, setOwn] = useState(false);
  const isOpen = isExpanded ?? own;
  const toggle = () => {
    setOwn(!isOpen);
    onToggle?.(!isOpen);
  };
  return (
    <View>
      <TouchableOpacity
        aria-expanded={isOpen}
        aria-label={label}
        onPress={toggle}
        style={{ minHeight: 44, justifyContent: 'center' }}
      >
        {typeof header === 'string' ? (
          <View row spread centerV gap="md">
            <Text flex type="text70M">
              {header}
            </Text>
            <Icon name={isOpen ? 'chev_up' : 'chev_down'} />
          </View>
        ) : (
          header(isOpen)
        )}
      </TouchableOpacity>
      {isOpen && children}
    </View>
  );
}
