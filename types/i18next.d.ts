/*
 * Types the keys that i18next's `t` accepts by merging the packages' Portuguese texts into its
 * options; every import is type-only, so none of this reaches the bundle.
 */
import type { resourcesTvq } from '@vantor/business-kit/texts';
import type { chatbotI18nQx, chatbotI18nTvq } from '@vantor/chatbot/texts';
import type { screenTextsQx, screenTextsTvq, shared18n } from '@vantor/core/texts';
import type { dmmI18nQx, dmmI18nTvq } from '@vantor/dmm/texts';
import type { nestraI18nQx, nestraI18nTvq } from '@vantor/nestra/texts';

declare module 'i18next' {
  /** Every key that either brand knows: another one doesn't compile. */
  interface CustomTypeOptions {
    resources: {
      translation: (typeof resourcesTvq)['pt'] & {
        /**
         * Intersecting the four objects keeps the keys of each, whereas a union would offer just
         * those they share.
         */
        chatbot: (typeof chatbotI18nTvq)['pt'] &
          (typeof chatbotI18nQx)['pt'] &
          (typeof screenTextsTvq)['pt'] &
          (typeof screenTextsQx)['pt'];
        DMM: (typeof dmmI18nTvq)['pt'] & (typeof dmmI18nQx)['pt'];
        nestra: (typeof nestraI18nTvq)['pt'] & (typeof nestraI18nQx)['pt'];
        shared: (typeof shared18n)['pt'];
      };
    };
  }
}
