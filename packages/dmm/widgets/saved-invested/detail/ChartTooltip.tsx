import { Box, type BoxProps, pxToNumber } from '@component-factory/base';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { Amount } from '#components/amounts/Amount.tsx';
import { getTooltipTextSize, getTooltipWidth } from '../utilities.ts';
import { BAR_WIDTH } from './measures.ts';

interface ChartTooltipProps {
  amount: number;
  /** Which way it leans: those of the outer bars stay within the chart. */
  position: 'flex-start' | 'center' | 'flex-end';
}

/** Below the months' names. */
const TOP = 215;
/** More than any amount takes. */
const ROOM = 170;
/** How far one that leans to a side reaches beyond its bar on the other. */
const BEYOND = 8;
const PLACES = {
  'flex-start': { right: -BEYOND, alignItems: 'flex-end' },
  center: { left: (BAR_WIDTH - ROOM) / 2, alignItems: 'center' },
  'flex-end': { left: -BEYOND, alignItems: 'flex-start' },
} as const;

const useSurroundings = createLook<(amount: number) => BoxProps>({
  tvq: (amount) => ({ styles: { width: getTooltipWidth(amount), justifyContent: 'center' } }),
  qx: () => ({ sx: { ph: 's3' } }),
});

/** The amount of a bar, below it. */
export const ChartTooltip = ({ amount, position }: ChartTooltipProps) => {
  const { borderRadius, colorPalette } = useDesignSystemTheme();
  const side = pxToNumber(borderRadius.micro);
  return (
    <Box
      native={{ pointerEvents: 'none', 'aria-hidden': true }}
      styles={{ position: 'absolute', top: TOP, width: ROOM, flexDirection: 'column', ...PLACES[position] }}
    >
      <Box
        styles={{
          width: 0,
          height: 0,
          marginHorizontal: position === 'center' ? 0 : BEYOND + BAR_WIDTH / 2 - side,
          borderLeftWidth: side,
          borderRightWidth: side,
          borderBottomWidth: side,
          borderStyle: 'solid',
          borderLeftColor: 'transparent',
          borderRightColor: 'transparent',
          borderBottomColor: colorPalette.color_01[400],
        }}
      />
      <Box sx={{ bg: 'color_01.400', br: 'xxxSmall', pv: 's2' }} styles={{ alignItems: 'center' }}>
        <Box {...useSurroundings()(amount)}>
          <Amount
            amount={amount}
            tvq={{ size: getTooltipTextSize(amount), fontWeight: 'semiStrong', variant: 'dark' }}
            qx={{ appearance: 'body-100-01', colorToken: 'primary-dark' }}
          />
        </Box>
      </Box>
    </Box>
  );
};
