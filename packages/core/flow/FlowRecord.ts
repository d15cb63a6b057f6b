import type { Reducer } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import type { NativeAppFlow } from '#config/NativeAppFlow.ts';
import type { ErrorBoundaryState } from '#screen-kit/failures/ErrorBoundaryState.ts';
import type { UserRootState } from '#state/CoreRootState.ts';
import type { StoredFields } from '#state/StoredFields.ts';
import type { AdditionalProps } from './AdditionalProps.ts';

export interface FlowProps {
  additionalProps?: AdditionalProps;
  /** The host's code of a part of the flow; without one the whole flow opens. */
  subFlow?: string;
  /** The flow has done all that this launch asks for once: `lastingProps` tells what that is. */
  onTaken?: () => void;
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
  /** Tells a failure of the whole flow, and that it has no session. The general one tells those of its parts. */
  ErrorModal?: (props: { error: ErrorBoundaryState; onCloseModal: () => void }) => ReactNode;
  /** Tells in the general one's place that the whole flow has no session. */
  OfflineModal?: (props: { visible: boolean }) => ReactNode;
  /** The way out after a fatal failure; to the host's accounts unless told. */
  leave?: () => void;
  service: { setStore: (store: { getState: () => RootState }) => void };
}

/** Checks a record against its own state. */
export const defineFlow = <State, RootState extends UserRootState>(record: FlowRecord<State, RootState>) => record;
