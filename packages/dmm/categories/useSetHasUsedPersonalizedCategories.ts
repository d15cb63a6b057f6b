import { useDispatch, useSelector } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { getHasUsedPersonalizedCategories } from '#state/categories/selectors.ts';

/** Records, once, that the customer knows that they can have categories of their own. */
export const useSetHasUsedPersonalizedCategories = () => {
  const dispatch = useDispatch();
  const hasUsedThem = useSelector(getHasUsedPersonalizedCategories);
  const triggerPersonalizedCategoriesStatus = () => {
    if (!hasUsedThem) dispatch(DMMActions.categories.setHasUsedPersonalizedCategoriesRequest());
  };
  return { triggerPersonalizedCategoriesStatus };
};
