import { Box, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { ConfirmationOperation, createLook, DrawerScroller } from '@vantor/core/screen-kit';
import { selectNotificationSupported } from '@vantor/core/state';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { getGeneralBudget } from '#state/budgets/selectors.ts';
import { BudgetAmountInput } from '../fields/BudgetAmountInput.tsx';
import { NotificationAlert } from '../fields/NotificationAlert.tsx';
import { useNotificationChoice } from '../fields/useNotificationChoice.ts';

export interface BudgetAmountFormProps {
  /** To begin with; absent without an overall budget. */
  amount?: number;
  /** The amount is sent later, together with others. */
  isEditing?: boolean;
  /** The amount confirmed before is still on its way. */
  isUpdating?: boolean;
  onConfirm: (amount: number) => void;
}

const events = DmmFirebaseActionEventsCreators.editBudgetByCategory;
const useTitle = createLook<TypographyAppearance>({ tvq: 'subtitle-200-05', qx: 'subtitle-200-03' });

/** Asks how much may be spent in a cycle. */
export const BudgetAmountForm = ({ amount: known, isEditing, isUpdating, onConfirm }: BudgetAmountFormProps) => {
  const { t } = useTranslation();
  const title = useTitle();
  const isNew = !useSelector(getGeneralBudget);
  const hasNotifications = useSelector(selectNotificationSupported);
  const [amount, setAmount] = useState(known || undefined);
  const { notification, applyChoice } = useNotificationChoice(events.activeNotifications);

  const confirm = () => {
    if (!amount) return;
    onConfirm(amount);
    applyChoice();
    events.confirmCreate();
  };
  return (
    <Box styles={{ flexDirection: 'column', flexShrink: 1 }} sx={{ ph: 's7', pb: 's7', gap: 's7' }}>
      <DrawerScroller>
        <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's6' }}>
          <Typography appearance={title}>{t('DMM.budgets.editBudget.title')}</Typography>
          <BudgetAmountInput amount={amount} onChange={setAmount} />
          {isNew && hasNotifications && <NotificationAlert {...notification} />}
        </Box>
      </DrawerScroller>
      <ButtonApp fixedWidth disabled={!amount} operationStatus={isUpdating ? ConfirmationOperation.loading : undefined} onPress={confirm}>
        {t(`DMM.budgets.editBudget.${isEditing && isNew ? 'continue' : 'confirm'}`)}
      </ButtonApp>
    </Box>
  );
};
