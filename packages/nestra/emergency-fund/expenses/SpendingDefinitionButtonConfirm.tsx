import { Box } from '@component-factory/base';
import { Alert } from '@component-factory/components';
import { ContinueButton, withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { InfoScreenButtonBlock } from '#notices/InfoScreenButtonBlock.tsx';

interface SpendingDefinitionButtonConfirmProps {
  text: string;
  onPress: () => void;
  disabled: boolean;
}

const SpendingDefinitionButtonConfirmQx = ({ text, ...button }: SpendingDefinitionButtonConfirmProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexGrow: 1, flexDirection: 'column', justifyContent: 'flex-end' }} sx={{ pt: 's7' }}>
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7' }}>
        <Alert type="hint">
          <Alert.Description text={t('nestra.emergencyFund.spendingDefinition.tip')} />
        </Alert>
      </Box>
      <ContinueButton button={{ ...button, children: text }} />
    </Box>
  );
};

/** The way on, below help for whoever hesitates. */
export const SpendingDefinitionButtonConfirm = withMultiApp<SpendingDefinitionButtonConfirmProps>({
  tvq: InfoScreenButtonBlock,
  qx: SpendingDefinitionButtonConfirmQx,
});
