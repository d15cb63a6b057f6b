import { type DesignSystemTheme, type NativeStyle, ThemeProvider } from '@component-factory/base';
import { Aurelle } from '@component-factory/theme-aurelle';
import { Solenne } from '@component-factory/theme-solenne';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { SvgProps } from 'react-native-svg';

const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };

/** The `wrapper` of a test that draws with a theme. */
export const inTheme =
  (theme: DesignSystemTheme) =>
  ({ children }: { children?: ReactNode }) => (
    <ThemeProvider theme={theme} locale={LOCALE}>
      {children}
    </ThemeProvider>
  );
export const inAurelle = inTheme(Aurelle);
export const inSolenne = inTheme(Solenne);

export const styleOf = ({ props }: { props: Record<string, unknown> }): Record<string, unknown> => ({
  ...StyleSheet.flatten(props.style as object),
});

/** A drawing for tests: writes the colour that it is given. */
export const ShownFill = ({ fill }: SvgProps) => <Text>{String(fill)}</Text>;

/** With what animations have made of it. */
export const movingStyleOf = ({ props }: { props: Record<string, unknown> }): NativeStyle => ({
  ...StyleSheet.flatten(props.style as NativeStyle),
  ...(props.jestAnimatedStyle as { value: NativeStyle } | undefined)?.value,
});
