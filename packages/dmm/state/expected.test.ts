import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from './actions.ts';
import { changeExpected, selectTold } from './expected.ts';
import { getTransactionById } from './transactions/selectors.ts';

const arrive = (...tagIds: string[]) => DMMActions.global.fetchTransactionsByIdSuccess([aTransaction('t', { tagIds })]);
const show = (...tagIds: string[]) => DMMActions.transactions.setTransactionTagsLocal({ transactionId: 't', tagIds });
const begin = (commandId: string, tagId: string) => changeExpected({ commandId, concerns: ['t'], change: show(tagId) });
const hide = (commandId: string) => changeExpected({ commandId, concerns: ['t'] });
const end = (correlationId: string, isMade: boolean) =>
  DMMActions.global.commandEnded({ correlationId, status: isMade ? CommandStageStatusEnum.Done : CommandStageStatusEnum.Error });
const steps = [arrive('old'), begin('A', 'a'), begin('B', 'b')];

it.each([
  ['the latest change, whatever is read', [...steps, arrive('read')], 'b', 'read'],
  ['the latest change, though an earlier one is made', [...steps, end('A', true)], 'b', 'a'],
  ['an earlier change, when the latest isn’t made', [...steps, end('B', false)], 'a', 'old'],
  ['a change that is made, while an earlier one is open', [...steps, end('B', true)], 'b', 'old'],
  ['a change that is made, whatever became of an earlier one', [...steps, end('B', true), end('A', false)], 'b', 'b'],
  ['what the service has, when none is made', [...steps, end('A', false), end('B', false)], 'old', 'old'],
  [
    'what was read of a change that is hidden by then',
    [arrive('old'), begin('A', 'a'), hide('A'), arrive('read'), end('A', true)],
    'read',
    'read',
  ],
  ['what is read after the end', [...steps, end('B', true), end('A', true), arrive('read')], 'read', 'read'],
])('shows %s', (_, actions, shown, told) => {
  const state = stateAfter(actions);
  expect([state, selectTold(state)].map((one) => getTransactionById(one).t?.tagIds)).toEqual([[shown], [told]]);
});

it('leaves alone what no command changes', () => {
  const state = stateAfter(steps);
  const next = stateAfter([DMMActions.base.updateLocalPrivacyMode(false)], state);
  expect(next.appState.dmm.transactions).toBe(state.appState.dmm.transactions);
  expect(stateAfter([{ type: 'nothing' }], state).appState.dmm).toBe(state.appState.dmm);
});
