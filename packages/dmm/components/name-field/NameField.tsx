import { Platform } from '@component-factory/base';
import { InputField, type InputFieldHandle, type InputFieldProps } from '@component-factory/components';
import { useKeyboardListener } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

interface NameFieldProps extends Pick<
  InputFieldProps,
  'label' | 'value' | 'maxLength' | 'errorMessage' | 'onClear' | 'onFocus' | 'onBlur'
> {
  /** What may be typed, from the empty text on. */
  valid: RegExp;
  /** Only told of what is valid. */
  onChange: (name: string) => void;
  autoFocus?: boolean;
  /** The customer ends with the keyboard's key. */
  onSubmit?: () => void;
}

/** Neither offers words of its own, nor pictures. */
const KEYBOARD = Platform.is('ios') ? 'ascii-capable' : 'visible-password';

/** For what the customer gives a name to. */
export const NameField = ({ valid, onChange, autoFocus, onSubmit, ...props }: NameFieldProps) => {
  const { t } = useTranslation();
  const field = useRef<InputFieldHandle>(null);
  // On Android the field keeps the focus when the customer closes the keyboard.
  useKeyboardListener({ keyboardDidHide: () => field.current?.blur() });
  const refused = useRef<string>(undefined);
  const change = (text: string) => {
    // What is typed before a refusal has reached the phone comes with what was refused.
    const isTypedOn = refused.current !== undefined && text !== refused.current && text.startsWith(refused.current);
    const name = isTypedOn ? Array.from(text, (character) => (valid.test(character) ? character : '')).join('') : text;
    if (valid.test(name)) onChange(name);
    else refused.current = text;
  };
  return (
    <InputField
      {...props}
      ref={field}
      onChange={change}
      size="xxLarge"
      clearButton
      native={{
        autoFocus,
        keyboardType: KEYBOARD,
        returnKeyType: 'done',
        returnKeyLabel: t('DMM.keyboard.done'),
        autoCorrect: false,
        onSubmitEditing: onSubmit,
      }}
    />
  );
};
