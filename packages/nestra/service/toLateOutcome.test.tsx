import { TransportFailure } from '@vantor/core/api';
import { executeTransferReply } from './replies/index.ts';
import { toLateOutcome } from './toLateOutcome.ts';

const t = ((key: string) => key) as Parameters<Awaited<ReturnType<typeof toLateOutcome>>>[0];
const refuse = (message?: string, code = 'ExecutionError') =>
  Promise.reject(new TransportFailure('400', { url: '', method: 'POST' }, [{ code, message }]));
const lose = () => Promise.reject(new TransportFailure('The service took too long', { url: '', method: 'POST' }));

test.each([
  ['was noted', async () => ({ success: true, creditTransactionHistory: { id: 'c' } }), 'transfer.done', undefined],
  ['was refused with a reason', () => refuse('There isn’t enough money'), 'transfer.refused', 'There isn’t enough money'],
  ['was refused without one', async () => ({ success: false }), 'transfer.refused', 'nestra.lateOutcome.unchanged'],
])('a transfer that %s', async (_, answer, title, description) => {
  const inWords = await toLateOutcome('transfer', executeTransferReply, answer());
  expect(inWords(t)).toEqual({ isDone: title === 'transfer.done', title: `nestra.lateOutcome.${title}`, description });
});

test.each([
  ['was lost', lose],
  ['tells that it is gone since it was ready', () => refuse('Gone', 'NoProcessInCache')],
  ['can’t be read', async () => '<html>'],
])('a transfer whose answer %s may have been made', async (_, answer) => {
  const inWords = await toLateOutcome('transfer', executeTransferReply, answer());
  expect(inWords(t)).toMatchObject({ isDone: false, title: 'nestra.unknownOutcome.title' });
});
