import { useTranslate } from '@/language/useTranslate';
import { keepAnswer } from '@/account/keepAnswer';
import { userDetails } from '@/account/userDetails';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { TextBold } from '@/design-system/texts/TextBold';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

import { Page } from './Page';
import type { PageProps } from './pagerRoute';

const userGroupOptions = [
  { group: 'explorer', boldColor: '$textSuccess' },
  { group: 'ineffective', boldColor: '$textWarning' },
  { group: 'beginner', boldColor: '$textNeutral' },
  { group: 'optimizer', boldColor: '$textPrimary' },
  { group: 'desperate', boldColor: '$textDanger' },
] as const satisfies readonly { group: string; boldColor: ColorToken }[];

export function UserGroups(page: PageProps) {
  const t = useTranslate();
  const chosen = userDetails((user) => user.user_group);
  const title = t('onboarding.userGroups.title');
  return (
    <Page
      {...page}
      name="UserGroups"
      title={title}
      disabled={!chosen}
      response={!!chosen && t(`onboarding.userGroups.${chosen}.response`)}
    >
      <View gap="md" role="radiogroup" aria-label={title}>
        {userGroupOptions.map(({ group, boldColor }) => (
          <SelectionRowBold
            key={group}
            text={t(`onboarding.userGroups.${group}.answer`)}
            boldColor={boldColor}
            selected={group === chosen}
            anySelected={!!chosen}
            onPress={() => void keepAnswer({ user_group: group })}
          />
        ))}
      </View>
    </Page>
  );
}

interface SelectionRowBoldProps {
  text: string;
  boldColor: ColorToken;
  selected: boolean;
  /** Whether any option is chosen, which makes the others less prominent. */
  anySelected: boolean;
  onPress: () => void;
}

function SelectionRowBold({ text, boldColor, selected, anySelected, onPress }: SelectionRowBoldProps) {
  const isBehind = anySelected && !selected;
  return (
    <TouchableOpacity
      centerV
      padding="lg"
      br="br40"
      bg={isBehind ? '$overlayCard' : '$backgroundDefaultLight'}
      shadow={isBehind ? undefined : 'sh10'}
      outline={selected ? '$outlineGeneral' : isBehind ? '$transparent' : '$outlinePrimaryMedium'}
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={{ minHeight: 64 }}
    >
      <TextBold text={text} boldColor={boldColor} />
    </TouchableOpacity>
  );
}
