import { type ReactNode, useMemo } from 'react';
import { applyDateLocale } from '#dates/DesignSystemDate.ts';
import { useBreakpoint } from '#platform/useDevice.ts';
import type { DesignSystemTheme } from '../types.ts';
import { LocaleContext, type Locales, ScreenClassContext, ThemeContext } from './contexts.ts';

type ThemeProviderProps = { theme: DesignSystemTheme; locale: Locales; children?: ReactNode };

export const ThemeProvider = ({ theme, locale, children }: ThemeProviderProps) => {
  const { currency, date } = locale.overrides;
  const published = useMemo(() => ({ ...theme, locale: { ...theme.locale, default: locale.default } }), [theme, locale.default]);
  const locales = useMemo(() => {
    applyDateLocale(date); // before anything below writes a date
    return { currency, date };
  }, [currency, date]);
  return (
    <ThemeContext value={published}>
      <LocaleContext value={locales}>
        <ScreenClassContext value={useBreakpoint()}>{children}</ScreenClassContext>
      </LocaleContext>
    </ThemeContext>
  );
};
