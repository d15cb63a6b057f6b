import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import { getGlobalToastInfo } from './selectors.ts';

const { addGlobalToastInfo, removeGlobalToastInfo } = DMMActions.toasts;
const { commandEnded } = DMMActions.global;
const toast = (correlationId: string, successLabelSingular = 'done') => ({
  correlationId,
  successLabelSingular,
  successLabelPlural: '',
  errorLabelSingular: '',
  errorLabelPlural: '',
  partialSuccessLabelSingular: '',
  partialSuccessLabelPlural: '',
  totalUnits: 3,
});

it('holds one toast a command, and adds the outcome to it', () => {
  const outcome = { status: CommandStageStatusEnum.Done, requestedUnits: 3, completedUnits: 2 };
  const state = stateAfter([
    addGlobalToastInfo(toast('a')),
    addGlobalToastInfo(toast('b')),
    addGlobalToastInfo(toast('a', 'changed')),
    addGlobalToastInfo(toast('replaced')),
    commandEnded({ correlationId: 'a', ...outcome }),
    commandEnded({ correlationId: 'unknown', ...outcome }),
    commandEnded({ correlationId: 'replaced' }),
  ]);
  expect(getGlobalToastInfo(state)).toEqual([{ ...toast('a', 'changed'), ...outcome }, toast('b')]);
  expect(getGlobalToastInfo(stateAfter([removeGlobalToastInfo('a')], state))).toEqual([toast('b')]);
});
