import { isEmptyObject } from 'es-toolkit';
import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import { DMMActions } from '#state/actions.ts';
import { selectTagsEntireState } from '#state/tags/selectors.ts';
import { TagsEmptyState } from './TagsEmptyState.tsx';
import { TagsFailure } from './TagsFailure.tsx';

interface TagsAreaProps {
  /** Stands in for the children while the tags are read. */
  skeleton: ReactNode;
  /** The first tag is on its way. */
  isTagLoading?: boolean;
  onOpenCreateTagDrawer: () => void;
  children: ReactNode;
}

/** Shows its children once the customer has tags. */
export const TagsArea = ({ skeleton, isTagLoading = false, onOpenCreateTagDrawer, children }: TagsAreaProps) => {
  const dispatch = useDispatch();
  const { tags, statusGetTags, contextId } = useSelector(selectTagsEntireState);
  if (!isEmptyObject(tags)) return children;
  if (isTagLoading || statusGetTags === RequestState.LOADING) return skeleton;
  if (statusGetTags === RequestState.ERROR) return <TagsFailure onRetry={() => dispatch(DMMActions.tags.getTagsRequest({ contextId }))} />;
  return <TagsEmptyState onOpenCreateTagDrawer={onOpenCreateTagDrawer} />;
};
