import type { DmmTransaction } from './types.ts';

export const getTransactionCategoryId = ({ category, categoryId }: DmmTransaction) => category?.categoryId ?? categoryId;
