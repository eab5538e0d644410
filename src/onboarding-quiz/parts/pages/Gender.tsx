import { keepAnswer } from '@/account/keepAnswer';
import { useUserGender } from '@/account/userHooks';
import { View } from '@/design-system/kit/View';
import { simpleClick } from '@/server-access/reporting/clicks';

import { genderValues } from '../../genderValues';
import { SelectionRow } from '../SelectionRow';
import { Page } from './Page';
import type { PageProps } from './pagerRoute';
import { usePageTexts } from './usePageTexts';

export function Gender(page: PageProps) {
  const texts = usePageTexts('gender');
  const { title, subtitle, emoji, data } = texts;
  const gender = useUserGender();
  const choose = (place: number) => {
    simpleClick(`gender_${place}`);
    void keepAnswer({ gender: genderValues[place]! });
  };
  return (
    <Page
      {...page}
      name="Gender"
      {...{ title, subtitle, emoji }}
      disabled={!gender}
      response={!!gender && (gender === 'empty' ? texts.response_empty : texts.response)}
    >
      <View gap="md" role="radiogroup" aria-label={title}>
        {data.map((text, place) => (
          <SelectionRow
            key={text}
            ind={place}
            text={text}
            selected={gender === genderValues[place]}
            selectOption={choose}
          />
        ))}
      </View>
    </Page>
  );
}
