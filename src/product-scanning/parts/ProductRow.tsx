import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { tones } from '@/design-system/colors/tones';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Collapsible } from '@/design-system/kit/Collapsible';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ListItemSkeleton } from '@/design-system/skeletons/cards';
import { CandidateRow } from '@/product-cards/CandidateRow';
import { WarningMark } from '@/product-cards/WarningMark';

import { legible, type DetectedShelfProduct } from '../photoAnalysis';
import { useProductSearch, type ProductMatch } from '../searchProducts';
import type { Decision } from '../shelfDraft';
import { words } from '../words';

interface ProductRowProps {
  analysisData: DetectedShelfProduct;
  decision: Decision;
  onDecide: (decision: Decision) => void;
}

/** One product of the photo: closed it tells what became of it, open it asks. */
export function ProductRow({ analysisData, decision, onDecide }: ProductRowProps) {
  const t = useTranslate();
  const [isOpen, setOpen] = useState(false);
  // Fetched while the row is still closed, so that it opens without waiting.
  const matches = useProductSearch(analysisData);
  const chosen = typeof decision === 'object' ? decision : undefined;
  const decide = (next: Decision) => {
    onDecide(next);
    setOpen(false);
  };
  const { brand, name } = analysisData;
  const title = `${legible(brand)} ${legible(name)}`.trim() || t(words.illegible);
  return (
    <Card gap="sm" outline={chosen ? '$iconSuccess' : '$transparent'}>
      <Text type="text90R" italic center color="$textNeutral">
        {t('shelfAnalyzer.results.detectedProduct')}
      </Text>
      <Collapsible
        isExpanded={isOpen}
        onToggle={setOpen}
        label={title}
        header={(isExpanded) => (
          <View row centerV gap="lg">
            {chosen ? (
              <Thumbnail source={chosen.image_thumbnail_link} width={40} />
            ) : (
              <View center br="br100" bg={tones.primary.ground} style={styles.disc}>
                <Icon name="search" size={18} color={tones.primary.icon} />
              </View>
            )}
            <View flex>
              <Text type="text70M" lineHeight={20}>
                {title}
              </Text>
              <WarningMark product={chosen} />
            </View>
            {decision ? (
              <Icon
                group="icons.filled"
                name={chosen ? 'success' : 'close'}
                size={24}
                color={chosen ? '$iconSuccess' : '$iconDangerLight'}
                aria-label={t(`shelfAnalyzer.results.${chosen ? 'productAdded' : 'productMissing'}`, {
                  count: 1,
                })}
              />
            ) : (
              <Icon name={isExpanded ? 'chev_up' : 'chev_down'} size={22} color="$iconPrimary" />
            )}
          </View>
        )}
      >
        <View gap="lg" paddingT="lg">
          <View bg="$outlineDefault" style={styles.line} />
          <Loaded
            query={matches}
            skeleton={<ListItemSkeleton />}
            empty={<NoCandidates onNotFound={() => decide('missing')} />}
          >
            {(candidates) => (
              <>
                <Text type="text65M" color="$textPrimary" center heading={2}>
                  {t('shelfAnalyzer.results.title')}
                </Text>
                {candidates.map((product) => (
                  <ProductResultRow
                    key={product.id}
                    product={product}
                    isSelected={product.id === chosen?.id}
                    onSelect={() => decide(chosen ? undefined : product)}
                  />
                ))}
                {!chosen && candidates.some(({ similarity }) => similarity < 0.99) && (
                  <Button
                    ghost
                    size="small"
                    selfCenter
                    color="$textDanger"
                    label={t('shelfAnalyzer.results.notFound')}
                    onPress={() => decide('missing')}
                  />
                )}
              </>
            )}
          </Loaded>
        </View>
      </Collapsible>
    </Card>
  );
}

function NoCandidates({ onNotFound }: { onNotFound: () => void }) {
  const t = useTranslate();
  return (
    <>
      <Text type="text80R" center color="$textNeutralHeavy">
        {t('shelfAnalyzer.results.noMatches')}
      </Text>
      <Button
        ghost
        size="small"
        selfCenter
        label={t('shelfAnalyzer.results.btnNotFound')}
        onPress={onNotFound}
      />
    </>
  );
}

interface ProductResultRowProps {
  product: ProductMatch;
  isSelected: boolean;
  onSelect: () => void;
}

function ProductResultRow({ product, isSelected, onSelect }: ProductResultRowProps) {
  const t = useTranslate();
  const label = t(`shelfAnalyzer.results.${isSelected ? 'btnSelected' : 'btnSelect'}`);
  return (
    <CandidateRow
      product={product}
      isChosen={isSelected}
      trailing={
        <Button
          size="small"
          bg={isSelected ? '$backgroundDangerHeavy' : '$backgroundSuccessHeavy'}
          label={label}
          aria-label={`${label}: ${product.name}`}
          onPress={onSelect}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ disc: { width: 40, height: 40 }, line: { height: 1 } });
