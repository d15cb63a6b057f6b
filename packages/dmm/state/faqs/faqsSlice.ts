import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RequestState } from '#constants/RequestState.ts';
import type { FaqsState, GetFrequentlyAskedQuestionsResponse } from './types.ts';

export const faqsInitialState: FaqsState = {
  frequentAskQuestionsList: [],
  frequentlyAskedQuestionsStructure: [],
  requestState: RequestState.IDLE,
};

export const faqsSlice = createSlice({
  name: '@@business-app/dmm/faqs',
  initialState: faqsInitialState,
  reducers: {
    fetchFrequentlyAskedQuestionsRequest: (state) => {
      state.requestState = RequestState.LOADING;
    },
    fetchFrequentlyAskedQuestionsSuccess: (_state, { payload }: PayloadAction<GetFrequentlyAskedQuestionsResponse>) => ({
      frequentAskQuestionsList: payload.payload.frequentAskQuestionsList ?? [],
      frequentlyAskedQuestionsStructure: payload.payload.frequentlyAskedQuestionsStructure ?? [],
      requestState: RequestState.SUCCESS,
    }),
    fetchFrequentlyAskedQuestionsFailure: (state) => {
      state.requestState = RequestState.ERROR;
    },
  },
});
