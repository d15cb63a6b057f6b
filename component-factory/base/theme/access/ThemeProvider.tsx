/*
 * Supplies the theme, the locales and the screen class to the tree below through three separate
 * contexts. The theme is first copied with the user's language in it, and the copy is kept so that
 * consumers see a stable object. The date locale is set during render, ahead of the children.
 */
import { type ReactNode, useEffect, useMemo } from 'react';
import { applyDateLocale } from '#dates/DesignSystemDate.ts';
import { useBreakpoint } from '#platform/useDevice.ts';
import type { DesignSystemTheme } from '../types.ts';
import { LocaleContext, type Locales, ScreenClassContext, ThemeContext } from './contexts.ts';

type ThemeProviderProps = { theme: DesignSystemTheme; locale: Locales; children?: ReactNode };

/**
 * Holds one copy for each source theme, the one in the latest language. The weak keys don't keep
 * an unused theme alive.
 */
const published = new WeakMap<DesignSystemTheme, DesignSystemTheme>();

/** The theme in the user's language: the same object for as long as that stays, since styles are kept for it. */
const publish = (theme: DesignSystemTheme, language: string): DesignSystemTheme => {
  const known = published.get(theme);
  if (known?.locale.default === language) return known;
  const translated = { ...theme, locale: { ...theme.locale, default: language } };
  published.set(theme, translated);
  return translated;
};

export const ThemeProvider = ({ theme, locale, children }: ThemeProviderProps) => {
  const { currency, date } = locale.overrides;
  const translated = useMemo(() => publish(theme, locale.default), [theme, locale.default]);
  const locales = useMemo(() => {
    applyDateLocale(date); // before anything below writes a date
    return { currency, date };
  }, [currency, date]);
  // Runs after the first commit and again only when the theme changes, not with the language.
  useEffect(() => theme.dynamicImportFont(), [theme]);
  return (
    <ThemeContext value={translated}>
      <LocaleContext value={locales}>
        <ScreenClassContext value={useBreakpoint()}>{children}</ScreenClassContext>
      </LocaleContext>
    </ThemeContext>
  );
};
