/*
 * Computes the look of a search input from its surface, size and flags. A table holds the idle and
 * active colours of each surface, and the function picks between them on every call. The start
 * glyph is created once at module level and returned unchanged, so its identity survives redraws.
 */
import {
  type ColorToken,
  insetRing,
  type PlainColor,
  type SearchInputRecord,
  type SearchInputSurface,
} from '@component-factory/base/theme';
import { Search } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const neutral = tokens.palette.color_01;
const startElement = Search.Factory({ size: 'xSmall', version: 'outline' });

type Surface = {
  bg: ColorToken;
  borderColor: ColorToken | 'transparent';
  ring: PlainColor;
  active: { borderColor: ColorToken; ring: PlainColor };
};
/**
 * Shared by the light and neutral surfaces; dark declares its own pair.
 */
const active: Surface['active'] = { borderColor: 'color_01.400', ring: neutral[400] };
const surfaces: Record<SearchInputSurface, Surface> = {
  light: { bg: 'color_01.70', borderColor: 'transparent', ring: neutral[100], active },
  neutral: { bg: 'color_01.50', borderColor: 'color_01.100', ring: neutral[100], active },
  dark: { bg: 'color_01.50', borderColor: 'transparent', ring: neutral[90], active: { borderColor: 'color_01.90', ring: neutral[90] } },
};

export const SearchInputTheme: SearchInputRecord = {
  // Surface and size have defaults, but flags must be passed, even if empty, because it is
  // destructured at once.
  searchInputParts: ({ surface = 'light', size = 'medium', flags: { isFocused, isFilled } }) => {
    const look = surfaces[surface];
    // Focus activates the border on any surface, while being filled does so on neutral alone. A
    // filled, unfocused neutral field gets a color_01.400 border but still passes 0 to insetRing.
    const hasActiveBorder = isFocused || (isFilled && surface === 'neutral');
    return {
      container: {
        bg: look.bg,
        borderColor: hasActiveBorder ? look.active.borderColor : look.borderColor,
        boxShadow: isFocused ? insetRing(1, look.active.ring) : insetRing(0, look.ring),
        gap: 'nano',
        borderWidth: 1,
        px: 'micro',
      },
      clearButton: { size: size === 'medium' ? 'xSmall' : 'xxSmall' },
      startElement,
    };
  },
};
