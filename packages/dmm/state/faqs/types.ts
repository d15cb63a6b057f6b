import type { RequestState } from '#constants/RequestState.ts';
import type { DmmFaqEntry, DmmFaqStructureItem } from '#service/replies/help.ts';

export type { DmmFaqEntry, DmmFaqStructureItem, GetFrequentlyAskedQuestionsResponse } from '#service/replies/help.ts';
export interface FaqsState {
  frequentAskQuestionsList: DmmFaqEntry[];
  frequentlyAskedQuestionsStructure: DmmFaqStructureItem[];
  /** Of the last read. */
  requestState: RequestState;
}
