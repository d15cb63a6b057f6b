import { useFetchOnDependencyUpdate } from '@vantor/core/loading';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useMemo } from 'react';
import type { HistoryConversation } from '#messages/index.ts';
import { CBService } from '#service/CBService.ts';
import { toHistoryEntries } from './entries.ts';
import type { HistoryFilterDate } from './HistoryFilterDate.ts';

const NONE: readonly HistoryConversation[] = [];
const useIsFullMonth = createLook({ tvq: false, qx: true });

const loadConversations = async ({ startDate: dateStart, endDate: dateEnd }: HistoryFilterDate) => {
  try {
    return (await CBService.getHistory({ dateStart, dateEnd })).conversationHistory;
  } catch (error) {
    console.error('error in getHistory', error);
    return NONE;
  }
};

/** What was said within the dates; nothing while it is loaded. */
export const useHistoryEntries = (filterDate: HistoryFilterDate) => {
  const isFullMonth = useIsFullMonth();
  const { data = NONE, isLoading } = useFetchOnDependencyUpdate(() => loadConversations(filterDate), filterDate);
  const conversations = isLoading ? NONE : data;
  const entries = useMemo(() => toHistoryEntries(conversations, isFullMonth), [conversations, isFullMonth]);
  return { entries, isLoading };
};
