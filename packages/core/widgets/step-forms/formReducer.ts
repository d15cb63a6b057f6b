import type { ReactNode } from 'react';

/** One step as its form describes it. */
export type FormItem = {
  /** Shown while the step is closed: its title and the answer so far. */
  header: ReactNode;
  content: ReactNode;
  hidden?: boolean;
  /** A press doesn't open it. */
  disable?: boolean;
};
export type FormAnswer = Readonly<Record<string, string | number>>;

export type FormState = {
  /** The open step. */
  currentIndex: number;
  /** All questions are answered. */
  submitted: boolean;
  itemsState: readonly FormItem[];
  /** The answers by the names of their fields. */
  formData: Readonly<Record<string, FormAnswer>>;
};

type At = { indexItem: number };
export type FormAction =
  | { type: 'SET_CURRENT_INDEX'; payload: At }
  | { type: 'CHANGE_TO_ITEM'; payload: At }
  | { type: 'SET_ITEM_SHOW'; payload: At & { show: boolean } }
  | { type: 'SET_ITEM_ENABLE'; payload: At & { enable: boolean } }
  | { type: 'SUBMIT_FORM' | 'UNSUBMIT_FORM' }
  | { type: 'UPDATE_FORM_DATA'; payload: { name: string; data: FormAnswer } };

const withFlags = (items: readonly FormItem[], { indexItem }: At, flags: Pick<FormItem, 'hidden' | 'disable'>) =>
  items.map((item, index) => (index === indexItem ? { ...item, ...flags } : item));

export const formReducer = (state: FormState, action: FormAction): FormState => {
  const { itemsState } = state;
  switch (action.type) {
    case 'SET_CURRENT_INDEX':
      return { ...state, currentIndex: action.payload.indexItem };
    case 'SET_ITEM_SHOW':
      return { ...state, itemsState: withFlags(itemsState, action.payload, { hidden: !action.payload.show }) };
    case 'SET_ITEM_ENABLE':
      return { ...state, itemsState: withFlags(itemsState, action.payload, { disable: !action.payload.enable }) };
    case 'CHANGE_TO_ITEM': {
      const items = withFlags(itemsState, action.payload, { hidden: false, disable: false });
      return { ...state, itemsState: items, currentIndex: action.payload.indexItem };
    }
    case 'SUBMIT_FORM':
      return { ...state, submitted: true };
    case 'UNSUBMIT_FORM':
      return { ...state, submitted: false };
    case 'UPDATE_FORM_DATA': {
      const { name, data } = action.payload;
      return { ...state, formData: { ...state.formData, [name]: { ...data } } };
    }
    default:
      return state;
  }
};
