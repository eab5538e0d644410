import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { InputElement } from '@/design-system/fields/InputElement';
import { Page } from '@/design-system/page/Page';
import { View } from '@/design-system/kit/View';
import { useDebounce } from '@/platform/clock/useDebounce';

import { PostList } from '../parts/PostList';
import { usePostSearch } from '../postQueries';
import type { LearningRoutes } from '../routes';

type Props = NativeStackScreenProps<LearningRoutes['ContentStack'], 'SearchboxContent'>;

const typingPause = 500;

/** A search in all posts. */
export function SearchboxContent({ navigation }: Props) {
  const t = useTranslate();
  const [name, setName] = useState('');
  const keyword = useDebounce(name, typingPause).trim();
  return (
    <Page
      hasList
      header={
        <View paddingV="md">
          <InputElement
            name={name}
            setName={setName}
            placeholder={t('searchContentPlaceholder')}
            bg="$backgroundDefaultLight"
            goBack={navigation.goBack}
          />
        </View>
      }
    >
      {/* A new key scrolls the list back to the top for the results of another search. */}
      <PostList key={keyword} query={usePostSearch(keyword)} />
    </Page>
  );
}
