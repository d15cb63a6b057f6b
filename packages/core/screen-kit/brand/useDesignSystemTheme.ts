import { assertDefined, type DesignSystemTheme, useTheme } from '@component-factory/base';

/** The theme of a screen, which always stands inside a provider. */
export const useDesignSystemTheme = (): DesignSystemTheme => {
  const theme = useTheme();
  assertDefined(theme, 'The theme');
  return theme;
};
