import { useTheme } from '@component-factory/base';
import { AvailableLanguages } from '@component-factory/base/texts';
import type { i18n } from 'i18next';
import { useLayoutEffect } from 'react';

type BrandInstances = { i18nTvq: i18n; i18nQx: i18n };

/** The brand's instance, in the language of the theme's locale. */
export const useSetupI18n = ({ i18nTvq, i18nQx }: BrandInstances): { i18n: i18n } => {
  const theme = useTheme();
  const instance = theme?.themeName.startsWith('Aurelle') ? i18nTvq : i18nQx;
  const language = theme?.locale.default === 'en-US' ? AvailableLanguages.EN : AvailableLanguages.PT;

  useLayoutEffect(() => void instance.changeLanguage(language), [instance, language]);

  return { i18n: instance };
};
