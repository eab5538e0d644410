import type { WordKey } from '@/language/featureWords';
import { t } from '@/language/t';
import type { TextKey } from '@/language/textKey';
import type { TranslateOptions } from '@/language/translate';
import type { NotificationContent } from '@/platform/notifications/notificationEvents';

/** The keys of a reminder's texts, and what else belongs to them. */
export interface ReminderTexts {
  title: TextKey;
  body: TextKey | WordKey;
  /** Values for the placeholders of the body. */
  values?: TranslateOptions & { returnObjects?: false };
  imageUrl?: string;
}

/** Writes a reminder's texts. Their keys are stored with it, so that it can be translated while it waits. */
export function writeReminder(texts: ReminderTexts, data?: object): NotificationContent {
  const written = { title: t(texts.title), body: t<string>(texts.body, texts.values) };
  return { ...written, imageUrl: texts.imageUrl, data: { ...data, ...written, texts } };
}
