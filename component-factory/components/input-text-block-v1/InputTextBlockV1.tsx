/*
 * Draws an input that is as wide as its text, with a suffix, an action icon, a counter and
 * messages around it. `useInputTextBlock` supplies the text that both `TextRoom` and the counter
 * use, so width and count follow the same string. The theme's look is chosen by size and weight.
 * Focus is kept as state here, because no field stands around the input, and it decides what
 * `ActionSlot` shows; the slot's presses act on the input through `inputRef`.
 */
import {
  assertDefined,
  Box,
  type BoxProps,
  type ElementSizeKey,
  type IconForm,
  Input,
  type InputElementNative,
  type InputProps,
  type InputTextBlockWeight,
  mergeRefs,
  Text,
  useThemeSelector,
} from '@component-factory/base';
import { type Ref, useMemo, useState } from 'react';
import { InputField } from '#input-field/index.ts';
import { TextRoom } from '#input-text-block/TextRoom.tsx';
import { nearestSize } from '#look/index.ts';
import { Typography } from '#typography/index.ts';
import { keepsFocus } from '../input-field/parts/mouse';
import { ActionSlot } from './ActionSlot.tsx';
import { AdditionalInfo, type AdditionalInfoProps } from './AdditionalInfo.tsx';
import { useInputTextBlock } from './useInputTextBlock.ts';

/**
 * The field's own part for message room, used here without a field.
 */
const { SpaceBetween } = InputField.components;

/**
 * `sx` styles the outer box, while `testID` goes to the input inside.
 */
export type InputTextBlockV1Props = Pick<BoxProps, 'sx' | 'testID'> & {
  size?: ElementSizeKey;
  /**
   * Selects the text appearances for both the input and the suffix, so the two stay matched.
   */
  fontWeight?: InputTextBlockWeight;
  /** Where the text stands, and the counter below it. */
  alignItems?: 'flex-start' | 'center' | 'flex-end';
  /**
   * The block sets the three omitted properties itself: the reference is merged with its own, and
   * the appearance follows from the theme.
   */
  input?: Omit<InputProps, 'ref' | 'testID' | 'appearance'>;
  /** Leads into the text; while that is written, a button to clear it takes its place. */
  actionIcon?: { icon: IconForm };
  /** Stands behind the text. */
  suffix?: string;
  /**
   * Both lists may be empty: `AdditionalInfo` then draws nothing.
   */
  additionalInfo?: AdditionalInfoProps;
  /** Keeps the room for messages. */
  spaceBetween?: boolean;
  /** With `maxLength` there is one. */
  hideCharacterCounter?: boolean;
  /**
   * Receives the input element itself, not the handle that a field gives.
   */
  ref?: Ref<InputElementNative>;
};

/**
 * Kept outside the component so that a block without `input` passes the same object to
 * `useInputTextBlock` at every drawing.
 */
const NO_INPUT: InputProps = {};
/**
 * Absolute placement takes the input out of the layout, so its room is sized by the text and not
 * by the input. The input then fills that room. `input.styles` is spread after these values and
 * can override them.
 */
const OVER_ITS_ROOM = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  width: '100%',
  minWidth: 0,
  backgroundColor: 'transparent',
} as const;

/**
 * Flattens the theme's record for one size: the measures, the colours that all sizes share, and
 * the appearances of one weight under `text`. The block can't be drawn in a theme without this
 * record, which the assertion checks before anything is read from it.
 */
const useLook = (size: ElementSizeKey, weight: InputTextBlockWeight) => {
  const record = useThemeSelector(({ inputTextBlockV1 }) => inputTextBlockV1, { componentName: 'InputTextBlock.V1' });
  assertDefined(record, 'The theme of InputTextBlock.V1');
  // Falls back to `xxLarge`, which is also the block's default size, when `nearestSize` finds
  // nothing.
  const look = nearestSize(record.size, size) ?? record.size.xxLarge;
  return { ...look, colors: record.colors, text: look.textBlockAppearances[weight] };
};

/**
 * The lower area is rendered for any of three reasons: `spaceBetween`, given messages or a
 * `maxLength`. Hiding the counter therefore doesn't take the area away while `maxLength` is set.
 */
const Block = ({
  size = 'xxLarge',
  fontWeight = 'medium',
  alignItems = 'center',
  input = NO_INPUT,
  actionIcon,
  suffix,
  additionalInfo,
  spaceBetween = false,
  hideCharacterCounter = false,
  sx,
  testID,
  ref,
}: InputTextBlockV1Props) => {
  const { text: appearances, icons, colors, ...look } = useLook(size, fontWeight);
  const { inputRef, text, readAgain, handleOnChange } = useInputTextBlock(input);
  // The merged reference must stay the same between drawings: React detaches and attaches again
  // whenever it gets a new one, which would briefly leave `inputRef` empty.
  const attach = useMemo(() => mergeRefs([ref, inputRef]), [ref, inputRef]);
  const [isFocused, setFocused] = useState(false);
  // Without `editable` the input counts as editable. When it is false, the whole block takes no
  // presses, the action icon included.
  const { maxLength, editable = true } = input;
  // Asks whether a list was given, not whether it has entries. Notes are looked at only if
  // `errorMessage` is null or undefined.
  const hasMessages = Boolean(additionalInfo?.errorMessage ?? additionalInfo?.infoMessage);
  return (
    <Box
      {...keepsFocus}
      pointerEvents={editable ? 'auto' : 'none'}
      styles={{ flexDirection: 'column', width: '100%', overflow: 'hidden' }}
      sx={sx}
    >
      <Box styles={{ width: '100%', alignItems: 'flex-end', justifyContent: alignItems }}>
        <TextRoom text={text} placeholder={input.placeholder} secureTextEntry={input.secureTextEntry} appearance={appearances.input}>
          <Input
            {...input}
            ref={attach}
            testID={testID}
            appearance={appearances.input}
            placeholderTextColor={colors.placeholder}
            styles={{ color: colors.input, ...OVER_ITS_ROOM, ...input.styles }}
            onChange={handleOnChange}
            onFocus={(event) => {
              // This listener replaces the one spread from `input`, so the owner's has to be
              // called by hand; without this line it would never hear of the focus. `onBlur` does
              // the same.
              input.onFocus?.(event);
              setFocused(true);
            }}
            onBlur={(event) => {
              input.onBlur?.(event);
              setFocused(false);
              readAgain();
            }}
          />
        </TextRoom>
        <Box styles={{ alignItems: 'flex-end', flexShrink: 0 }}>
          {suffix && (
            <Box sx={appearances.suffix.container}>
              <Text appearance={appearances.suffix.appearance} styles={{ color: colors.input }}>
                {suffix}
              </Text>
            </Box>
          )}
          {actionIcon && (
            <ActionSlot
              look={icons}
              icon={actionIcon.icon}
              fill={colors.baseIcon.fill}
              isFocused={isFocused}
              onFocus={() => inputRef.current?.focus()}
              onClear={() => inputRef.current?.clear()}
            />
          )}
        </Box>
      </Box>
      <SpaceBetween
        shouldRender={spaceBetween || hasMessages || maxLength !== undefined}
        styles={{ width: '100%', flexDirection: 'column', alignItems: 'center' }}
        sx={{ mb: 'micro' }}
      >
        {maxLength !== undefined && !hideCharacterCounter && (
          <Box styles={{ width: '100%', justifyContent: alignItems }}>
            <Typography appearance={look.additionalInfo.appearance} colorToken={colors.characterCounter}>
              {`${text.length}/${maxLength}`}
            </Typography>
          </Box>
        )}
        {additionalInfo && <AdditionalInfo {...additionalInfo} />}
      </SpaceBetween>
    </Box>
  );
};

/** The earlier form of the input text block: an input alone, not a field. */
export const InputTextBlockV1 = Object.assign(Block, { displayName: 'InputTextBlock.V1' });
