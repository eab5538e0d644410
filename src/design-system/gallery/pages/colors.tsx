import type { ColorToken, GroundToken } from '../../colors/colorTable';
import { Card } from '../../kit/Card';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import { lightColorScheme, lightKitColors } from '../../colors/colorTokens';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

const tokens = Object.keys({ ...lightKitColors, ...lightColorScheme }) as ColorToken[];
const inkTokens = tokens.filter(
  (token) => /^\$(text|icon|label|body)/.test(token) && !/Disabled|Light|White/.test(token),
);
const grounds = tokens.filter((token) => !inkTokens.includes(token));

export const colors: GalleryPage = {
  title: 'Colours',
  Examples: () => (
    <>
      <Example name="Texts" row>
        {inkTokens.map((token) => (
          <Text key={token} type="text80M" color={token}>
            {token}
          </Text>
        ))}
      </Example>
      <Example name="Grounds and outlines">
        <Card row wrap gap="lg">
          {grounds.map((token) => (
            <View key={token} bg={token as GroundToken} outline br="br40" padding="md">
              <Text type="text90R" on={token}>
                {token}
              </Text>
            </View>
          ))}
        </Card>
      </Example>
    </>
  ),
};
