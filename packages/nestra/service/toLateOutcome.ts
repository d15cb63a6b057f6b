import { AuthErrorType } from '@vantor/business-kit/credentials';
import { readLateAnswer } from '@vantor/core/answers';
import type { LateOutcome } from '@vantor/core/api';
import type { GenericSchema } from 'valibot';
import { type CommandOutcome, type CommandReply, toOutcome } from './CommandOutcome.ts';

export type MoneyChange = 'transfer' | 'rules' | 'goal';

/** What the customer hears of a change whose page had closed before that could tell it. */
export const toWords = (change: MoneyChange, result: CommandOutcome<unknown>): Awaited<LateOutcome['inWords']> => {
  const isDone = result.outcome === 'done';
  return (t) => {
    if (isDone) return { isDone, title: t(`nestra.lateOutcome.${change}.done`) };
    // What is gone since it was ready may be done: a first try of the network's may have arrived.
    if (result.outcome === 'unknown' || result.error.code === AuthErrorType.NoProcessInCache)
      return { isDone, title: t('nestra.unknownOutcome.title'), description: t('nestra.unknownOutcome.description') };
    const { errorMessage: description = t('nestra.lateOutcome.unchanged') } = result.error;
    return { isDone, title: t(`nestra.lateOutcome.${change}.refused`), description };
  };
};

export const toLateOutcome = async (
  change: MoneyChange,
  reply: GenericSchema<unknown, CommandReply>,
  answer: Promise<unknown>,
): LateOutcome['inWords'] => toWords(change, await toOutcome(readLateAnswer(reply, answer)));
