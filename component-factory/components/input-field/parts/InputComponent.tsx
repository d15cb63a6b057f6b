/*
 * Connects the base Input with the field's state. Flags, theme and handlers come from the context,
 * the text from a hook of its own, and the caller's additions are merged in. A change runs through
 * reportChange to the caller, the handlers and the observer, while takeBack serves as Input's
 * onRefused.
 */
import { type ChangeSource, Input, type InputProps, mergeFn } from '@component-factory/base';
import { useInputFieldContext, useInputFieldValue } from '../state/InputFieldContext.ts';
import { useInputElementAlignment } from '../state/useInputElementAlignment.ts';
import { keepsClicks } from './mouse';
import { textOf } from './textOf.ts';

/**
 * The events add to the field's own instead of replacing them. testID and placeholderTextColor
 * count only where the field's props leave them out.
 */
type OwnProps = Pick<
  InputProps,
  | 'appearance'
  | 'styles'
  | 'testID'
  | 'selectionColor'
  | 'placeholderTextColor'
  | 'onChange'
  | 'onKeyPress'
  | 'onPaste'
  | 'onContentSizeChange'
> &
  Partial<Record<'onPress' | 'onFocus' | 'onBlur', () => void>>;

/** The field's text input. */
export const InputComponent = ({ styles, ...own }: OwnProps) => {
  const { inputId, inputRef, themeSnapshot, rawProps, props, flags, handlers, onChangeObserver, ...field } = useInputFieldContext();
  // The text is not taken from the context value above, so this part can follow it while the
  // memoised composition around it is not drawn again.
  const value = useInputFieldValue();
  const { size, color } = themeSnapshot;
  // With a label the text sits low to leave room above it. In a field of several lines the margin
  // below is what remains: a container of 56, borders of 1, content of 24 and a top margin of 24
  // leave 6.
  const margins = useInputElementAlignment({ align: flags.shouldRenderLabel ? 'flex-end' : 'center' })();
  /** As much as under a single line. */
  const marginBottom = size.containerSize - 2 * size.containerBorderWidth - size.contentSize - margins.marginTop;

  const reportChange = (text: string, masked: string | undefined, source: ChangeSource) => {
    // The masked text is reported only if the field asks for it and it is not empty. A text 1234
    // masked as 1.234 is reported as 1.234 with useMaskedValue, else as 1234.
    const reported = (props.useMaskedValue && masked) || text;
    own.onChange?.(reported, masked, source);
    handlers.handleOnChange(reported, masked);
    handlers.handleOnChangeValue(reported, masked, source);
    onChangeObserver.next({ value: reported, maskedValue: masked });
  };
  // Brings the has-value state and the observer in line with the text it is given, without calling
  // onChange or the change handlers.
  const takeBack = (text: string, masked: string | undefined) => {
    handlers.setHasValue(text !== '');
    onChangeObserver.next({ value: text, maskedValue: masked });
  };
  // The order of the spreads decides: own comes first, so the field's settings override it, but
  // own styles come last and win. The field's native and web props can replace even the id and the
  // name set here. onPaste stays unset when neither side listens.
  return (
    <Input
      {...own}
      ref={inputRef}
      value={value}
      defaultValue={props.defaultValue}
      mask={props.mask}
      maxLength={props.maxLength}
      numberOfLines={props.numberOfLines}
      maxNumberOfLines={props.maxNumberOfLines}
      secureTextEntry={props.secureTextEntry}
      inputMode={props.inputMode}
      editable={flags.isEnabled}
      disabled={flags.isDisabled}
      testID={props.testID ?? own.testID}
      placeholder={props.placeholder}
      placeholderTextColor={
        props.placeholderTextColor ??
        own.placeholderTextColor ??
        (flags.shouldUseLabelAsThePlaceholder ? color.labelColor : color.inputPlaceholderColor)
      }
      onChange={reportChange}
      onRefused={takeBack}
      onPress={flags.isDisabled ? undefined : mergeFn(handlers.handleOnInputPress, own.onPress)}
      onFocus={mergeFn(handlers.handleOnFocus, own.onFocus)}
      onBlur={mergeFn(handlers.handleOnBlur, own.onBlur)}
      onKeyPress={mergeFn(props.onKeyPress, own.onKeyPress)}
      onPaste={(props.onPaste ?? own.onPaste) && mergeFn(props.onPaste, own.onPaste)}
      onContentSizeChange={mergeFn(props.onContentSizeChange, own.onContentSizeChange)}
      styles={{
        minWidth: 0, // browsers give a field room for 20 characters
        ...field.styles.input,
        ...margins,
        ...(flags.isMultiline ? { marginRight: size.containerInnerPadding, marginBottom } : { height: size.contentSize }),
        ...props._inputStyles,
        ...styles,
      }}
      native={{
        ...keepsClicks,
        id: inputId,
        accessibilityHint: textOf(flags.isError ? props.errorMessage : props.infoMessage),
        ...props.native,
      }}
      web={{ name: props.name ?? rawProps.label ?? rawProps.placeholder, ...props.web }}
    />
  );
};
