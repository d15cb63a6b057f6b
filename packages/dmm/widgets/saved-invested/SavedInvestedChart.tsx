import { Box, type ColorValue } from '@component-factory/base';
import { LinearGradient } from '@component-factory/components';
import { BaseContainerConstants, withMultiApp } from '@vantor/core/screen-kit';
import type { SavedInvestedEntry } from './useSavedInvestedData.ts';
import { getSavingsPercentage } from './utilities.ts';

interface SavedInvestedChartProps {
  selectedCycleId: string;
  categories: readonly SavedInvestedEntry[];
  maxAmount: number;
}

interface BrandProps {
  colorBars: { default: ColorValue; selected: readonly [ColorValue, ColorValue] };
}

/** Makes way for its neighbours when there are many. */
const BAR = { width: '75%', maxWidth: 6, overflow: 'hidden' } as const;

const SavedInvestedChartCore = ({ selectedCycleId, categories, maxAmount, colorBars }: SavedInvestedChartProps & BrandProps) => (
  <Box sx={{ width: '100%', height: 50, alignItems: 'flex-end', mt: 's6' }}>
    {categories.map(({ cycleId, amount }) => {
      const isSelected = cycleId === selectedCycleId;
      return (
        <Box key={cycleId} styles={{ flex: 1, height: '100%', alignItems: 'flex-end' }}>
          <Box
            sx={{ ...BAR, br: isSelected ? 'micro' : 'pico', bg: colorBars.default }}
            style={{ height: `${getSavingsPercentage(amount, maxAmount)}%` }}
          >
            {isSelected && <LinearGradient {...BaseContainerConstants.GRADIENT} colors={colorBars.selected.map((value) => ({ value }))} />}
          </Box>
        </Box>
      );
    })}
  </Box>
);

const SavedInvestedChartTvq = (props: SavedInvestedChartProps) => (
  <SavedInvestedChartCore {...props} colorBars={{ default: 'color_01.80', selected: ['color_02.80', 'color_02.90'] }} />
);
const SavedInvestedChartQx = (props: SavedInvestedChartProps) => (
  <SavedInvestedChartCore {...props} colorBars={{ default: 'color_01.70', selected: ['color_02.100', 'color_02.100'] }} />
);

/** A bar for each month, with the selected cycle's in colour. */
export const SavedInvestedChart = withMultiApp({ tvq: SavedInvestedChartTvq, qx: SavedInvestedChartQx });
