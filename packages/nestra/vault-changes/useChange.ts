import { useHandler } from '@component-factory/base';
import { useOperationLock } from '@vantor/core/navigation';
import { attemptAsync } from 'es-toolkit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type ChangeOutcome, Refusal, toTold } from '#service/ChangeOutcome.ts';
import { type UnknownOutcome, useUnknownOutcome } from './useUnknownOutcome.ts';

/** `lookUp` and the texts are for a change that nobody knows to be made. */
export interface Change<Data> extends UnknownOutcome {
  /** Throws a `Refusal` where there is nothing to send. */
  send: () => Promise<ChangeOutcome<Data>>;
  /** What the customer still waits for once the change is made, such as reading the vault again. Its failure stops nobody. */
  settle?: (data: Data) => Promise<unknown> | void;
  /** The way on, to another page. */
  leave: (data: Data) => void;
  onRefused?: (error: Refusal) => void;
}

/**
 * Makes a page's changes, one at a time, and answers how each ended; nothing where there was none to make. The page can't be left from then
 * until it changes, and what follows happens on no other page.
 */
export const useChange = () => {
  const { t } = useTranslation();
  const { isHeld, hold, release } = useOperationLock();
  const { tellUnknown, remind } = useUnknownOutcome();
  const isBusy = useRef(false);

  const end = (then: () => void) =>
    release(() => {
      isBusy.current = false;
      then();
    });
  const make = useHandler(async <Data>(change: Change<Data>): Promise<ChangeOutcome<Data> | undefined> => {
    const { send, settle, leave, onRefused, ...unknown } = change;
    if (isBusy.current || remind()) return undefined;
    isBusy.current = true;
    hold();
    const result = await send().catch((error: unknown): ChangeOutcome<Data> =>
      error instanceof Refusal ? { outcome: 'refused', error } : { outcome: 'unknown' },
    );
    if (result.outcome === 'refused') result.error = toTold(result.error, t);
    const tell = (then: () => void) =>
      end(() => {
        then();
        result.onTold?.();
      });
    if (result.outcome === 'done') void attemptAsync(async () => settle?.(result.data)).then(() => tell(() => leave(result.data)));
    else if (result.outcome === 'refused') tell(() => onRefused?.(result.error));
    else tell(() => tellUnknown(unknown));
    return result;
  });
  return { make, isHeld };
};
