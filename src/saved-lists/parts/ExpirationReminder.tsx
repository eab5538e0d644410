import dayjs from 'dayjs';

import { formatDateBriefly } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Chip } from '@/design-system/kit/Chip';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { EnableNotifications } from '@/messaging/EnableNotifications';
import { useNotificationsGranted } from '@/messaging/notificationPermission';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';
import { determineExpiration } from '@/saved-products/expiry';
import { reminderChoices } from '@/saved-products/expiryReminder';

import { Expiration } from './Expiration';
import type { ChangeNotes } from './useEditedProduct';
import { useExpiryReminder } from './useExpiryReminder';

interface ExpirationReminderProps {
  product: SavedProduct;
  change: ChangeNotes;
  /** Saves changes at once, without waiting until the editor closes. */
  keep: ChangeNotes;
}

/** When a product expires, and how long before that to remind the user. */
export function ExpirationReminder({ product, change, keep }: ExpirationReminderProps) {
  const t = useTranslate();
  const isGranted = useNotificationsGranted();
  const days = determineExpiration(product);
  const { isSet, daysBefore, remind, cancel } = useExpiryReminder(product, days, keep);
  if (isSet) return <ReminderSet days={days} daysBefore={daysBefore} onCancel={cancel} />;

  const hasDates = Boolean((product.opening && Number(product.pao) > 0) || product.expiration);
  return (
    <>
      {!hasDates && (
        <Text type="text80R" color="$textNeutral">
          {t('paoTxt')}
        </Text>
      )}
      {hasDates && (days === null || days < 0) && <Expired />}
      {/* The dates can be entered without notifications, too, because the shelf is sorted by them. */}
      {!isGranted && <EnableNotifications />}
      {isGranted && days !== null && days >= 0 && <ReminderChoices days={days} onChoose={remind} />}
      <View bg="$outlineDefault" style={{ height: 1 }} />
      <Expiration product={product} change={change} />
    </>
  );
}

function Expired() {
  const t = useTranslate();
  return (
    <View padding="lg" br="br40" bg="$red">
      <Text type="text80M" color="$textDanger" on="$red">
        {t('expirationExpired')}
      </Text>
    </View>
  );
}

function ReminderChoices({ days, onChoose }: { days: number; onChoose: (daysBefore: number) => void }) {
  const t = useTranslate();
  return (
    <View gap="md">
      <Text type="text80M">{t('setR')}</Text>
      <View row wrap gap="md">
        {reminderChoices(days).map((n) => (
          <Chip
            key={n}
            label={n > 0 ? `${n} ${t('days before', { count: n })}` : `⏰ ${t('onDay')}`}
            onPress={() => onChoose(n)}
          />
        ))}
      </View>
    </View>
  );
}

interface ReminderSetProps {
  days: number | null;
  daysBefore: number | undefined;
  onCancel: () => void;
}

function ReminderSet({ days, daysBefore, onCancel }: ReminderSetProps) {
  const t = useTranslate();
  return (
    <View gap="md">
      {days !== null && days < 0 && <Expired />}
      {days !== null && days >= 0 && (
        <View row centerV gap="lg" padding="lg" br="br40" bg="$violet">
          <Text style={{ fontSize: 30, lineHeight: 36 }}>{emojiMapper.expiration?.emoji}</Text>
          <Text flex type="text70M" color="$textPrimary" on="$violet">
            {`${t('expInfo', { days, count: days })} (${formatDateBriefly(dayjs().add(days, 'day').toDate())})`}
          </Text>
        </View>
      )}
      <Text type="text80R" color="$textNeutralHeavy">
        {t('reminderInfo', { days: daysBefore ?? '❌', count: daysBefore })}
      </Text>
      <Button ghost selfCenter color="$textDanger" label={t('cancelReminder')} onPress={onCancel} />
    </View>
  );
}
