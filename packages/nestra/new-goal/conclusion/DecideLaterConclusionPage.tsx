import { useCurrencyFormatter } from '@component-factory/base';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { selectDecideLater } from '#state/selectors.ts';
import { ConclusionLayout } from './ConclusionLayout.tsx';
import { ConclusionRuleResume } from './ConclusionRuleResume.tsx';
import { RulesCard } from './RulesCard.tsx';

/** Tells that money is put aside for a goal that is still to be told. */
export const DecideLaterConclusionPage = () => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const { name, frequency, date, amount = 0 } = useNestraRoute<typeof NestraPaths.NESTRA_DECIDE_LATER_CONCLUSION>().params;
  const { resetToVault } = useNestraNavigation();
  const image = useSelector(selectDecideLater)?.image;
  const hasRule = frequency !== undefined && !!date;
  const seeGoal = () =>
    resetToVault(hasRule ? undefined : { toastMessage: t('nestra.operations.confirmation.add.toast', { amount: format(amount) }) });
  return (
    <ConclusionLayout image={image} goalName={name} button={{ testID: 'nestra-decidelater-continue-button', onPress: seeGoal }}>
      {hasRule ? <ConclusionRuleResume frequency={frequency} date={date} amount={amount} /> : <RulesCard />}
    </ConclusionLayout>
  );
};
