import { Box } from '@component-factory/base';
import { ContinueButton, withMultiApp } from '@vantor/core/screen-kit';
import { withTimeout } from 'es-toolkit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { Locked } from '#money/Locked.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { fetchSuggestions } from '#suggestions/fetchSuggestions.ts';
import { type NewGoalOptions, useCreateGoal } from './useCreateGoal.ts';

interface ButtonBlockProps extends Omit<NewGoalOptions, 'prepareNext'> {
  newGoalDate?: Date;
  /** Where the date is chosen, which can't be changed while the goal is created. */
  children: ReactNode;
}

const ButtonBlockCore = ({ newGoalDate, children, ...goal }: ButtonBlockProps & NewGoalOptions) => {
  const { t } = useTranslation();
  const { create, operationStatus } = useCreateGoal(goal);
  return (
    <>
      <Locked isLocked={operationStatus !== undefined}>{children}</Locked>
      <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>
        <ContinueButton
          button={{
            testID: 'nestra-goal-date-primary-button',
            children: t('nestra.confirmButton'),
            state: operationStatus,
            disabled: !newGoalDate,
            onPress: () => void create(newGoalDate),
          }}
          link={{
            testID: 'nestra-goal-date-secondary-button',
            variant: 'light',
            appearance: 'outline',
            children: t('nestra.newGoal.date.link'),
            disabled: operationStatus !== undefined,
            onPress: () => void create(),
          }}
        />
      </Box>
    </>
  );
};

/** Congratulates. */
const ButtonBlockTvq = (props: ButtonBlockProps) => {
  const { navigate } = useNestraNavigation();
  const { newGoalName, newGoalAmount } = props;
  const prepareNext = async (date?: Date) => () =>
    navigate(NestraPaths.NESTRA_NEW_GOAL_CONCLUSION, { newGoalName, newGoalAmount, newGoalDate: date?.toISOString() ?? null });
  return <ButtonBlockCore {...props} prepareNext={prepareNext} />;
};

/** How long the customer waits for suggestions. */
const PATIENCE = 5000;

/** Offers rules, with what they should put aside. */
const ButtonBlockQx = (props: ButtonBlockProps) => {
  const accountSelectedId = useSelectedAccountId();
  const { navigate, resetToVault, canOpen } = useNestraNavigation();
  const { newGoalAmount: targetBalance } = props;
  const prepareNext = async (date?: Date) => {
    if (!canOpen(NestraPaths.NESTRA_RULES_ADD_RULES)) return () => resetToVault();
    const targetDate = date?.toISOString();
    const fetch = () => fetchSuggestions({ balance: 0, targetBalance, targetDate, accountSelectedId });
    const { suggestions, period } = await withTimeout(fetch, PATIENCE).catch((): Awaited<ReturnType<typeof fetch>> => ({}));
    return () => navigate(NestraPaths.NESTRA_RULES_ADD_RULES, { needValue: suggestions, monthPeriod: period, targetDate });
  };
  return <ButtonBlockCore {...props} prepareNext={prepareNext} />;
};

/** Creates the goal, with the chosen date or without any. */
export const NewGoalDateLinkButtonBlock = withMultiApp<ButtonBlockProps>({ tvq: ButtonBlockTvq, qx: ButtonBlockQx });
