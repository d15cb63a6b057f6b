import { chatbotI18nQx, chatbotI18nTvq } from '@vantor/chatbot/texts';
import { dmmI18nQx, dmmI18nTvq } from '@vantor/dmm/texts';
import { nestraI18nQx, nestraI18nTvq } from '@vantor/nestra/texts';

/** The flows' texts, under the names with which their keys begin. They are apart from the flows: whoever only speaks loads no screens. */
export const flowTexts = {
  chatbot: { tvq: chatbotI18nTvq, qx: chatbotI18nQx },
  DMM: { tvq: dmmI18nTvq, qx: dmmI18nQx },
  nestra: { tvq: nestraI18nTvq, qx: nestraI18nQx },
};
