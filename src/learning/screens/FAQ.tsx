import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { Card } from '@/design-system/kit/Card';
import { Collapsible } from '@/design-system/kit/Collapsible';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useHeaderTitle } from '@/routing/headerOptions';

import { bySection, questionsOf, type FaqEntry } from '../guidedProgram';
import { FollowedLesson } from '../parts/FollowedLesson';
import { words } from '../programWords';
import type { LearningRoutes } from '../routes';

type Props = NativeStackScreenProps<LearningRoutes['ProgramsStack'], 'ProgramLessonFaq'>;

/** The questions and answers of a lesson. */
export function FAQ({ navigation, route }: Props) {
  const t = useTranslate();
  useHeaderTitle(t(words.questions), navigation);
  return (
    <FollowedLesson id={route.params.id}>
      {(lesson) => (
        <Page>
          {bySection(questionsOf(lesson)).map(([section, entries]) => (
            <View key={section} gap="md" marginH="pagePad">
              <Text type="text65M" color="$textPrimary" marginL="lg" heading={2}>
                {section}
              </Text>
              {entries.map((entry, place) => (
                <FaqBlock key={`${entry.question}-${place}`} {...entry} />
              ))}
            </View>
          ))}
        </Page>
      )}
    </FollowedLesson>
  );
}

function FaqBlock({ question, answer }: FaqEntry) {
  const [isOpen, setOpen] = useState(false);
  const ground = isOpen ? '$violet' : undefined;
  return (
    <Card padding={0} hidden>
      <View bg={ground} paddingH="lg" paddingV="md">
        <Collapsible
          label={question}
          isExpanded={isOpen}
          onToggle={setOpen}
          header={() => (
            <View row centerV gap="md">
              <Text
                flex
                type="text70R"
                lineHeight={22}
                color={isOpen ? '$textPrimary' : '$textDefault'}
                on={ground}
              >
                ❓ {question}
              </Text>
              <Icon name={isOpen ? 'chev_up' : 'chev_down'} />
            </View>
          )}
        >
          <Text lineHeight={22} paddingV="md" on={ground}>
            {answer}
          </Text>
        </Collapsible>
      </View>
    </Card>
  );
}
