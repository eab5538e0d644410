import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { TurnButton, type PageChoice } from './TurnButton';

/** Which of several pages shows, with a way to its neighbours. */
export function PageTurner(choice: PageChoice) {
  const { index, total } = choice;
  if (total < 2) return null;
  return (
    <View row center gap="md">
      <TurnButton {...choice} by={-1} />
      <Text type="text80M" color="$textNeutralHeavy" aria-live="polite">
        {`${index + 1}/${total}`}
      </Text>
      <TurnButton {...choice} by={1} />
    </View>
  );
}
