import { useTranslate } from '@/language/useTranslate';
import { ModalTextField } from '@/design-system/dialogs/ModalTextField';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { showAlert } from '@/design-system/overlays/showAlert';
import { PickerInputValue } from '@/product-search/pickers/PickerInput';

import { isValidImageUrl } from '../../isValidImageUrl';

interface TextMistakeProps {
  product_id: number;
  /** The end of the text key for the title, such as `modals.name`. */
  tKey: 'name' | 'ingredients_normalized' | 'image';
  initialValue: string;
  /** The text in the row, if it isn't the value itself. */
  shown?: string;
  placeholder?: string;
  changeValue: (text: string) => void;
}

/** A row of the report form that opens a text field for its value. */
export function TextMistake({
  product_id,
  tKey,
  shown,
  initialValue,
  placeholder,
  changeValue,
}: TextMistakeProps) {
  const t = useTranslate();
  const editor = useDisclose();
  const title = t(`modals.${tKey}`);
  return (
    <>
      <PickerInputValue title={title} value={shown ?? initialValue} onPress={editor.onOpen} />
      <ModalTextField
        useSafeArea
        isOpen={editor.isOpen}
        onClose={editor.onClose}
        form={`mistake-${product_id}-${tKey}`}
        header={title}
        initInput={initialValue}
        placeholder={placeholder}
        saveInput={changeValue}
      />
    </>
  );
}

interface ImageMistakeProps {
  product_id: number;
  initialValue: string | null;
  changeValue: (address: string) => void;
}

/** Corrects a product's picture by its address, after a check that there is one. */
export function ImageMistake({ product_id, initialValue, changeValue }: ImageMistakeProps) {
  const t = useTranslate();
  const check = async (address: string) => {
    if (address.startsWith('http') && (await isValidImageUrl(address))) changeValue(address);
    else showAlert(t('modals.invalidImgUrl'), t('modals.invalidImgUrlAlert'));
  };
  return (
    <TextMistake
      product_id={product_id}
      tKey="image"
      initialValue={initialValue ?? ''}
      shown={initialValue ? '🟢' : ''}
      placeholder={`${t('eg')}https://example.com/photo.jpg`}
      changeValue={(address) => void check(address)}
    />
  );
}
