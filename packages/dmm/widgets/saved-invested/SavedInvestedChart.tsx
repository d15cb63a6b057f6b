import { Box } from '@component-factory/base';
import { LinearGradient } from '@component-factory/components';
import { BaseContainerConstants, createLook } from '@vantor/core/screen-kit';
import type { SavedInvestedEntry } from './useSavedInvestedData.ts';
import { getSavingsPercentage } from './utilities.ts';

interface SavedInvestedChartProps {
  selectedCycleId: string;
  categories: readonly SavedInvestedEntry[];
  maxAmount: number;
}

/** Makes way for its neighbours when there are many. */
const BAR = { width: '75%', maxWidth: 6, overflow: 'hidden' } as const;

const useColorBars = createLook({
  tvq: { default: 'color_01.80', selected: ['color_02.80', 'color_02.90'] },
  qx: { default: 'color_01.70', selected: ['color_02.100', 'color_02.100'] },
} as const);

/** A bar for each month, with the selected cycle's in colour. */
export const SavedInvestedChart = ({ selectedCycleId, categories, maxAmount }: SavedInvestedChartProps) => {
  const colorBars = useColorBars();
  return (
    <Box sx={{ width: '100%', height: 50, alignItems: 'flex-end', mt: 's6' }}>
      {categories.map(({ cycleId, amount }) => {
        const isSelected = cycleId === selectedCycleId;
        return (
          <Box key={cycleId} styles={{ flex: 1, height: '100%', alignItems: 'flex-end' }}>
            <Box
              sx={{ ...BAR, br: isSelected ? 'micro' : 'pico', bg: colorBars.default }}
              style={{ height: `${getSavingsPercentage(amount, maxAmount)}%` }}
            >
              {isSelected && (
                <LinearGradient {...BaseContainerConstants.GRADIENT} colors={colorBars.selected.map((value) => ({ value }))} />
              )}
            </Box>
          </Box>
        );
      })}
    </Box>
  );
};
