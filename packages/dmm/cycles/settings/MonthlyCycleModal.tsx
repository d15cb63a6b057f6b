import { DateFormats, formatDate } from '@vantor/core/utilities';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { ScopeChooser } from '#components/recalculation/ScopeChooser.tsx';
import { getPaymentDayCyclesForecast } from '#state/payments/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

interface MonthlyCycleModalProps {
  /** The chosen one. */
  paymentDay: number;
  onCurrentCycle: () => void;
  onPreviousCycles: () => void;
}

/** What the chosen day makes of the current cycle; nothing while that isn't known. */
const useDescription = (paymentDay: number): string[] => {
  const { t } = useTranslation();
  const forecast = useSelector(
    (state: DmmRootState) => getPaymentDayCyclesForecast(state).normalizedPaymentDayCyclesForecast.data[paymentDay],
  );
  if (!forecast) return [];
  const write = (date: string) => formatDate(DateFormats.DD_MM_AAAA_DETAILS, date);
  const { isNextCycle, currentEndDate, nextStartDate, nextEndDate } = forecast;
  return [
    isNextCycle
      ? t('DMM.setupMonthlyCycleModal.subTitleScenary1', { nextEndDate: write(nextEndDate) })
      : t('DMM.setupMonthlyCycleModal.subTitleScenary2', { currentEndDate: write(currentEndDate), nextStartDate: write(nextStartDate) }),
  ];
};

const useTitleKey = createLook({ tvq: 'DMM.setupMonthlyCycleModal.title', qx: 'DMM.setupMonthlyCycleModalQx.title' } as const);

/** Asks from when on the new payday holds. */
export const MonthlyCycleModal = ({ paymentDay, ...choices }: MonthlyCycleModalProps) => {
  const { t } = useTranslation();
  return (
    <ScopeChooser
      {...choices}
      title={t(useTitleKey())}
      paragraphs={useDescription(paymentDay)}
      currentCycleLabel={t('DMM.setupMonthlyCycleModal.buttonCurrentCycle')}
      allHistoryLabel={t('DMM.setupMonthlyCycleModal.buttonAllHistory')}
    />
  );
};
