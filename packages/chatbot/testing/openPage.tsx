import { type OpenedPage, openFlowPage } from '@vantor/core/testing';
import type { ChatbotParamList, ChatbotRoute } from '#navigation/ChatbotParamList.ts';
import { flow } from './startFlow.ts';

export const openPage = <Route extends ChatbotRoute>(page: OpenedPage<ChatbotParamList, Route>) => openFlowPage(flow, page);
