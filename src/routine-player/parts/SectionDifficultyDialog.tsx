import { useTranslate } from '@/language/useTranslate';
import { ListRow } from '@/design-system/cards/ListRow';
import { Sheet } from '@/design-system/overlays/Sheet';
import { View } from '@/design-system/kit/View';

import {
  complexities,
  type Complexity,
  type RoutineTemplateRecord,
  type TemplateSection,
} from '../routineTemplate';
import { ComplexityEmoji } from './ComplexityEmoji';

interface SectionDifficultyDialogProps {
  visible: boolean;
  section?: TemplateSection;
  onDismiss: () => void;
  onSelect: (complexity: Complexity, template: RoutineTemplateRecord) => void;
}

/** Asks how much effort the routine may take; the collection has a template for each level. */
export function SectionDifficultyDialog({
  visible,
  section,
  onDismiss,
  onSelect,
}: SectionDifficultyDialogProps) {
  const t = useTranslate();
  return (
    <Sheet isOpen={visible} onClose={onDismiss} title={t('select')}>
      <View gap="md">
        {complexities.map((complexity) => {
          const template = section?.data.find((one) => one.complexity === complexity);
          return (
            template && (
              <ListRow
                key={complexity}
                title={t(`routineTemplate.complexity.${complexity}`)}
                subtitle={t(`routineTemplate.complexity.${complexity}_description`)}
                trailing={<ComplexityEmoji complexity={complexity} />}
                onPress={() => onSelect(complexity, template)}
              />
            )
          );
        })}
      </View>
    </Sheet>
  );
}
