/*
 * Draws the confirmation of an operation against a mocked host and follows it up to the press on
 * 'Confirmar'. `confirm` sets the host's answer, runs the flow and hands back its callbacks, on
 * which the tests then check which way it went. A good answer has to end in `onValidate`, the
 * others in a request for an SMS code.
 */
import { inAurelle as InAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import type { HostModules } from '#bridges/index.ts';
import { userInitialState } from '#state/index.ts';
import { SecurityValidation } from './SecurityValidation.tsx';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory name only outer variables that
 * begin with `mock`. The arrow function in the factory puts off reading this one until the call.
 */
const mockAuthenticate: jest.MockedFunction<HostModules['ReactNativeBridgeAuthentication']['authenticate']> = jest.fn();
jest.mock('#bridges/hostModules.ts', () => ({ NativeModuleAuthentication: { authenticate: () => mockAuthenticate() } }));

/** A customer with face recognition confirms an operation. */
const confirm = async (answer: unknown) => {
  mockAuthenticate.mockResolvedValue(answer);
  // The store says 'faceId' while the props below say 'none' and bring a request that rejects, so
  // biometrics can succeed only if the component overrides both.
  const store = createStore(() => ({ appState: { user: { ...userInitialState, availableBioAuthType: 'faceId' } } }));
  const flow = {
    onGetAuthenticationType: async () => ({ authenticationType: 'BioSms' }),
    onGetAuthenticationDetail: jest.fn().mockResolvedValue({}),
    onValidate: jest.fn().mockResolvedValue(true),
  };
  await render(
    <Provider store={store}>
      <InAurelle>
        <BusinessUIProviderSwitch>
          <SecurityValidation {...flow} hideCancelButton={false} availableBioAuthType="none" onBioAuthRequest={() => Promise.reject()} />
        </BusinessUIProviderSwitch>
      </InAurelle>
    </Provider>,
  );
  // The flow passes `hideCancelButton={false}`, yet the button has to stay away.
  expect(screen.queryByRole('button', { name: 'Cancelar' })).toBeNull();
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirmar' }));
  // Lets the promises that the press started settle before the callbacks are checked.
  await act(async () => undefined);
  return flow;
};

test('the host’s check decides, whatever the flow brings', async () => {
  const { onValidate } = await confirm('{"status":"success","biometricGuid":"guid"}');
  const result: unknown = expect.objectContaining({ BioFaceId: { result: true, biometricGuid: 'guid' } });
  expect(onValidate).toHaveBeenCalledWith({ credentialType: 'BioFaceId', result });
});

// Three ways to fail: an object without a `biometricGuid`, a text that `JSON.parse` refuses, and
// no answer at all.
test.each([[{ status: 'Cancel' }], ['<html>'], [undefined]])('after %j a code is sent', async (answer) => {
  const { onGetAuthenticationDetail, onValidate } = await confirm(answer);
  expect(onGetAuthenticationDetail).toHaveBeenCalledWith('Sms');
  expect(onValidate).not.toHaveBeenCalled();
});
