import { Box, type ElementSizeKey } from '@component-factory/base';
import { Chip } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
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

const SelectChipTvq = (props: SelectChipProps) => <SelectChipCore {...props} size="medium" />;
const SelectChipQx = (props: SelectChipProps) => <SelectChipCore {...props} size="small" />;

/** Begins the selection of transactions, or gives it up. */
export const SelectChip = withMultiApp({ tvq: SelectChipTvq, qx: SelectChipQx });
