export { chatbotI18nQx } from './chatbotI18nQx.ts';
export { chatbotI18nTvq } from './chatbotI18nTvq.ts';
