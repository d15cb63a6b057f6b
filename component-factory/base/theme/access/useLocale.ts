/*
 * Reads the currency and date locales from context, each falling back to Brazilian Portuguese on
 * its own.
 */
import { useContext } from 'react';
import { LocaleContext } from './contexts.ts';

const BRAZILIAN = 'pt-BR';

export const useCurrencyLocale = (): string => useContext(LocaleContext)?.currency ?? BRAZILIAN;
export const useDateLocale = (): string => useContext(LocaleContext)?.date ?? BRAZILIAN;
