import { type BoxHandle, useScreenDimensions } from '@component-factory/base';
import { CalloutLayer } from '@component-factory/components';
import { type ReactNode, type RefObject, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { DmmTarget } from '#navigation/DmmParamList.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { MultipleSelectionCalloutContainer } from './MultipleSelectionCalloutContainer.tsx';
import { useTransactionActions } from './useTransactionActions.ts';

interface TransactionActionsCalloutProps {
  transaction: DmmTransaction;
  /** The transaction's row. */
  boxRef: RefObject<BoxHandle | null>;
  /** The row's copy, which lies over what is dimmed. */
  highlight: ReactNode;
  visible: boolean;
  close: () => void;
  /** It has gone. */
  onClosed: () => void;
}

const selectBottomBarHeight = ({ appState }: DmmRootState) => appState.interface.nativeBottomBarHeight ?? 0;

/** Offers what can be done with a transaction, beside its row. A page that is chosen opens when the offer has gone. */
export const TransactionActionsCallout = ({ transaction, highlight, close, onClosed, ...layer }: TransactionActionsCalloutProps) => {
  const { height } = useScreenDimensions();
  const windowHeight = height - useSelector(selectBottomBarHeight);
  const { navigate, canOpen } = useDmmNavigation();
  const target = useRef<DmmTarget>(undefined);
  const items = useTransactionActions({
    transaction,
    canOpen,
    close: (chosen) => {
      target.current = chosen;
      close();
    },
  });
  const leave = () => {
    onClosed();
    if (target.current) navigate(...target.current);
  };
  return (
    <CalloutLayer {...layer} highlightElement={highlight} windowHeight={windowHeight} onCloseRequest={close} onAnimationEnd={leave}>
      <MultipleSelectionCalloutContainer items={items} />
    </CalloutLayer>
  );
};
