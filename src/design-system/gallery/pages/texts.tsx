import { TextBold } from '../../texts/TextBold';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import type { TextType } from '../../tokens/typographies';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

const types: TextType[] = [
  'heading_xl',
  'heading',
  'pageHeader',
  'mainSection',
  'heading_sm',
  'headingSecondary',
  'default',
  'md',
  'md_bold',
  'sm',
  'sm_bold',
  'xs',
  'lg',
  'lg_bold',
  'xl',
  'label',
  'text40BO',
  'text50M',
  'text60M',
  'text65M',
  'text70T',
  'text70L',
  'text70R',
  'text70M',
  'text70BO',
  'text70H',
  'text70BL',
  'text80R',
  'text80M',
  'text90R',
  'text90M',
  'text100R',
];

export const texts: GalleryPage = {
  title: 'Texts',
  Examples: () => (
    <>
      <Example name="Types">
        {types.map((type) => (
          <Text key={type} type={type}>
            {type} Crème hydratante
          </Text>
        ))}
      </Example>
      <Example name="Settings">
        <Text italic>italic</Text>
        <Text capitalize>capitalized words</Text>
        <Text lowercase>LOWERCASE</Text>
        <Text uppercase>uppercase</Text>
        <Text underline>underlined</Text>
        <Text fontWeight={600}>fontWeight 600</Text>
        <Text right>right</Text>
        <Text center>centred</Text>
        <Text highlight="niacinamide">Serum with Niacinamide and zinc</Text>
        <View style={{ width: 160 }}>
          <Text scale type="text60M">
            Shrinks to fit its width
          </Text>
        </View>
        <TextBold text="A **bold run** inside a plain text, and a lone ** that stays" />
        <TextBold thinBold boldColor="$textSuccess" text="Thin **bold** in green" />
      </Example>
    </>
  ),
};
