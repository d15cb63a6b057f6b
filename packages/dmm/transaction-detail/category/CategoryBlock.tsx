import { Box, type SpacingToken } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { CategoryAvatar } from './CategoryAvatar.tsx';
import { CategoryButton } from './CategoryButton.tsx';
import { CategoryEntry } from './CategoryEntry.tsx';

interface CategoryBlockProps {
  transaction?: DmmTransaction;
  /** The block is only shown, by the tour. */
  isWalkthroughOpen?: boolean;
}

const useSpacings = createLook<{ pt: SpacingToken; gap: SpacingToken; pb: SpacingToken }>({
  tvq: { pt: 's6', gap: 's5', pb: 's6' },
  qx: { pt: 's5', gap: 's5', pb: 's7' },
});

/** What the transaction was for. */
export const CategoryBlock = ({ transaction, isWalkthroughOpen = false }: CategoryBlockProps) => (
  <Box styles={{ flexDirection: 'column', alignItems: 'center', width: '100%' }} sx={useSpacings()}>
    <CategoryAvatar transaction={transaction} />
    {isWalkthroughOpen ? <CategoryButton transaction={transaction} isHighlighted /> : <CategoryEntry transaction={transaction} />}
  </Box>
);
