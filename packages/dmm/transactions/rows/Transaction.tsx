import { useSelector } from 'react-redux';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getShownCategoryId } from './getShownCategoryId.ts';
import { TransactionElementLight, type TransactionElementLightProps } from './TransactionElementLight.tsx';

/** The row of a transaction in a list. */
export const Transaction = ({ item }: Pick<TransactionElementLightProps, 'item'>) => {
  const { description: title, amount } = item.data;
  const description = useSelector((state: DmmRootState) => selectCategoryName(state, getShownCategoryId(item.data)));
  return <TransactionElementLight item={item} middleContent={{ title, description }} endContent={{ title: amount }} />;
};
