import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { inAurelle, inSolenne } from '@component-factory/components/testing';
import type { ReactNode } from 'react';
import { BackHandler, Keyboard } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { BusinessUIProviderSwitch } from '#theme/BusinessUIProvider.tsx';
import { AuthenticatorBlock } from './AuthenticatorBlock.tsx';
import type { AuthenticatorBlockProps } from './types.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const draw = async (
  authenticationType: string,
  { brand = inAurelle, ...changes }: Partial<AuthenticatorBlockProps> & { brand?: typeof inAurelle } = {},
) => {
  const Brand = brand;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Brand>
      <BusinessUIProviderSwitch>
        <PortalProvider shouldAddRootHost={false}>
          <GestureHandlerRootView>
            <PortalHost name="root" />
            {children}
          </GestureHandlerRootView>
        </PortalProvider>
      </BusinessUIProviderSwitch>
    </Brand>
  );
  const flow = {
    onGetAuthenticationType: jest.fn().mockResolvedValue({ authenticationType }),
    onGetAuthenticationDetail: jest.fn().mockResolvedValue({ phoneNumber: '9** *** 412', multiChannelPositions: ['2', '4', '7'] }),
    onValidate: jest.fn().mockResolvedValue(true),
    ...changes,
  };
  const { unmount, rerender } = await render(<AuthenticatorBlock {...flow} />, { wrapper });
  await pass(10);
  return { ...flow, unmount, closeDrawer: () => rerender(<AuthenticatorBlock {...flow} visible={false} />) };
};

const press = async (name: string | RegExp) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await pass(500);
};
const isEnabled = (name: string) => !screen.getByRole('button', { name }).props.accessibilityState?.disabled;

test('an SMS code', async () => {
  const onValidate = jest
    .fn()
    .mockRejectedValueOnce([{ code: 'AuthenticationCodeInvalid', errorMessage: 'O código está errado' }])
    .mockResolvedValue(true);
  const onComplete = jest.fn();
  await draw('Sms', { onValidate, onComplete, confirmationButtonText: 'Transferir' });
  const code = () => screen.getByLabelText('Código de Autorização');
  await fireEvent.changeText(code(), '123456');
  expect([isEnabled('Confirmar'), onComplete.mock.calls.length]).toEqual([false, 0]);
  await fireEvent.changeText(code(), '1234567');
  expect(onComplete).toHaveBeenCalledTimes(1);
  await press('Confirmar');
  screen.getByText('O código está errado');
  await press('Continuar');
  await pass(1000);
  expect(code().props.value).toBe('');
  expect(isEnabled('Confirmar')).toBe(false);
  await fireEvent.changeText(code(), '7654321');
  await press('Confirmar');
  await press('Concluído');
  expect(onValidate).toHaveBeenCalledTimes(2);
});

test('an SMS to a number that nobody tells is asked for all the same', async () => {
  await draw('Sms', { brand: inSolenne, onGetAuthenticationDetail: async () => ({}) });
  expect(screen.getByText('Código de Autorização')).toBeOnTheScreen();
  expect(screen.getByLabelText('Código de Autorização')).toBeOnTheScreen();
});

test.each([inAurelle, inSolenne])('the number that a code went to doesn’t break', async (brand) => {
  await draw('Sms', { brand, onGetAuthenticationDetail: async () => ({ phoneNumber: 'o telemóvel 9** *** 412' }) });
  expect(screen.getByText('o telemóvel 9**\u00A0***\u00A0412', { exact: false, normalizer: String })).toBeOnTheScreen();
});

test('another SMS can be had when the time has run out, and only that is read aloud', async () => {
  const { onGetAuthenticationDetail } = await draw('Sms', { secondsToResendMessage: 91 });
  const isSpoken = (text: RegExp) => {
    for (let element = screen.getByText(text).parent; element; element = element.parent)
      if (element.props.accessibilityLiveRegion === 'polite') return true;
    return false;
  };
  expect(isSpoken(/01:30/)).toBe(false);
  await pass(90_000);
  expect(isSpoken(/Não recebeu/)).toBe(true);
  await fireEvent.press(screen.getByRole('link', { name: 'Reenviar SMS' }));
  await pass(10);
  screen.getByText(/01:30/);
  expect(onGetAuthenticationDetail).toHaveBeenCalledTimes(2);
});

test('one of two ways', async () => {
  const { onValidate } = await draw('SmsMultiChannelPositions', { confirmationButtonText: 'Transferir' });
  const positions = screen.getByLabelText('Código Multicanal 2, 4, 7');
  expect(positions.props).toMatchObject({ secureTextEntry: true, autoComplete: 'off' });
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await fireEvent.changeText(positions, '13');
  expect(dismiss).not.toHaveBeenCalled();
  await fireEvent.changeText(positions, '135');
  expect(dismiss).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByRole('tab', { name: 'SMS' }));
  await pass(10);
  expect(isEnabled('Confirmar')).toBe(false);
  await fireEvent.press(screen.getByRole('tab', { name: 'Código Multicanal' }));
  await press('Transferir');
  expect(onValidate).toHaveBeenCalledWith({
    credentialType: 'MultiChannelPositions',
    result: expect.objectContaining({ MultiChannelPositions: expect.objectContaining({ userAnswer: '135' }) as unknown }) as unknown,
  });
});

test.each([
  ['leaves', 'default', 'unmount'],
  ['closes its drawer', 'drawer', 'closeDrawer'],
] as const)('money stays where it is when the customer %s while the face is being checked', async (_, mode, leave) => {
  let recognise: (answer: { status: string }) => void = () => undefined;
  const onBioAuthRequest = () => new Promise<{ status: string }>((resolve) => (recognise = resolve));
  const { onValidate, ...ways } = await draw('BioSms', { mode, availableBioAuthType: 'faceId', onBioAuthRequest });
  await press('Confirmar');
  await ways[leave]();
  recognise({ status: 'Success' });
  await pass(1000);
  expect(onValidate).not.toHaveBeenCalled();
});

test('an error lies above the drawer: the back button closes the one and leaves the other', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const onDrawerClose = jest.fn();
  await draw('None', { mode: 'drawer', onDrawerClose, onValidate: jest.fn().mockRejectedValue([]) });
  await press('Confirmar');
  await pass(1000);
  await act(async () => listen.mock.lastCall?.[1]({ timeStamp: 0 } as never));
  await pass(1000);
  expect(screen.queryByRole('button', { name: 'Continuar' })).toBeNull();
  expect(onDrawerClose).not.toHaveBeenCalled();
  listen.mockRestore();
});

test('nothing is asked until the operation is ready', async () => {
  const { onGetAuthenticationType } = await draw('Sms', { showPlaceholder: true, placeholderDescription: 'Um momento' });
  screen.getByText('Um momento');
  expect(isEnabled('Confirmar')).toBe(false);
  expect(onGetAuthenticationType).not.toHaveBeenCalled();
});

test('when the service doesn’t say what it needs, the customer can ask again', async () => {
  const onGetAuthenticationType = jest.fn().mockRejectedValue([]);
  await draw('', { onGetAuthenticationType });
  await press('Continuar');
  await pass(1000);
  await press('Continuar');
  await pass(1000);
  expect(screen.queryByRole('button', { name: 'Continuar' })).toBeNull();
  onGetAuthenticationType.mockResolvedValue({ authenticationType: 'None' });
  await fireEvent.press(screen.getByRole('link', { name: 'Tentar novamente' }));
  await pass(10);
  screen.getByText('Sem autenticação forte');
});

test('a customer whose number it isn’t learns how to change it, without a keyboard in front', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const onPressPhoneNumberIncorrect = jest.fn();
  await draw('Sms', { onPressPhoneNumberIncorrect });
  await fireEvent.press(screen.getByRole('link', { name: 'Não é o meu número' }));
  await pass(1000);
  screen.getByText('O seu número de telemóvel não é 9** *** 412');
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(onPressPhoneNumberIncorrect).toHaveBeenCalledTimes(1);
});

test.each([
  ['the first brand', inAurelle, 'Sms', /enviado para/, true],
  ['the second brand', inSolenne, 'Sms', /^Insira/, false],
  ['the second brand, for one of two ways,', inSolenne, 'SmsMultiChannelPositions', /^Insira/, true],
  ['the second brand', inSolenne, 'Sms', /Multibanco/, true],
  ['the first brand', inAurelle, 'Sms', /Multibanco/, false],
  ['the second brand', inSolenne, 'None', /sem recorrer/, false],
  ['the first brand', inAurelle, 'None', /sem recorrer/, true],
])('%s draws for %s', async (_, brand, type, text, isThere) => {
  await draw(type, { brand });
  expect(screen.queryByText(text) !== null).toBe(isThere);
});
