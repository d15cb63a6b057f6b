import { Box } from '@component-factory/base';
import { ChipsCarousel, createLook } from '@vantor/core/screen-kit';
import { useShortAmount } from '#components/useAmountText.ts';

interface AmountSelectorProps {
  suggestions: readonly number[];
  /** The chip that is selected; less than 0 for none. */
  indexSelected: number;
  onPressChip: (index: number) => void;
}

const useMargin = createLook({ tvq: 's6', qx: undefined } as const);

/** Amounts that can be chosen with one press. */
export const AmountSelector = ({ suggestions, ...chips }: AmountSelectorProps) => {
  const mt = useMargin();
  const write = useShortAmount();
  if (suggestions.length === 0) return null;
  return (
    <Box sx={{ mt }}>
      <ChipsCarousel {...chips} items={suggestions.map(write)} testIdAll="nestra-add-money-chip-" />
    </Box>
  );
};
