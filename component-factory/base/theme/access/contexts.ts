import { createContext } from 'react';
import type { Breakpoint } from '#platform/useDevice.ts';
import type { DesignSystemTheme } from '../types.ts';

export type Locales = {
  /** The language of the texts. */
  default: string;
  overrides: { currency: string; date: string };
};

/** Three contexts, so that a component draws again only for what it reads. */
export const ThemeContext = createContext<DesignSystemTheme | undefined>(undefined);
export const ScreenClassContext = createContext<Breakpoint>('mobile');
export const LocaleContext = createContext<Locales['overrides'] | undefined>(undefined);
