/*
 * Supplies a fixed context value for parts drawn without a field around them: its handlers do
 * nothing and its flags are all false. `isEnabled` is false although `editable` defaults to true,
 * as the flags are written out and not derived from `props`. There is one object for the whole
 * module, so its `inputRef` and `onChangeObserver` are shared by whoever reads it.
 */
import { createSubject } from '@component-factory/base';
import { noop } from 'es-toolkit';
import type { InputFieldContextValue } from '../types.ts';
import { prepareProps } from './prepareProps.ts';

/**
 * Stands in both `flags` and `interaction.flags`, so the two can't disagree.
 */
const status = { isHover: false, isError: false, isDisabled: false, isFilled: false, isFocused: false, isReadonly: false };

/** What a field's part finds where it stands in no field. */
export const outsideField: Omit<InputFieldContextValue, 'themeSnapshot'> & Pick<Partial<InputFieldContextValue>, 'themeSnapshot'> = {
  inputId: '',
  inputRef: { current: null },
  rawProps: {},
  props: prepareProps({}),
  flags: {
    ...status,
    isEnabled: false,
    isActive: false,
    isControlled: false,
    isMasked: false,
    isMultiline: false,
    isInline: false,
    hasValue: false,
    shouldRenderLabel: false,
    shouldUseLabelAsThePlaceholder: false,
    clearButtonIsVisible: false,
  },
  styles: { input: {} },
  interaction: { handlers: { onPointerEnter: noop, onPointerLeave: noop }, status: 'default', flags: status },
  handlers: {
    focus: noop,
    clear: noop,
    handleOnFocus: noop,
    handleOnBlur: noop,
    handleOnContainerPress: noop,
    handleOnInputPress: noop,
    handleOnChange: noop,
    handleOnChangeValue: noop,
    setHasValue: noop,
    setMultiline: noop,
  },
  onChangeObserver: createSubject(),
};
