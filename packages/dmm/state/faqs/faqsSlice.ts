import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { unchanged } from '../unchanged.ts';
import type { FaqsState, GetFrequentlyAskedQuestionsResponse } from './types.ts';

export const faqsInitialState: FaqsState = { frequentAskQuestionsList: [], frequentlyAskedQuestionsStructure: [] };

export const faqsSlice = createSlice({
  name: '@@business-app/dmm/faqs',
  initialState: faqsInitialState,
  reducers: {
    fetchFrequentlyAskedQuestionsRequest: unchanged(),
    fetchFrequentlyAskedQuestionsSuccess: (_state, { payload }: PayloadAction<GetFrequentlyAskedQuestionsResponse>) => ({
      frequentAskQuestionsList: payload.payload.frequentAskQuestionsList ?? [],
      frequentlyAskedQuestionsStructure: payload.payload.frequentlyAskedQuestionsStructure ?? [],
    }),
    fetchFrequentlyAskedQuestionsFailure: unchanged(),
  },
});
