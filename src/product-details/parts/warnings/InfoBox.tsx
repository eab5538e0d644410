import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/components/SemanticBox';
import { TextBold } from '@/design-system/components/TextBold';

interface InfoBoxProps {
  /** Names one of the notices. */
  dKey?: string;
  /** A ready text, where no notice is named. */
  text?: string;
  isWarning?: boolean;
}

/** What to know before reading a product's results. */
export function InfoBox({ dKey, text, isWarning = false }: InfoBoxProps) {
  const t = useTranslate();
  return (
    <SemanticBox type={isWarning ? 'error' : 'white'} mx={0}>
      <TextBold
        thinBold
        fontSize={16}
        boldColor={isWarning ? '$textDefault' : '$textGeneral'}
        text={dKey ? t(`infoBoxes.${dKey}`) : text}
      />
    </SemanticBox>
  );
}
