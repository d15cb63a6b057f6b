import { isDateBeforeToday, isSameDate } from '@vantor/core/utilities';
import { useState } from 'react';
import type { CategoryTable, Vault } from '#records/types.ts';

/** What the customer makes of a goal, until it is saved. */
export const useGoalForm = (vault: Vault, categories: CategoryTable) => {
  const { targetBalance = 0, targetDate } = vault.goalInformation ?? {};
  const [name, setName] = useState(vault.name);
  const [amount, setAmount] = useState(targetBalance);
  const [date, setDate] = useState(() => (targetDate ? new Date(targetDate) : undefined));
  const [categoryId, setCategoryId] = useState(vault.categoryId in categories.data ? vault.categoryId : categories.ids[0]!);
  const [expiredDate, setExpiredDate] = useState(() => (date && isDateBeforeToday(date) ? date : undefined));

  return {
    name,
    setName,
    amount,
    setAmount,
    date,
    setDate,
    categoryId,
    setCategoryId,
    /** The goal's own date, while it has passed and can be kept. */
    expiredDate,
    confirmDate: () => {
      if (date && !isDateBeforeToday(date)) setExpiredDate(undefined);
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
