import { useState } from 'react';

import { CacheImage } from '../../pictures/CacheImage';
import { DimensionBox } from '../../cards/DimensionBox';
import { GoBackIconBtn } from '../../page/GoBackIconBtn';
import { IconButton } from '../../kit/IconButton';
import { IconButtonOverlay } from '../../kit/IconButtonOverlay';
import { IconOverlay } from '../../cards/IconOverlay';
import { InputModal } from '../../dialogs/InputModal';
import { _renderFooterLogicSearch } from '../../page/listFooters';
import { LoadingVelora } from '../../loading/LoadingVelora';
import { ModalTextField } from '../../dialogs/ModalTextField';
import { ProConPair } from '../../cards/ProConPair';
import { ScreenSeparator } from '../../page/ScreenSeparator';
import { SeeAllBtn } from '../../page/SeeAllBtn';
import { calloutStyles, SemanticBox } from '../../kit/SemanticBox';
import { SimpleModalFullScreen } from '../../dialogs/SimpleModalFullScreen';
import { SimpleModalNoScroll } from '../../dialogs/SimpleModalNoScroll';
import { SimpleModalNoScrollNoHeaderAdjustable } from '../../dialogs/SimpleModalNoScrollNoHeaderAdjustable';
import { Spinner } from '../../loading/Spinner';
import { CheckIcon, CloseIcon, OpenedIcon, OpenIcon } from '../../kit/stateIcons';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

const types = Object.keys(calloutStyles) as (keyof typeof calloutStyles)[];
const ignore = () => undefined;

function Shared() {
  const [open, setOpen] = useState('');
  const [saved, setSaved] = useState('');
  const frame = (name: string) => ({ isOpen: open === name, onClose: () => setOpen('') });
  return (
    <>
      <Example name="Callouts">
        {types.map((type) => (
          <SemanticBox key={type} type={type} message={`A callout of the type **${type}**`} />
        ))}
        <SemanticBox type="warning" message="With content">
          <Text type="text80R" on="$amber">
            Usa protector solar cada mañana, también en invierno.
          </Text>
        </SemanticBox>
      </Example>
      <Example name="ProConPair">
        <ProConPair pro text="resists water" />
        <ProConPair text="can dry skin" />
        <ProConPair isAnswer pro text="Allergen-free" />
      </Example>
      <Example name="Dialogs" row>
        {['InputModal', 'ModalTextField', 'SimpleModalFullScreen', 'SimpleModalNoScroll', 'Adjustable'].map(
          (name) => (
            <Button key={name} size="small" outline label={name} onPress={() => setOpen(name)} />
          ),
        )}
        <Text>{saved}</Text>
      </Example>
      <Example name="Icons" row>
        <CheckIcon />
        <CloseIcon />
        <OpenIcon />
        <OpenedIcon />
        <CheckIcon color="violet" />
        <GoBackIconBtn goBack={ignore} />
        <IconButton iconName="share" aria-label="Share" onPress={ignore} />
        <IconButton iconName="heart" assetGroup="icons.filled" aria-label="Save" onPress={ignore} />
        <IconButtonOverlay iconName="close" aria-label="Close" onPressFn={ignore} />
        <IconOverlay iconName="bubbles" extraStyle={{ bg: '$green' }} />
        <IconOverlay isEmoji iconName="🧴" extraStyle={{ bg: '$violet' }} />
      </Example>
      <Example name="Pictures" row>
        <CacheImage source="content://nowhere" alt="A missing picture" style={{ width: 90, height: 90 }} />
        <DimensionBox title="save">
          <Text center>68 %</Text>
        </DimensionBox>
        <SeeAllBtn fn={ignore} />
      </Example>
      <Example name="List footers and loaders">
        {_renderFooterLogicSearch({ source: 'products', isLoading: true })}
        {_renderFooterLogicSearch({ source: 'products', isNil: false, size: 0 })}
        {_renderFooterLogicSearch({ source: 'products', isNil: false, size: 5 })}
        <ScreenSeparator thick />
        <Spinner />
        <View style={{ height: 180 }}>
          <LoadingVelora useHollow />
        </View>
        <View center style={{ height: 180 }}>
          <LoadingVelora addOverlay={false} />
        </View>
      </Example>
      <InputModal
        {...frame('InputModal')}
        header="Name of the list"
        onSave={(text) => (setSaved(text), setOpen(''))}
      />
      <ModalTextField
        {...frame('ModalTextField')}
        header="Ingredients"
        placeholder="Water, glycerin"
        saveInput={setSaved}
      />
      <SimpleModalFullScreen {...frame('SimpleModalFullScreen')} header="save" use_t>
        <Text margin="pagePad">Any content</Text>
      </SimpleModalFullScreen>
      <SimpleModalNoScroll {...frame('SimpleModalNoScroll')} headerTitle="A title">
        <Text margin="pagePad">Any content</Text>
      </SimpleModalNoScroll>
      <SimpleModalNoScrollNoHeaderAdjustable {...frame('Adjustable')}>
        <Text margin="pagePad">As high as this</Text>
      </SimpleModalNoScrollNoHeaderAdjustable>
    </>
  );
}

export const shared: GalleryPage = { title: 'Shared', Examples: Shared };
