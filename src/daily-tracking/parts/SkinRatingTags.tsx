import { useMemo, useState } from 'react';
import { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useUserDetails } from '@/account/userHooks';
import { ActionBar } from '@/design-system/page/ActionBar';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Chip } from '@/design-system/kit/Chip';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { pageWidth } from '@/platform/device/screen';
import { useEntered } from '@/platform/storage/useEntered';

import { processAndGroupTags, ratingTone, type SkinTagGroup } from '../skinTagGroups';

interface TagGroupCardProps {
  group: SkinTagGroup;
  selected: readonly string[];
  onToggle: (tag: string) => void;
}

const tagColors = { negative: '$textDanger', neutral: '$textDefault', positive: '$textSuccess' } as const;

/** The tags of one side of the skin, coloured by what they say about it. */
function TagGroupCard({ group, selected, onToggle }: TagGroupCardProps) {
  const t = useTranslate();
  return (
    <Card gap="md">
      <Text type="text80R" italic color="$textNeutral" heading={3}>
        {t(`routines.skinRating.skin_tag_groups.${group.dimensionKey}`)}
      </Text>
      <View row wrap gap="md">
        {group.tags.map(({ id, category }) => {
          const isSelected = selected.includes(id);
          return (
            <Chip
              key={id}
              label={t(`routines.skinRating.skin_tags.${id}`)}
              isSelected={isSelected}
              bg={isSelected ? undefined : '$overlayNeutral'}
              color={isSelected ? undefined : tagColors[category]}
              onPress={() => onToggle(id)}
            />
          );
        })}
      </View>
    </Card>
  );
}

interface TagPickerProps {
  rating: number | null;
  onTagsSelected: (tags: string[]) => void;
}

function TagPicker({ rating, onTagsSelected }: TagPickerProps) {
  const t = useTranslate();
  const { skinConcerns, skinType } = useUserDetails();
  const [selected, setSelected] = useEntered<string[]>(`skinTags-${rating}`, []);
  const [isExpanded, setExpanded] = useState(false);
  const { relevantGroups, otherGroups } = useMemo(
    () => processAndGroupTags(skinConcerns && [...skinConcerns, skinType ?? ''], ratingTone(rating)),
    [skinConcerns, skinType, rating],
  );
  const toggle = (tag: string) =>
    setSelected((tags) => (tags.includes(tag) ? tags.filter((other) => other !== tag) : [...tags, tag]));
  const groups = isExpanded ? [...relevantGroups, ...otherGroups] : relevantGroups;
  return (
    <>
      <ScrollView tabIndex={0} style={{ flex: 1 }} contentContainerStyle={column}>
        {groups.map((group) => (
          <TagGroupCard key={group.dimensionKey} group={group} selected={selected} onToggle={toggle} />
        ))}
        {otherGroups.length > 0 && (
          <Button
            ghost
            selfCenter
            iconRight
            icon={isExpanded ? 'chev_up' : 'chev_down'}
            iconColor="$iconPrimary"
            label={t(
              isExpanded ? 'routines.skinRating.showFewerOptions' : 'routines.skinRating.showMoreOptions',
            )}
            onPress={() => setExpanded(!isExpanded)}
          />
        )}
      </ScrollView>
      <ActionBar>
        <Button flex label={t('save')} onPress={() => onTagsSelected(selected)} />
      </ActionBar>
    </>
  );
}

const column = { gap: 8, padding: 12, width: '100%', maxWidth: pageWidth, alignSelf: 'center' } as const;

interface SkinRatingTagsProps extends TagPickerProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Describes a rating: first what matters for the user's skin, the rest on request. */
export function SkinRatingTags({ isOpen, onClose, ...picker }: SkinRatingTagsProps) {
  return (
    <SimpleModalFullScreen
      use_t
      useSafeArea
      hasPage
      isOpen={isOpen}
      header="routines.skinRating.skin_tags_q"
      onClose={onClose}
    >
      <TagPicker {...picker} />
    </SimpleModalFullScreen>
  );
}
