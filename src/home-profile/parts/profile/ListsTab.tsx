import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { useFromOldVersion } from '@/account/updates/useFromOldVersion';
import { Loaded } from '@/design-system/loading/Loaded';
import { Section } from '@/design-system/page/Section';
import { SeeAllBtn } from '@/design-system/page/SeeAllBtn';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Icon } from '@/design-system/kit/Icon';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { ListItemSkeleton } from '@/design-system/skeletons/cards';
import { AddListModal } from '@/saved-products/AddListModal';
import { ownLists, OwnListRow } from '@/saved-products/OwnListRow';
import { useGetSavedLists, useGetSavedProductCountPerList } from '@/saved-products/queries';

import { BasicItem } from './BasicItem';
import { olderLists, otherLists, quickAccess } from './listDoors';

const mostOwnLists = 5;

/** The profile's tab with links to all of the user's product lists. */
export function ListsTab() {
  const t = useTranslate();
  const isFromOldVersion = useFromOldVersion();
  return (
    <View gap="xl" marginH="pagePad">
      <Section title={t('profileSections.quickAccess')}>
        <Doors to={quickAccess} />
      </Section>
      <OwnLists />
      <Section title={t('profileSections.otherLists')}>
        <Doors to={isFromOldVersion ? [...otherLists, ...olderLists] : otherLists} />
      </Section>
    </View>
  );
}

function Doors({ to }: { to: typeof otherLists }) {
  const t = useTranslate();
  const navigation = useNavigation();
  return (
    <View gap="md">
      {to.map(({ text, opens, ...row }) => (
        <BasicItem
          key={text}
          {...row}
          title={t(text)}
          // A new object each time: React Navigation ignores parameters that are identical to the last ones.
          onPress={() =>
            opens
              ? navigation.navigate('ProductListsStack', { ...opens })
              : showAlert(t('profileSections.noBoards'))
          }
        />
      ))}
    </View>
  );
}

function OwnLists() {
  const t = useTranslate();
  const navigation = useNavigation();
  const lists = useGetSavedLists();
  const counts = useGetSavedProductCountPerList();
  const newList = useDisclose();
  return (
    <View gap="lg">
      <View role="heading" aria-level={2}>
        <TouchableOpacity row center hitSlop={8} onPress={newList.onOpen}>
          <Text type="text50M" color="$textPrimary" center>
            {t('profileSections.yourLists')}
          </Text>
          <View style={{ position: 'absolute', right: 12 }}>
            <Icon group="icons.filled" name="plus" size={24} color="$iconPrimary" />
          </View>
        </TouchableOpacity>
      </View>
      <Loaded query={lists} skeleton={<ListItemSkeleton />}>
        {(all) => {
          const own = ownLists(all).slice(0, mostOwnLists);
          if (own.length === 0) return <SemanticBox mx={0} message={t('profileSections.noLists')} />;
          return (
            <View gap="md">
              {own.map((list) => (
                <OwnListRow key={list.id} list={list} count={counts[list.listName]} />
              ))}
              {own.length === mostOwnLists && (
                <SeeAllBtn
                  type="ownLists"
                  fn={() => navigation.navigate('ProductListsStack', { screen: 'AllLists' })}
                />
              )}
            </View>
          );
        }}
      </Loaded>
      <AddListModal isOpen={newList.isOpen} onClose={newList.onClose} />
    </View>
  );
}
