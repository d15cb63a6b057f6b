import type { UnknownAction } from '@reduxjs/toolkit';
import { type Answers, runFlow } from '@vantor/core/testing';
import { NestraSagas } from '#effects/NestraSagas.ts';
import { NestraService } from '#service/NestraService.ts';
import { NestraReducer } from '#state/nestraSlice.ts';

export const flow = { name: 'nestra', reducer: NestraReducer, effects: NestraSagas, service: NestraService } as const;

export const startFlow = (answers?: Answers, actions?: UnknownAction[]) => runFlow(flow, answers, actions);
