import { useHandler } from '@component-factory/base';
import { type Change, useChange } from '#vault-changes/useChange.ts';

/** Makes the change that a customer has just authorised; for an authentication's `onValidate`, which tells a refusal. */
export const useAuthorisedChange = () => {
  const { make, isHeld } = useChange();
  const change = useHandler(async <Data>(authorised: Omit<Change<Data>, 'onRefused'>): Promise<true | undefined> => {
    const result = await make(authorised);
    if (result?.outcome === 'refused') throw result.error;
    return result?.outcome === 'done' ? true : undefined;
  });
  return { change, isRunning: isHeld };
};
