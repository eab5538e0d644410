import { StackActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { TextBold } from '@/design-system/components/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { VideoComponent } from '../parts/VideoComponent';
import { words } from '../programWords';
import type { LearningRoutes } from '../routes';

type Props = NativeStackScreenProps<LearningRoutes['ProgramsStack'], 'LogPhaseScreen'>;

/** A day's task, seen while the dashboard comes: the whole area begins anew there. */
export function LogPhaseScreen({ navigation, route }: Props) {
  const t = useTranslate();
  const { data = '', extra, isAffirmation } = route.params ?? {};
  useEffect(() => {
    navigation.getParent()?.dispatch(StackActions.replace('ProgramsStack', { screen: 'TrackerDashboard' }));
  }, [navigation]);
  return (
    <Page
      footer={
        <ActionBar>
          <Button
            flex
            label={t(isAffirmation ? words.practice.affirm : words.practice.complete)}
            onPress={() => navigation.goBack()}
          />
        </ActionBar>
      }
    >
      {isAffirmation ? (
        <Card centerH gap="xl" marginH="pagePad" padding="xl">
          <Icon group="icons.properties" name="calming" size={100} color="$iconPrimaryLight" />
          <Text type="text50M" lineHeight={32} color="$textPrimary" center>
            {data}
          </Text>
        </Card>
      ) : (
        <View gap="xl" marginH="pagePad">
          <TextBold text={data} textAlign="center" lineHeight={25} />
          {extra?.actionType === 'watch' && (
            <VideoComponent mux_video={{ playback_id: extra.mux_id }} title={data} />
          )}
        </View>
      )}
    </Page>
  );
}
