import { Box } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { AmountBlock } from '#fields/index.ts';
import { type SpendingAmounts, SpendingDefinitionInputAmountHint } from './SpendingDefinitionInputAmountHint.tsx';

const useLook = createLook({
  tvq: { size: 'xLarge', justifyContent: 'center' },
  qx: { size: 'medium', justifyContent: 'flex-start' },
} as const);

/** What the customer spends a month. */
export const SpendingDefinitionInput = (props: SpendingAmounts) => (
  <Box sx={{ ph: 's7', pt: 's6' }}>
    <AmountBlock
      {...useLook()}
      testID="nestra-emergency-fund-expenses-input"
      amount={props.monthlyExpenses}
      onChangeAmount={props.onChangeValue}
      clearButton={false}
      infoMessage={[
        <Box key="hint" styles={{ flexDirection: 'column' }} sx={{ pt: 's4' }}>
          <SpendingDefinitionInputAmountHint {...props} />
        </Box>,
      ]}
    />
  </Box>
);
