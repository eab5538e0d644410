import { useTranslate } from '@/language/useTranslate';
import { SimpleModal } from '@/design-system/dialogs/SimpleModal';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import type { ScheduleItem } from '../guidedProgram';
import { words } from '../programWords';
import { Pill } from './Pill';

interface WhatsNextProps {
  isOpen: boolean;
  onClose: () => void;
  /** The next lesson or quiz; undefined after a session's last one. */
  next: ScheduleItem | undefined;
  goOn: () => void;
}

/** Shows the next task after a lesson. Continuing marks the lesson as completed. */
export function WhatsNext({ isOpen, onClose, next, goOn }: WhatsNextProps) {
  const t = useTranslate();
  return (
    <SimpleModal isOpen={isOpen} onClose={onClose} header={t(words.comingNext)}>
      <View gap="lg" paddingB="xl" paddingH="lg">
        <View centerH gap="lg">
          <Pill>{t(next?.kind === 'quiz' ? words.quiz : words.video)}</Pill>
          {next && (
            <>
              <Text type="text50M" color="$textPrimary" center heading={2}>
                {next.content.title}
              </Text>
              <TextBold text={next.content.description} textAlign="center" lineHeight={25} />
            </>
          )}
        </View>
        <Button marginT="lg" label={t(words.go)} onPress={goOn} />
      </View>
    </SimpleModal>
  );
}
