import { useIsMounted } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRequests } from '#service/requests.ts';

interface Queue {
  last: Promise<unknown>;
  /** Whose context is open. */
  owner?: symbol;
}

/**
 * The service has one context for each customer, and reckons with the one that was opened last, whoever asks. So whatever works on it goes
 * one after the other, and a page that has lost its context opens it again.
 */
const queues = new WeakMap<object, Queue>();

const getQueue = (store: object): Queue => {
  const queue = queues.get(store) ?? { last: Promise.resolve() };
  queues.set(store, queue);
  return queue;
};

/** What a page asks of the service about moving money. Nothing is answered, or even asked, once the page has gone. */
export const useTransferContext = ({ accountId, vaultId, operation }: NestraRequests['InitTransferContext']) => {
  const store = useStore();
  const isMounted = useIsMounted();

  return useMemo(() => {
    const queue = getQueue(store);
    const page = Symbol('page');
    const inTurn = async <Answer>(ask: () => Promise<Answer>): Promise<Answer | undefined> => {
      const answer = queue.last.then(() => (isMounted() ? ask() : undefined));
      queue.last = answer.catch(noop);
      try {
        const given = await answer;
        return isMounted() ? given : undefined;
      } catch (error) {
        if (isMounted()) throw error;
        return undefined;
      }
    };
    const init = async () => {
      queue.owner = undefined;
      const context = await NestraService.initTransferContextOperation({ accountId, vaultId, operation });
      queue.owner = page;
      return context;
    };
    return {
      /** Who can give or take the money. */
      open: () => inTurn(init),
      /** Asks what works on the context. After a failure the context counts as lost. */
      ask: <Answer>(question: () => Promise<Answer>) =>
        inTurn(async () => {
          if (queue.owner !== page) await init();
          queue.owner = undefined;
          const answer = await question();
          queue.owner = page;
          return answer;
        }),
    };
  }, [store, isMounted, accountId, vaultId, operation]);
};
