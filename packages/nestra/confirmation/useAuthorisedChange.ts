import { useHandler } from '@component-factory/base';
import { useOperationLock } from '@vantor/core/navigation';
import { attemptAsync } from 'es-toolkit';
import type { CommandOutcome } from '#service/CommandOutcome.ts';
import { useUnknownOutcome } from '#vault-changes/useUnknownOutcome.ts';

interface AuthorisedChange<Data> {
  send: () => Promise<CommandOutcome<Data>>;
  /** What the customer still waits for once the change is made. Its failure stops nobody. */
  settle?: (data: Data) => Promise<unknown> | void;
  /** The way on, to another page. */
  leave: (data: Data) => void;
  /** Where the customer sees whether the change was made. */
  lookUp: () => void;
}

/**
 * Makes the change that a customer has just authorised; for an authentication's `onValidate`, which tells a refusal. The page can't be left
 * from then until it changes.
 */
export const useAuthorisedChange = () => {
  const { isHeld, hold, release } = useOperationLock();
  const { tellUnknown, remind } = useUnknownOutcome();

  const change = useHandler(async <Data>({ send, settle, leave, lookUp }: AuthorisedChange<Data>): Promise<true | undefined> => {
    if (isHeld || remind()) return undefined;
    hold();
    const result = await send().catch((): CommandOutcome<Data> => ({ outcome: 'unknown' }));
    if (result.outcome === 'refused') {
      release();
      throw result.error;
    }
    if (result.outcome === 'unknown') {
      release(() => tellUnknown({ lookUp }));
      return undefined;
    }
    void attemptAsync(async () => settle?.(result.data)).then(() => release(() => leave(result.data)));
    return true;
  });
  return { change, isRunning: isHeld };
};
