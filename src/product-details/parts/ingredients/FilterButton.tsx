import { Button } from '@/design-system/kit/Button';
import type { QualityClass } from '@/product-knowledge/ingredients/quality';

import { qualityLooks } from './qualityLooks';

interface FilterButtonProps {
  label: string;
  label_selected: string;
  filter: QualityClass;
  isSelected: boolean;
  onToggle: (filter: QualityClass) => void;
}

/** Filters the ingredients by one quality, or shows all of them again. */
export function FilterButton({ label, label_selected, filter, isSelected, onToggle }: FilterButtonProps) {
  const { color, text, outline } = qualityLooks[filter];
  return (
    <Button
      size="xSmall"
      hitSlop={8}
      aria-pressed={isSelected}
      label={isSelected ? label_selected : label}
      {...(isSelected
        ? { bg: color, icon: 'close', iconSize: 14, iconRight: true }
        : { outline, color: text })}
      onPress={() => onToggle(filter)}
    />
  );
}
