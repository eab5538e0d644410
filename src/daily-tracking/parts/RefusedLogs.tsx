import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { formatDateToFull } from '@/language/dates';

import { scaleEntryOf } from '../dayScales';
import type { LogKind } from '../logKinds';
import { saidLogs, useRefusedLogs, type SaidLog } from '../logWrites';

/** Puts an unsent log into one line of text. */
function useWords({ kind, fields }: SaidLog): string {
  const t = useTranslate();
  if ('note' in fields) return fields.note;
  const entry = scaleEntryOf(kind === 'moods' ? 'moodRating' : 'skinRating', fields.rating);
  return entry ? `${entry.emoji} ${t(entry.label)}` : '';
}

function RefusedLog({ log, entryKey }: { log: SaidLog; entryKey: string }) {
  const t = useTranslate();
  return (
    <SemanticBox type="error" mx={0} message={t('routines.notSaved')}>
      <Text type="text80R" italic>
        {useWords(log)}
      </Text>
      <Text type="text90R" color="$textNeutralHeavy">
        {formatDateToFull(log.fields.log_date)}
      </Text>
      <View row gap="md">
        <Button
          size="small"
          label={t('tryAgain')}
          onPress={() => void saidLogs.send(entryKey).catch(() => undefined)}
        />
        <Button size="small" ghost label={t('delete')} onPress={() => saidLogs.discard(entryKey)} />
      </View>
    </SemanticBox>
  );
}

/** Unsent logs stay in sight until the server has them, also on later days. */
export function RefusedLogs({ kind }: { kind: LogKind }) {
  return useRefusedLogs(kind).map(({ key, content }) => (
    <RefusedLog key={key} entryKey={key} log={content} />
  ));
}
