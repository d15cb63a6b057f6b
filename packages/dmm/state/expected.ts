import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { intersection } from 'es-toolkit';
import type { DmmRootState } from './DmmRootState.ts';
import type { DMMState } from './DMMState.ts';

/** A command under way, with the action that shows what it changes. */
interface Expected {
  commandId: string;
  concerns: readonly string[];
  change?: UnknownAction;
}

/** What the screens show: what the service has told, and over it what it has yet to do. */
export interface ShownState extends DMMState {
  /** The former alone; absent while nothing is expected. */
  told?: DMMState;
  /** In the order in which the commands began. */
  expected?: readonly Expected[];
}

/** A command begins, or shows something else from now on. */
export const changeExpected = createAction<Expected>('dmm/changeExpected');
/** A command has ended. If it is made, the service has told as much; if not, or if nobody knows, nothing is left of it. */
export const changeSettled = createAction<{ commandId: string; isMade: boolean }>('dmm/changeSettled');

export const listExpected = (list: readonly Expected[], action: UnknownAction): readonly Expected[] => {
  const find = (commandId: string) => list.findIndex((one) => one.commandId === commandId);
  if (changeExpected.match(action)) {
    const index = find(action.payload.commandId);
    return index === -1 ? [...list, action.payload] : list.with(index, action.payload);
  }
  if (!changeSettled.match(action)) return list;
  const index = find(action.payload.commandId);
  const { concerns: settled = [], change: made } = list[index] ?? {};
  // What is made comes after all earlier changes of the same thing, also those whose end isn't known; but for those of another kind.
  const isCovered = ({ concerns, change }: Expected) =>
    action.payload.isMade && (!made || made.type === change?.type) && intersection(concerns, settled).length > 0;
  return list.filter((one, at) => at > index || (at < index && !isCovered(one)));
};

/** The state as the service has told it. */
export const selectTold = (state: DmmRootState): DmmRootState => {
  const { told } = state.appState.dmm;
  return told ? { ...state, appState: { ...state.appState, dmm: told } } : state;
};
