import { Box, type ElementSizeKey } from '@component-factory/base';
import { Chip } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface SelectChipProps {
  mode: 'select' | 'cancel';
  onPress: () => void;
}

const SelectChipCore = ({ mode, size, onPress }: SelectChipProps & { size: ElementSizeKey }) => {
  const { t } = useTranslation();
  return (
    <Box sx={{ ph: 's6' }} styles={{ justifyContent: 'flex-end' }}>
      <Chip appearance="primary" textCase="default" size={size} label={t(`DMM.transactionsSections.selection.${mode}`)} onPress={onPress} />
    </Box>
  );
};

const useSize = createLook({ tvq: 'medium', qx: 'small' } as const);

/** Begins the selection of transactions, or gives it up. */
export const SelectChip = (props: SelectChipProps) => <SelectChipCore {...props} size={useSize()} />;
