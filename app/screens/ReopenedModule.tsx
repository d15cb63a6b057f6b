import { NativeBridgeSession } from '@vantor/core/bridges';
import { type AdditionalProps, type FlowProps, lastingProps } from '@vantor/core/flow';
import { isSameCustomer, type UserInfo } from '@vantor/core/state';
import { isEqual } from 'es-toolkit';
import { type RefObject, useState } from 'react';
import { CustomerModule } from '../CustomerModule.tsx';
import type { NativeLaunchProps } from '../launch.ts';

/** A host that says nothing of its session has no other one. */
const hasSignedOut = (...customers: (UserInfo | undefined)[]): boolean => {
  const { alias, sessionId } = NativeBridgeSession.getSessionInfo() ?? {};
  return Boolean(alias || sessionId) && !customers.some((customer = {}) => isSameCustomer(customer, { alias, sessionId }));
};

interface ReopenedModuleProps extends NativeLaunchProps, Pick<FlowProps, 'onTaken'> {
  /** What the flow has taken already, of this launch or a former one. */
  taken: RefObject<AdditionalProps | undefined>;
  /** Whom the session module named as the launch came, if that didn't name its customer. */
  signedIn?: UserInfo;
}

/** The flow of a screen that was covered, from its first page on. For another customer's session it stays closed. */
export const ReopenedModule = ({ additionalProps, taken, signedIn, ...launch }: ReopenedModuleProps) => {
  const [isClosed] = useState(() => hasSignedOut(launch.userInfo, signedIn));
  const [former] = useState(() => taken.current);
  if (isClosed) return null;
  return (
    <CustomerModule {...launch} additionalProps={former && isEqual(former, additionalProps) ? lastingProps(former) : additionalProps} />
  );
};
