import { chatbotI18nQx, chatbotI18nTvq } from '@vantor/chatbot/texts';
import { screenTextsQx, screenTextsTvq } from '@vantor/core/texts';
import { dmmI18nQx, dmmI18nTvq } from '@vantor/dmm/texts';
import { nestraI18nQx, nestraI18nTvq } from '@vantor/nestra/texts';

/** The assistant speaks Portuguese only; core's screens share its keys and speak both languages. */
const withScreenTexts = <Texts extends object, Shared extends object>({ pt }: { pt: Texts }, shared: { pt: Shared; en: Shared }) => ({
  pt: { ...pt, ...shared.pt },
  en: { ...pt, ...shared.en },
});

/** The flows' texts, under the names with which their keys begin. They are apart from the flows: whoever only speaks loads no screens. */
export const flowTexts = {
  chatbot: { tvq: withScreenTexts(chatbotI18nTvq, screenTextsTvq), qx: withScreenTexts(chatbotI18nQx, screenTextsQx) },
  DMM: { tvq: dmmI18nTvq, qx: dmmI18nQx },
  nestra: { tvq: nestraI18nTvq, qx: nestraI18nQx },
};
