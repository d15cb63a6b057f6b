import type { CloseButtonAppearance, ColorToken, SearchInputRecord, SearchInputSurface } from '@component-factory/base/theme';
import { Search } from '@component-factory/icons/solenne';

const glyph = { size: 'xSmall', version: 'outline' } as const;
const startElement = Search.Factory(glyph);
const startElementOnDark = Search.Factory({ ...glyph, fill: 'color_01.50' });

type Surface = { bg: ColorToken; borderColor: ColorToken | 'transparent'; focusedBorder: ColorToken; clearButton: CloseButtonAppearance };
const surfaces: Record<SearchInputSurface, Surface> = {
  light: { bg: 'color_01.60', borderColor: 'transparent', focusedBorder: 'color_01.500', clearButton: 'tertiary' },
  neutral: { bg: 'color_01.50', borderColor: 'color_01.80', focusedBorder: 'color_01.500', clearButton: 'tertiary' },
  dark: { bg: 'color_01.400', borderColor: 'color_01.80', focusedBorder: 'color_01.50', clearButton: 'primary' },
};

export const SearchInputTheme: SearchInputRecord = {
  searchInputParts: ({ surface = 'light', flags: { isFocused, isDisabled } }) => {
    const { bg, borderColor, focusedBorder, clearButton } = surfaces[surface];
    const isDark = surface === 'dark';
    const border = isDark && isDisabled ? 'color_01.100' : isFocused ? focusedBorder : borderColor;
    return {
      container: { bg, borderColor: border, gap: 'micro', borderWidth: 1, px: 'mini' },
      clearButton: { size: 'xxxSmall', appearance: clearButton },
      startElement: isDark ? startElementOnDark : startElement,
      ...(isDark && !isDisabled && { inputColor: 'color_01.50' }),
      ...(isDark && { placeholderColor: 'color_01.90' }),
    };
  },
};
