import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useTransactionListContext } from '../context/TransactionListContext.ts';
import { SelectChip } from './SelectChip.tsx';

interface HeaderSectionProps {
  separator: string;
  /** Of the row, in a preview: its first row leads to the selection of transactions. */
  index?: number;
  disableMultipleSelection?: boolean;
}

const SelectionEntry = () => {
  const { canOpen } = useDmmNavigation();
  const open = useTransactionListContext((list) => list.handleNavigateWithSelectionActive);
  if (!canOpen(DMMPaths.DMM_TRANSACTIONS_LIST)) return null;
  return (
    <Box styles={{ position: 'absolute', right: 0, bottom: 0 }}>
      <SelectChip mode="select" onPress={open} />
    </Box>
  );
};

const useLook = createLook({
  tvq: {
    appearance: 'microcopy-100-04',
    colorToken: 'secondary-light',
  },
  qx: {
    appearance: 'microcopy-100-02',
    colorToken: 'primary-light',
  },
} as const);

/** Names the day of the transactions below it. */
export const HeaderSection = ({ separator, index, disableMultipleSelection = false }: HeaderSectionProps) => {
  const look = useLook();
  return (
    <Box>
      <Typography {...look} accessibilityRole="header" sx={{ pl: 's7', pt: 's6', pb: 's4' }}>
        {separator}
      </Typography>
      {index === 0 && !disableMultipleSelection && <SelectionEntry />}
    </Box>
  );
};
