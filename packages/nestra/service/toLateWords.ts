import { toCurrency } from '@component-factory/base';
import type { LateOutcome } from '@vantor/core/api';
import dayjs from 'dayjs';
import type { ChangeOutcome } from './ChangeOutcome.ts';

export type MoneyChange = 'transfer' | 'rules' | 'goal';

/** What tells a change from others of its kind. */
export interface Mark {
  /** Its amount, or else its goal's name. */
  about?: number | string;
  at: number;
}

/**
 * What the customer hears of a change whose page had closed before that could tell it. They may have made another one since, so nothing
 * here invites them to try again.
 */
export const toLateWords = (change: MoneyChange, { about, at }: Mark, result: ChangeOutcome<unknown>): Awaited<LateOutcome['inWords']> => {
  const { outcome } = result;
  return (t) => {
    const write = (floatValue: number) => toCurrency({ floatValue, config: { mode: 'locale', locale: 'pt-BR' } });
    const title = t(`nestra.lateOutcome.${change}.${outcome}`, {
      about: typeof about === 'number' ? `${write(about)}\u00A0${t('nestra.currency')}` : about,
      time: dayjs(at).format('HH:mm'),
    });
    if (outcome === 'unknown') return { isDone: false, title, description: t('nestra.unknownOutcome.description') };
    return { isDone: outcome === 'done', title, description: outcome === 'refused' ? result.error.errorMessage : undefined };
  };
};
