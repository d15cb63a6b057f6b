/*
 * Holds a calendar's selection in React state, beside its text and whether it is complete. Changed
 * values from the owner are taken over while drawing; presses, typing and pointing go through
 * actions that compute the next state from the current one. The marks of the days are then worked
 * out from that state, with the owner's marks laid on top.
 */
import type { CalendarDateString } from '@component-factory/base';
import { isEqual } from 'es-toolkit';
import { type Draft, produce } from 'immer';
import { type RefObject, useLayoutEffect, useMemo, useRef, useState } from 'react';
import * as presets from '../presets/index.ts';
import type {
  CalendarSelection,
  CalendarSelectionType,
  CalendarSelectionUpdate,
  CalendarState,
  CalendarStateFlags,
  CalendarStateFn,
} from '../types.ts';
import { formatSelection, hasSelection, onChangeHelper } from '../utils/selectionTexts.ts';
import { validDay } from '../utils/validDay.ts';

type Given = Partial<Pick<CalendarState, 'selection' | 'selectionType' | 'rangeTarget'>>;
type CalendarStateOptions = Given & {
  /** Marks of the owner's, laid over those of the selection. */
  stateFn?: (date: CalendarDateString | undefined, state: CalendarState) => CalendarStateFlags;
};

export type CalendarStateControl = {
  state: CalendarState;
  /** The state on screen, for callbacks that outlive a drawing. */
  stateRef: RefObject<CalendarState>;
  /** Changes a working copy in place. React may run the change twice: it must do nothing else. */
  update: (change: (draft: Draft<CalendarState>) => void) => void;
  stateFn: CalendarStateFn;
  onSelect: (next: CalendarSelectionUpdate) => void;
  updateSelection: (next: CalendarSelectionUpdate) => void;
  /** Points out the end of a range that has only its start. */
  onPreSelect: (date?: CalendarDateString) => void;
  updateRangeTarget: (date?: CalendarDateString) => void;
  updateSelectionType: (type: CalendarSelectionType) => void;
  /** Takes a text that the customer types. */
  onChange: (text: string) => void;
};

/**
 * The ground on which the first given values are laid; what the owner leaves out keeps these
 * defaults.
 */
const NOTHING: CalendarState = {
  selection: [undefined, undefined],
  rangeTarget: '',
  selectionType: 'single',
  formattedValue: '',
  hasSelection: false,
};

/**
 * Each end is checked by itself: 10-03-2024 with 31-02-2024 keeps its start and loses its end.
 */
const withValidDays = ([start, end]: CalendarSelection): CalendarSelection => [validDay(start), validDay(end)];

/** The state with what is given in place of what it held. */
const adopt = (state: CalendarState, { selection: given, selectionType, rangeTarget }: Given): CalendarState => {
  const selection = given && withValidDays(given);
  return {
    selection: selection ?? state.selection,
    selectionType: selectionType ?? state.selectionType,
    rangeTarget: rangeTarget || state.rangeTarget,
    formattedValue: formatSelection(selection, selectionType),
    hasSelection: hasSelection(selection, selectionType),
  };
};

/**
 * A choice ends the pointing, so the range target is emptied. Text and completeness follow the
 * selection type that the state holds, not one that comes with the choice.
 */
const select = (state: CalendarState, chosen: CalendarSelection): CalendarState => {
  const selection = withValidDays(chosen);
  return {
    ...state,
    selection,
    rangeTarget: '',
    formattedValue: formatSelection(selection, state.selectionType),
    hasSelection: hasSelection(selection, state.selectionType),
  };
};

/**
 * Remembers the last given values beside the state, so that only a change from the owner replaces
 * what the customer chose in the meantime.
 */
const useFollowedState = (given: Given) => {
  const [followed, follow] = useState(given);
  const [state, setState] = useState(() => adopt(NOTHING, given));
  // Compared by content: an owner may build an equal selection array at each drawing without
  // undoing the customer's choice.
  if (isEqual(followed, given)) return [state, setState] as const;

  const next = adopt(state, given);
  // Must be set together with the state. Otherwise the comparison would fail again in the drawing
  // that follows, and React would never come to an end.
  follow(given);
  setState(next);
  // Gives back the new state itself, because the variable still holds the old one during this
  // drawing.
  return [next, setState] as const;
};

/** Holds the selection of a calendar. It starts with the given one and follows its changes. */
export const useCalendarState = ({ stateFn: ownStateFn, ...options }: CalendarStateOptions = {}): CalendarStateControl => {
  const { selection, selectionType, rangeTarget } = options;
  const [state, setState] = useFollowedState({ selection, selectionType, rangeTarget });
  const stateRef = useRef(state);
  // Without a dependency list this runs after each commit, so the ref never shows a state from a
  // drawing that React threw away.
  useLayoutEffect(() => {
    stateRef.current = state;
  });

  // Built once, as React keeps setState the same. The actions therefore keep their identity, and
  // read the current state inside the updater rather than from an old drawing.
  const actions = useMemo(() => {
    // A function gets a copy of the ends as they are at that moment, so two presses before the
    // next drawing build on each other.
    const updateSelection = (next: CalendarSelectionUpdate) =>
      setState((current) => select(current, typeof next === 'function' ? next([...current.selection]) : next));
    // Only a range that is not yet complete can have a target. In other cases the same object goes
    // back, which React takes as no change; a call without a date empties the target.
    const updateRangeTarget = (date?: CalendarDateString) =>
      setState((current) =>
        current.selectionType === 'range' && !current.hasSelection ? { ...current, rangeTarget: date ?? '' } : current,
      );
    return {
      update: (change: (draft: Draft<CalendarState>) => void) =>
        setState((current) =>
          produce(current, (draft) => {
            // The braces drop what the change returns, since immer would take a returned value as
            // the whole new state.
            change(draft);
          }),
        ),
      updateSelection,
      onSelect: updateSelection,
      updateRangeTarget,
      onPreSelect: updateRangeTarget,
      updateSelectionType: (type: CalendarSelectionType) => setState((current) => ({ ...current, selectionType: type })),
    };
  }, [setState]);

  // The selection is prepared once for each state, and the inner function is then called for each
  // day. Flags from the owner come last and win.
  const stateFn = useMemo<CalendarStateFn>(() => {
    const markSelection = presets.stateFn[state.selectionType](state.selection, state.rangeTarget);
    return (date) => ({ ...markSelection(date), ...ownStateFn?.(date, state) });
  }, [state, ownStateFn]);
  // Unlike the other actions, onChange is built at each drawing, because it reads a text by the
  // current selection type.
  return { state, stateRef, stateFn, onChange: onChangeHelper(state.selectionType, actions.updateSelection), ...actions };
};
