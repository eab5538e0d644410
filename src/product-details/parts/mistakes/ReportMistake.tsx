import { useLanguage, useTranslate } from '@/language/useTranslate';
import { userDetails } from '@/account/userDetails';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useEntered } from '@/platform/storage/useEntered';
import { CategoriesPickerSingle, ConsistencyPickerSingle } from '@/product-search/pickers/singlePickers';

import { type Correction, type DetailsToCorrect, mistakeReport, readDetails } from '../../mistakeReport';
import { sendMistake } from '../../sendMistake';
import { BrandMistake } from './BrandMistake';
import { ChangedMistake } from './ChangedMistake';
import { ImageMistake, TextMistake } from './TextMistake';

interface ReportMistakeProps {
  isOpen: boolean;
  onClose: () => void;
  product_id: number;
  detailsToCorrect: DetailsToCorrect;
}

/** A form to report wrong product data to the team of the catalogue. */
export function ReportMistake({ isOpen, onClose, ...product }: ReportMistakeProps) {
  const t = useTranslate();
  return (
    <SimpleModalFullScreen hasPage isOpen={isOpen} onClose={onClose} label={t('modals.mistake')}>
      <MistakeForm {...product} onClose={onClose} />
    </SimpleModalFullScreen>
  );
}

function MistakeForm({ onClose, product_id, detailsToCorrect: details }: Omit<ReportMistakeProps, 'isOpen'>) {
  const t = useTranslate();
  const language = useLanguage();
  const [changes, setChanges] = useEntered<Partial<Correction>>(`mistake-${product_id}-${language}`, {});
  const before = readDetails(details, language);
  const now = { ...before, ...changes };
  const change = (fields: Partial<Correction>) => setChanges((others) => ({ ...others, ...fields }));

  const submit = () => {
    const { user_strapi_id: user_id } = userDetails.getState();
    onClose();
    void sendMistake(mistakeReport({ product_id, user_id, language, details, changes }));
  };
  const isUntouched = Object.keys(changes).length === 0;
  return (
    <Page
      footer={
        <ActionBar>
          <Button flex size="large" label={t('submit')} disabled={isUntouched} onPress={submit} />
        </ActionBar>
      }
    >
      <View marginH="pagePad">
        <Text type="text50M" center heading={1} marginB="lg">
          {t('modals.whatsWrong')}
        </Text>
        <ChangedMistake isChanged={now.name !== before.name}>
          <TextMistake
            product_id={product_id}
            tKey="name"
            initialValue={now.name}
            changeValue={(name) => change({ name })}
          />
        </ChangedMistake>
        <ChangedMistake isChanged={now.brand !== before.brand}>
          <BrandMistake
            brand={now.brand}
            changeBrand={({ brand, id }) => change({ brand: brand ?? '', brand_details: id })}
          />
        </ChangedMistake>
        <ChangedMistake isChanged={now.sub_group !== before.sub_group}>
          <CategoriesPickerSingle item={now.sub_group} onChange={(sub_group) => change({ sub_group })} />
        </ChangedMistake>
        <ChangedMistake isChanged={now.consistency !== before.consistency}>
          <ConsistencyPickerSingle
            item={now.consistency}
            onChange={(consistency) => change({ consistency })}
          />
        </ChangedMistake>
        <ChangedMistake isChanged={now.ingredients_normalized !== before.ingredients_normalized}>
          <TextMistake
            product_id={product_id}
            tKey="ingredients_normalized"
            initialValue={now.ingredients_normalized}
            shown={`${now.ingredients_normalized.slice(0, 12)}...`}
            changeValue={(ingredients_normalized) => change({ ingredients_normalized })}
          />
        </ChangedMistake>
        <ChangedMistake isChanged={now.image_url !== null}>
          <ImageMistake
            product_id={product_id}
            initialValue={now.image_url}
            changeValue={(image_url) => change({ image_url })}
          />
        </ChangedMistake>
      </View>
    </Page>
  );
}
