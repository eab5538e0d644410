import type { ReactNode } from 'react';

import { useCare } from '@/account/userHooks';
import { asTitle } from '@/language/asTitle';
import { useTranslate } from '@/language/useTranslate';
import { SimpleModal } from '@/design-system/dialogs/SimpleModal';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { tones, type ToneName } from '@/design-system/colors/tones';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import type { FilledIconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { isAdviceFor } from '@/product-search/searchCare';

import { concernButtonFilters } from '../concernButtonFilters';
import { FirstStep } from './FirstStep';

/** The chapters about a concern, with the icon that stands before each of their lines. */
const chapters: readonly {
  key: string;
  icon?: FilledIconName;
  tone: ToneName;
  /** The lines are steps, which have numbers in place of icons. */
  hasNumbers?: boolean;
}[] = [
  { key: 'description', tone: 'neutral' },
  { key: 'advice_skincare', icon: 'success', tone: 'success' },
  { key: 'advice_avoid', icon: 'close', tone: 'danger' },
  { key: 'advice_lifestyle', icon: 'heart', tone: 'success' },
  { key: 'advice_next_steps', tone: 'primary', hasNumbers: true },
];

interface ConcernDetailsModalProps {
  /** A concern or a skin type. */
  concern: string;
  isOpen: boolean;
  onClose: () => void;
}

/** All there is to know of a concern, and the products to begin with. */
export function ConcernDetailsModal({ concern, isOpen, onClose }: ConcernDetailsModalProps) {
  const t = useTranslate();
  const care = useCare();
  if (!concernButtonFilters[concern]) return null;
  const texts = t<Record<string, unknown>>(`faceScanner.concerns.${concern}`, { returnObjects: true });
  const told = chapters
    .map((chapter) => ({
      ...chapter,
      lines: linesOf(texts[chapter.key]).filter(
        (line) => chapter.key === 'advice_avoid' || isAdviceFor(line, care),
      ),
    }))
    .filter(({ lines }) => lines.length > 0);
  return (
    <SimpleModal label={asTitle(t(concern))} isOpen={isOpen} bg="$backgroundGeneralLight" onClose={onClose}>
      <View gap="lg" padding="sm" paddingB="xl">
        <View centerH gap="xs">
          <Text aria-hidden style={{ fontSize: 56, lineHeight: 70 }}>
            {emojiMapper[concern]?.emoji}
          </Text>
          <Text type="text40BO" color="$textPrimary" center heading={1}>
            {asTitle(t(concern))}
          </Text>
        </View>
        {told.map(({ key, icon, tone, hasNumbers, lines }, place) => (
          <View key={key} gap="md">
            {place > 0 && <SwirlSeparator height={50} />}
            <Text type="text65M" center heading={2} marginB="xs">
              {t(`faceScanner.results.${key}`)}
            </Text>
            {lines.map((line, at) => (
              <Line key={line} tone={tone} sign={hasNumbers ? at + 1 : icon}>
                {hasNumbers ? (
                  <FirstStep text={line} concern={concern} onLeave={onClose} />
                ) : (
                  <Text type="text70R" lineHeight={22}>
                    {line}
                  </Text>
                )}
              </Line>
            ))}
          </View>
        ))}
      </View>
    </SimpleModal>
  );
}

const linesOf = (texts: unknown): readonly string[] => (Array.isArray(texts) ? texts : []);

interface LineProps {
  tone: ToneName;
  /** An icon, or the number of a step. */
  sign?: FilledIconName | number;
  children: ReactNode;
}

function Line({ tone, sign, children }: LineProps) {
  const { ground, icon, text } = tones[tone];
  return (
    <Card row centerV gap="lg" paddingV="md" style={{ minHeight: 52 }}>
      {sign !== undefined && (
        <View center br="br100" bg={ground} style={{ width: 30, height: 30 }}>
          {typeof sign === 'number' ? (
            <Text type="text80M" color={text} on={ground}>
              {sign}
            </Text>
          ) : (
            <Icon group="icons.filled" name={sign} size={18} color={icon} />
          )}
        </View>
      )}
      <View flex>{children}</View>
    </Card>
  );
}
