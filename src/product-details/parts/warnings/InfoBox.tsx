import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { TextBold } from '@/design-system/texts/TextBold';

interface InfoBoxProps {
  /** The key of a notice's texts. */
  dKey?: string;
  /** A translated text to show instead of a notice with a key. */
  text?: string;
  isWarning?: boolean;
}

/** A notice above a product's results. */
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
