import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { IconButtonOverlay } from '@/design-system/kit/IconButtonOverlay';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { Text } from '@/design-system/kit/Text';
import { useStoredBoolean } from '@/platform/storage/storedValues';
import { useHeaderSettings } from '@/routing/headerOptions';
import { usePictureHeader } from '@/routing/usePictureHeader';

import { newcomerKey } from '../enrolment';
import { LearningPhase } from '../parts/LearningPhase';
import { ProgramWelcome } from '../parts/ProgramWelcome';
import { useFollowedModule } from '../programQueries';
import { useProgramStore } from '../programStore';
import { words } from '../programWords';
import type { LearningRoutes } from '../routes';

type Props = NativeStackScreenProps<LearningRoutes['ProgramsStack'], 'ProgramsScreen'>;

/** The module that the user follows. New users are welcomed first. */
export function ProgramsScreen({ navigation }: Props) {
  const { module, schedule } = useFollowedModule();
  const [isGreeting, setGreeting] = useState(() => useProgramStore.getState().firstTime);
  usePictureHeader(navigation);
  useHeaderOverPicture(navigation);
  return (
    <Page>
      <Loaded size="screen" query={module}>
        {(program) => <LearningPhase module={program} schedule={schedule} />}
      </Loaded>
      <ProgramWelcome
        isOpen={isGreeting}
        onClose={() => {
          setGreeting(false);
          navigation.navigate('ProgramInProgress');
        }}
      />
    </Page>
  );
}

/**
 * A header that is readable over the picture. New users get no link to the dashboard, which is still empty for them.
 */
function useHeaderOverPicture(navigation: Props['navigation']) {
  const t = useTranslate();
  const [isNewcomer] = useStoredBoolean(newcomerKey);
  const header = useMemo(
    () => ({
      headerTitle: () => (
        <Text type="text70M" bg="$overlayImage" br="br100" paddingH="lg" paddingV="sm">
          Kelvra
        </Text>
      ),
      headerRight: () =>
        isNewcomer ? null : (
          <IconButtonOverlay
            iconName="calendar"
            aria-label={t(words.dashboard)}
            onPressFn={() => navigation.popTo('TrackerDashboard')}
            extraStyle={{ marginRight: 5 }}
          />
        ),
    }),
    [t, isNewcomer, navigation],
  );
  useHeaderSettings(header, navigation);
}
