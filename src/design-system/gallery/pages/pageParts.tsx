import { ScrollView } from 'react-native';

import { ActionBar } from '../../page/ActionBar';
import { FigureTile } from '../../cards/FigureTile';
import { GroupedRow } from '../../cards/GroupedRow';
import { ListRow } from '../../cards/ListRow';
import { Page } from '../../page/Page';
import { ProgressBar } from '../../progress/ProgressBar';
import { ResultSection } from '../../page/ResultSection';
import { RowGroup } from '../../cards/RowGroup';
import { Section } from '../../page/Section';
import { SimpleBadge } from '../../cards/SimpleBadge';
import { type ToneName, tones } from '../../colors/tones';
import { WizardActions } from '../../page/WizardActions';
import { WizardSteps } from '../../page/WizardSteps';
import { Button } from '../../kit/Button';
import { Icon } from '../../kit/Icon';
import { View } from '../../kit/View';
import type { GalleryPage } from '../GalleryPage';

const ignore = () => undefined;

const Wizard = () => (
  <View style={{ height: 420 }}>
    <Page isFixed footer={<WizardSteps labels={['Photo', 'Products', 'Done']} current={1} />}>
      <ScrollView>
        <ResultSection title="What we found" subtitle="On your shelf" emoji="🧴">
          <View row wrap gap="md" marginH="pagePad">
            <SimpleBadge icon="time" text="20 minutes" />
            <SimpleBadge reverse icon="star" text="For beginners" />
          </View>
        </ResultSection>
      </ScrollView>
      <WizardActions>
        <Button fullWidth label="Go on" onPress={ignore} />
      </WizardActions>
    </Page>
  </View>
);

const PageParts = () => (
  <>
    <WholePage />
    <Wizard />
  </>
);

const WholePage = () => (
  <View style={{ height: 1050 }}>
    <Page
      footer={
        <ActionBar>
          <Button flex outline label="Compare" onPress={ignore} />
          <Button flex label="Add products" onPress={ignore} />
        </ActionBar>
      }
    >
      <Section marginH="pagePad" title="Your shelf" subtitle="12 products">
        <View row wrap gap="md">
          {(Object.keys(tones) as ToneName[]).map((tone, index) => (
            <FigureTile key={tone} figure={index} label={tone} tone={tone} onPress={ignore} />
          ))}
          <FigureTile label="not known yet" />
        </View>
      </Section>
      <Section marginH="pagePad" title="Today">
        <View gap="md">
          <ListRow
            icon="day"
            tone="success"
            title="Morning"
            onPress={ignore}
            trailing={<Icon name="success" />}
          >
            <ProgressBar value={80} />
          </ListRow>
          <ListRow isQuiet icon="night" title="Evening" subtitle="Come back later" onPress={ignore} />
          <ListRow title="A row that only tells" />
        </View>
      </Section>
      <RowGroup marginH="pagePad" title="Application settings">
        <GroupedRow icon="type" title="Language" onPress={ignore} trailing={<Icon name="chev_right" />} />
        <GroupedRow icon="tag" title="Currency" subtitle="Euro" onPress={ignore} />
        <GroupedRow title="A row that only tells" />
      </RowGroup>
    </Page>
  </View>
);

export const pageParts: GalleryPage = { title: 'Page parts', Examples: PageParts };
