import { useNavigation } from '@react-navigation/native';
import { useState, type ReactElement } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { EmptySpace } from '@/design-system/page/EmptySpace';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { useRefresh } from '@/design-system/loading/useRefresh';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ListItemSkeletonBox } from '@/design-system/skeletons/cards';
import { NoSkinType } from '@/product-cards/NoSkinType';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';
import { useScreenMetrics } from '@/platform/device/screen';
import { together } from '@/server-access/reading';

import { SectionCard } from './parts/SectionCard';
import { SectionDifficultyDialog } from './parts/SectionDifficultyDialog';
import { RoutineCards } from './RoutineCards';
import type { RoutineTemplateRecord, TemplateSection } from './routineTemplate';
import { useRoutineTemplateStore } from './routineTemplateStore';
import { useGetRoutineTemplatesDescriptions, useTemplateSections } from './templateQueries';

interface TemplateListProps {
  /** Shown in place of the day's routine to users who have none yet. */
  fromToday?: boolean;
  /** Only shows the routines made for the user's own skin. */
  showRecommended?: boolean;
}

/** Ready-made routines, from which users can start one of their own. */
export function TemplateList({ fromToday = false, showRecommended = false }: TemplateListProps) {
  const { navigate } = useNavigation();
  useWalkthroughOnFocus('routine_builder_templates');
  const openTemplate = (data: RoutineTemplateRecord, isPersonalized: boolean) => {
    useRoutineTemplateStore.getState().clearOnProductSelect();
    navigate('HomeStack', { screen: 'RoutineTemplate', params: { data, isPersonalized } });
  };
  return showRecommended ? (
    <Recommended openTemplate={openTemplate} />
  ) : (
    <Collections fromToday={fromToday} openTemplate={openTemplate} />
  );
}

interface WaysOn {
  openTemplate: (template: RoutineTemplateRecord, isPersonalized: boolean) => void;
}

function Recommended({ openTemplate }: WaysOn) {
  // Prefetches the descriptions that the next screen shows.
  useGetRoutineTemplatesDescriptions();
  return (
    <Page>
      <NoSkinType />
      <RoutineCards showRecommendedOnly navToTemplate={(template) => openTemplate(template, true)} />
      <EmptySpace />
    </Page>
  );
}

function Collections({ fromToday, openTemplate }: WaysOn & { fromToday: boolean }) {
  const t = useTranslate();
  const sections = useTemplateSections();
  const refresh = useRefresh(together(sections, useGetRoutineTemplatesDescriptions()));
  const [isChoosing, setChoosing] = useState(false);
  const [section, setSection] = useState<TemplateSection>();
  return (
    <Page hasSky={fromToday} refresh={fromToday ? undefined : refresh}>
      {fromToday && (
        <View centerH gap="xs" marginH="pagePad">
          <Text center type="pageHeader" color="$textPrimary" heading={1}>
            {t('routineTemplate.routineTemplate', { count: 4 })}
          </Text>
          <Text center>{t('routines.empty.subtitle_empty')}</Text>
        </View>
      )}
      <NoSkinType />
      <Loaded size="screen" query={sections} skeleton={<Tiles>{skeletons}</Tiles>}>
        {(collections) => (
          <Tiles>
            {collections.map((collection) => (
              <SectionCard
                key={collection.key}
                section={collection}
                onPress={() => {
                  setSection(collection);
                  setChoosing(true);
                }}
              />
            ))}
          </Tiles>
        )}
      </Loaded>
      <SectionDifficultyDialog
        visible={isChoosing}
        section={section}
        onDismiss={() => setChoosing(false)}
        onSelect={(_complexity, template) => {
          setChoosing(false);
          openTemplate(template, section?.title === 'yourTemplates');
        }}
      />
      <EmptySpace />
    </Page>
  );
}

const skeletons = Array.from({ length: 6 }, (_, place) => (
  <ListItemSkeletonBox key={place} imageSize={120} />
));

/** Tiles in rows of two, or of three on a large screen; those of a row are equally high. */
function Tiles({ children }: { children: readonly ReactElement[] }) {
  const { isLargeScreen } = useScreenMetrics();
  return (
    <View row wrap gap="md" marginH="pagePad">
      {children.map((tile) => (
        <View key={tile.key} style={{ flexGrow: 1, flexBasis: isLargeScreen ? '30%' : '40%' }}>
          {tile}
        </View>
      ))}
    </View>
  );
}
