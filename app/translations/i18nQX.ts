import { createTranslation } from '@vantor/business-kit/texts';
import { chatbotI18nQx, chatbotI18nTvq } from '@vantor/chatbot/texts';
import { shared18n } from '@vantor/core/texts';
import { dmmI18nQx, dmmI18nTvq } from '@vantor/dmm/texts';
import { nestraI18nQx, nestraI18nTvq } from '@vantor/nestra/texts';
import { toMerged } from 'es-toolkit';

const chatbot = toMerged(chatbotI18nTvq.pt, chatbotI18nQx.pt);
const dmm = toMerged(dmmI18nTvq, dmmI18nQx);
const nestra = toMerged(nestraI18nTvq, nestraI18nQx);

export const i18nQX = {
  i18n: createTranslation({
    pt: { chatbot, DMM: dmm.pt, nestra: nestra.pt, shared: shared18n.pt },
    en: { chatbot, DMM: dmm.en, nestra: nestra.en, shared: shared18n.en },
  }),
};
