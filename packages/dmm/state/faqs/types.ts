export interface DmmFaqEntry {
  idNumber: number;
  question: string;
  answer: string;
  /** The answer with its bold parts marked up. */
  answerHtml: string;
  /** The screen that the question belongs to. */
  contextId: string;
  /** Contains the id of each of its topics, as text. */
  structureId: string | string[];
  /** "None", or the screen that the answer leads to. */
  redirectActionType: string;
}

/** A topic of the questions. */
export interface DmmFaqStructureItem {
  id: number | string;
  description: string;
}

export interface GetFrequentlyAskedQuestionsResponse {
  payload: {
    frequentAskQuestionsList?: DmmFaqEntry[];
    frequentlyAskedQuestionsStructure?: DmmFaqStructureItem[];
  };
}

export interface FaqsState {
  frequentAskQuestionsList: DmmFaqEntry[];
  frequentlyAskedQuestionsStructure: DmmFaqStructureItem[];
}
