import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';

const { NESTRA_GOALS_EDIT_GOAL, NESTRA_OPERATIONS_ADD_MONEY_AMOUNT } = NestraPaths;

/** Where banners lead; a page that isn't there leaves its link out. */
export const useBannerLinks = () => {
  const { navigate, canOpen } = useNestraNavigation();
  const editGoal = () => navigate(NESTRA_GOALS_EDIT_GOAL);
  const addMoney = (amount: number) => () => navigate(NESTRA_OPERATIONS_ADD_MONEY_AMOUNT, { amount });
  return {
    editGoal: canOpen(NESTRA_GOALS_EDIT_GOAL) ? editGoal : undefined,
    addMoney: (amount: number) => (canOpen(NESTRA_OPERATIONS_ADD_MONEY_AMOUNT) ? addMoney(amount) : undefined),
  };
};
