import { Box } from '@component-factory/base';
import { Chip } from '#chip/index.ts';
import { useCalendarTheme } from '../parts/useCalendarTheme.ts';

type ChoiceChipProps = {
  label: string;
  /** What a screen reader says in place of the label. */
  name?: string;
  isSelected: boolean;
  isCurrent: boolean;
  disabled?: boolean;
  textCase?: 'upper';
  onPress: () => void;
};

/** A year or a month in a list of four columns. */
export const ChoiceChip = ({ name, isSelected, isCurrent, ...props }: ChoiceChipProps) => {
  const { container, chip } = useCalendarTheme().yearMonthSelection;
  const look = isSelected ? chip.selected : isCurrent ? chip.current : chip.default;
  return (
    <Box styles={{ ...container, width: '25%', justifyContent: 'center' }}>
      <Chip
        {...look}
        {...props}
        size={chip.size}
        accessibility={{ accessibilityLabel: name ?? props.label, accessibilityState: { selected: isSelected } }}
      />
    </Box>
  );
};
