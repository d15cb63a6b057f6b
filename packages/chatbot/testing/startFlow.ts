import type { UnknownAction } from '@reduxjs/toolkit';
import { type Answers, runFlow } from '@vantor/core/testing';
import { ChatbotSagas } from '#effects/ChatbotSagas.ts';
import { CBService } from '#service/CBService.ts';
import { ChatbotReducer } from '#state/chatbotSlice.ts';

export const flow = { name: 'chatbot', reducer: ChatbotReducer, effects: ChatbotSagas, service: CBService } as const;

export const startFlow = (answers?: Answers, actions?: UnknownAction[]) => runFlow(flow, answers, actions);
