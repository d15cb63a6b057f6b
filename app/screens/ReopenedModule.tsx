import { NativeBridgeSession } from '@vantor/core/bridges';
import { lastingProps } from '@vantor/core/flow';
import { isSameCustomer, type UserInfo } from '@vantor/core/state';
import { useState } from 'react';
import { CustomerModule } from '../CustomerModule.tsx';
import type { NativeLaunchProps } from '../launch.ts';

/** A host that says nothing of its session has no other one. */
const hasSignedOut = (customer: UserInfo = {}): boolean => {
  const { alias, sessionId } = NativeBridgeSession.getSessionInfo() ?? {};
  return Boolean(alias || sessionId) && !isSameCustomer(customer, { alias, sessionId });
};

/** The flow of a screen that was covered, from its first page on. For another customer's session it stays closed. */
export const ReopenedModule = ({ additionalProps, ...launch }: NativeLaunchProps) => {
  const [isClosed] = useState(() => hasSignedOut(launch.userInfo));
  return isClosed ? null : <CustomerModule {...launch} additionalProps={additionalProps && lastingProps(additionalProps)} />;
};
