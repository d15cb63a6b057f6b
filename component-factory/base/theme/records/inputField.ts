/*
 * Holds the shared part of the input field theme: the types of its record and the helpers with
 * which a brand fills them. For colours, inputFieldStates expands one resting set into interaction
 * and fill states, and inputFieldColors adds the parts that stay constant to such a set. Measures
 * come from a frame table common to the brands, combined in inputFieldSizes with the look that a
 * brand supplies for each size. Whether that look has a label decides between two layouts.
 */
import type { IconForm } from '../../icon/types.ts';
import { ElementSizeObject, sizeExtractorFactory } from '../blocks/sizes.ts';
import type { BrandTokens } from '../builders.ts';
import type { ColorToken, ElementSizeKey, PlainColor, TypographyAppearance } from '../tokens.ts';
import type { CloseButtonAppearance, CloseButtonVariant } from './closeButton.ts';

export type InputFieldSize = 'small' | 'medium' | 'large' | 'xLarge' | 'xxLarge' | 'xxxLarge';
export type InputFieldStatus = 'default' | 'disabled' | 'error' | 'readonly';
export type InputFieldInteraction = 'idle' | 'hover' | 'focused';
export type InputFieldFill = 'empty' | 'filled';

/** The colours that follow the field's state. */
export type InputFieldStateColors = {
  containerBackgroundColor: PlainColor;
  containerBorderColor: PlainColor;
  containerBoxShadow: string;
  labelColor: PlainColor;
  inputColor: PlainColor;
  additionalInfoColor: PlainColor;
  elementSlotOpacity: number;
};
export type InputFieldColors = InputFieldStateColors & {
  inputPlaceholderColor: PlainColor;
  closeButton: { appearance: CloseButtonAppearance; variant: CloseButtonVariant };
  element: {
    slotOpacity: number;
    container: { backgroundColor: ColorToken };
    content: {
      action: Record<'element' | 'selector', { fill: ColorToken }> & { text: { color: ColorToken } };
      button: { backgroundColor: ColorToken; color: ColorToken };
      staticText: { color: ColorToken };
    };
  };
};

export type InputFieldMeasures = {
  containerInnerPadding: number;
  containerSize: number;
  containerBorderRadius: number;
  containerBorderWidth: number;
  contentSize: number;
  contentFontSize: number;
  contentFontWeight: 400 | 600;
  contentVerticalAlignmentOffset: number;
  contentHorizontalAlignmentOffset: number;
  clearButtonSize: { token: ElementSizeKey; size: number };
  clearButtonContainerSize: number;
  /** A size without both has no floating label. */
  labelFontSizeActive?: number;
  labelAppearance?: TypographyAppearance;
  additionalInfoTextAppearance: TypographyAppearance;
  additionalInfoIconSize: ElementSizeKey;
  additionalInfoMarginVertical: ElementSizeKey;
  spaceBetween: number;
  element: {
    container: { size: number; borderRadius: number; paddingHorizontal: number };
    content: {
      action: Record<'element' | 'selector', { size: number }> & { text: { appearance: TypographyAppearance } };
      button: { size: number };
      staticText: { appearance: TypographyAppearance };
    };
  };
};

type InputFieldStates = Record<InputFieldInteraction, Record<InputFieldFill, InputFieldStateColors>>;
export type InputFieldRecord = {
  tokens: {
    size: Record<InputFieldSize, InputFieldMeasures>;
    defaultColors: InputFieldColors;
    /**
     * Read as status, then interaction, then fill, for example color.error.hover.filled.
     */
    color: Record<InputFieldStatus, InputFieldStates>;
    elements: { additionalInfoErrorIcon: IconForm; actionElementSelectorIcon: IconForm; readonlyIcon?: IconForm };
    disabledOpacity: number;
    boxShadowWidth: number;
  };
};

/**
 * Zero offsets and blur leave just the spread, so the shadow draws a line inside the box and takes
 * no layout space, unlike a border. insetRing(2, 'red') gives 'inset 0px 0px 0px 2px red'.
 */
export const insetRing = (width: number, color: PlainColor): string => `inset 0px 0px 0px ${width}px ${color}`;

type StateChanges = Partial<Record<'idleFilled' | 'hover' | 'focused', Partial<InputFieldStateColors>>>;
/** The colours of one status: those of an empty field at rest, and what changes when it is filled, hovered or focused. */
export const inputFieldStates = (resting: InputFieldStateColors, { idleFilled, hover, focused }: StateChanges = {}): InputFieldStates => {
  // Both start again from resting, not from idleFilled. A change given only for the filled field
  // at rest therefore disappears while the field is hovered or focused, unless hover and focused
  // repeat it.
  const hovered = { ...resting, ...hover };
  const active = { ...resting, ...focused };
  // With no changes passed, the six entries carry equal colours. The caller's resting object is
  // used uncopied for the empty idle field, and both fills of hover share one object, as do those
  // of focused, so copy before altering an entry.
  return {
    idle: { empty: resting, filled: { ...resting, ...idleFilled } },
    hover: { empty: hovered, filled: hovered },
    focused: { empty: active, filled: active },
  };
};

type Frame = { slot: ElementSizeKey; clear: ElementSizeKey; action: ElementSizeKey; text: TypographyAppearance };
/**
 * Size keys of the parts inside the field, independent of the brand. slot sets the size of an
 * element as well as that of the clear button's container, so the two stay equal.
 */
const frames: Record<InputFieldSize, Frame> = {
  small: { slot: 'xSmall', clear: 'xxxSmall', action: 'xxxSmall', text: 'body-75-02' },
  medium: { slot: 'small', clear: 'xxSmall', action: 'xSmall', text: 'body-75-02' },
  large: { slot: 'medium', clear: 'xxSmall', action: 'xSmall', text: 'body-100-02' },
  xLarge: { slot: 'medium', clear: 'xSmall', action: 'xSmall', text: 'body-100-02' },
  xxLarge: { slot: 'large', clear: 'xSmall', action: 'small', text: 'body-100-02' },
  xxxLarge: { slot: 'xLarge', clear: 'xSmall', action: 'small', text: 'body-200-02' },
};
/**
 * Turns a size key into the pair of token and number that clearButtonSize holds.
 */
const clearButton = sizeExtractorFactory(ElementSizeObject);

/** What each brand decides about one size of the field. */
export type InputFieldSizeLook = {
  /** Line height, size and vertical offset of the entered text. */
  text: [lineHeight: number, fontSize: number, offset: number];
  label?: [activeFontSize: number, appearance: TypographyAppearance];
  /** Corner keys of the field and of the elements in its slots. */
  corners: [field: ElementSizeKey, element: ElementSizeKey];
  button: ElementSizeKey;
};

/**
 * Font weight and info typography are single arguments because they are the same for the six
 * sizes; what a brand varies by size is in looks.
 */
export const inputFieldSizes = (
  { borderRadius, spacingNumeric }: BrandTokens,
  info: TypographyAppearance,
  contentFontWeight: InputFieldMeasures['contentFontWeight'],
  looks: Record<InputFieldSize, InputFieldSizeLook>,
): Record<InputFieldSize, InputFieldMeasures> => {
  const measures = (size: InputFieldSize): InputFieldMeasures => {
    const { slot, clear, action, text } = frames[size];
    const look = looks[size];
    // A size without a label gets the inline layout. This one test drives the inner padding, the
    // gap and the slot padding too, so dropping the label from a look changes more than the text.
    const isInline = look.label === undefined;
    // Inner padding and horizontal offset add up to the same sum in both layouts: inline 4 + 8 =
    // 12, labelled 8 + 4 = 12. A labelled xxxLarge is the exception with 8 + 8 = 16. Without a
    // label the spread of undefined adds nothing, so both label keys are absent together.
    return {
      containerInnerPadding: isInline ? 4 : 8,
      containerSize: ElementSizeObject[size],
      containerBorderRadius: borderRadius[look.corners[0]],
      containerBorderWidth: 1,
      contentSize: look.text[0],
      contentFontSize: look.text[1],
      contentFontWeight,
      contentVerticalAlignmentOffset: look.text[2],
      contentHorizontalAlignmentOffset: isInline || size === 'xxxLarge' ? 8 : 4,
      clearButtonSize: clearButton(clear),
      clearButtonContainerSize: ElementSizeObject[slot],
      ...(look.label && { labelFontSizeActive: look.label[0], labelAppearance: look.label[1] }),
      additionalInfoTextAppearance: info,
      additionalInfoIconSize: 'xxxSmall',
      additionalInfoMarginVertical: 'micro',
      spaceBetween: ElementSizeObject[isInline ? 'xxxSmall' : 'small'],
      element: {
        container: {
          size: ElementSizeObject[slot],
          borderRadius: borderRadius[look.corners[1]],
          paddingHorizontal: isInline ? spacingNumeric.s2 : spacingNumeric.s4,
        },
        content: {
          action: {
            element: { size: ElementSizeObject[action] },
            selector: { size: ElementSizeObject.xxxSmall },
            text: { appearance: text },
          },
          button: { size: ElementSizeObject[look.button] },
          staticText: { appearance: text },
        },
      },
    };
  };
  // Written out by key instead of looped, so the compiler reports a size added to the union but
  // left out here.
  return {
    small: measures('small'),
    medium: measures('medium'),
    large: measures('large'),
    xLarge: measures('xLarge'),
    xxLarge: measures('xxLarge'),
    xxxLarge: measures('xxxLarge'),
  };
};

/** The colours that no state changes, beside those of the field at rest. */
export const inputFieldColors = ({ palette }: BrandTokens, resting: InputFieldStateColors): InputFieldColors => ({
  ...resting,
  inputPlaceholderColor: palette.color_01[90],
  closeButton: { appearance: 'secondary', variant: 'light' },
  element: {
    slotOpacity: 1,
    container: { backgroundColor: 'color_01.70' },
    content: {
      action: { element: { fill: 'color_01.400' }, selector: { fill: 'color_01.400' }, text: { color: 'color_01.400' } },
      button: { backgroundColor: 'color_01.100', color: 'color_01.50' },
      staticText: { color: 'color_01.400' },
    },
  },
});
