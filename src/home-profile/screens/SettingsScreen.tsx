import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';

import { AgeInner } from '@/account/AgeInner';
import { Page } from '@/design-system/page/Page';
import { Card } from '@/design-system/kit/Card';
import { View } from '@/design-system/kit/View';
import { SkinToneSelect } from '@/onboarding-quiz/SkinToneSelect';

import { GenderSelection } from '../parts/GenderSelection';
import { SkinTypeSelector } from '../parts/SkinTypeSelector';
import type { EditedField, ProfileRoutes } from '../routes';

type Props = NativeStackScreenProps<ProfileRoutes['ProfileStack'], 'SettingsScreen'>;

/** Edits one field of the profile; `eKey` says which. */
export function SettingsScreen({ navigation, route }: Props) {
  return (
    <Page isUnderHeader>
      <View marginH="pagePad">
        <Editor eKey={route.params.eKey} onClose={navigation.goBack} />
      </View>
    </Page>
  );
}

function Editor({ eKey, onClose }: { eKey: EditedField; onClose: () => void }): ReactElement {
  switch (eKey) {
    case 'age':
      return (
        <Card padding={0}>
          <AgeInner onClose={onClose} />
        </Card>
      );
    case 'gender':
      return <GenderSelection onClose={onClose} />;
    case 'melaninLevel':
      return <SkinToneSelect onClose={onClose} />;
    case 'skinType':
      return <SkinTypeSelector onClose={onClose} />;
  }
}
