import { type OpenedPage, openFlowPage } from '@vantor/core/testing';
import type { DmmParamList, DmmRoute } from '#navigation/DmmParamList.ts';
import { flow } from './startFlow.ts';

export const openPage = <Route extends DmmRoute>(page: OpenedPage<DmmParamList, Route>) => openFlowPage(flow, page);
