import { Box, Image } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useSelector } from 'react-redux';
import { useAmountText } from '#components/useAmountText.ts';
import { useCustomCategories } from '#goal-picture/useCustomCategories.ts';
import { useImageVault } from '#images/useImageVault.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';

const SIDE = 80;

/** What the customer has said of the new goal so far. */
export const NewGoalSummary = ({ name, amount }: { name: string; amount?: number }) => {
  const toText = useAmountText();
  const { data } = useCustomCategories();
  const { categoryIdSelected, customImages } = useSelector(({ appState }: NestraRootState) => appState.nestra);
  const { image } = useImageVault(customImages?.currentEditVaultCustomImage?.imagePath ?? data[categoryIdSelected]?.image);
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ ph: 's7', pv: 's6', gap: 's6' }}>
      <Box styles={{ width: SIDE, height: SIDE, borderRadius: SIDE / 2, overflow: 'hidden' }} sx={{ bg: 'color_01.80' }}>
        <Image source={image} resizeMode="cover" />
      </Box>
      <Box styles={{ flex: 1, flexDirection: 'column' }}>
        <Typography appearance="subtitle-200-01">{name}</Typography>
        {!!amount && <Typography appearance="subtitle-100-01">{toText(amount)}</Typography>}
      </Box>
    </Box>
  );
};
