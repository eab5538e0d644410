import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { CheckIcon, CloseIcon } from '../kit/stateIcons';

interface ProConPairProps {
  pro?: boolean;
  text: string;
  /** Round marks, for the answers to questions. */
  isAnswer?: boolean;
}

/** One argument for or against something. */
export function ProConPair({ pro = false, text, isAnswer = false }: ProConPairProps) {
  const disc = pro
    ? ({ name: 'success', color: '$iconSuccess' } as const)
    : ({ name: 'close', color: '$iconDangerLight' } as const);
  const plain = pro ? <CheckIcon /> : <CloseIcon />;
  return (
    <View row gap="md">
      {isAnswer ? <Icon group="icons.filled" {...disc} /> : plain}
      <Text flex type="text80R">
        {text}
      </Text>
    </View>
  );
}
