import { useDispatch } from 'react-redux';
import { TryAgain } from '#components/TryAgain.tsx';
import { NestraActions } from '#state/nestraSlice.ts';

/** Stands in place of the categories when they couldn't be read. */
export const RetryCategories = () => {
  const dispatch = useDispatch();
  return <TryAgain onPress={() => dispatch(NestraActions.getCategoriesImagesNamesSuggestionsRequest())} />;
};
