import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { carryOutRequest } from './carryOut.ts';
import type { Command, CommandOutcome } from './Command.ts';

/** `carryOut` for screens. A change goes on when its screen is left. */
export const useCarryOut = () => {
  const dispatch = useDispatch();
  return useCallback(
    (command: Command) => new Promise<CommandOutcome>((onOutcome) => void dispatch(carryOutRequest({ command, onOutcome }))),
    [dispatch],
  );
};
