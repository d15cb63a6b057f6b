import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import type { DmmInitialContext } from '../base/types.ts';
import { afterFailure } from '../afterFailure.ts';
import { getDmmSuccess } from '../globalActions.ts';
import { normalizeTags } from '../normalize.ts';
import { unchanged } from '../unchanged.ts';
import type { DmmTag, TagsPayload, TagsRequest, TagsState } from './types.ts';

export const tagsInitialState: TagsState = {
  tags: {},
  hasUsedTagsFlag: false,
  contextId: '',
  statusGetTags: RequestState.IDLE,
  statusSetTagsTransaction: RequestState.IDLE,
};

export const tagsSlice = createSlice({
  name: '@@business-app/dmm/tags',
  initialState: tagsInitialState,
  reducers: {
    getTagsRequest: (state, _action: PayloadAction<TagsRequest>) => {
      state.statusGetTags = RequestState.LOADING;
    },
    getTagsSuccess: (state, { payload }: PayloadAction<TagsPayload>) => {
      state.tags = normalizeTags(payload.tags);
      state.isKnown = true;
      state.hasUsedTagsFlag = payload.hasUsedTags;
      state.contextId = payload.contextId ?? '';
      state.statusGetTags = RequestState.SUCCESS;
    },
    getTagsFailure: (state) => {
      state.statusGetTags = afterFailure(state.isKnown);
    },
    updateHasUsedTagsFlagLocal: (state, { payload }: PayloadAction<boolean>) => {
      state.hasUsedTagsFlag = payload;
    },
    updateTagNameLocal: (state, { payload }: PayloadAction<DmmTag>) => {
      state.tags[payload.id] = payload.name;
    },
    setupAssignTagsRequest: unchanged<DmmInitialContext>(),
    setupAssignTagsSuccess: unchanged(),
    setupAssignTagsFailure: unchanged(),
    setTagsTransactionStatus: (state, { payload }: PayloadAction<{ status: RequestState }>) => {
      state.statusSetTagsTransaction = payload.status;
    },
    resetTagsStatus: (state) => {
      state.statusSetTagsTransaction = RequestState.IDLE;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getDmmSuccess, (state, { payload: { payload } }) => {
      if (payload.action === GetDmmAction.DASHBOARD) state.maximumNumberOfTags = payload.maximumNumberOfTags;
    });
  },
});
