import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { AmountBlock, type AmountBlockProps } from '#fields/index.ts';

type InputProps = Pick<AmountBlockProps, 'amount' | 'onChangeAmount'>;

const TEST_ID = 'nestra-goal-amount-input';

const InputTvq = (props: InputProps) => (
  <Box styles={{ marginTop: '21%' }}>
    <AmountBlock {...props} testID={TEST_ID} />
  </Box>
);

const InputQx = (props: InputProps) => {
  const { t } = useTranslation();
  const label = t('nestra.newGoal.amount.titleInput');
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6' }}>
      <Typography appearance="subtitle-100-02">{label}</Typography>
      <AmountBlock {...props} testID={TEST_ID} name={label} size="medium" justifyContent="flex-start" />
    </Box>
  );
};

export const Input = withMultiApp<InputProps>({ tvq: InputTvq, qx: InputQx });
