import { assertDefined } from '@component-factory/base';
import { useFormContext } from '@vantor/core/widgets/step-forms';

/** The places of the form's steps. */
export const STEPS = { frequency: 0, amount: 1, date: 2 } as const;

/** How often money is put aside. */
export type PutAsideFrequency = 'WEEK' | 'MONTH' | 'UNIQUE';

export const FREQUENCY_TEXTS = {
  WEEK: 'nestra.emergencyFund.weekly',
  MONTH: 'nestra.emergencyFund.monthly',
  UNIQUE: 'nestra.newGoal.decideLater.frequencyOnly',
} as const;

/** What the customer has said so far in the form around, and the form's operations. */
export const usePutAside = () => {
  const form = useFormContext(({ formContext }) => formContext);
  const answers = useFormContext(({ state }) => state?.formData);
  const currentStep = useFormContext(({ state }) => state?.currentIndex);
  assertDefined(form, 'The form');
  return {
    form,
    currentStep,
    frequency: answers?.Frequency?.value as PutAsideFrequency | undefined,
    /** In whole euros; 0 for none. */
    amount: Number(answers?.Amount?.value ?? 0),
    /** The first day of several, as an ISO text. */
    date: answers?.Date?.date as string | undefined,
  };
};
