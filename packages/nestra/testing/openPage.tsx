import { type OpenedPage, openFlowPage } from '@vantor/core/testing';
import type { NestraParamList, NestraRoute } from '#routes/NestraParamList.ts';
import { flow } from './startFlow.ts';

export const openPage = <Route extends NestraRoute>(page: OpenedPage<NestraParamList, Route>) => openFlowPage(flow, page);
