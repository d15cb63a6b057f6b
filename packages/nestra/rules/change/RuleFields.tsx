import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { DateFormats, formatDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { AccountsSlider } from '#accounts/AccountsSlider.tsx';
import { RecurringSchedulePeriodicityType } from '#enums/RecurringSchedulePeriodicityType.ts';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import { AMOUNT_MASK, InputField } from '#fields/index.ts';
import type { RecurringScheduleTransfer } from '#records/types.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectSelectedAccount } from '#state/selectors.ts';

interface RuleFieldsProps {
  rule: RecurringScheduleTransfer;
  /** Told 0 for an empty field. */
  onChangeAmount: (amount: number) => void;
}

const UNREACHABLE = { focusable: false, tabIndex: -1 } as const;

/** What a rule does. Only its amount can be changed. */
export const RuleFields = ({ rule, onChangeAmount }: RuleFieldsProps) => {
  const { t } = useTranslation();
  const account = useSelector(selectSelectedAccount);
  const privacy = useSelector(({ appState }: NestraRootState) => appState.user.privacyMode);
  const isMonthly = rule.periodicity === RecurringSchedulePeriodicityType.Monthly;
  return (
    <>
      {account && <AccountsSlider moneySlots={[account]} privacy={privacy} title={t('shared.from')} />}
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's6' }}>
        <Typography appearance="subtitle-100-04">{t('shared.howMuch')}</Typography>
        <InputField
          testID="nestra-edit-rule-amount"
          label={t('nestra.amount')}
          inputMode="decimal"
          mask={AMOUNT_MASK}
          clearButton
          defaultValue={rule.amount}
          onChange={(text) => onChangeAmount(Number(text))}
        />
        <Box styles={{ flexDirection: 'column', width: '100%' }} style={{ pointerEvents: 'none' }} sx={{ gap: 's6' }}>
          {rule.ruleType !== RecurringScheduleRuleType.Salary && (
            <InputField
              mode="selector"
              label={t('nestra.frequency')}
              value={t(`nestra.${isMonthly ? 'monthly' : 'weekly'}`)}
              editable={false}
              native={UNREACHABLE}
            />
          )}
          <InputField
            mode="calendar"
            label={t('nestra.rules.edit.startOn')}
            value={formatDate(DateFormats.DD_MM_AAAA_DETAILS, rule.startDate)}
            editable={false}
            native={UNREACHABLE}
          />
        </Box>
      </Box>
    </>
  );
};
