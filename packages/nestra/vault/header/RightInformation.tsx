import { Box, type TypographyAppearance } from '@component-factory/base';
import { toCalendarDay } from '@component-factory/base/dates';
import { ComposedElement, Typography } from '@component-factory/components';
import { useMonthShort, withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useShortAmount } from '#components/useAmountText.ts';
import { VaultType } from '#enums/VaultType.ts';
import type { Vault } from '#records/types.ts';
import { GoalStateIcon } from './GoalStateIcon.tsx';

interface RightInformationProps {
  vault: Vault;
}

interface CoreProps extends RightInformationProps {
  textAppearance: TypographyAppearance;
  informationToDisplay?: string;
}

const RightInformationCore = ({ vault, textAppearance, informationToDisplay }: CoreProps) => {
  const { type, goalInformation: goal } = vault;
  if (type === VaultType.EmergencyFund) {
    return goal?.emergencyMultiplier ? (
      <ComposedElement size="small" text={{ content: `${goal.emergencyMultiplier}x` }} sx={{ bg: 'color_01.50' }} />
    ) : null;
  }
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ gap: 's2' }}>
      {goal?.targetDateOutDated && !goal.goalCompleted && <GoalStateIcon {...vault} />}
      <Typography appearance={textAppearance} colorToken="primary-dark">
        {informationToDisplay}
      </Typography>
    </Box>
  );
};

/** The year is written only when it is another one than this. */
const writeDay = (day: Date, month: string): string => {
  const year = day.getUTCFullYear();
  return `${day.getUTCDate()} ${month}${year === new Date().getFullYear() ? '' : ` ${year}`}`;
};

const RightInformationTvq = ({ vault }: RightInformationProps) => {
  const { toMonthShort } = useMonthShort();
  const { targetDate } = vault.goalInformation ?? {};
  const text = targetDate && writeDay(toCalendarDay(targetDate), toMonthShort(targetDate));
  return <RightInformationCore vault={vault} textAppearance="body-100-02" informationToDisplay={text} />;
};

const RightInformationQx = ({ vault }: RightInformationProps) => {
  const { t } = useTranslation();
  const write = useShortAmount();
  const target = vault.goalInformation?.targetBalance;
  const text = target !== undefined && target !== 0 ? t('nestra.manageGoal.amountLeft', { amountLeft: write(target) }) : undefined;
  return <RightInformationCore vault={vault} textAppearance="subtitle-100-01" informationToDisplay={text} />;
};

/** When a goal is to be reached, or what it is to hold. */
export const RightInformation = withMultiApp({ tvq: RightInformationTvq, qx: RightInformationQx });
