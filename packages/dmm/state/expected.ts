import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { difference, intersection } from 'es-toolkit';
import type { DmmRootState } from './DmmRootState.ts';
import type { DMMState } from './DMMState.ts';
import { commandEnded } from './globalActions.ts';
import { NONE } from './none.ts';
import { countUnits } from './pending-operations/countUnits.ts';

// Optimistic updates: the screens show a change while it is under way, over what the service has told.

/** A change under way. */
export interface Expected {
  commandId: string;
  /** By which its end is told; absent until the service has answered. */
  correlationId?: string;
  concerns: readonly string[];
  /** A later change of the same kind takes the place of this one, unless this one alone is for all cycles or transactions. */
  kind?: string;
  isForAll?: boolean;
  /** Shows it. */
  change?: UnknownAction;
  /** How many items it is sent for. */
  totalUnits?: number;
  /** It has ended, and waits for earlier changes of the same thing. */
  isMade?: boolean;
}

/** What the screens show: what the service has told, and over it what it has yet to do. */
export interface ShownState extends DMMState {
  /** The former alone; absent while nothing is expected. */
  told?: DMMState;
  /** In the order in which the changes began. */
  expected?: readonly Expected[];
}

/** A change begins, or is known by another id and shows something else from now on. `commandEnded` ends it. */
export const changeExpected = createAction<Expected>('dmm/changeExpected');

const isAbout =
  (id: string) =>
  ({ commandId, correlationId }: Expected) =>
    [commandId, correlationId].includes(id);

const isSameThing = (one: Expected, other: Expected) => intersection(one.concerns, other.concerns).length > 0;

/** What is expected after an action, and what has become known by it: changes that are made, once none of the same thing is open before them. */
export const followChanges = (listed: readonly Expected[], action: UnknownAction) => {
  const expected: Expected[] = [];
  const made: Expected[] = [];
  if (changeExpected.match(action)) {
    const index = listed.findIndex(isAbout(action.payload.commandId));
    return { expected: index === -1 ? [...listed, action.payload] : listed.with(index, action.payload), made };
  }
  if (!commandEnded.match(action)) return { expected: listed, made };
  for (const one of listed) {
    const hasEnded = isAbout(action.payload.correlationId)(one);
    const isMade = one.isMade || (hasEnded && countUnits({ ...action.payload, totalUnits: one.totalUnits }).isComplete);
    if (isMade && !expected.some((open) => isSameThing(open, one))) made.push(one);
    else if (isMade || !hasEnded) expected.push({ ...one, isMade });
  }
  return { expected, made };
};

/** How a change stands to those before and after it. */
export const selectStanding =
  (id: string) =>
  ({ appState }: DmmRootState) => {
    const { expected = NONE as readonly Expected[] } = appState.dmm;
    const index = expected.findIndex(isAbout(id));
    const change = expected[index];
    if (!change) return undefined;
    const later = expected.slice(index + 1);
    const replacing = later.filter(({ kind, isForAll }) => kind && kind === change.kind && (isForAll || !change.isForAll));
    return {
      /** An earlier change of the same thing is still on its way to the service. */
      mustWait: expected.slice(0, index).some((one) => !one.correlationId && !one.isMade && isSameThing(one, change)),
      /** Later changes of its kind have taken its place. */
      isReplaced:
        difference(
          change.concerns,
          replacing.flatMap(({ concerns }) => concerns),
        ).length === 0,
      /** There are later changes of the same thing, whatever their kind. */
      isFollowed: later.some((one) => isSameThing(one, change)),
    };
  };

/** The state as the service has told it. */
export const selectTold = (state: DmmRootState): DmmRootState => {
  const { told } = state.appState.dmm;
  return told ? { ...state, appState: { ...state.appState, dmm: told } } : state;
};
