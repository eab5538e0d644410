import { useNavigation } from '@react-navigation/native';
import { Fragment, useEffect, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { createSimpleAlertFn } from '@/design-system/dialogs/createSimpleAlertFn';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { Page, pageWidth } from '@/design-system/page/Page';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { tones, type ToneName } from '@/design-system/colors/tones';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { showAlert } from '@/design-system/overlays/showAlert';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { removeEntry } from '@/platform/storage/windowEntries';
import { openAboveHome } from '@/routing/openAboveHome';
import { useBulkShelfAdd } from '@/saved-products/useBulkShelfAdd';
import { simpleClick } from '@/server-access/reporting/clicks';
import { showInfo } from '@/server-access/toasts/toasts';

import { useMissingProducts } from '../missingProducts';
import type { DetectedShelfProduct } from '../photoAnalysis';
import { changeShelfDraft, readShelfDraft, shelfDraft, type Decision } from '../shelfDraft';
import { words } from '../words';
import { ProductRow } from './ProductRow';

interface AnalyzerResultsScreenProps {
  results: readonly DetectedShelfProduct[];
  /** Whether the user came from the shelf, and returns there to see what was added. */
  fromShelf: boolean;
  onNewPhoto: () => void;
}

const canBeDecided = ({ brand, name, is_skincare_product }: DetectedShelfProduct) =>
  is_skincare_product && Boolean(brand || name);

/** Each product of the photo asks one question; when all are answered, the shelf is analysed. */
export function AnalyzerResultsScreen({ results, fromShelf, onNewPhoto }: AnalyzerResultsScreenProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { decide, decisionOf, chosen, missing } = useDecisions(results);
  const { mutate: addBulk, isPending } = useBulkShelfAdd();
  const total = results.filter(canBeDecided).length;
  const done = chosen.length + missing.length;

  const [only] = results;
  if (total === 0 || (results.length === 1 && !only?.name)) {
    const reason = only?.is_skincare_product && results.length === 1 ? 'noMatches' : 'noSkincareProducts';
    return (
      <Page isFixed>
        <StateScreen
          picture="emptyProducts"
          subtitle={t(`shelfAnalyzer.results.${reason}`)}
          buttonLabel={t('shelfAnalyzer.steps.takePhoto')}
          onPress={onNewPhoto}
        />
      </Page>
    );
  }

  const takeAnother = () => {
    if (chosen.length === 0) return onNewPhoto();
    showAlert(t(words.newPhoto), t(words.newPhotoLoses), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('shelfAnalyzer.steps.takePhoto'), onPress: onNewPhoto },
    ]);
  };
  const confirm = () =>
    addBulk(chosen, {
      onSuccess() {
        removeEntry(shelfDraft);
        if (fromShelf) return navigation.goBack();
        simpleClick('shelf_fromBulkShelfAnalyzer');
        openAboveHome('ProductListsStack', { screen: 'ProductListEvaluation', params: {} });
      },
    });
  const addMissing = () => {
    simpleClick('extendedOnboarding_fromBulkShelfAnalyzer');
    addBulk(chosen, {
      onSuccess: () => removeEntry(shelfDraft),
      onSettled: () => navigation.navigate('HomeStack', { screen: 'OnboardingShelfScreen' }),
    });
  };

  return (
    <>
      <Page
        footer={
          fromShelf || done === total ? (
            <ActionBar>
              <View flex gap="md">
                <Button
                  size="large"
                  fullWidth
                  icon={fromShelf ? undefined : 'sparkle'}
                  iconRight
                  label={t(`shelfAnalyzer.results.${fromShelf ? 'productAdd' : 'productAnalyze'}`, {
                    count: chosen.length,
                  })}
                  onPress={() =>
                    fromShelf ? confirm() : createSimpleAlertFn('shelfAnalyzer.results.askToAdd', confirm)
                  }
                />
                {missing.length > 0 && (
                  <Button
                    ghost
                    size="small"
                    selfCenter
                    label={t('shelfAnalyzer.results.addMissingProduct', { count: missing.length })}
                    onPress={addMissing}
                  />
                )}
              </View>
            </ActionBar>
          ) : (
            <Footer missing={missing.length} added={chosen.length} />
          )
        }
      >
        <View gap="lg" marginH="pagePad">
          <Text type="text50M" color="$textPrimary" center heading={1}>
            {t('shelfAnalyzer.results.metaTitle')}
          </Text>
          <View row centerV gap="lg">
            <View flex>
              <ProgressBar
                value={(done / total) * 100}
                height={8}
                color="$backgroundPrimaryHeavy"
                track="$backgroundDefaultLight"
              />
            </View>
            <Text type="text90R" italic color="$textNeutralHeavy" aria-live="polite">
              {`${done} / ${total}`}
            </Text>
          </View>
        </View>
        <Button
          ghost
          selfCenter
          size="small"
          icon="camera"
          label={t('shelfAnalyzer.steps.takePhoto')}
          onPress={takeAnother}
        />
        <View gap="md" marginH="pagePad">
          {results.map((product, place) => (
            <Fragment key={place}>
              {place > 0 && <SwirlSeparator height={42} />}
              {canBeDecided(product) ? (
                <ProductRow
                  analysisData={product}
                  decision={decisionOf(place)}
                  onDecide={(decision) => {
                    decide(place, decision);
                    if (decision === 'missing') showInfo(t('shelfAnalyzer.results.notFoundOk'));
                  }}
                />
              ) : (
                <Text type="text80R" italic center color="$textWarning">
                  {t('shelfAnalyzer.results.notSkincare')}
                </Text>
              )}
            </Fragment>
          ))}
        </View>
      </Page>
      <LoaderScreenComponent loading={isPending} mKey="bulkShelfAnalyzer" duration={300 * chosen.length} />
    </>
  );
}

/**
 * The user's decisions about the products; of each product the latest counts. Home offers to submit those that the
 * catalogue lacks.
 */
function useDecisions(results: readonly DetectedShelfProduct[]) {
  const [decisions, setDecisions] = useState(() => readShelfDraft().decisions ?? []);
  const [, storeMissing] = useMissingProducts();
  const isNew = decisions.length === 0;
  useEffect(() => {
    if (isNew) storeMissing(undefined);
  }, [isNew, storeMissing]);
  const keyOf = (place: number) => `${results[place]?.name}-${place}`;
  const missingOf = (all: typeof decisions) =>
    all.flatMap(([key, decision]) => (decision === 'missing' ? key : []));
  return {
    missing: missingOf(decisions),
    chosen: decisions.flatMap(([, decision]) => (typeof decision === 'object' ? decision : [])),
    decisionOf: (place: number) => decisions.find(([key]) => key === keyOf(place))?.[1],
    decide(place: number, decision: Decision) {
      const key = keyOf(place);
      const others = decisions.filter(([other]) => other !== key);
      const now: typeof decisions = decision ? [...others, [key, decision]] : others;
      setDecisions(now);
      changeShelfDraft({ decisions: now });
      storeMissing(missingOf(now).length > 0 ? missingOf(now) : undefined);
    },
  };
}

/** How many products were added, and how many are missing in the catalogue. */
function Footer({ missing, added }: { missing: number; added: number }) {
  const t = useTranslate();
  const { bottom } = useInsets();
  if (missing + added === 0) return null;
  const count = (key: 'productAdded' | 'productMissing', number: number, tone: ToneName) => {
    const { icon, text } = tones[number > 0 ? tone : 'neutral'];
    return (
      <View row flex center gap="md">
        <Icon name="product" color={icon} />
        <Text shrink type="text80R" italic color={text}>
          {t(`shelfAnalyzer.results.${key}`, { count: number })}
        </Text>
      </View>
    );
  };
  return (
    <View bg="$backgroundDefaultLight" shadow="sh10Top" style={{ paddingBottom: bottom }}>
      <View row selfCenter gap="md" padding="lg" style={{ width: '100%', maxWidth: pageWidth }}>
        {count('productAdded', added, 'success')}
        {count('productMissing', missing, 'danger')}
      </View>
    </View>
  );
}
