import { useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import { useTranslate } from '@/language/useTranslate';

import type { GroundToken } from '../colors/colorTable';
import { Icon } from '../kit/Icon';
import { SpokenHeading } from '../kit/SpokenHeading';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';
import { GoBackIconBtn } from '../page/GoBackIconBtn';
import { TextField } from './TextField';

interface InputElementProps {
  name: string;
  setName: (name: string) => void;
  placeholder?: string;
  goBack?: () => void;
  bg?: GroundToken;
}

/** A search field with autofocus, for screens that are opened to search. */
export function InputElement({
  name,
  setName,
  placeholder = 'Search',
  goBack,
  bg = '$backgroundDefaultLight',
}: InputElementProps) {
  const t = useTranslate();
  const field = useRef<TextInput>(null);
  const clear = () => {
    if (!name) return Keyboard.dismiss();
    setName('');
    field.current?.focus();
  };
  return (
    <View row centerV gap="sm" marginL="sm" marginR="lg">
      {goBack && <SpokenHeading>{placeholder}</SpokenHeading>}
      {goBack && <GoBackIconBtn goBack={goBack} />}
      <View flex>
        <TextField
          ref={field}
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- screens with this field are opened to search
          autoFocus
          autoCorrect={false}
          maxLength={300}
          returnKeyType="search"
          value={name}
          onChangeText={setName}
          placeholder={placeholder}
          bg={bg}
          leading={<Icon name="search" />}
          trailing={
            <TouchableOpacity
              center
              aria-label={t('controls.clear')}
              onPress={clear}
              style={{ width: 28, height: 44 }}
            >
              <Icon name="close_circle" />
            </TouchableOpacity>
          }
          fieldStyle={{ minHeight: 51, borderRadius: 10 }}
        />
      </View>
    </View>
  );
}
