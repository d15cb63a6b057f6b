import type { Reducer } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import type { NativeAppFlow } from '#config/NativeAppFlow.ts';
import type { UserRootState } from '#state/CoreRootState.ts';
import type { StoredFields } from '#state/StoredFields.ts';
import type { AdditionalProps } from './AdditionalProps.ts';

export interface FlowProps {
  additionalProps?: AdditionalProps;
  /** The host's code of a part of the flow; without one the whole flow opens. */
  subFlow?: string;
}

/** All that the application asks of a flow. */
export interface FlowRecord<State, RootState extends UserRootState = UserRootState> {
  Component: (props: FlowProps) => ReactNode;
  /** The host's codes: the first opens the whole flow, each other one a part of it. */
  codes: readonly [NativeAppFlow, ...NativeAppFlow[]];
  reducer: Reducer<State>;
  /** What the host keeps of the state, for one customer: another one's starts anew. Of a list it is the newest entries. */
  stored?: StoredFields<State>;
  /** The root of the flow's workers; it is cancelled when the module closes. */
  effects: () => Generator;
  service: { setStore: (store: { getState: () => RootState }) => void };
}

/** Checks a record against its own state. */
export const defineFlow = <State, RootState extends UserRootState>(record: FlowRecord<State, RootState>) => record;
