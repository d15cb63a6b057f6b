import { useFocusEffect } from '@react-navigation/native';
import { sleep } from '@vantor/core/utilities';
import { noop } from 'es-toolkit';
import { useCallback, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRequests } from '#service/requests.ts';

interface Queue {
  last: Promise<unknown>;
  /** Whose context is open. */
  owner?: symbol;
  /** Questions that the service hasn't answered. */
  running: number;
  /** What was asked last may not be what the service comes to last. */
  isDoubtful: boolean;
}

/**
 * The service has one context for each customer, and reckons with the one that was opened last, whoever asks. So whatever works on it goes
 * one after the other, and a page that has lost its context opens it again.
 */
const queues = new WeakMap<object, Queue>();

/** How long a question still holds up the others once its page was left. */
const PATIENCE = 3000;

const getQueue = (store: object): Queue => {
  const queue = queues.get(store) ?? { last: Promise.resolve(), running: 0, isDoubtful: false };
  queues.set(store, queue);
  return queue;
};

/** What a page asks of the service about moving money. Nothing is answered, or even asked, once the customer has left the page. */
export const useTransferContext = ({ accountId, vaultId, operation }: NestraRequests['InitTransferContext']) => {
  const store = useStore();
  const [visit] = useState(() => ({ current: new AbortController() }));
  useFocusEffect(
    useCallback(() => {
      const begun = new AbortController();
      visit.current = begun;
      return () => begun.abort();
    }, [visit]),
  );

  return useMemo(() => {
    const queue = getQueue(store);
    const page = Symbol('page');
    const inTurn = <Answer>(ask: () => Promise<Answer>): Promise<Answer | undefined> => {
      const { signal } = visit.current;
      const run = async () => {
        queue.running += 1;
        try {
          return await ask();
        } finally {
          queue.running -= 1;
          if (signal.aborted) queue.owner = undefined;
        }
      };
      const left = new Promise<undefined>((resolve) => signal.addEventListener('abort', () => resolve(undefined)));
      const answer = queue.last.then(() => (signal.aborted ? undefined : run()));
      queue.last = Promise.race([answer.catch(noop), left.then(() => sleep(PATIENCE))]);
      return Promise.race([answer, left]);
    };
    const init = async () => {
      queue.owner = undefined;
      const context = await NestraService.initTransferContextOperation({ accountId, vaultId, operation });
      queue.owner = page;
      return context;
    };
    const ask = <Answer>(question: () => Promise<Answer>) =>
      inTurn(async () => {
        if (queue.owner !== page) await init();
        queue.owner = undefined;
        queue.isDoubtful = queue.running > 1;
        const answer = await question();
        queue.owner = page;
        return answer;
      });
    return {
      /** Who can give or take the money. */
      open: () => inTurn(init),
      /** Asks what works on the context. After a failure the context counts as lost. */
      ask,
      /** Whether what was asked last still counts; it is asked again if the service may have come to another question since. */
      renew: async (question: () => Promise<object>) => !queue.isDoubtful || (await ask(question).catch(noop)) !== undefined,
    };
  }, [store, visit, accountId, vaultId, operation]);
};
