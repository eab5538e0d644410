import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { ListRow } from '@/design-system/cards/ListRow';
import { Section } from '@/design-system/page/Section';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import { simpleClick } from '@/server-access/reporting/clicks';

/** The video programs, each with a button to continue it. */
export function UserPrograms() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const openCourse = (index: number) => () =>
    navigate('ProgramsStack', { screen: 'SimpleProgramPage', params: { index } });
  const programs = {
    Orvane: openCourse(0),
    'Tamsel Routine': openCourse(1),
    Kelvra() {
      simpleClick('kelvra_continue');
      navigate('ProgramsStack', { screen: 'TrackerDashboard' });
    },
  };
  return (
    <>
      <SwirlSeparator height={50} />
      <Section marginH="pagePad" title={t('programs.yourPrograms')}>
        <View gap="md">
          {Object.entries(programs).map(([name, open]) => (
            <ListRow
              key={name}
              title={name}
              trailing={
                <Button
                  size="small"
                  bg="$backgroundSuccessHeavy"
                  label={t('continue')}
                  aria-label={`${t('continue')}: ${name}`}
                  onPress={open}
                />
              }
            />
          ))}
        </View>
      </Section>
    </>
  );
}
