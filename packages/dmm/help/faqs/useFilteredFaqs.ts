import { normalizeTextToSearch } from '@vantor/core/screen-kit/formatters';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getFrequentAskQuestionsList } from '#state/faqs/selectors.ts';
import type { DmmFaqEntry } from '#state/faqs/types.ts';

/** An id within a text stands apart from the others. */
const hasTopic = ({ structureId }: DmmFaqEntry, topicId: string) =>
  [structureId].flat().some((ids) => ids.split(/[^\w-]+/).includes(topicId));

/** The questions with a text, on a topic. */
export const useFilteredFaqs = (searchText: string, topicId?: string): readonly DmmFaqEntry[] => {
  const questions = useSelector(getFrequentAskQuestionsList);
  return useMemo(() => {
    const wanted = normalizeTextToSearch(searchText);
    return questions.filter(
      (entry) => normalizeTextToSearch(entry.question).includes(wanted) && (topicId === undefined || hasTopic(entry, topicId)),
    );
  }, [questions, searchText, topicId]);
};
