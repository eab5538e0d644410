import { asTitle } from '@/language/asTitle';
import { formatDateBriefly } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { useSetUserDetails, useUserConcerns } from '@/account/userHooks';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { tones } from '@/design-system/colors/tones';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { inBackground } from '@/platform/crash-reports/inBackground';

import type { ShownComparison } from '../faceComparison';
import { words } from '../words';

/** Which concerns are still there, which are gone, and which are new. */
export function ConcernsComparisonBox({
  first,
  second,
  concerns,
  kept,
  gone,
  found,
}: Omit<ShownComparison, 'texts'>) {
  const t = useTranslate();
  const hasChanged = gone.length > 0 || found.length > 0;
  return (
    <View gap="md" marginH="pagePad">
      <SwirlSeparator height={45} />
      <Text type="text50M" color="$textPrimary" center heading={2}>
        {t('faceScanner.concernsComparison')}
      </Text>
      <Card gap="lg" padding="lg">
        <View gap="xs">
          <Text type="text70R" italic center color="$textDanger" lineHeight={22}>
            {t(hasChanged ? 'faceScanner.concerns_change' : 'faceScanner.concerns_no_change')}
          </Text>
          {hasChanged && (
            <Text type="text90R" center color="$textNeutral">
              {t('faceScanner.concerns_change_disclaimer')}
            </Text>
          )}
        </View>
        {hasChanged && (
          <>
            <View row gap="lg">
              <ConcernColumn
                title={t('faceScanner.previous_concerns')}
                day={first.day}
                kept={kept}
                changed={gone}
                state="gone"
              />
              <ConcernColumn
                title={t('faceScanner.current_concerns')}
                day={second.day}
                kept={kept}
                changed={found}
                state="found"
              />
            </View>
            <SaveConcerns concerns={concerns} />
          </>
        )}
      </Card>
    </View>
  );
}

/** The looks of a concern in the list of a day: still there, gone, or new. */
const states = {
  kept: { ...tones.neutral, sign: undefined },
  gone: { ...tones.success, sign: 'success' },
  found: { ...tones.danger, sign: 'alert_info' },
} as const;

interface ConcernColumnProps {
  title: string;
  day: string;
  kept: readonly string[];
  changed: readonly string[];
  state: 'gone' | 'found';
}

function ConcernColumn({ title, day, kept, changed, state }: ConcernColumnProps) {
  const t = useTranslate();
  return (
    <View flex gap="sm">
      <View gap="xs" marginB="xs" style={{ minHeight: 40 }}>
        <Text type="text80M" heading={3}>
          {title}
        </Text>
        <Text type="text90R" italic color="$textNeutral">
          {day && formatDateBriefly(day)}
        </Text>
      </View>
      {kept.length + changed.length === 0 && (
        <Text type="text80R" italic color="$textNeutral">
          {t(words.noConcerns)}
        </Text>
      )}
      {kept.map((name) => (
        <Concern key={name} name={name} state="kept" />
      ))}
      {changed.length > 0 && (
        <Text type="text90M" color={states[state].text} marginT="sm" heading={4}>
          {t(state === 'gone' ? 'faceScanner.not_detected' : 'faceScanner.newly_detected')}
        </Text>
      )}
      {changed.map((name) => (
        <Concern key={name} name={name} state={state} />
      ))}
    </View>
  );
}

function Concern({ name, state }: { name: string; state: keyof typeof states }) {
  const t = useTranslate();
  const { ground, icon, sign } = states[state];
  return (
    <View row centerV gap="sm" paddingH="md" paddingV="xs" br="br30" bg={ground} style={{ minHeight: 36 }}>
      {sign && <Icon group="icons.filled" name={sign} size={16} color={icon} />}
      <Text flex scale numberOfLines={2} type="text80R" on={ground}>
        {asTitle(t(name))}
      </Text>
    </View>
  );
}

/** Offers to save the concerns that were found to the profile, if it has others. */
function SaveConcerns({ concerns }: Pick<ShownComparison, 'concerns'>) {
  const t = useTranslate();
  const own = useUserConcerns();
  const setSingleDetail = useSetUserDetails();
  const isSame = own.length === concerns.length && own.every((concern) => concerns.includes(concern));
  if (isSame) return null;
  const save = () =>
    inBackground(setSingleDetail({ skinConcerns: [...concerns] }, true), 'The profile keeps its concerns');
  return (
    <View gap="md">
      <View bg="$outlineDefault" style={{ height: 1 }} />
      <Text type="text80M">{t('faceScanner.skin_profile_concerns')}</Text>
      <Text type="text80R" italic color="$textNeutral">
        {own.map((name) => t(name)).join(', ') || t(words.noConcerns)}
      </Text>
      <Button size="small" outline label={t('faceScanner.synchronize_concerns')} onPress={save} />
    </View>
  );
}
