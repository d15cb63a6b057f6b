import type { RequestState } from '#constants/RequestState.ts';
import type { DmmTag } from '#service/replies/categories.ts';

export type { DmmTag } from '#service/replies/categories.ts';

export interface TagsRequest {
  contextId?: string;
  filterTagsByName?: string | null;
}

export interface TagsPayload {
  hasUsedTags: boolean;
  tags: DmmTag[];
  contextId?: string;
}

export interface TagsState {
  /** Each tag's name by its id. */
  tags: Record<string, string>;
  /** They have been read. */
  isKnown?: boolean;
  hasUsedTagsFlag: boolean;
  /** Of the cycle for which the tags were read; empty when none was named. */
  contextId: string;
  statusGetTags: RequestState;
  statusSetTagsTransaction: RequestState;
  /** Absent for no limit. */
  maximumNumberOfTags?: number;
}
