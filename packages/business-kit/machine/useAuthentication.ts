import { useHandler } from '@component-factory/base';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { AuthenticationMachine, type AuthenticationOptions } from './AuthenticationMachine.ts';

const SECOND = 1000;

/** The authentication of the operation that a block confirms. */
export const useAuthentication = (options: AuthenticationOptions) => {
  const readOptions = useHandler(() => options);
  const [machine] = useState(() => new AuthenticationMachine(readOptions));
  const securityState = useSyncExternalStore(machine.subscribe, machine.getState);

  useEffect(() => {
    machine.resume();
    return machine.end;
  }, [machine]);

  const { readyToStartAuth, availableBioAuthType } = options;
  useEffect(() => machine.proceed(), [machine, readyToStartAuth, availableBioAuthType]);

  const { detailRequested, secondsLeftToEnableResend } = securityState.authenticationStatus.Sms;
  const isCounting = detailRequested && secondsLeftToEnableResend > 0;
  useEffect(() => {
    if (!isCounting) return undefined;
    const timer = setInterval(machine.countDown, SECOND);
    return () => clearInterval(timer);
  }, [machine, isCounting]);

  return { securityState, machine };
};
