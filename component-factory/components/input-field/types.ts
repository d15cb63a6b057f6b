import type {
  ChangeSource,
  ColorValue,
  ElementSizeKey,
  InputElementNative,
  InputFieldColors,
  InputFieldMeasures,
  InputFieldRecord,
  InputProps,
  InteractionStatus,
  MaskDefinition,
  StyleRecord,
} from '@component-factory/base';
import type { ReactElement, ReactNode, RefObject } from 'react';
import type { PointerEvent } from 'react-native';
import type { Subject } from 'rxjs';

export type InputFieldValue = string | number;
/** A text, or an element that is drawn as it is. */
export type InputFieldMessage = string | ReactElement;
/** The field's frame, or the text input in it. */
export type InputFieldPressOrigin = 'container' | 'input';

/** A mask may bring properties for its field, which win over the field's own. */
export type InputFieldMask = Record<string, never> | (MaskDefinition & Omit<InputFieldProps, 'mask'>);

export type InputFieldEvents = {
  /** Every change, at once. With a mask `value` is the text without it, unless `useMaskedValue` is set. */
  onChange?: (value: string, maskedValue?: string) => void;
  /** The last change, once no other has come for `debounceTime`. */
  onChangeValue?: (value: string, maskedValue: string | undefined, source: ChangeSource) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onClear?: () => void;
  onPress?: (origin: InputFieldPressOrigin) => void;
  onKeyPress?: (key: string) => void;
  /** Told when text is pasted into the empty field. */
  onPaste?: (text: string) => void;
  /** Told the height of a field that grows. */
  onContentSizeChange?: (height: number) => void;
  /** Second listeners, called after the first. */
  $_onChange?: (value: string, maskedValue?: string) => void;
  $_onFocus?: () => void;
  $_onBlur?: () => void;
};

export type InputFieldProps = InputFieldEvents & {
  /** The text of a controlled field, which shows it even if its owner refuses a change. A number is an amount. */
  value?: InputFieldValue;
  defaultValue?: InputFieldValue;
  /** Floats above the text on sizes that have room for it; else it serves as placeholder. */
  label?: string;
  placeholder?: string;
  /** Marks label and placeholder with an asterisk. */
  required?: boolean;
  /** What screen readers call the field; else its label or placeholder. */
  name?: string;
  size?: ElementSizeKey;
  editable?: boolean;
  disabled?: boolean;
  readOnly?: boolean;
  /** Shown under the field, which then looks wrong. */
  errorMessage?: readonly InputFieldMessage[];
  infoMessage?: readonly InputFieldMessage[];
  forceErrorStatus?: boolean;
  /** Keeps the label floating. */
  forceLabelState?: boolean;
  clearButton?: boolean;
  forceClearButtonState?: boolean;
  /** Shows the clear button also while the field isn't focused. */
  forceClearWhenHasValue?: boolean;
  /** Milliseconds without a change until `onChangeValue`. */
  debounceTime?: number;
  /** Keeps room for the messages. */
  spaceBetween?: boolean;
  /** Set by the form that the field stands in. */
  _formField?: unknown;
  mask?: InputFieldMask;
  /** Reports the text as it is shown. */
  useMaskedValue?: boolean;
  /** A completion, drawn behind the text. */
  suggestionText?: string;
  startElement?: ReactNode;
  endElement?: ReactNode;
  width?: StyleRecord['width'];
  placeholderTextColor?: ColorValue;
  _inputStyles?: StyleRecord;
  _inputContainerStyles?: StyleRecord;
  /** A second place for the field's handle. */
  _api?: RefObject<InputFieldHandle | null>;
} & Pick<InputProps, 'numberOfLines' | 'maxNumberOfLines' | 'maxLength' | 'secureTextEntry' | 'inputMode' | 'testID' | 'native' | 'web'>;

/** What a field's reference receives; it always tells the present state. */
export type InputFieldHandle = {
  readonly isActive: boolean;
  readonly element: InputElementNative['element'];
  /** The text, without its mask unless `useMaskedValue` is set. */
  getValue: () => string | undefined;
  /** Changes the text without a report. */
  setNativeValue: (text: string) => void;
  /** Changes the text and reports it. */
  updateValue: (text: string) => void;
  clear: () => void;
  focus: () => void;
  blur: () => void;
  select: (start: number, end?: number) => void;
  scrollToEnd: () => void;
};

/** What the field's colours follow from. */
export type InputFieldStatusFlags = Record<'isHover' | 'isError' | 'isDisabled' | 'isFilled' | 'isFocused' | 'isReadonly', boolean>;

export type InputFieldFlags = InputFieldStatusFlags &
  Record<
    | 'isEnabled'
    /** The label floats. */
    | 'isActive'
    | 'isControlled'
    | 'isMasked'
    | 'isMultiline'
    /** A small field, without a floating label. */
    | 'isInline'
    | 'hasValue'
    | 'shouldRenderLabel'
    | 'shouldUseLabelAsThePlaceholder'
    | 'clearButtonIsVisible',
    boolean
  >;

export type InputFieldThemeSnapshot = {
  size: InputFieldMeasures;
  color: InputFieldColors;
  elements: InputFieldRecord['tokens']['elements'];
};

type Defaulted = 'size' | 'debounceTime' | 'clearButton' | 'editable' | 'errorMessage' | 'infoMessage' | 'spaceBetween';
/** The text is not among them: it changes with every key, and only what shows it draws again. See `useInputFieldValue`. */
export type PreparedInputFieldProps = Omit<InputFieldProps, 'value' | 'mask' | Defaulted> &
  Required<Pick<InputFieldProps, Defaulted>> & { mask?: MaskDefinition };

export type InputFieldChange = { value: string; maskedValue?: string };

export type InputFieldHandlers = {
  focus: () => void;
  clear: () => void;
  handleOnFocus: () => void;
  handleOnBlur: () => void;
  handleOnContainerPress: () => void;
  handleOnInputPress: () => void;
  handleOnChange: (value: string, maskedValue?: string) => void;
  handleOnChangeValue: (value: string, maskedValue: string | undefined, source: ChangeSource) => void;
  /** Tells the field that its text came or went in another way than by typing. */
  setHasValue: (hasValue: boolean) => void;
  setMultiline: (isMultiline: boolean) => void;
};

/** The state of a field, for the parts that it is built of. */
export type InputFieldContextValue = {
  inputId: string;
  themeSnapshot: InputFieldThemeSnapshot;
  inputRef: RefObject<InputElementNative | null>;
  /** As the caller gave them. */
  rawProps: Omit<InputFieldProps, 'value'>;
  props: PreparedInputFieldProps;
  flags: InputFieldFlags;
  styles: { input: StyleRecord };
  interaction: {
    handlers: Record<'onPointerEnter' | 'onPointerLeave', (event: PointerEvent) => void>;
    status: InteractionStatus;
    flags: InputFieldStatusFlags;
  };
  handlers: InputFieldHandlers;
  /** Tells of each new text that the field shows. */
  onChangeObserver: Subject<InputFieldChange>;
};
