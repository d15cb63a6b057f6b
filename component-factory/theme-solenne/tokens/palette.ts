import { type ColorPalette, paletteGenerator } from '@component-factory/base/theme';

const shades = paletteGenerator({
  50: '10',
  60: '20',
  70: '40',
  80: '60',
  90: '80',
  100: '100',
  200: '300',
  300: '500',
  400: '650',
  500: '800',
});

export const ColorPaletteTheme: ColorPalette = {
  color_01: {
    50: '#FFFFFF',
    60: '#F8FAFA',
    70: '#F0F4F4',
    80: '#E0E7E8',
    90: '#BFCBCE',
    100: '#8E9DA2',
    200: '#5B6B71',
    300: '#41505A',
    400: '#27343C',
    500: '#070D11',
  },
  // White text and ink both stand on it.
  color_02: shades('#00797E'),
  color_03: shades('#115E82'),
  color_04: shades('#C8233A'),
  color_05: shades('#A16207'),
  color_06: shades('#AF4E0A'),
  color_07: shades('#1B7F4B'),
  color_08: shades('#6B4FBB'),
  color_09: shades('#3A63A8'),
  color_10: shades('#6F979C'),
  color_11: shades('#F2B544'),
  color_12: shades('#E0684B'),
  color_13: shades('#4F8FA8'),
  color_14: shades('#A08A5B'),
  color_15: shades('#7B4DA8'),
  color_16: shades('#B0487F'),
};
