/*
 * Reads the current theme's palette once for each render and gives two lookups over it: one from a
 * colour to its path, one that logs the palette.
 */
import { useDesignSystemTheme } from './useDesignSystemTheme.ts';

/** For developers: where a colour stands in the palette. */
export const useColorPalette = () => {
  const families = Object.entries(useDesignSystemTheme().colorPalette);

  // The first match wins, and the value must equal the given text exactly.
  const getPathColorPalette = (color: string): string | null => {
    for (const [family, shades] of families) {
      const shade = Object.entries(shades).find(([, value]) => value === color)?.[0];
      if (shade) return `${family}[${shade}]`;
    }
    return null;
  };
  const getColorPalette = (): void => families.forEach(([family, shades], position) => console.log(position, family, shades));

  return { getPathColorPalette, getColorPalette };
};
