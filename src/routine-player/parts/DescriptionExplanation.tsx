import { useTranslate } from '@/language/useTranslate';
import { SimpleModal } from '@/design-system/dialogs/SimpleModal';
import { Text } from '@/design-system/kit/Text';

interface DescriptionExplanationProps {
  explanationText: string;
  isOpen: boolean;
  onClose: () => void;
}

/** Why a routine has a step. */
export function DescriptionExplanation({ explanationText, ...modal }: DescriptionExplanationProps) {
  const t = useTranslate();
  return (
    <SimpleModal {...modal} header={t('routineTemplate.whyThisStep')}>
      <Text padding="pagePad">{explanationText}</Text>
    </SimpleModal>
  );
}
