import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Delete } from '@component-factory/icons/aurelle';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, ContinueButton, Header, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { useFundsQuestion } from '#rules/useFundsQuestion.ts';
import { useRuleName } from '#rules/useRuleName.ts';
import { RuleFields } from './RuleFields.tsx';

/** Changes how much a rule moves, or leads to its end. */
export const EditRulesPage = () => {
  const { t } = useTranslation();
  const { navigate, goBack } = useNestraNavigation();
  const { rule } = useNestraRoute<typeof NestraPaths.NESTRA_RULES_EDIT_RULES>().params;
  const [amount, setAmount] = useState(rule.amount);
  const askForFunds = useFundsQuestion();
  const page = rule.ruleType === RecurringScheduleRuleType.Salary ? 'editRulePartSalary' : 'editRuleSchedulePlan';
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators[page](), [page]));

  const events = NestraFirebaseActionEventsCreators[page];
  const goOn = () => {
    events.confirm();
    askForFunds(amount, () => navigate(NestraPaths.NESTRA_RULES_EDIT_RULES_CONFIRMATION, { rule, amount }));
  };
  const remove = () => {
    events.delete();
    navigate(NestraPaths.NESTRA_RULES_DELETE_RULES, { rule });
  };
  return (
    <ContainerWhiteGrow>
      <Header headerTitle={t('nestra.rules.edit.header')} noBack onPressClose={goBack} />
      <KeyboardAwareScrollContainer>
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6', gap: 's4' }}>
          <Typography appearance="headline-75-02">{useRuleName(rule)}</Typography>
          <Typography appearance="body-100-02">{t('nestra.rules.edit.subtitle')}</Typography>
        </Box>
        <RuleFields rule={rule} onChangeAmount={setAmount} />
        <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>
          <ContinueButton
            button={{ disabled: amount <= 0 || amount === rule.amount, onPress: goOn }}
            link={{
              variant: 'light',
              appearance: 'outline',
              leftIcon: { source: Delete.Fill, customSvgSize: 24 },
              children: t('nestra.rules.edit.deleteRuleLink'),
              onPress: remove,
            }}
          />
        </Box>
      </KeyboardAwareScrollContainer>
    </ContainerWhiteGrow>
  );
};
