import { createInstance, type ResourceKey } from 'i18next';
import { AvailableLanguages } from './AvailableLanguages.ts';

/** A translation instance of its own, ready at once and in Portuguese until its language is changed. */
export const createTranslation = ({ pt, en }: Record<AvailableLanguages, ResourceKey>) => {
  const i18n = createInstance();
  void i18n.init({
    resources: { pt: { translation: pt }, en: { translation: en } },
    lng: AvailableLanguages.PT,
    fallbackLng: AvailableLanguages.PT,
    supportedLngs: Object.values(AvailableLanguages),
    interpolation: { escapeValue: false },
  });
  return i18n;
};
