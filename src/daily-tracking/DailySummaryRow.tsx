import { useTranslate } from '@/language/useTranslate';
import type { HalfUsage } from '@/daily-stats/dailyStats';
import { ListRow } from '@/design-system/cards/ListRow';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import type { ToneName } from '@/design-system/colors/tones';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import { useIsAm } from '@/platform/clock/useIsAm';

const dayElementsMapper = {
  am: 'day',
  pm: 'night',
  noProducts: 'product',
  notes: 'note',
  moods: 'heart',
  skin_rating: 'star',
  photos: 'image',
} as const satisfies Record<string, IconName>;

type CounterKey = Exclude<keyof typeof dayElementsMapper, 'am' | 'pm'>;

type DailySummaryRowProps = {
  /** Opens the screen that shows or logs what the row counts. */
  fn: () => void;
  /** Whether the row belongs to a day before today. */
  is_past?: boolean;
} & (
  | { iKey: 'am' | 'pm'; count: KnownUsage }
  // A count is undefined while it couldn't be read.
  | { iKey: CounterKey; count: number | undefined }
);

/** Usage of a half of the day: what is due is known from the routine, even when it is unknown what was used. */
type KnownUsage = Omit<HalfUsage, 'used'> & { used: number | undefined };

const actions = {
  play: <Icon group="icons.filled" name="play" size={22} color="$iconPrimary" />,
  plus: <Icon group="icons.filled" name="plus" size={22} color="$iconPrimary" />,
  done: <Icon group="icons.filled" name="success" size={22} color="$iconSuccess" />,
  nothing: <Icon group="icons.filled" name="close" size={22} color="$iconDangerLight" />,
};

/** What was done in a half of the day, or how often something was logged; one line of a day's summary. */
export function DailySummaryRow(props: DailySummaryRowProps) {
  return props.iKey === 'am' || props.iKey === 'pm' ? (
    <HalfRow {...props} iKey={props.iKey} count={props.count as KnownUsage} />
  ) : (
    <CounterRow {...props} iKey={props.iKey} count={props.count as number | undefined} />
  );
}

type RowProps<Key, Count> = Pick<DailySummaryRowProps, 'fn' | 'is_past'> & { iKey: Key; count: Count };

function CounterRow({ iKey, count, fn, is_past }: RowProps<CounterKey, number | undefined>) {
  const t = useTranslate();
  const hasSome = count !== undefined && count > 0;
  const text = `homepage.dailySummary.${iKey}`;
  return (
    <ListRow
      icon={dayElementsMapper[iKey]}
      tone={hasSome ? 'primary' : 'neutral'}
      isQuiet={!hasSome}
      title={count === undefined ? t(`${text}_other`, { count: '–' }) : t(text, { count })}
      trailing={!is_past && actions.plus}
      onPress={fn}
    />
  );
}

function HalfRow({ iKey, count: { used, missed, total }, fn, is_past }: RowProps<'am' | 'pm', KnownUsage>) {
  const t = useTranslate();
  const isEvening = !useIsAm();
  const row = { icon: dayElementsMapper[iKey], onPress: fn };
  if (iKey === 'pm' && !is_past && !isEvening) {
    return <ListRow {...row} isQuiet title={t('homepage.dailySummary.routine_pm')} />;
  }

  const isDone = missed === 0;
  const tone: ToneName = isDone ? 'success' : 'danger';
  if (is_past && !isEvening) {
    const title = t(`homepage.dailySummary.products_${iKey}`, { count: used ?? 0, total });
    return <ListRow {...row} tone={tone} isQuiet={!isDone} title={title} />;
  }
  const action = total === 0 ? actions.nothing : isDone ? actions.done : actions.play;
  return (
    <ListRow
      {...row}
      tone={tone}
      title={t(total === 0 ? 'routines.nothingScheduled' : `routines.${iKey}List`)}
      trailing={!is_past && action}
    >
      {total > 0 && (
        <View row centerV gap="md">
          <View style={{ width: 200, flexShrink: 1 }}>
            <ProgressBar height={6} value={Math.round(((used ?? 0) / total) * 100)} />
          </View>
          <Text type="text90M" color="$textNeutral">
            {`${used ?? '–'}/${total}`}
          </Text>
        </View>
      )}
    </ListRow>
  );
}
