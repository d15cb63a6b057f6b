import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import type { GlobalToastInfo } from '../toasts/types.ts';
import type { CommandStageStatus } from './types.ts';

type Ended = Omit<CommandStageStatus, 'correlationId'> & Pick<GlobalToastInfo, 'totalUnits'>;

/** How many items a command was sent for, and how many of them it has changed. The service may have taken on fewer. */
export const countUnits = ({ status, totalUnits = 0, requestedUnits, completedUnits }: Ended) => {
  const isDone = status === CommandStageStatusEnum.Done;
  const asked = Math.max(totalUnits, requestedUnits ?? 0);
  const completed = completedUnits ?? (isDone ? (requestedUnits ?? asked) : 0);
  const missing = asked - completed;
  return { isDone, asked, completed, missing, isComplete: isDone && missing <= 0 };
};
