import { usePreventRemove, type NavigationAction } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { useCallback, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { createSimpleAlertFn } from '@/design-system/dialogs/createSimpleAlertFn';
import { Page, pageWidth } from '@/design-system/page/Page';
import { WizardSteps } from '@/design-system/page/WizardSteps';
import { View } from '@/design-system/kit/View';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';

import { Provider, useStore } from '../addProductContext';
import { addProductStore } from '../addProductStore';
import { ProductExists, ProductNotSkincare } from '../parts/EndBox';
import { FormScreen } from '../parts/FormScreen';
import { ResultsScreen } from '../parts/ResultsScreen';
import { StartScreen } from '../parts/StartScreen';
import { SendingScreen, SuccessScreen } from '../parts/SuccessScreen';
import type { SubmissionRoutes } from '../routes';
import { dropUnsent, useIsUnderway, useWhenSent, type Sent } from '../submissionWrites';

type Props = NativeStackScreenProps<SubmissionRoutes['ExploreStack'], 'AddProductToDB'>;

/** Brings a product into the catalogue, or finds out that it is there. */
export function AddProductNav({ route, navigation }: Props) {
  useWalkthroughOnFocus('add_to_catalog');
  return (
    <Provider createStore={() => addProductStore(route.params)}>
      <AddProductWizard leave={navigation.dispatch} />
    </Provider>
  );
}

const steps = ['start', 'matches', 'product', 'success'] as const;

function AddProductWizard({ leave }: { leave: (action: NavigationAction) => void }) {
  const t = useTranslate();
  const step = useStore((state) => state.step);
  const setFlow = useStore((state) => state.setFlow);
  const key = useStore((state) => state.key);
  const isKnown = useStore((state) => state.product.productDetails !== null);
  const [sent, setSent] = useState<Sent>('fullAdd');
  const isUnderway = useIsUnderway(key);
  useWhenSent(
    key,
    useCallback(
      (what) => {
        setSent(what);
        setFlow({ step: 'success' });
      },
      [setFlow],
    ),
  );
  const shown = isUnderway ? 'success' : step;
  // Warns that leaving loses the answers, unless they are being sent or the catalogue has the product already.
  usePreventRemove(shown !== 'success' && !isKnown, ({ data }) =>
    createSimpleAlertFn('globalModals.addProductToDbNavBack', () => {
      dropUnsent(key);
      leave(data.action);
    }),
  );
  return (
    <Page
      isFixed
      footer={
        <View selfCenter style={styles.column}>
          <WizardSteps
            labels={steps.map((name) => t(`addScreen.steps.${name}`))}
            current={steps.indexOf(shown)}
          />
        </View>
      }
    >
      {isUnderway ? <SendingScreen /> : step === 'success' ? <SuccessScreen sent={sent} /> : <OpenStep />}
    </Page>
  );
}

/** The current step of the submission, or the reason why it ends early. */
function OpenStep() {
  const step = useStore((state) => state.step);
  const known = useStore((state) => state.product.productDetails);
  const isNotSkincare = useStore((state) => state.notSkincareProduct);
  if (step === 'start') return <StartScreen />;
  if (known) return <ProductExists product={known} />;
  if (step === 'matches') return <ResultsScreen />;
  return isNotSkincare ? <ProductNotSkincare /> : <FormScreen />;
}

const styles = StyleSheet.create({ column: { width: '100%', maxWidth: pageWidth } });
