import { StyleSheet } from 'react-native';

import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { ExplanationItem } from '@/product-knowledge/match/scoreExplanations';

/** One reason for a score. */
export function ExplanationElement({ score, ingredients, positive }: ExplanationItem) {
  if (!score) return null;
  return (
    <View row gap="sm">
      <View style={styles.thumb}>
        <Icon
          group="icons.filled"
          name={positive ? 'thumb_up' : 'thumb_down'}
          size={16}
          color={positive ? '$iconSuccessLight' : '$iconDangerLight'}
        />
      </View>
      <View flex gap="xs">
        <Text type="text80R">{score.trim()}</Text>
        {/* A reason with one ingredient names it in its text. */}
        {ingredients.length > 1 && (
          <Text type="text90R" italic color="$textNeutral">
            ({ingredients.join(', ')})
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ thumb: { paddingTop: 2 } });
