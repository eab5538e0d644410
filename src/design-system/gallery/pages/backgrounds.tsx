import { useState } from 'react';

import { gradientMixes, type GradientName } from '../../backgrounds/gradientMixes';
import { AppLoader } from '../../loading/AppLoader';
import { GradientStaticBackground } from '../../backgrounds/GradientStaticBackground';
import { GradientView } from '../../backgrounds/GradientView';
import { LoaderScreenComponent } from '../../loading/LoaderScreenComponent';
import { SwirlSeparator } from '../../page/SwirlSeparator';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import { ResultLoad } from '../../skeletons/results';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

const mixes = Object.keys(gradientMixes) as GradientName[];
const tile = { width: 140, height: 80 };

function Backgrounds() {
  const [loader, setLoader] = useState(false);
  return (
    <>
      <Example name="Gradients" row>
        {mixes.map((gradient) => (
          <View key={gradient} gap="xs" style={{ width: tile.width }}>
            <View hidden br="br40" style={tile}>
              <GradientView gradient={gradient} />
            </View>
            <Text type="text100L">{gradient}</Text>
          </View>
        ))}
        <View hidden br="br40" style={tile}>
          <GradientView firstColor="blue80" secondColor="violet50" direction="horizontal" />
        </View>
        <View hidden br="br40" style={tile}>
          <GradientView mainColor="green50" />
        </View>
      </Example>
      <Example name="Sky of the hour, with a swirl">
        <View hidden center br="br40" style={{ height: 320 }}>
          <GradientStaticBackground />
          <SwirlSeparator height={100} />
        </View>
      </Example>
      <Example name="Loaders">
        <Button size="small" outline label="Loader screen" onPress={() => setLoader(!loader)} />
        <View hidden style={{ height: 700 }}>
          <LoaderScreenComponent loading={loader} duration={4000} />
          {!loader && <ResultLoad />}
        </View>
        <View hidden style={{ height: 300 }}>
          <AppLoader />
        </View>
      </Example>
    </>
  );
}

export const backgrounds: GalleryPage = { title: 'Backgrounds', Examples: Backgrounds };
