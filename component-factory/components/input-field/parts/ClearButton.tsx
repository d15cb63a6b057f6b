/*
 * Shows, animates and runs the button that empties a field. ClearButton decides whether a slot is
 * mounted, and Slot follows the visibility flag with one spring that drives width, opacity and
 * scale. Once needed, the slot stays mounted when the flag goes off, so that it can animate out; a
 * disabled or read-only field drops it at once.
 */
import { Box, type CloseButtonAppearance, type ElementSizeKey, toBinary, useSize, useSpringAction } from '@component-factory/base';
import { useEffect, useState } from 'react';
import { CloseButton } from '#close-button/index.ts';
import { useActionLabels } from '#header-title/index.ts';
import { useInputFieldContext } from '../state/InputFieldContext.ts';
import { useInputElementAlignment } from '../state/useInputElementAlignment.ts';
import { SPRING } from './DynamicLabel.tsx';
import { keepsFocus, skippedByTab } from './mouse';

export type ClearButtonProps = {
  size?: ElementSizeKey;
  /** The room that the button takes when it shows. */
  containerWidth?: number;
  appearance?: CloseButtonAppearance;
  onPress?: () => void;
};

type SlotProps = ClearButtonProps & { isThereAtOnce: boolean };

const Slot = ({ size: ownSize, containerWidth, appearance, onPress, isThereAtOnce }: SlotProps) => {
  const { themeSnapshot, flags, handlers, props: field } = useInputFieldContext();
  const { size, color } = themeSnapshot;
  const sizeOf = useSize();
  const button = ownSize ?? size.clearButtonSize.token;
  // The caller's width wins; otherwise a size of its own brings that size's container, and with
  // neither the theme decides.
  const width = containerWidth ?? (ownSize ? sizeOf(ownSize).container : size.clearButtonContainerSize);
  const align = useInputElementAlignment({ spacings: {} });

  const isVisible = flags.clearButtonIsVisible;
  // With either of these set, the button is not given skippedByTab.
  const isLasting = field.forceClearButtonState || field.forceClearWhenHasValue;
  // This gets the visibility at the field's first render, while the effect below follows the
  // current one.
  const { source, signal, start } = useSpringAction({ visible: isThereAtOnce, config: SPRING });
  useEffect(() => void start(toBinary(isVisible)), [start, isVisible]);
  const label = useActionLabels().clear;
  if (!signal) return null;

  // The field's own clearing is called before the caller's onPress.
  const clear = () => {
    handlers.clear();
    onPress?.();
  };
  // First the slot opens, then the button comes.
  const shown = source.to([0.5, 1], [0, 1], 'clamp');
  // At 0.5 the slot has its full width and the button is still at opacity and scale 0; at 0.75
  // both are 0.5. On the way out the button goes first and the slot closes after it.
  return (
    <Box.Animated
      styles={{ ...align(sizeOf(button).container), justifyContent: 'center', alignItems: 'flex-start' }}
      style={{ width: source.to([0, 0.5], [0, width], 'clamp'), opacity: shown, transform: [{ scale: shown }] }}
    >
      <CloseButton
        {...keepsFocus}
        {...(!isLasting && skippedByTab)}
        {...color.closeButton}
        appearance={appearance ?? color.closeButton.appearance}
        size={button}
        onPress={isVisible ? clear : undefined}
        accessibilityLabel={label}
      />
    </Box.Animated>
  );
};

/** Empties the field. It shows while there is something to clear. */
export const ClearButton = (props: ClearButtonProps) => {
  const { props: field, flags } = useInputFieldContext();
  const [isThereAtOnce] = useState(flags.clearButtonIsVisible);
  const [isNeeded, setNeeded] = useState(isThereAtOnce);
  // Set while rendering, so React renders again before anything without the slot is shown. The
  // check of isNeeded keeps this from looping.
  if (flags.clearButtonIsVisible && !isNeeded) setNeeded(true);
  if (!isNeeded || !field.clearButton || flags.isDisabled || flags.isReadonly) return null;
  return <Slot {...props} isThereAtOnce={isThereAtOnce} />;
};
