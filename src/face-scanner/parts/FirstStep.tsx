import { StackActions, useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import type { SearchParams } from '@/product-search/searchParams';

import { pregnancyNote, splitStep } from '../firstSteps';
import { words } from '../words';

interface FirstStepProps {
  /** A sentence with keys, such as `btn_lactic_acid`, in place of product words. */
  text: string;
  concern: string;
  /** Called when the user goes to look at products. */
  onLeave: () => void;
}

/** A first step against a concern, in one sentence. Its product words are buttons that search for such products. */
export function FirstStep({ text, concern, onLeave }: FirstStepProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const segments = splitStep(text, concern);
  const note = pregnancyNote(segments);

  const look = (params: SearchParams) => {
    navigation.dispatch(StackActions.push('HomeStack', { screen: 'Searchbar', params }));
    onLeave();
  };
  const ask = (search: SearchParams) =>
    showAlert(
      t('faceScanner.results.search_products'),
      t('faceScanner.results.search_products_description'),
      [
        { text: t('cancel'), style: 'cancel' },
        { text: t('yes'), onPress: () => look(search) },
      ],
    );

  return (
    <View gap="xs">
      <View row wrap centerV gap="xs">
        {segments.map(({ text: part, search }, place) =>
          search ? (
            <ProductWord
              key={place}
              label={t(`faceScanner.concernProductButtons.${part}`)}
              onPress={() => ask(search)}
            />
          ) : (
            part.trim() && (
              <Text key={place} type="text70R" lineHeight={22}>
                {part.trim()}
              </Text>
            )
          ),
        )}
      </View>
      {note && (
        <Text type="text90R" color="$textDanger">
          {t(words[note])}
        </Text>
      )}
    </View>
  );
}

const ProductWord = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableOpacity
    paddingH="md"
    br="br100"
    bg="$violet"
    hitSlop={6}
    onPress={onPress}
    style={{ minHeight: 32, justifyContent: 'center' }}
  >
    <Text type="text80M" color="$textPrimary" on="$violet">
      {`${label} 🔎`}
    </Text>
  </TouchableOpacity>
);
