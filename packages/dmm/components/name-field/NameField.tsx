import { Platform } from '@component-factory/base';
import { InputField, type InputFieldHandle, type InputFieldProps } from '@component-factory/components';
import { useKeyboardListener } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

interface NameFieldProps extends Pick<
  InputFieldProps,
  'label' | 'value' | 'maxLength' | 'errorMessage' | 'onChange' | 'onClear' | 'onFocus' | 'onBlur'
> {
  autoFocus?: boolean;
  /** The customer ends with the keyboard's key. */
  onSubmit?: () => void;
}

/** Neither offers words of its own, nor pictures. */
const KEYBOARD = Platform.is('ios') ? 'ascii-capable' : 'visible-password';

/** For what the customer gives a name to. */
export const NameField = ({ autoFocus, onSubmit, ...props }: NameFieldProps) => {
  const { t } = useTranslation();
  const field = useRef<InputFieldHandle>(null);
  // On Android the field keeps the focus when the customer closes the keyboard.
  useKeyboardListener({ keyboardDidHide: () => field.current?.blur() });
  return (
    <InputField
      {...props}
      ref={field}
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
