import { useState } from 'react';

import { useAppStoreReview } from '@/account/useAppStoreReview';
import { Page } from '@/design-system/page/Page';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Image } from '@/design-system/kit/Image';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { TextField } from '@/design-system/fields/TextField';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { changeDraft, dropDraft, readDraft } from '@/platform/storage/drafts';

import { feedbackKey, feedbacks, type Feedback } from '../feedbacks';
import { RatingSelect } from '../parts/RatingSelect';
import { words } from '../words';

const draft = 'feedback';

/** Asks how satisfied the user is, and why. The answers stay in the form until they have arrived. */
export function FeedbackCard() {
  const t = useTranslate();
  const askForReview = useAppStoreReview();
  const waiting = feedbacks.useAll().at(-1);
  const [{ satisfaction, feedback = null }, setAnswers] = useState<Partial<Feedback>>(() => ({
    ...waiting?.content,
    ...readDraft<Feedback>(draft),
  }));
  const [wasSent, setSent] = useState(Boolean(waiting));
  if (wasSent && !waiting) return <ThankYou />;

  const change = (answer: Partial<Feedback>) => {
    changeDraft<Feedback>(draft, answer);
    setAnswers((known) => ({ ...known, ...answer }));
  };
  async function send() {
    if (!satisfaction) return;
    setSent(true);
    dropDraft(draft);
    // The outbox tells the user of a failure. After one, we don't ask for a rating in the store.
    const hasArrived = await feedbacks.add({ satisfaction, feedback }, { key: feedbackKey }).then(
      () => true,
      () => false,
    );
    if (!hasArrived || satisfaction < 5) return;
    showAlert(t('feedbackpage.rate1'), t('feedbackpage.rate2'), [
      { text: t(words.no), style: 'cancel' },
      { text: t(words.yes), onPress: () => void askForReview() },
    ]);
  }

  const question = t(satisfaction === 5 ? 'feedbackpage.q2_pos' : 'feedbackpage.q2');
  return (
    <Page keyboardShouldPersistTaps="handled">
      <Card marginH="pagePad" gap="xl" paddingV="xl">
        <View centerH gap="xs">
          <Text type="text50M" color="$textPrimary" center heading={2}>
            {t('feedbackpage.satisfaction')}
          </Text>
          <Text type="text70R" color="$textNeutralHeavy" center>
            {t('feedbackpage.q1')}
          </Text>
        </View>
        <RatingSelect satisfaction={satisfaction} onChange={(satisfaction) => change({ satisfaction })} />
        {satisfaction && (
          <>
            <View gap="md">
              <Text type="text65M" center heading={3}>
                {question}
              </Text>
              <TextField
                multiline
                maxLength={20_000}
                aria-label={question}
                placeholder={t('feedbackpage.idea')}
                defaultValue={feedback ?? undefined}
                onChangeText={(feedback) => change({ feedback })}
                fieldStyle={{ borderRadius: 20 }}
                style={{ minHeight: 100, maxHeight: 300 }}
              />
            </View>
            <View gap="lg">
              <Button
                size="large"
                label={t('feedbackpage.send')}
                busy={waiting && !waiting.isRefused}
                onPress={() => void send()}
              />
              <Text type="text80R" color="$textNeutral" center>
                {t('feedbackpage.subtitle')}
              </Text>
            </View>
          </>
        )}
      </Card>
    </Page>
  );
}

/** Replaces the feedback form once the answers have arrived. */
function ThankYou() {
  const t = useTranslate();
  return (
    <Page isFixed>
      <View flex center gap="lg" padding="xl">
        <Image picture="success" style={{ width: 200, height: 240 }} />
        <Text type="text40BO" center color="$textPrimary" heading={1}>
          {t('thanks')}! 💜
        </Text>
      </View>
    </Page>
  );
}
