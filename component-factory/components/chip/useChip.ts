import {
  type BoxProps,
  type ChipAppearance,
  type ChipState,
  type ChipStatus,
  useValueChangeReaction,
  type WithTheme,
} from '@component-factory/base';
import { useControlStatus } from '#control-status/index.ts';
import { nearestIn } from '#look/index.ts';
import type { ChipDefaultProps } from './types.ts';

const nearestAppearance = nearestIn<ChipAppearance>(['primary', 'secondary', 'tertiary']);

/** A chosen chip looks chosen, also under a mouse or with the keyboard's focus. */
const statusOf = (touched: ChipStatus, selected: boolean): ChipStatus =>
  selected && touched !== 'pressed' && touched !== 'disabled' ? 'selected' : touched;

/** What the shapes of a chip share: the look of its state, and the properties of what is pressed. */
export const useChip = (
  { chip }: WithTheme<'chip'>,
  { selected = false, onChange, variant = 'light', appearance = 'primary', accessibility, ...props }: ChipDefaultProps,
): { state?: ChipState; press: BoxProps } => {
  const { onPress, disabled, testID, ref } = props;
  const { status, handlers } = useControlStatus({ disabled });
  useValueChangeReaction(selected, (isSelected) => onChange?.(isSelected));
  const state = nearestAppearance(chip.variants[variant], appearance)?.[statusOf(status as ChipStatus, selected)];
  if (!onPress) return { state, press: { testID, ref, accessibility } }; // a label alone
  return {
    state,
    press: {
      ...handlers,
      onPress,
      disabled,
      testID,
      ref,
      accessibility: {
        accessibilityRole: 'button',
        ...accessibility,
        accessibilityState: { selected, ...accessibility?.accessibilityState },
      },
    },
  };
};
