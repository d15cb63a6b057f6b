import { createTranslation } from '@component-factory/base/texts';
import { shared18n } from '@vantor/core/texts';
import { mapValues, toMerged } from 'es-toolkit';
import { flowTexts } from '../flows/flowTexts.ts';

/** The second brand's own texts lie over the first brand's. */
export const i18nQX = {
  i18n: createTranslation({
    pt: { ...mapValues(flowTexts, ({ tvq, qx }) => toMerged(tvq.pt, qx.pt)), shared: shared18n.pt },
    en: { ...mapValues(flowTexts, ({ tvq, qx }) => toMerged(tvq.en, qx.en)), shared: shared18n.en },
  }),
};
