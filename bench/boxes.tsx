import { Box, type StyleRecord, type SxRecord, ThemeProvider } from '@component-factory/base';
import { Aurelle } from '@component-factory/theme-aurelle';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { drawAgain, mount } from './mount.tsx';
import type { Benchmark } from './types.ts';

const ROWS = 100;
const CELLS = 9; // with their row 10, so 1,000 in all
const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };
const HEIGHTS = ['20px', '21px', '22px', '23px', '24px', '25px', '26px', '27px', '28px'] as const;
const COLORS = ['color_01.60', 'color_01.70', 'color_02.60', 'color_02.70'] as const;

const list = <T,>(length: number, make: (index: number) => T): T[] => Array.from({ length }, (_, index) => make(index));

// Eight entries each, in records that are new at every drawing, as components write them.
const rowStyles = (): StyleRecord => ({ width: '100%', alignItems: 'center', borderRadius: '8px', justifyContent: 'space-between' });
const rowSx = (row: number): SxRecord => ({ ph: 's6', pv: 's4', gap: 's3', bg: COLORS[row % COLORS.length] });
const cellStyles = (cell: number): StyleRecord => ({ height: HEIGHTS[cell], border: '1px solid #BDC3CD', overflow: 'hidden' });
const cellSx = (row: number): SxRecord => ({ w: 'small', br: 'nano', p: 's1', mt: 's2', bg: COLORS[row % COLORS.length] });

const Boxes = () => (
  <ThemeProvider theme={Aurelle} locale={LOCALE}>
    {list(ROWS, (row) => (
      <Box key={row} styles={rowStyles()} sx={rowSx(row)}>
        {list(CELLS, (cell) => (
          <Box key={cell} styles={cellStyles(cell)} sx={cellSx(row)} />
        ))}
      </Box>
    ))}
  </ThemeProvider>
);

const row: ViewStyle = { flexDirection: 'row', width: '100%', alignItems: 'center', borderRadius: 8, justifyContent: 'space-between' };
const cell: ViewStyle = {
  flexDirection: 'row',
  borderWidth: 1,
  borderColor: '#BDC3CD',
  borderStyle: 'solid',
  overflow: 'hidden',
  width: 32,
  borderRadius: 4,
};
const colors = COLORS.map((token) => Aurelle.palette.global[token.slice(0, 8) as 'color_01'][token.endsWith('60') ? 60 : 70]);
const rowLooks = colors.map(
  (backgroundColor) => StyleSheet.create({ look: { ...row, paddingHorizontal: 16, paddingVertical: 8, gap: 6, backgroundColor } }).look,
);
const cellLooks = colors.map((backgroundColor) =>
  list(CELLS, (index) => StyleSheet.create({ look: { ...cell, height: 20 + index, padding: 2, marginTop: 4, backgroundColor } }).look),
);

const Views = () => (
  <>
    {list(ROWS, (index) => (
      <View key={index} style={rowLooks[index % colors.length]}>
        {list(CELLS, (inner) => (
          <View key={inner} style={cellLooks[index % colors.length]?.[inner]} />
        ))}
      </View>
    ))}
  </>
);

export const benchmarks: Benchmark[] = [
  { title: 'Mount 1,000 boxes (as plain views)', subject: mount(Boxes), baseline: mount(Views), atMost: 1.7 },
  { title: 'Draw 1,000 boxes again (as plain views)', subject: drawAgain(Boxes), baseline: drawAgain(Views), atMost: 1.7 },
];
