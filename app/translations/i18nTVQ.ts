/*
 * Builds the first brand's translations in Portuguese and English, with each flow's texts under
 * the flow's name and the shared texts beside them.
 */
import { createTranslation } from '@component-factory/base/texts';
import { shared18n } from '@vantor/core/texts';
import { mapValues } from 'es-toolkit';
import { flowTexts } from '../flows/flowTexts.ts';

export const i18nTVQ = {
  i18n: createTranslation({
    pt: { ...mapValues(flowTexts, ({ tvq }) => tvq.pt), shared: shared18n.pt },
    en: { ...mapValues(flowTexts, ({ tvq }) => tvq.en), shared: shared18n.en },
  }),
};
