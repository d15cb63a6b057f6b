import { useEffect } from 'react';
import { useDateLocale } from '#theme/access/useLocale.ts';
import { useComponentIsMounted } from '#tools/useComponentIsMounted.ts';
import { applyDateLocale } from './DesignSystemDate.ts';

/** Applies the date locale again after each change of it or of the key. */
export function useDayJsLocaleInit(refreshKey = 1): { applying: boolean } {
  const locale = useDateLocale();
  useEffect(() => applyDateLocale(locale), [locale, refreshKey]);
  return { applying: !useComponentIsMounted() };
}
