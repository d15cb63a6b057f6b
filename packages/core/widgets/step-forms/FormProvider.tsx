import { type Dispatch, type ReactNode, useMemo, useReducer } from 'react';
import { createContext, useContextSelector } from '#screen-kit/context/index.ts';
import { type FormAction, type FormItem, formReducer, type FormState } from './formReducer.ts';

type Payload<T extends FormAction['type']> = Extract<FormAction, { type: T; payload: unknown }>['payload'];

const createOperations = (dispatch: Dispatch<FormAction>, delayToChangeItem?: number) => ({
  setCurrentIndex: (payload: Payload<'SET_CURRENT_INDEX'>) => dispatch({ type: 'SET_CURRENT_INDEX', payload }),
  setItemShow: (payload: Payload<'SET_ITEM_SHOW'>) => dispatch({ type: 'SET_ITEM_SHOW', payload }),
  setItemEnable: (payload: Payload<'SET_ITEM_ENABLE'>) => dispatch({ type: 'SET_ITEM_ENABLE', payload }),
  /** Shows, enables and opens a step, after the provider's delay. */
  changeToItem: (payload: Payload<'CHANGE_TO_ITEM'>) => {
    const change = () => dispatch({ type: 'CHANGE_TO_ITEM', payload });
    if (delayToChangeItem) setTimeout(change, delayToChangeItem);
    else change();
  },
  submitForm: () => dispatch({ type: 'SUBMIT_FORM' }),
  unsubmitForm: () => dispatch({ type: 'UNSUBMIT_FORM' }),
  /** Replaces a field's whole answer. */
  updateFormData: (payload: Payload<'UPDATE_FORM_DATA'>) => dispatch({ type: 'UPDATE_FORM_DATA', payload }),
});

/** Empty outside a provider. */
type Form = { state?: FormState; formContext?: ReturnType<typeof createOperations> };
const FormContext = createContext<Form>({});

type FormProviderProps = {
  /** As the steps are at first; later changes go through the operations. */
  itemsState: readonly FormItem[];
  /** Milliseconds until `changeToItem` acts. */
  delayToChangeItem?: number;
  children?: ReactNode;
};

export const FormProvider = ({ itemsState, delayToChangeItem, children }: FormProviderProps) => {
  const [state, dispatch] = useReducer(formReducer, { currentIndex: 0, submitted: false, itemsState, formData: {} });
  const formContext = useMemo(() => createOperations(dispatch, delayToChangeItem), [delayToChangeItem]);
  const form = useMemo(() => ({ state, formContext }), [state, formContext]);
  return <FormContext.Provider value={form}>{children}</FormContext.Provider>;
};

/** A part of the form around; its reader is drawn again when that part is another. */
export const useFormContext = <R,>(selector: (form: Form) => R): R => useContextSelector(FormContext, selector);
