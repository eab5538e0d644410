import { useTranslate } from '@/language/useTranslate';
import { Avatar } from '@/design-system/kit/Avatar';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

import type { LessonSpeaker } from '../guidedProgram';
import { words } from '../programWords';
import { CircleElement } from './CircleElement';

interface LessonDetailsProps {
  /** The length of the video. */
  duration?: string;
  host?: LessonSpeaker;
  isCompleted: boolean;
  toggleBio: () => void;
}

/** The length and host of a lesson, and whether it is completed. */
export function LessonDetails({ duration, host, isCompleted, toggleBio }: LessonDetailsProps) {
  const t = useTranslate();
  const name = host?.name || t(words.textLesson);
  return (
    <View row wrap centerV gap="lg" style={{ minHeight: 44 }}>
      {duration && (
        <View row centerV gap="sm">
          <Icon name="time" size={18} />
          <Text type="text80R" color="$textNeutralHeavy">
            {duration}
          </Text>
        </View>
      )}
      {host ? (
        <TouchableOpacity row centerV gap="sm" onPress={toggleBio} style={{ minHeight: 44 }}>
          <Avatar size={28} source={host.user_data?.user_photo_url} name={host.name} label="" />
          <Text type="text80R" color="$textPrimary">
            {name}
          </Text>
        </TouchableOpacity>
      ) : (
        <Text type="text80R" color="$textNeutralHeavy">
          {name}
        </Text>
      )}
      {isCompleted && <CircleElement progress="completed" />}
    </View>
  );
}
