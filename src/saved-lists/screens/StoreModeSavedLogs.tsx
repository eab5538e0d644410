import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { formatDateToFull } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { Card } from '@/design-system/kit/Card';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { EmptyCustomList } from '@/saved-products/EmptyCustomList';
import type { StoreModeSession } from '@/server-access/endpoints/savedProducts';
import { setScreen } from '@/server-access/reporting/clicks';

import { useStoreModeSessions } from '../histories';
import { words } from '../words';

const shownPictures = 3;

function SessionRow({ session, log_date, products = [] }: StoreModeSession) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const open = () => {
    if (products.length > 0) navigate('ExploreStack', { screen: 'Compare', params: { products } });
    else showAlert(' 0🧴', t(words.sessionGone));
  };
  return (
    <Card row centerV gap="lg" paddingH="lg" onPress={open} style={{ minHeight: 72 }}>
      <View flex gap="xs">
        <Text type="text70M" lineHeight={20} numberOfLines={2}>
          {session}
        </Text>
        <Text type="text90R" italic color="$textNeutral">
          {log_date && formatDateToFull(log_date)}
        </Text>
      </View>
      <View row>
        {products.slice(0, shownPictures).map(({ id, image_thumbnail_link: picture }) => (
          <Thumbnail key={id} source={picture} width={36} />
        ))}
      </View>
      <Text type="text65M">{`${products.length} 🧴`}</Text>
    </Card>
  );
}

/** Comparisons that were made in shops, when that was still a feature of its own. */
export function StoreModeSavedLogs() {
  const t = useTranslate();
  const sessions = useStoreModeSessions();
  const renderRow = useCallback((session: StoreModeSession) => <SessionRow {...session} />, []);
  useEffect(() => setScreen('storeModeHistory'), []);
  return (
    <Page hasList>
      <PagedList
        query={sessions}
        renderRow={renderRow}
        header={
          <View paddingH="pagePad" paddingV="lg">
            <SemanticBox type="white" mx={0} message={t('storeMode.storeModeMigration')} />
          </View>
        }
        skeleton={<ProductSkeleton />}
        empty={<EmptyCustomList type="storeModeList" />}
        keyboardShouldPersistTaps="handled"
      />
    </Page>
  );
}
