import { Box } from '@component-factory/base';
import { Minus, Plus, Rules } from '@component-factory/icons/aurelle';
import { Magic } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { IconAction } from './IconAction.tsx';

const { NESTRA_OPERATIONS_ADD_MONEY_AMOUNT, NESTRA_OPERATIONS_WITHDRAW_MONEY_AMOUNT, NESTRA_RULES_ADD_RULES } = NestraPaths;
const events = NestraFirebaseActionEventsCreators.timeline;

const useIcons = createLook({
  tvq: { add: Plus.Fill, withdraw: Minus.Fill, rules: Rules.Fill },
  qx: { add: Plus.Outline, withdraw: Minus.Outline, rules: Magic.Outline },
});

/** What can be done with the selected vault's money. */
export const Actions = (suggestion: NonNullable<NestraParamList[typeof NESTRA_RULES_ADD_RULES]>) => {
  const { t } = useTranslation();
  const icons = useIcons();
  const { navigate, canOpen } = useNestraNavigation();
  const hasRules = useSelector((state: NestraRootState) => Boolean(selectSelectedVault(state)?.recurringScheduleTransfers.length));
  const rules = hasRules ? 'manageRules' : 'createRules';

  const action = (name: 'addMoney' | 'withdrawMoney' | typeof rules, icon: (typeof icons)['add'], open: () => void) => (
    <IconAction
      icon={icon}
      text={t(`nestra.manageGoal.${name}`)}
      onPress={() => {
        events[name]();
        open();
      }}
    />
  );
  return (
    <Box styles={{ justifyContent: 'center' }} sx={{ gap: 's8', mb: 's7' }}>
      {canOpen(NESTRA_OPERATIONS_ADD_MONEY_AMOUNT) && action('addMoney', icons.add, () => navigate(NESTRA_OPERATIONS_ADD_MONEY_AMOUNT))}
      {canOpen(NESTRA_OPERATIONS_WITHDRAW_MONEY_AMOUNT) &&
        action('withdrawMoney', icons.withdraw, () => navigate(NESTRA_OPERATIONS_WITHDRAW_MONEY_AMOUNT))}
      {canOpen(NESTRA_RULES_ADD_RULES) && action(rules, icons.rules, () => navigate(NESTRA_RULES_ADD_RULES, suggestion))}
    </Box>
  );
};
