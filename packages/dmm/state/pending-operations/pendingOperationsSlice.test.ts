import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import { getPendingOperations } from './selectors.ts';

const { global, pendingOperations } = DMMActions;

it('holds the commands in the form in which the server is asked about them', () => {
  const held = stateAfter([
    pendingOperations.addPendingOperation({ correlationId: 'a', notIncludeSideEffects: true }),
    global.addPendingOperationUpdateTransactionCategory({ updatedTransactionId: 't', correlationId: 'b', notIncludeSideEffects: true }),
  ]);
  expect(getPendingOperations(held)).toEqual([{ correlationId: 'a', notIncludeSideEffects: true }, { correlationId: 'b' }]);

  const statuses = ['a', 'b'].map((correlationId) => ({ correlationId, status: CommandStageStatusEnum.Ongoing }));
  const answered = stateAfter([pendingOperations.updatePendingOperations(statuses)], held);
  expect(
    getPendingOperations(
      stateAfter(
        ['a', 'unknown'].map((correlationId) => global.commandEnded({ correlationId })),
        answered,
      ),
    ),
  ).toEqual([statuses[1]]);
});
