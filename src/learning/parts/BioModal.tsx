import { SimpleModal } from '@/design-system/dialogs/SimpleModal';
import { TextBold } from '@/design-system/texts/TextBold';
import { Avatar } from '@/design-system/kit/Avatar';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import type { LessonSpeaker } from '../guidedProgram';

interface BioModalProps {
  isOpen: boolean;
  onClose: () => void;
  speaker: LessonSpeaker;
}

/** A dialog about the speaker of a lesson. */
export function BioModal({ isOpen, onClose, speaker }: BioModalProps) {
  const { name, role, bio, user_data } = speaker;
  return (
    <SimpleModal isOpen={isOpen} onClose={onClose} header={name ?? ''}>
      <View centerH gap="md" paddingB="xl" paddingH="lg">
        <Avatar size={100} source={user_data?.user_photo_url} name={name} label="" />
        <Text type="text80R" color="$textNeutral" center>
          {role}
        </Text>
        <TextBold text={bio} textAlign="center" lineHeight={25} />
      </View>
    </SimpleModal>
  );
}
