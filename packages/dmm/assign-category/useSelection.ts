import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getSelectedTransactions } from '#state/transactions/selectors.ts';

/** The selected transactions. They stay on the page once their change has been sent, which ends the selection, and while the page is left. */
export const useSelection = () => {
  const selection = useSelector(getSelectedTransactions);
  const isInFront = useIsFocused();
  const [shown, show] = useState(selection);
  const [isSent, setIsSent] = useState(false);
  if (isSent && selection.secondarySelection.length > 0) setIsSent(false); // another one
  if (isInFront && !isSent && shown !== selection) show(selection);
  return { selection: shown, keepSelection: () => setIsSent(true) };
};
