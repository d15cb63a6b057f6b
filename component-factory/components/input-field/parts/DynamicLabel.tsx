/*
 * Lays the label over the text and lifts it when the field becomes active. As long as the active
 * state is the one of the first render, a plain box with a fixed transform does. The first change
 * swaps it for an animated box, which takes over at the old place. Both get their styles, rise and
 * scale from useLabelPlace, so the swap itself does not show.
 */
import { Box, Text, toBinary, useSpringValue } from '@component-factory/base';
import { round } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { useInputFieldContext } from '../state/InputFieldContext.ts';
import { useInputElementAlignment } from '../state/useInputElementAlignment.ts';

/** Brings a field's label and clear button into place. */
export const SPRING = { tension: 320, friction: 32, mass: 1 };

const LabelText = () => {
  const { themeSnapshot, props } = useInputFieldContext();
  const { size, color } = themeSnapshot;
  return (
    <Text
      appearance={size.labelAppearance}
      numberOfLines={1}
      styles={{ color: color.labelColor, lineHeight: size.contentSize }}
      native={{ attributes: { 'aria-hidden': true } }} // the input has the label as its name
    >
      {props.label}
    </Text>
  );
};

/** Where the label lies over the text, and how it moves out of its way. */
const useLabelPlace = () => {
  const { size } = useInputFieldContext().themeSnapshot;
  // If the theme has no active size, the content's size stands in: the scale is then 1 and the
  // label only rises.
  const { labelFontSizeActive = size.contentFontSize } = size;
  const align = useInputElementAlignment();
  // With a content size of 16 and an active size of 12, the label rises by 12 and shrinks to 0.75.
  // The origin at the left keeps its beginning in place while it shrinks.
  return {
    styles: { position: 'absolute', left: 0, right: 0, ...align(), transformOrigin: 'left center' } as const,
    rise: -labelFontSizeActive,
    scale: round(labelFontSizeActive / size.contentFontSize, 2),
  };
};

const MovingLabel = ({ from }: { from: boolean }) => {
  const { isActive } = useInputFieldContext().flags;
  const { styles, rise, scale } = useLabelPlace();
  // Begins where the standing label was, and the effect then sends it to the current state.
  // Beginning at isActive would leave the first move without an animation.
  const floating = useSpringValue(toBinary(from), { config: SPRING });
  useEffect(() => void floating.start({ to: toBinary(isActive) }), [floating, isActive]);
  const transform = [{ translateY: floating.to([0, 1], [0, rise]) }, { scale: floating.to([0, 1], [1, scale]) }];
  return (
    <Box.Animated pointerEvents="none" styles={styles} style={{ transform }}>
      <LabelText />
    </Box.Animated>
  );
};

const StandingLabel = ({ isActive }: { isActive: boolean }) => {
  const { styles, rise, scale } = useLabelPlace();
  return (
    <Box pointerEvents="none" styles={styles} style={isActive && { transform: [{ translateY: rise }, { scale }] }}>
      <LabelText />
    </Box>
  );
};

/** The label, which makes room for the text. It costs an animation only once it moves. */
export const DynamicLabel = () => {
  const { isActive, shouldRenderLabel } = useInputFieldContext().flags;
  const [first] = useState(isActive);
  const [hasMoved, setMoved] = useState(false);
  // This is not set back, so a return to the first state is animated as well.
  if (isActive !== first && !hasMoved) setMoved(true);
  if (!shouldRenderLabel) return null;
  return hasMoved ? <MovingLabel from={first} /> : <StandingLabel isActive={isActive} />;
};
