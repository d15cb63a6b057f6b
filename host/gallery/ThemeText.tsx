import { type DesignSystemTheme, type TypographyAppearance, useTheme } from '@component-factory/base';
import type { ComponentType, ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';
import { useIsDark } from './useIsDark.ts';

/** A page that draws the theme itself. */
export const themed = (Page: ComponentType<DesignSystemTheme>) =>
  function ThemedPage() {
    const theme = useTheme();
    return theme && <Page {...theme} />;
  };

type Props = { appearance?: TypographyAppearance; color?: string; style?: TextStyle; children: ReactNode };

/** A text in one of the theme's appearances, readable on the gallery's background. */
export const ThemeText = ({ appearance = 'microcopy-100-02', color, style, children }: Props) => {
  const theme = useTheme();
  const isDark = useIsDark();
  if (!theme) return null;
  const { typography, colorPalette } = theme;
  const { fontWeight, fontSize, lineHeight } = typography.appearances[appearance];
  const fontFamily = typography.fontsFamily.fontFamily01.fontFamilyWithWeight[fontWeight];
  const readable = colorPalette.color_01[isDark ? 50 : 400];
  return <Text style={[{ fontFamily, fontSize, lineHeight: fontSize * lineHeight, color: color ?? readable }, style]}>{children}</Text>;
};

export const ThemeTitle = ({ children }: { children: string }) => (
  <ThemeText appearance="subtitle-200-02" style={{ marginTop: 32, marginBottom: 12 }}>
    {children}
  </ThemeText>
);
