import { createTranslation } from '@vantor/business-kit/texts';
import { chatbotI18nTvq } from '@vantor/chatbot/texts';
import { shared18n } from '@vantor/core/texts';
import { dmmI18nTvq } from '@vantor/dmm/texts';
import { nestraI18nTvq } from '@vantor/nestra/texts';

// The assistant speaks Portuguese only.
export const i18nTVQ = {
  i18n: createTranslation({
    pt: { chatbot: chatbotI18nTvq.pt, DMM: dmmI18nTvq.pt, nestra: nestraI18nTvq.pt, shared: shared18n.pt },
    en: { chatbot: chatbotI18nTvq.pt, DMM: dmmI18nTvq.en, nestra: nestraI18nTvq.en, shared: shared18n.en },
  }),
};
