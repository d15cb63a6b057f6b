import type { Pages } from '@vantor/core/navigation';
import { chatPages } from '#chat/chatPages.ts';
import { enrolmentPages } from '#enrolment/pages.ts';
import { tourPages } from '#tour/pages.ts';
import type { ChatbotParamList } from './ChatbotParamList.ts';

/** All pages of the flow: a record for each folder of them. */
export const pages: Pages<ChatbotParamList> = { ...chatPages, ...enrolmentPages, ...tourPages } satisfies Required<Pages<ChatbotParamList>>;
