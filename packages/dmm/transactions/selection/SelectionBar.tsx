import { Box } from '@component-factory/base';
import { DividerLine } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { getSelectionMode } from '#state/transactions/selectors.ts';
import { useTransactionListContext } from '../context/TransactionListContext.ts';
import { SelectChip } from '../headers/SelectChip.tsx';
import { SelectAll } from './SelectAll.tsx';

interface SelectionBarProps {
  /** Absent until it is known. */
  totalResults?: number;
}

const { INACTIVE, ACTIVE_CANCEL, ACTIVE_SELECT_ALL, ACTIVE_MIX } = SelectionBarMode;

const SelectionBarCore = ({ totalResults, dividerLine = false }: SelectionBarProps & { dividerLine?: boolean }) => {
  const mode = useSelector(getSelectionMode);
  const start = useTransactionListContext((list) => list.handleOnPressSelectChip);
  const cancel = useTransactionListContext((list) => list.handleOnPressCancelChip);
  const selectAll = useTransactionListContext((list) => list.handleOnPressSelectAll);
  const hasResults = totalResults !== 0;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ pb: 's6' }}>
      <Box styles={{ alignItems: 'center', justifyContent: mode === ACTIVE_MIX ? 'space-between' : 'flex-end' }}>
        {mode === INACTIVE && hasResults && <SelectChip mode="select" onPress={start} />}
        {/* Without results too: it leads back to the search. */}
        {(mode === ACTIVE_CANCEL || mode === ACTIVE_MIX) && <SelectChip mode="cancel" onPress={cancel} />}
        {(mode === ACTIVE_SELECT_ALL || mode === ACTIVE_MIX) && hasResults && <SelectAll onPress={selectAll} />}
      </Box>
      {dividerLine && mode !== INACTIVE && (
        <Box sx={{ pt: 's6' }} styles={{ width: '90%', alignSelf: 'center' }}>
          <DividerLine />
        </Box>
      )}
    </Box>
  );
};

const SelectionBarTvq = (props: SelectionBarProps) => <SelectionBarCore {...props} dividerLine />;

/** Begins the selection of transactions, gives it up, or selects them all. */
export const SelectionBar = withMultiApp({ tvq: SelectionBarTvq, qx: SelectionBarCore });
