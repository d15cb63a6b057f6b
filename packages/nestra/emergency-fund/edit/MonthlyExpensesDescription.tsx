import { Box } from '@component-factory/base';
import { RoundButton } from '@component-factory/components';
import { Edit } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { useAmountText } from '#components/useAmountText.ts';
import { MonthlyExpensesText } from '#emergency-fund/fundTexts.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';

/** The expenses that the fund is reckoned from, and the way to change them. */
export const MonthlyExpensesDescription = ({ monthlyExpenses }: { monthlyExpenses: number }) => {
  const { t } = useTranslation();
  const toText = useAmountText();
  const { push } = useNestraNavigation();
  const edit = () => push(NestraPaths.NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION, { value: monthlyExpenses, isEditing: true });
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ gap: 's6' }}>
      <Box styles={{ flex: 1, flexDirection: 'column' }}>
        <MonthlyExpensesText text={`${t('nestra.emergencyFund.edit.description')} <b>${toText(monthlyExpenses)}</b>?`} />
      </Box>
      <RoundButton
        size="medium"
        appearance="primary-100"
        variant="dark"
        testID="nestra-emergency-fund-edit-expenses"
        icon={{ source: Edit.Outline }}
        accessibility={{ accessibilityLabel: t('nestra.emergencyFund.edit.expenses') }}
        onPress={edit}
      />
    </Box>
  );
};
