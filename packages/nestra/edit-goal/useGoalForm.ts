import { getUTCDate, isDateBeforeToday, isSameDate } from '@vantor/core/utilities';
import { useState } from 'react';
import type { CategoryTable, Vault } from '#records/types.ts';

/** What the customer makes of a goal, until it is saved. What they leave alone stays as the goal has it, which another device may change. */
export const useGoalForm = (vault: Vault, categories: CategoryTable) => {
  const { targetBalance = 0, targetDate } = vault.goalInformation ?? {};
  const ownDate = targetDate ? getUTCDate(targetDate) : undefined;
  const ownCategoryId = vault.categoryId in categories.data ? vault.categoryId : categories.ids[0]!;
  const [name = vault.name, setName] = useState<string>();
  const [typedAmount = targetBalance || '', setAmount] = useState<string>(); // such as "0,0", on the way to an amount
  const amount = Number(typedAmount);
  const [date = ownDate, setDate] = useState<Date>();
  const [categoryId = ownCategoryId, setChosenId] = useState<string>();
  const [hasNewDate, setHasNewDate] = useState(false);

  return {
    name,
    setName,
    amount,
    typedAmount,
    setAmount,
    date,
    setDate,
    categoryId,
    /** Who comes back to the goal's own category hasn't chosen one. */
    setCategoryId: (id: string) => setChosenId(id === ownCategoryId ? undefined : id),
    /** A photo is for the category that was in front. */
    keepCategory: () => setChosenId(categoryId),
    /** The goal's own date, while it has passed and can be kept. */
    expiredDate: ownDate && isDateBeforeToday(ownDate) && !hasNewDate ? ownDate : undefined,
    confirmDate: () => {
      if (date && !isDateBeforeToday(date)) setHasNewDate(true);
    },
    edited: {
      name: name !== vault.name,
      category: categoryId !== vault.categoryId,
      amount: amount !== targetBalance,
      date: date !== undefined && !(targetDate && isSameDate(targetDate, date)),
    },
  };
};

export type GoalForm = ReturnType<typeof useGoalForm>;
