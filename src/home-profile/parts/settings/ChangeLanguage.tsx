import { ScrollView } from 'react-native';

import { languagesMapper, type LanguageCode } from '@/language/languages';
import { useTranslate } from '@/language/useTranslate';
import { GroupedRow } from '@/design-system/cards/GroupedRow';
import { RowGroup } from '@/design-system/cards/RowGroup';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';

const byPeople: readonly string[] = ['en', 'de', 'pl', 'es'];
const byPeopleAlone: readonly string[] = ['en', 'de'];

function TranslationBadge({ icon, label }: { icon: IconName; label: string }) {
  return (
    <View center style={{ minWidth: 25 }}>
      <Icon name={icon} size={14} color="$iconSuccess" />
      <Text type="text90R" center color="$textNeutral">
        {label}
      </Text>
    </View>
  );
}

interface ChangeLanguageProps {
  isOpen: boolean;
  onClose: () => void;
  change: (code: LanguageCode) => void;
}

/** The interface languages, and who has translated each. */
export function ChangeLanguage({ isOpen, onClose, change }: ChangeLanguageProps) {
  const t = useTranslate();
  return (
    <SimpleModalFullScreen isOpen={isOpen} onClose={onClose} use_t header="settingspage.changeLanguage">
      <ScrollView tabIndex={0} contentContainerStyle={{ gap: 12, padding: 12 }}>
        <Text type="text80R" color="$textNeutral" center>
          {t('settingspage.changeLangBeta')}
        </Text>
        <RowGroup>
          {(Object.keys(languagesMapper) as LanguageCode[]).map((code) => (
            <GroupedRow
              key={code}
              title={languagesMapper[code]}
              onPress={() => change(code)}
              trailing={
                <>
                  {byPeople.includes(code) && (
                    <TranslationBadge icon="profile" label={t('settingspage.human')} />
                  )}
                  {!byPeopleAlone.includes(code) && (
                    <TranslationBadge icon="ai" label={t('settingspage.ai')} />
                  )}
                </>
              }
            />
          ))}
        </RowGroup>
      </ScrollView>
    </SimpleModalFullScreen>
  );
}
