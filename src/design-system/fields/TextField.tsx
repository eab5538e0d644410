import { useId, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useTranslate } from '@/language/useTranslate';

import { useColor } from '../colors/colorMode';
import type { GroundToken } from '../colors/colorTable';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { textSize } from '../kit/textSize';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';

export interface TextFieldProps extends Omit<TextInputProps, 'style'> {
  /** Stands above the field; without it the placeholder names the field to a screen reader. */
  label?: string;
  /** What is wrong with the text. */
  error?: string | false | null;
  hint?: string;
  /** Keeps a line free below the field: what follows doesn't move away under the finger when an error goes. */
  hasErrorRoom?: boolean;
  /** The error stands in the line of the label: above the keyboard, and nothing moves when it comes or goes. */
  hasErrorAbove?: boolean;
  leading?: ReactNode;
  trailing?: ReactNode;
  hasClearButton?: boolean;
  /** What the clear button does, in place of emptying the field. */
  onClear?: () => void;
  /** Shows how many of the allowed characters are used. */
  hasCounter?: boolean;
  bg?: GroundToken;
  fieldStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
}

export function TextField({
  label,
  error,
  hint,
  hasErrorRoom,
  hasErrorAbove,
  leading,
  trailing,
  hasClearButton,
  onClear,
  hasCounter,
  bg = '$backgroundNeutral',
  fieldStyle,
  style,
  ref,
  ...input
}: TextFieldProps) {
  const t = useTranslate();
  const color = useColor();
  const id = useId();
  const [typed, setTyped] = useState(input.defaultValue ?? '');
  const [hasFocus, setFocus] = useState(false);
  const text = input.value ?? typed;
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current!);
  const change = (next: string) => {
    setTyped(next);
    input.onChangeText?.(next);
  };
  const clear = () => {
    if (onClear) onClear();
    else change('');
    // The clear button is unmounted with the text, and the focus would be lost with it.
    field.current?.focus();
  };
  const message = (error || hint || hasErrorRoom || hasErrorAbove) && (
    <Text
      id={id}
      flex
      right={hasErrorAbove}
      type="text90R"
      color={error ? '$textDanger' : '$textNeutral'}
      aria-live="polite"
    >
      {error || hint || ' '}
    </Text>
  );
  const border = error ? '$outlineDanger' : hasFocus ? '$outlinePrimary' : '$transparent';
  return (
    <View gap="xs">
      {!!label && (
        <View row spread bottom gap="lg">
          <Text type="text80M" color="$textNeutralHeavy" aria-hidden>
            {label}
          </Text>
          {hasErrorAbove && message}
        </View>
      )}
      <View
        row
        gap="md"
        paddingH="lg"
        br="br40"
        bg={bg}
        outline={border}
        style={[styles.field, input.multiline && styles.tall, fieldStyle]}
      >
        {leading}
        <TextInput
          placeholderTextColor={color('$textNeutral')}
          {...input}
          ref={field}
          {...({ 'aria-invalid': !!error, 'aria-describedby': error || hint ? id : undefined } as object)}
          aria-label={input['aria-label'] ?? label ?? input.placeholder}
          value={hasClearButton && input.value === undefined ? typed : input.value}
          onChangeText={change}
          onFocus={(event) => {
            setFocus(true);
            input.onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocus(false);
            input.onBlur?.(event);
          }}
          style={[styles.input, { color: color('$textDefault') }, input.multiline && styles.lines, style]}
        />
        {hasClearButton && text !== '' && input.editable !== false && (
          <TouchableOpacity
            center
            aria-label={t('controls.clear')}
            hitSlop={10}
            onPress={clear}
            style={styles.clear}
          >
            <Icon name="close_circle" />
          </TouchableOpacity>
        )}
        {trailing}
      </View>
      {((message && !hasErrorAbove) || hasCounter) && (
        <View row right gap="md">
          {!hasErrorAbove && message}
          {hasCounter && (
            <Text type="text90R" color="$textNeutral">
              {text.length}
              {input.maxLength ? `/${input.maxLength}` : ''}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 48, alignItems: 'center' },
  tall: { alignItems: 'flex-start' },
  // No outline, because the frame shows the focus. Mobile browsers would zoom into a font below 16 points.
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 12,
    fontFamily: 'Outfit-Light',
    fontSize: textSize(16),
    // Browsers cut a long placeholder within a letter otherwise.
    ...({ outlineStyle: 'none', textOverflow: 'ellipsis' } as object),
  },
  lines: {
    minHeight: 96,
    textAlignVertical: 'top',
    // Browsers let a field grow with its text by a style of their own; phones do it by themselves.
    ...({ fieldSizing: 'content' } as object),
  },
  clear: { width: 28, height: 44 },
});
