import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslate } from '@/language/useTranslate';

import { Button, type ButtonProps } from '../kit/Button';
import { showAlert } from '../overlays/showAlert';

interface DeleteButtonProps {
  deleteFn: () => void;
  isDisabled?: boolean;
  withLabel?: boolean;
  withIcon?: boolean;
  /** Text keys of the question that is asked first, and of its explanation. */
  title?: string;
  body?: string;
  /** Added to the question: what else is deleted along with the thing itself. */
  note?: string;
  /** What is deleted, for a screen reader, where several such buttons stand on one screen. */
  thing?: string | null;
  extraStyle?: StyleProp<ViewStyle>;
  size?: ButtonProps['size'];
}

/** Asks before it deletes. */
export function DeleteButton({
  deleteFn,
  isDisabled = false,
  withLabel = false,
  withIcon = true,
  title = 'globalModals.deletePhoto.title',
  body = 'globalModals.deletePhoto.body',
  note,
  thing,
  extraStyle,
  size = 'large',
}: DeleteButtonProps) {
  const t = useTranslate();
  const ask = () =>
    showAlert(t(title), [t(body), note].filter(Boolean).join('\n\n'), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('delete'), style: 'destructive', onPress: deleteFn },
    ]);
  return (
    <Button
      size={size}
      bg="$red"
      color="$textDanger"
      disabled={isDisabled}
      label={withLabel ? t(title) : undefined}
      aria-label={thing ? `${t(withLabel ? title : 'delete')}: ${thing}` : t(title)}
      icon={withIcon ? 'delete' : undefined}
      iconColor="$iconDanger"
      iconRight
      onPress={ask}
      style={[!withLabel && { paddingHorizontal: 13 }, extraStyle]}
    />
  );
}
