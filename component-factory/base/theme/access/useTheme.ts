import { useContext } from 'react';
import type { ComponentThemes, DesignSystemTheme, ThemeName } from '../types.ts';
import { ThemeContext } from './contexts.ts';

/** The active theme; nothing outside a provider. */
export const useTheme = (): DesignSystemTheme | undefined => useContext(ThemeContext);

export const useThemeName = (): ThemeName | undefined => useTheme()?.themeName;

const NONE: Partial<ComponentThemes> = {};
/** The components' records by key. */
export const useThemeComponents = (): Partial<ComponentThemes> => useTheme()?.components ?? NONE;
