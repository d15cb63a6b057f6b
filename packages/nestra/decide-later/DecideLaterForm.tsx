import type { OverlayScreenHandle } from '@vantor/core/widgets/expandable-drawer';
import type { FormItem } from '@vantor/core/widgets/step-forms';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { DecideLaterFormOverlay } from './DecideLaterFormOverlay.tsx';
import { DecideLaterStepHeader } from './DecideLaterStepHeader.tsx';
import { FormAmount } from './FormAmount.tsx';
import { FormDate } from './FormDate.tsx';
import { FormFrequency } from './FormFrequency.tsx';
import { STEPS } from './usePutAside.ts';

interface DecideLaterFormProps {
  /** Shows and hides the form, which keeps its answers. */
  refForm: RefObject<OverlayScreenHandle | null>;
  /** The customer is content with the name, too. */
  onPressConfirm: () => void;
}

/** Puts money aside for a goal that is told later: how often, how much, and from when on. */
export const DecideLaterForm = (props: DecideLaterFormProps) => {
  const { t } = useTranslation();
  const header = (headerTitle: string, index: number) => <DecideLaterStepHeader headerTitle={headerTitle} index={index} />;
  const components: readonly FormItem[] = [
    { header: header(t('nestra.newGoal.decideLater.frequency'), STEPS.frequency), content: <FormFrequency /> },
    { header: header(t('nestra.newGoal.decideLater.amount'), STEPS.amount), content: <FormAmount />, disable: true },
    { header: header(t('nestra.newGoal.decideLater.initDate'), STEPS.date), content: <FormDate />, disable: true, hidden: true },
  ];
  return (
    <DecideLaterFormOverlay
      {...props}
      components={components}
      headerTitle={t('nestra.newGoal.decideLater.formTitle')}
      buttonConfirmTitle={t('nestra.continueButton')}
    />
  );
};
