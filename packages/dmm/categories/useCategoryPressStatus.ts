import { useAssignCategoryContext } from '#assign-category/AssignCategoryContext.ts';

/** Whether the customer is asked to confirm this category for a transaction. */
export const useCategoryPressStatus = ({ categoryId }: { categoryId: string }) => ({
  isPressed: useAssignCategoryContext(({ pressedCategoryId }) => pressedCategoryId === categoryId),
});
