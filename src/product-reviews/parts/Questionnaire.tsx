import { useCallback, useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { useScrollToSection } from '@/design-system/page/useScrollToSection';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ProductCardLarge } from '@/product-cards/ProductCardLarge';
import type { ProductReview } from '@/server-access/endpoints/reviews';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';

import { keepInDraft, useReviewDraft, type Answers } from '../reviewDraft';
import { reviewStepsOf } from '../reviewSteps';
import { sendReview, useIsReviewUnderway } from '../reviewWrites';
import { QuestionRating } from './QuestionRating';
import { QuestionScale } from './QuestionScale';
import { QuestionSimple } from './QuestionSimple';
import { WhyStopModal } from './WhyStopModal';

interface QuestionnaireProps {
  product: SavedItem;
  /** The review that is being changed; null while a new one is written. */
  review: ProductReview | null;
}

/** The questions as cards one below the other: each answer scrolls to the next question. */
export function Questionnaire({ product, review }: QuestionnaireProps) {
  const t = useTranslate();
  const { id, super_group } = product;
  const steps = useMemo(() => reviewStepsOf(super_group), [super_group]);
  const draft = useReviewDraft(id);
  const answers: Answers = { ...review, ...draft };
  const isSending = useIsReviewUnderway(id);
  const { scroller, placeOf, scrollToCard } = useScrollToSection<string>();
  const { isOpen: isWhyOpen, onOpen: askWhy, onClose: closeWhy } = useDisclose();

  const onAnswer = useCallback(
    (key: string, answer: number) => {
      keepInDraft(id, { [key]: answer });
      if (key === 'didStop' && answer >= 2) askWhy();
      else scrollToCard(key);
    },
    [id, askWhy, scrollToCard],
  );
  const onSubmit = useCallback(() => sendReview(product, review), [product, review]);
  const endWhy = () => {
    closeWhy();
    scrollToCard('didStop');
  };

  const done = steps.filter(({ key }) => answers[key as keyof Answers] != null).length;
  return (
    <Page
      ref={scroller}
      header={
        <View paddingH="pagePad" paddingB="md">
          <ProgressBar
            value={(done * 100) / steps.length}
            height={6}
            color="$backgroundPrimaryHeavy"
            track="$backgroundDefaultLight"
          />
        </View>
      }
    >
      <View marginH="pagePad" style={{ gap: 18 }}>
        <View gap="lg">
          <Text type="text50M" color="$textPrimary" center heading={1}>
            {t('reviewQuestions.reviewOf')}
          </Text>
          <Card br="br60">
            <ProductCardLarge
              image={product.image_main_link}
              brand={product.brand}
              name={product.name}
              product={product}
            />
          </Card>
        </View>
        {steps.map((step, position) => {
          const question = {
            step,
            place: `${position + 1}/${steps.length}`,
            answer: answers[step.key as keyof Answers],
            onAnswer,
          };
          const Question = step.a ? QuestionSimple : QuestionScale;
          return (
            <View key={step.key} ref={placeOf(step.key)}>
              {step.key === 'overall' ? (
                <QuestionRating
                  {...question}
                  isEdit={review !== null}
                  isSending={isSending}
                  onSubmit={onSubmit}
                />
              ) : (
                <Question {...question} />
              )}
            </View>
          );
        })}
      </View>
      <WhyStopModal
        isOpen={isWhyOpen}
        onClose={endWhy}
        onAnswer={(key, answer) => {
          keepInDraft(id, { [key]: answer });
          endWhy();
        }}
      />
    </Page>
  );
}
