/*
 * Produces the colour families, each with the same ten levels from 50 to 500. The neutral one is
 * written out by hand; the others are generated from a base colour through a map from level to
 * shade, with single levels replaced where needed.
 */
import { type ColorPalette, type LevelMap, paletteGenerator } from '@component-factory/base/theme';

const standard: LevelMap = {
  50: '10',
  60: '20',
  70: '40',
  80: '60',
  90: '80',
  100: '100',
  200: '200',
  300: '400',
  400: '600',
  500: '800',
};
const shades = paletteGenerator(standard);
/**
 * From level 200 on, each level takes a deeper shade than standard gives it: 300 reads shade 500
 * instead of 400.
 */
const deepShades = paletteGenerator({ ...standard, 200: '300', 300: '500', 400: '700', 500: '900' });

/**
 * Fixed levels stand after the spread, since the later key wins. In color_14 level 80 moves to
 * shade 80, which level 90 also reads, so 90 is set by hand to keep the two apart.
 */
export const ColorPaletteTheme: ColorPalette = {
  color_01: {
    50: '#FFFFFF',
    60: '#F9FAFB',
    70: '#F3F4F6',
    80: '#E7EAEE',
    90: '#C3CAD4',
    100: '#A5ACB7',
    200: '#68707A',
    300: '#4C545E',
    400: '#2E3641',
    500: '#12161A',
  },
  color_02: deepShades('#D1005D'),
  color_03: shades('#E00E27'),
  color_04: shades('#F5A423'),
  color_05: deepShades('#F3D957'),
  color_06: { ...shades('#47C06B'), 300: '#2F7D46' },
  color_07: paletteGenerator({ ...standard, 200: '300', 300: '500' })('#165CD1'),
  color_08: shades('#45C9ED'),
  color_09: shades('#859FC1'),
  color_10: shades('#97C0B6'),
  color_11: shades('#FFBD71'),
  color_12: shades('#FB7051'),
  color_13: shades('#5B8B98'),
  color_14: { ...paletteGenerator({ ...standard, 80: '80' })('#9C8A5F'), 90: '#B2A380' },
  color_15: { ...shades('#6025BF'), 200: '#5620AC', 300: '#431986' },
  color_16: shades('#A03497'),
};
