import { useState } from 'react';

import type { PictureName } from '@/assets/pictures/pictures';
import { View } from '@/design-system/kit/View';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { setDiscoveryChannel } from '@/server-access/endpoints/account';
import { os } from '@/platform/device/deviceInfo';

import { SelectionRow } from '../SelectionRow';
import { Page } from './Page';
import type { PageProps } from './pagerRoute';
import { usePageTexts } from './usePageTexts';

export function DiscoveryChannels(page: PageProps) {
  const { title, subtitle, emoji, data, uris } = usePageTexts('discovery');
  const [chosen, setChosen] = useState<number>();
  const choose = (answer_index: number, answer: string) => {
    setChosen(answer_index);
    inBackground(setDiscoveryChannel({ answer_index, answer, os }), 'Cannot send how the user found the app');
    if (page.route.next) page.jumpTo(page.route.next);
  };
  return (
    <Page {...page} name="DiscoveryChannels" {...{ title, subtitle, emoji }} disabled={chosen === undefined}>
      <View gap="md" role="radiogroup" aria-label={title}>
        {data.map((text, place) => (
          <SelectionRow
            key={text}
            ind={place}
            text={text}
            uri={uris[place] as PictureName}
            selected={place === chosen}
            selectOption={choose}
          />
        ))}
      </View>
    </Page>
  );
}
