import type { ReactNode } from 'react';
import { ThemeProvider } from './access/ThemeProvider.tsx';
import { testTheme } from './testTheme.ts';
import type { DesignSystemTheme } from './types.ts';

const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };

/** The `wrapper` of a test that draws with the theme. */
export const TestProvider = ({ theme = testTheme, children }: { theme?: DesignSystemTheme; children?: ReactNode }) => (
  <ThemeProvider theme={theme} locale={LOCALE}>
    {children}
  </ThemeProvider>
);
