import { aTransaction } from '#testing/aTransaction.ts';
import { stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from './actions.ts';
import { changeExpected, changeSettled, selectTold } from './expected.ts';
import { getTransactionById } from './transactions/selectors.ts';

const arrive = (...tagIds: string[]) => DMMActions.global.fetchTransactionsByIdSuccess([aTransaction('t', { tagIds })]);
const begin = (commandId: string, ...tagIds: string[]) =>
  changeExpected({ commandId, concerns: ['t'], change: DMMActions.transactions.setTransactionTagsLocal({ transactionId: 't', tagIds }) });
const exclude = changeExpected({
  commandId: 'C',
  concerns: ['t'],
  change: DMMActions.transactions.updateExcludeTransactionFromAnalysisSuccess({ transactionId: 't', excludedFromAnalysis: true }),
});
const end = (commandId: string, isMade: boolean) => changeSettled({ commandId, isMade });
const steps = [arrive('old'), begin('A', 'a'), begin('B', 'b')];

it.each([
  ['the latest change, whatever is read', [...steps, arrive('read')], 'b', 'read'],
  ['the latest change, though an earlier one is made', [...steps, end('A', true)], 'b', 'a'],
  ['an earlier change, when the latest isn’t made', [...steps, end('B', false)], 'a', 'old'],
  ['a change that is made, whatever becomes of an earlier one', [...steps, end('B', true)], 'b', 'b'],
  ['an earlier change, though one of another kind is made', [arrive('old'), begin('A', 'a'), exclude, end('C', true)], 'a', 'old'],
  [
    'what the service has, when a change is made that can’t be shown',
    [arrive('old'), begin('A', 'a'), changeExpected({ commandId: 'D', concerns: ['t'] }), end('D', true)],
    'old',
    'old',
  ],
  ['what the service has, when none is made', [...steps, end('A', false), end('B', false)], 'old', 'old'],
  ['what is read after the end', [...steps, end('B', true), arrive('read')], 'read', 'read'],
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
