import type { UnknownAction } from '@reduxjs/toolkit';
import type { Answers } from '@vantor/core/testing';
import { runFlow } from '@vantor/core/testing/runFlow.ts';
import { DMMSagas } from '#effects/DMMSagas.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMReducer } from '#state/reducer.ts';

export const flow = { name: 'dmm', reducer: DMMReducer, effects: DMMSagas, service: DMMService } as const;

export const startFlow = (answers?: Answers, actions?: UnknownAction[]) => runFlow(flow, answers, actions);
