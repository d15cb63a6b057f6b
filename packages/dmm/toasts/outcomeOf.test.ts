import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { outcomeOf } from './outcomeOf.ts';

const { Done, Error: Failed } = CommandStageStatusEnum;
const labels = {
  correlationId: 'a',
  successLabelSingular: 'one done',
  successLabelPlural: 'done',
  errorLabelSingular: 'one failed',
  errorLabelPlural: 'failed',
  partialSuccessLabelSingular: 'one missing',
  partialSuccessLabelPlural: 'missing',
};

test.each([
  ['one', { status: Done, requestedUnits: 1, completedUnits: 1 }, 'success', 'one done', 1],
  ['several', { status: Done, requestedUnits: 7, completedUnits: 7 }, 'success', 'done', 7],
  ['a command that counts nothing', { status: Done }, 'success', 'one done', 0],
  ['what the server didn’t take on', { status: Done, totalUnits: 5, requestedUnits: 3, completedUnits: 3 }, 'warning', 'missing', 2],
  ['the same without a count of what is done', { status: Done, totalUnits: 5, requestedUnits: 3 }, 'warning', 'missing', 2],
  ['what the server didn’t complete', { status: Done, totalUnits: 3, requestedUnits: 3, completedUnits: 2 }, 'warning', 'one missing', 1],
  ['one of many', { status: Done, totalUnits: 4, requestedUnits: 4, completedUnits: 1 }, 'warning', 'missing', 3],
  ['all that failed', { status: Failed, totalUnits: 3, completedUnits: 0 }, 'error', 'failed', 3],
  ['one that failed', { status: Failed, requestedUnits: 1, completedUnits: 0 }, 'error', 'one failed', 1],
  ['some that failed', { status: Failed, totalUnits: 5, completedUnits: 2 }, 'error', 'missing', 3],
  ['a failure without a total', { status: Failed, completedUnits: 2 }, 'error', 'one failed', 0],
])('tells of %s', (_, outcome, feedbackStatus, label, nTransactions) => {
  expect(outcomeOf({ ...labels, ...outcome })).toEqual({ feedbackStatus, label, nTransactions });
});
