import { useState } from 'react';

import { useColor } from '../../colors/colorMode';
import { BoxScaleIndicator } from '../../progress/BoxScaleIndicator';
import { DeleteButton } from '../../dialogs/DeleteButton';
import { GradientCard } from '../../cards/GradientCard';
import { HeadingSubheading } from '../../page/HeadingSubheading';
import { IconCard } from '../../cards/IconCard';
import { iconCardColors } from '../../cards/iconCardColors';
import { InputElement } from '../../fields/InputElement';
import { SimpleModal } from '../../dialogs/SimpleModal';
import { SimpleModalCenter } from '../../dialogs/SimpleModalCenter';
import { StateScreenAction } from '../../loading/StateScreenAction';
import { SuccessModal } from '../../dialogs/SuccessModal';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

const variants = Object.keys(iconCardColors.strong) as (keyof typeof iconCardColors.strong)[];
const ignore = () => undefined;

function ScreenParts() {
  const color = useColor();
  const [open, setOpen] = useState('');
  const [words, setWords] = useState('');
  const frame = (name: string) => ({ isOpen: open === name, onClose: () => setOpen('') });
  return (
    <>
      <Example name="Icon cards">
        {(['strong', 'light'] as const).map((scheme) =>
          variants.map((variant) => (
            <IconCard
              key={scheme + variant}
              addRow
              scheme={scheme}
              variant={variant}
              icon="sparkle"
              title={`${scheme} ${variant}`}
              subtitle="Protégete del sol también en los días nublados"
              onPress={ignore}
            />
          )),
        )}
      </Example>
      <Example name="Dialogs" row>
        {['SimpleModal', 'SimpleModalCenter', 'SuccessModal'].map((name) => (
          <Button key={name} size="small" outline label={name} onPress={() => setOpen(name)} />
        ))}
        <DeleteButton deleteFn={ignore} />
        <DeleteButton withLabel size="medium" deleteFn={ignore} />
      </Example>
      <Example name="Cards and scales">
        <GradientCard
          title="Your routine"
          subtitle="Morning"
          leftButton={{ icon: 'edit', title: 'Edit', fn: ignore }}
          rightButton={{ icon: 'calendar', title: 'Today', fn: ignore }}
          bottomButton={{ icon: 'next', title: 'Start', fn: ignore }}
        >
          <Text center>Three steps</Text>
        </GradientCard>
        <View row gap="xl">
          {[0, 2, 5].map((filled) => (
            <BoxScaleIndicator
              key={filled}
              total={5}
              filled={filled}
              totalWidth={100}
              scaleColor={color('green40')}
            />
          ))}
        </View>
        <HeadingSubheading heading="save" subheading="seeAll" />
      </Example>
      <Example name="Search field">
        {open === 'search' ? (
          <InputElement name={words} setName={setWords} goBack={() => setOpen('')} bg="$backgroundNeutral" />
        ) : (
          <Button outline label="Search" icon="search" onPress={() => setOpen('search')} />
        )}
      </Example>
      <Example name="Empty">
        <StateScreenAction
          title="Nothing here yet"
          subtitle="Save a product and it waits for you here."
          asset="emptyProducts"
        />
      </Example>
      <SimpleModal {...frame('SimpleModal')} header="A title" enableModalBlur>
        <Text>Scrolling content</Text>
      </SimpleModal>
      <SimpleModalCenter {...frame('SimpleModalCenter')} label="Centred">
        <Text margin="xl">Any content</Text>
      </SimpleModalCenter>
      <SuccessModal {...frame('SuccessModal')} />
    </>
  );
}

export const screenParts: GalleryPage = { title: 'Parts', Examples: ScreenParts };
