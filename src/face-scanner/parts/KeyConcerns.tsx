import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { BoxScaleIndicator } from '@/design-system/progress/BoxScaleIndicator';
import { ResultSection } from '@/design-system/page/ResultSection';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

import type { FaceAnalysis } from '../faceAnalysis';
import type { ShownProfile } from '../shownProfile';
import { words } from '../words';

interface KeyConcernsProps {
  /** Where the concerns come from. */
  source: ShownProfile['source'];
  skinConcerns: readonly string[];
  /** How sure the scan is of each concern; missing when there is no scan. */
  confidence?: FaceAnalysis['confidence'];
  openConcern: (concern: string) => void;
}

/** The skin's concerns, the clearest first. */
export function KeyConcerns({ source, skinConcerns, confidence, openConcern }: KeyConcernsProps) {
  const t = useTranslate();
  // Above concerns that the user has added, "we've identified the following" wouldn't be true.
  const isAllSeen = skinConcerns.every((concern) => confidence?.[concern]);
  const ofScan = isAllSeen ? 'faceScanner.results.keyConcernsSubtitle' : undefined;
  const subtitle = source === 'scan' ? ofScan : words.source[source];
  const hasScale = skinConcerns.some((concern) => confidence?.[concern]);
  return (
    <ResultSection
      emoji="🪞"
      title="faceScanner.results.keyConcerns"
      subtitle={skinConcerns.length > 0 ? subtitle : undefined}
    >
      {skinConcerns.length > 0 ? (
        <View gap="lg" marginH="pagePad">
          <View row wrap gap="md">
            {skinConcerns.map((concern) => (
              <ConcernTile
                key={concern}
                concern={concern}
                confidence={confidence?.[concern]}
                isOwn={confidence !== undefined}
                onPress={() => openConcern(concern)}
              />
            ))}
          </View>
          <Text type="text90R" color="$textNeutral" center>
            {[hasScale && t(words.howSure), t(words.noDiagnosis)].filter(Boolean).join(' ')}
          </Text>
        </View>
      ) : (
        <View marginH="pagePad">
          <SemanticBox type="warning" mx={0} message={`${t('noSkinConcerns').split('.')[0]}.`} />
        </View>
      )}
    </ResultSection>
  );
}

const scale = ['yellow30', 'orange30', 'red30'] as const;

interface ConcernTileProps {
  concern: string;
  confidence?: number;
  /** Whether a concern without a confidence is marked as the user's own, because the scan hasn't seen it. */
  isOwn: boolean;
  onPress: () => void;
}

function ConcernTile({ concern, confidence, isOwn, onPress }: ConcernTileProps) {
  const t = useTranslate();
  const color = useColor();
  return (
    <Card gap="sm" onPress={onPress} style={{ flexBasis: '45%', flexGrow: 1, maxWidth: '49%' }}>
      <Text aria-hidden style={{ fontSize: 30, lineHeight: 38 }}>
        {emojiMapper[concern]?.emoji ?? '👀'}
      </Text>
      <View row centerV gap="xs">
        <Text flex scale type="text70M" lineHeight={20} numberOfLines={2}>
          {asTitle(t(concern))}
        </Text>
        <Icon name="chev_right" size={16} color="$iconNeutral" />
      </View>
      {confidence ? (
        <View style={{ marginLeft: -2 }}>
          <BoxScaleIndicator
            filled={confidence}
            total={3}
            scaleColor={color(scale[confidence - 1] ?? 'red30')}
          />
        </View>
      ) : (
        isOwn && (
          <Text type="text90M" color="$textMajor">
            {t('faceScanner.results.addedByYou')}
          </Text>
        )
      )}
      <Text type="text90R" italic color="$textNeutral">
        {t(`faceScanner.concerns.${concern}.one_liner`)}
      </Text>
    </Card>
  );
}
