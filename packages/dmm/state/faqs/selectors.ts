import { createSelector } from '@reduxjs/toolkit';
import type { DmmRootState } from '../DmmRootState.ts';
import { perArgument } from '../perArgument.ts';

export const selectFaqsEntireState = ({ appState }: DmmRootState) => appState.dmm.faqs;
export const getFrequentAskQuestionsList = (state: DmmRootState) => selectFaqsEntireState(state).frequentAskQuestionsList;
export const getFrequentlyAskedQuestionsStructure = (state: DmmRootState) => selectFaqsEntireState(state).frequentlyAskedQuestionsStructure;

/** The questions of one screen. */
export const selectFaqsByContextId = perArgument(({ contextId }: { contextId: string }) =>
  createSelector([getFrequentAskQuestionsList], (questions) => questions.filter((question) => question.contextId === contextId)),
);
