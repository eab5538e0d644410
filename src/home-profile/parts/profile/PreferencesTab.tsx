import { useNavigation } from '@react-navigation/native';

import type { TextKey } from '@/language/textKey';
import { useTranslate } from '@/language/useTranslate';
import type { MainStackParams } from '@/routing/routes';
import { Section } from '@/design-system/page/Section';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

import type { EditedField } from '../../routes';
import { BasicItem } from './BasicItem';

type Editors = Partial<
  Record<TextKey, { clickTag: string; opens: NonNullable<MainStackParams['ProfileStack']> }>
>;

const field = (eKey: EditedField) => ({ screen: 'SettingsScreen', params: { eKey } }) as const;
const ingredients = (eKey: string) => ({ screen: 'IngredientSelection', params: { eKey } }) as const;

/** The skin settings by the key of their text, which is also the name of their emoji. */
const skinSettings: Editors = {
  skinProfile: { clickTag: 'faceScannerResultsFromProfile', opens: { screen: 'FaceScannerResults' } },
  skinConcerns: { clickTag: 'changeSkinConcernsFromProfile', opens: { screen: 'SkinConcernsScreen' } },
  skinType: { clickTag: 'changeSkinTypeFromProfile', opens: field('skinType') },
  gender: { clickTag: 'changeGenderFromProfile', opens: field('gender') },
  age: { clickTag: 'changeAgeFromProfile', opens: field('age') },
  melaninLevel: { clickTag: 'changeMelaninLevelFromProfile', opens: field('melaninLevel') },
};

const preferences: Editors = {
  lifestyleChoices: {
    clickTag: 'changeLifestyleChoicesFromProfile',
    opens: { screen: 'LifestyleChoicesScreen' },
  },
  blacklisted: { clickTag: 'changeBlacklistedFromProfile', opens: ingredients('blacklisted') },
  whitelisted: { clickTag: 'changeWhitelistedFromProfile', opens: ingredients('whitelisted') },
};

/** The profile's tab with links to the editors of the skin profile and the preferences. */
export function PreferencesTab() {
  const t = useTranslate();
  return (
    <View gap="xl" marginH="pagePad">
      <Section title={t('profileSections.skinSettings')}>
        <EditorRows editors={skinSettings} />
      </Section>
      <Section title={t('profileSections.preferences')}>
        <EditorRows editors={preferences} />
      </Section>
    </View>
  );
}

function EditorRows({ editors }: { editors: Editors }) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  return (
    <View gap="md">
      {Object.entries(editors).map(([name, { clickTag, opens }]) => (
        <BasicItem
          key={name}
          title={t(name)}
          emoji={emojiMapper[name]?.emoji}
          clickTag={clickTag}
          // A new object each time: React Navigation ignores parameters that are identical to the last ones.
          onPress={() => navigate('ProfileStack', { ...opens })}
        />
      ))}
    </View>
  );
}
