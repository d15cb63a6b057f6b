/*
 * Holds the picker's state in a React reducer with `produce` as its step; `initialState` counts on
 * the first render only.
 */
import { useReducer } from 'react';
import type { DatePickerAction, DatePickerState } from '../types.ts';
import { produce } from './produce.ts';

export const useProducer = (initialState: DatePickerState): [DatePickerState, (action: DatePickerAction) => void] =>
  useReducer(produce, initialState);
