import { useTranslate } from '@/language/useTranslate';
import { keepAnswer } from '@/account/keepAnswer';
import { useUserName } from '@/account/userHooks';
import { InputModal } from '@/design-system/dialogs/InputModal';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';

/** The user's name; pressed, it can be changed. */
export function UserName() {
  const t = useTranslate();
  const name = useUserName();
  const dialog = useDisclose();
  const question = t('onboarding.slide1.name.title');
  const rename = (text: string) => {
    dialog.onClose();
    if (text && text !== name) void keepAnswer({ name: text });
  };
  return (
    <>
      <TouchableOpacity
        aria-haspopup="dialog"
        onPress={dialog.onOpen}
        style={{ minHeight: 44, justifyContent: 'center' }}
      >
        <Text type="pageHeader" color="$textPrimary" heading={1} numberOfLines={name ? 1 : 2} scale>
          {name || question}
        </Text>
      </TouchableOpacity>
      <InputModal
        key={name}
        isOpen={dialog.isOpen}
        onClose={dialog.onClose}
        header={question}
        initInput={name}
        maxLength={250}
        onSave={rename}
      />
    </>
  );
}
