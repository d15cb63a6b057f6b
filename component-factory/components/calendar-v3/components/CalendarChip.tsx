import { Box, type CalendarChipState, shouldRender, Text, useElementSize, useHandler } from '@component-factory/base';
import { memo } from 'react';
import type { CalendarStateFlags } from '../types.ts';
import { compareStateFlags } from '../utils/compareStateFlags.ts';
import { useCalendarTheme } from './useCalendarTheme.ts';

export type CalendarChipFlags = Pick<CalendarStateFlags, 'isSelected' | 'isToday' | 'isDisabled' | 'isHidden'>;

type Look = { label?: string; state?: CalendarChipFlags; isHeader?: boolean; testID?: string };
export type CalendarChipProps<T = string> = Look & {
  /** What a press reports; else the label. */
  date?: T;
  onPress?: (value: T | string) => void;
};

const stateOf = ({ isHeader, state = {} }: Look): CalendarChipState => {
  if (isHeader) return 'header';
  if (state.isSelected) return 'selected';
  if (state.isToday) return 'current';
  return state.isDisabled ? 'disabled' : 'default';
};

const Chip = ({ press, ...look }: Look & { press: () => void }) => {
  const { chip } = useCalendarTheme();
  const { touchTarget } = useElementSize('small');
  const { label, state = {}, isHeader, testID } = look;
  if (!label || state.isHidden) return <Box sx={{ minWidth: chip.default.container.minWidth }} />;

  const { container, text } = chip[stateOf(look)];
  return (
    <Box
      sx={container}
      hitSlop={touchTarget}
      onPress={press}
      disabled={state.isDisabled}
      accessibility={{ accessibilityRole: 'button', ...(!isHeader && { accessibilityState: { selected: Boolean(state.isSelected) } }) }}
      testID={testID}
    >
      <Text {...text} selectable={false}>
        {label}
      </Text>
    </Box>
  );
};

const KeptChip = memo(Chip, (before, after) =>
  shouldRender(before.label !== after.label || before.isHeader !== after.isHeader || compareStateFlags(before.state, after.state)),
);

/** A month or a year to choose, or the one shown. Its press always reports the latest value. */
export const CalendarChip = <T = string,>({ date, onPress, ...look }: CalendarChipProps<T>) => {
  const press = useHandler(() => onPress?.(date ?? look.label ?? ''));
  return <KeptChip {...look} press={press} />;
};
