import type { ServiceErrors } from '@vantor/core/api';
import { useIsMounted } from '@vantor/core/screen-kit';
import { useHandler } from '@component-factory/base';
import { useEffect, useState } from 'react';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRequests } from '#service/requests.ts';

/** Has the service get ready for the change of a rule. Without that no change can be made. */
export const useInitChange = (ofRule: NestraRequests['InitChangeRecurringScheduleTransfer']) => {
  const [state, setState] = useState<'waiting' | 'ready' | 'failed'>('waiting');
  const isMounted = useIsMounted();

  const init = useHandler(async () => {
    setState('waiting');
    try {
      const { success } = await NestraService.initChangeRecurringSchedule(ofRule);
      setState(success ? 'ready' : 'failed');
    } catch (error) {
      // The page tells it, and offers another try; only the service’s own words come on top.
      if (isMounted()) NestraService.handleError(error as ServiceErrors);
      setState('failed');
    }
  });
  useEffect(() => void init(), [init]);
  return { isReady: state === 'ready', hasFailed: state === 'failed', retry: () => void init() };
};
