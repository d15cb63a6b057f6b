import type { LateOutcome } from '@vantor/core/api';
import type { ChangeOutcome } from './ChangeOutcome.ts';

export type MoneyChange = 'transfer' | 'rules' | 'goal';

/** What the customer hears of a change whose page had closed before that could tell it. */
export const toLateWords = (change: MoneyChange, result: ChangeOutcome<unknown>): Awaited<LateOutcome['inWords']> => {
  const isDone = result.outcome === 'done';
  return (t) => {
    if (isDone) return { isDone, title: t(`nestra.lateOutcome.${change}.done`) };
    if (result.outcome === 'unknown')
      return { isDone, title: t('nestra.unknownOutcome.title'), description: t('nestra.unknownOutcome.description') };
    const { errorMessage: description = t('nestra.lateOutcome.unchanged') } = result.error;
    return { isDone, title: t(`nestra.lateOutcome.${change}.refused`), description };
  };
};
