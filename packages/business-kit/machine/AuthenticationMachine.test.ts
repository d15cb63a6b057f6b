/*
 * Runs the authentication machine against jest mocks of the flow's callbacks and checks its state,
 * along with which requests went out and in what order. The start helper builds a machine, sets it
 * going and waits until its first requests have been answered. Tests then press, switch, resend or
 * end, let pending promises settle, and look again. Where the order of answers matters, a test
 * keeps the resolvers itself and releases them one at a time.
 */
import { delay } from 'es-toolkit';
import { AuthenticationMachine, type AuthenticationOptions } from './AuthenticationMachine.ts';

/**
 * A timer fires after the queued promise callbacks have run, so a whole chain of answered requests
 * is through by then, such as the type followed by its detail.
 */
const settle = () => delay(0);
const POSITIONS = ['2', '4', '7'];
/**
 * Rejects with a list, the form in which the services report their errors.
 */
const failure = (code: string, errorMessage?: string) => jest.fn().mockRejectedValue([{ code, errorMessage }]);

/** A machine for an operation that needs this type, and the flow's side of it. */
const start = async (authenticationType: string | undefined, changes: Partial<AuthenticationOptions> = {}) => {
  // Stays one mutable object: the machine gets a function that returns it and reads it anew at
  // each use, so a test can change a callback or a flag after the start.
  const options = {
    secondsToResendMessage: 60,
    readyToStartAuth: false,
    onGetAuthenticationType: jest.fn().mockResolvedValue({ authenticationType }),
    onGetAuthenticationDetail: jest.fn().mockResolvedValue({ phoneNumber: '9** *** 412', multiChannelPositions: POSITIONS }),
    onValidate: jest.fn().mockResolvedValue(true),
    onLabelToDisplayChange: jest.fn(),
    onCloseErrorModal: jest.fn(),
    ...changes,
  };
  const machine = new AuthenticationMachine(() => options);
  machine.proceed();
  await settle();
  // The credential types for which a detail was requested, oldest first. An Sms in this list
  // stands for a message sent.
  const details = () => jest.mocked(options.onGetAuthenticationDetail).mock.calls.map(([type]) => type);
  return { machine, options, details, state: () => machine.getState() };
};

// The columns are the type the operation needs, the device's biometrics, the ways offered and the
// details asked for at once. The first way offered becomes the current one, and a detail is
// requested for that one alone: SmsMultiChannelPositions offers two ways but sends no SMS yet.
test.each([
  ['Sms', 'faceId', ['Sms'], ['Sms']],
  ['MultiChannelPositions', 'none', ['MultiChannelPositions'], ['MultiChannelPositions']],
  ['SmsMultiChannelPositions', 'faceId', ['MultiChannelPositions', 'Sms'], ['MultiChannelPositions']],
  ['BioSms', 'faceId', ['BioFaceId'], []],
  ['Bio', 'touchId', ['BioTouchId'], []],
  ['Bio', 'generic_bio', ['Bio'], []],
  ['BioTouchId', 'faceId', ['BioTouchId'], []],
  ['BioPasswordSms', 'none', ['MultiChannelPositions', 'Sms'], ['MultiChannelPositions']],
  ['None', 'faceId', ['None'], []],
  [undefined, 'faceId', undefined, []],
] as const)('%s with %s offers %j', async (type, availableBioAuthType, offered, asked) => {
  const { state, details } = await start(type, { availableBioAuthType });
  expect(state().availableCredentialTypes).toEqual(offered);
  expect(state().currentCredentialType).toBe(offered?.[0]);
  expect(state().requestError).toBeUndefined();
  expect(details()).toEqual(asked);
});

// The flag has to be true for the machine to wait, whatever its name suggests. The second proceed
// finds the type already among the pending needs, which is noted before the first await, and so
// adds no request.
test('held back, it asks for nothing', async () => {
  const { machine, options } = await start('Sms', { readyToStartAuth: true });
  expect(options.onGetAuthenticationType).not.toHaveBeenCalled();
  options.readyToStartAuth = false;
  machine.proceed();
  machine.proceed();
  await settle();
  expect(options.onGetAuthenticationType).toHaveBeenCalledTimes(1);
});

// Coming back to Sms finds its detailRequested still true, so there is no need to meet and no
// second message. The typed 123 stays, since a request clears the answer of its own type and
// leaves the other.
test('each way keeps its answer, and an SMS is sent when it is first chosen', async () => {
  const { machine, details, state } = await start('SmsMultiChannelPositions');
  machine.updateMultiChannelUserAnswer('123');
  machine.switchAuthType('Sms');
  await settle();
  machine.switchAuthType('MultiChannelPositions');
  machine.switchAuthType('Sms');
  await settle();
  expect(details()).toEqual(['MultiChannelPositions', 'Sms']);
  expect(state().authenticationStatus.MultiChannelPositions.userAnswer).toBe('123');
});

// Requesting one way's code resets detailRequested of the other. Going to Sms makes the positions
// stale, so the return asks for them; choosing them a second time finds them fresh and asks for
// nothing.
test('where each code takes the place of the one before, coming back asks for a new one', async () => {
  const { machine, details } = await start('SmsMultiChannelPositions', { hasOneCode: true });
  for (const type of ['Sms', 'MultiChannelPositions', 'MultiChannelPositions'] as const) {
    machine.switchAuthType(type);
    await settle();
  }
  expect(details()).toEqual(['MultiChannelPositions', 'Sms', 'MultiChannelPositions']);
});

test.each([
  ['brings', { phoneNumber: 'Former' }],
  ['fails to bring', Promise.reject([{ code: 'ExecutionError' }])],
])('an answer that %s a code says nothing once another one was asked for', async (_, overtaken) => {
  // Holds the resolvers in the order of the requests; number 0 belongs to the positions requested
  // during the start.
  const answers: ((detail: object) => void)[] = [];
  const onGetAuthenticationDetail = jest.fn(() => new Promise<object>((resolve) => answers.push(resolve)));
  const { machine, details, state } = await start('SmsMultiChannelPositions', { hasOneCode: true, onGetAuthenticationDetail });
  const answer = async (request: number, detail: object) => {
    // Resolving with a rejected promise makes the request itself fail, so both rows of the table
    // go through this same line.
    answers[request]?.(detail);
    await settle();
  };
  await answer(0, { multiChannelPositions: POSITIONS });
  // Without a pause between them, the switches send requests 1 and 2. The last one sends nothing,
  // as the first Sms request is still pending.
  for (const type of ['Sms', 'MultiChannelPositions', 'Sms'] as const) machine.switchAuthType(type);
  // Request 1 was overtaken by request 2, so its content or error is dropped. Its end frees Sms
  // from the pending needs, and the machine then sends request 3.
  await answer(1, overtaken);
  // Request 3 has in turn overtaken this one, so the positions don't count either and both ways
  // remain without a code.
  await answer(2, { multiChannelPositions: POSITIONS });
  expect(state().authenticationStatus).toMatchObject({
    Sms: { detailRequested: false },
    MultiChannelPositions: { detailRequested: false },
  });
  await answer(3, { phoneNumber: 'Newest' });
  expect(state().authenticationStatus.Sms).toMatchObject({ phoneNumber: 'Newest', detailRequested: true });
  expect(state().requestError).toBeUndefined();
  expect(details()).toEqual(['MultiChannelPositions', 'Sms', 'MultiChannelPositions', 'Sms']);
});

// The old code is cleared when the request goes out, not when the answer comes; that is why the 76
// typed in between survives. The second resend is ignored while the first is pending, which leaves
// two requests including the one at the start.
test('another code clears the one typed when it is asked for, once at a time', async () => {
  const { machine, details, state } = await start('Sms');
  machine.updateSmsUserAnswer('1234567');
  machine.resendSms();
  machine.resendSms();
  expect(state().authenticationStatus.Sms.userAnswer).toBeUndefined();
  machine.updateSmsUserAnswer('76');
  await settle();
  expect(state().authenticationStatus.Sms).toMatchObject({ userAnswer: '76', secondsLeftToEnableResend: 59 });
  expect(details()).toEqual(['Sms', 'Sms']);
});

test('the wait for another code goes on while the module sleeps', async () => {
  // The clock must stand at 0 before the start, because the moment for resending is fixed when the
  // first SMS is answered: 59 seconds later, at 59000.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  const { machine, state } = await start('Sms');
  const after = (seconds: number) => {
    clock.mockReturnValue(seconds * 1000 + 3);
    machine.countDown();
    return state().authenticationStatus.Sms.secondsLeftToEnableResend;
  };
  // After 1 second, 57.997 rounds to 58, and after 40 it is 19. A clock set back to 20 would give
  // 39, but the count never rises through the countdown and stays at 19. Long past the end it
  // stops at 0.
  expect([1, 40, 20, 500].map(after)).toEqual([58, 19, 19, 0]);
  clock.mockRestore();
});

test('an operation runs once, from the first press to its outcome and after its success', async () => {
  const onValidate = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  const { machine, state } = await start('Sms', { onValidate });
  const press = async () => {
    // The first call sets the status to Loading before it awaits anything, so the second one
    // returns at once.
    await Promise.all([machine.validateAuthentication(), machine.validateAuthentication()]);
    return state().operationStatus;
  };
  // A false outcome goes back to Pending and allows another try; after Done the third press is
  // refused, which leaves two runs for six calls.
  expect([await press(), await press(), await press()]).toEqual(['Pending', 'Done', 'Done']);
  expect(onValidate).toHaveBeenCalledTimes(2);
});

test('what fails beside an operation that is done casts no doubt on it', async () => {
  // The 5 milliseconds keep the operation running while the resend fails. An error from a request
  // is shown only if the status is Pending at that moment.
  const { machine, options, state } = await start('Sms', { onValidate: () => delay(5).then(() => true) });
  options.onGetAuthenticationDetail = failure('ExecutionError');
  machine.resendSms();
  await machine.validateAuthentication();
  expect(state().operationStatus).toBe('Done');
  expect(state().requestError).toBeUndefined();
});

// An invalid code is wiped once the error has been read. An expired SMS code stays in its field
// until another is requested, and just the waiting time drops to 0.
test.each([
  ['AuthenticationCodeInvalid', undefined],
  ['AuthenticationCodeExpired', '1234567'],
])('after %s the code is %s', async (code, userAnswer) => {
  const { machine, options, state } = await start('Sms', { onValidate: failure(code, 'Wrong') });
  machine.updateSmsUserAnswer('1234567');
  await machine.validateAuthentication();
  expect(state()).toMatchObject({ operationStatus: 'Pending', requestError: { code, errorMessage: 'Wrong' } });
  machine.continueAfterError();
  expect(state().authenticationStatus.Sms.userAnswer).toBe(userAnswer);
  expect(options.onCloseErrorModal).toHaveBeenCalledWith({ code, errorMessage: 'Wrong' });
});

// The unread error is what blocks the second press, for the status is already back to Pending.
test('a refused code isn’t sent again by a second press', async () => {
  const { machine, options } = await start('Sms', { onValidate: failure('AuthenticationCodeInvalid') });
  const press = () => machine.validateAuthentication();
  await press();
  await press();
  expect(options.onValidate).toHaveBeenCalledTimes(1);
  machine.continueAfterError();
  await press();
  expect(options.onValidate).toHaveBeenCalledTimes(2);
});

test('an expired code has other positions asked for, and an SMS that can be had at once', async () => {
  const { machine, options, details, state } = await start('SmsMultiChannelPositions', {
    onValidate: failure('AuthenticationCodeExpired'),
  });
  const expire = async () => {
    await machine.validateAuthentication();
    machine.continueAfterError();
    await settle();
  };
  // The first round brings different positions and the second the original ones; either way 123 is
  // gone, since a request for positions clears the answer. An undefined userAnswer counts as
  // absent for toEqual.
  for (const positions of [['1', '3', '5'], POSITIONS]) {
    jest.mocked(options.onGetAuthenticationDetail).mockResolvedValue({ multiChannelPositions: positions });
    machine.updateMultiChannelUserAnswer('123');
    await expire();
    expect(state().authenticationStatus.MultiChannelPositions).toEqual({ multiChannelPositions: positions, detailRequested: true });
  }
  machine.switchAuthType('Sms');
  await settle();
  await expire();
  expect(state().authenticationStatus.Sms.secondsLeftToEnableResend).toBe(0);
  // The expired SMS adds no further Sms here: the customer has to ask for it.
  expect(details()).toEqual(['MultiChannelPositions', 'MultiChannelPositions', 'MultiChannelPositions', 'Sms']);
});

// The rows fix what is taken from an error: errorMessage goes before message, a single object
// serves as well as a list, and the message of a plain TypeError isn't passed on, which leaves an
// empty error.
test.each([
  ['a service’s own words', [{ code: 'E1', message: 'No money' }], { code: 'E1', errorMessage: 'No money' }],
  ['its words for customers', [{ message: 'E1 at 0x3', errorMessage: 'No money' }], { errorMessage: 'No money' }],
  ['a refusal alone', Object.assign(new Error(), { code: 'E1', errorMessage: 'No money' }), { code: 'E1', errorMessage: 'No money' }],
  ['nothing of a platform’s error', new TypeError('undefined is not a function'), {}],
])('the customer is told %s', async (_, failed, expected) => {
  const { machine, state } = await start('Sms', { onValidate: () => Promise.reject(failed) });
  await machine.validateAuthentication();
  expect(state().requestError).toEqual(expected);
});

// An undefined outcome leaves the status at Loading, and that refuses further presses.
test('an operation whose outcome nobody knows isn’t confirmed again', async () => {
  const onValidate = jest.fn().mockResolvedValue(undefined);
  const { machine } = await start('Sms', { onValidate });
  await machine.validateAuthentication();
  await machine.validateAuthentication();
  expect(onValidate).toHaveBeenCalledTimes(1);
});

test.each([
  ['the type', 'onGetAuthenticationType'],
  ['the detail', 'onGetAuthenticationDetail'],
  ['the operation', 'onValidate'],
] as const)('after the end nobody hears of %s', async (_, request) => {
  const answers: (() => void)[] = [];
  const fail = () => new Promise<never>((_resolve, reject) => answers.push(() => reject([{ code: 'ExecutionError' }])));
  const onShowCustomModalError = jest.fn();
  const { machine } = await start('Sms', { [request]: fail, onShowCustomModalError });
  // Not awaited, because an operation answered after the end leaves this promise unsettled for
  // good.
  void machine.validateAuthentication();
  machine.end();
  for (const answer of answers) answer();
  await settle();
  expect(answers).toHaveLength(1);
  expect(onShowCustomModalError).not.toHaveBeenCalled();
});

test.each([
  ['the type', 'onGetAuthenticationType', { authenticationType: 'Sms' }],
  ['the detail', 'onGetAuthenticationDetail', { phoneNumber: '9** *** 412' }],
] as const)('%s is asked for once more, and then when the customer wants it', async (_, request, answer) => {
  const ask = failure('ExecutionError');
  const { machine, state } = await start('Sms', { [request]: ask });
  // Reading the first error starts the second and last automatic try. Reading the next one finds
  // two tries used up, so the machine reports that it is stuck and sends nothing.
  machine.continueAfterError();
  await settle();
  expect(state().requestError).toBeDefined();
  machine.continueAfterError();
  await settle();
  expect(state()).toMatchObject({ requestError: undefined, isStuck: true });
  expect(ask).toHaveBeenCalledTimes(2);

  ask.mockResolvedValue(answer);
  // Asking by hand passes over the count of tries, and a success resets it along with isStuck.
  machine.askAgain();
  await settle();
  expect(state()).toMatchObject({ isStuck: false, authenticationStatus: { Sms: { detailRequested: true } } });
});

// Here the error is continued while it is still being reported. The retry can start because the
// failed need has already left the pending list; after the second failure the machine is stuck and
// doesn't loop.
test('a flow that shows errors itself may go on at once', async () => {
  const onShowCustomModalError = jest.fn((_error: unknown, goOn: () => void) => goOn());
  const { state } = await start('Sms', { onGetAuthenticationDetail: failure('ExecutionError'), onShowCustomModalError });
  expect(onShowCustomModalError).toHaveBeenCalledTimes(2);
  expect(state()).toMatchObject({ requestError: undefined, isStuck: true });
});

describe('biometrics', () => {
  const confirm = async (type: string, onBioAuthRequest: AuthenticationOptions['onBioAuthRequest']) => {
    const started = await start(type, { availableBioAuthType: 'faceId', onBioAuthRequest });
    await started.machine.validateAuthentication();
    // The fallback requests its code without the confirmation waiting for it, so that request
    // needs its own moment to finish.
    await settle();
    return started;
  };

  test('a success in any case of letters goes to the operation', async () => {
    const { options } = await confirm('BioSms', async () => ({ status: 'SUCCESS', biometricGuid: 'guid' }));
    const result: unknown = expect.objectContaining({ BioFaceId: { result: true, biometricGuid: 'guid' } });
    expect(options.onValidate).toHaveBeenCalledWith({ credentialType: 'BioFaceId', result });
  });

  test.each([
    ['cancelled', async () => ({ status: 'Cancel' })],
    ['failed', () => Promise.reject(new Error('No host'))],
  ])('where they are %s another way takes their place, or there is an error', async (_, check) => {
    const { options, details, state } = await confirm('BioSms', check);
    expect(state().currentCredentialType).toBe('Sms');
    expect(state().requestError).toBeUndefined();
    expect(details()).toEqual(['Sms']);
    expect(options.onValidate).not.toHaveBeenCalled();
    // Bio names no other way, so the same answers end in an empty error and the current type
    // stays.
    expect((await confirm('Bio', check)).state()).toMatchObject({ currentCredentialType: 'BioFaceId', requestError: {} });
  });

  /** A check that has been asked for as often as there are answers. */
  const check = async (times: number) => {
    const answers: ((status: string) => void)[] = [];
    const onBioAuthRequest = () => new Promise<{ status: string }>((resolve) => answers.push((status) => resolve({ status })));
    const started = await start('BioSms', { availableBioAuthType: 'faceId', onBioAuthRequest });
    // Biometric checks leave the status at Pending while they run, so a repeated call starts a new
    // check and makes the earlier one void.
    for (let time = 0; time < times; time += 1) void started.machine.validateAuthentication();
    return { ...started, answers };
  };

  test('a check without an answer can be asked anew, and then only the new one counts', async () => {
    const { options, answers, state } = await check(2);
    // A cancelled check would normally bring the fallback to Sms; this one has been replaced, so
    // the type stays BioFaceId.
    answers[0]?.('Cancel');
    await settle();
    expect(state().currentCredentialType).toBe('BioFaceId');
    answers[1]?.('Success');
    await settle();
    expect(options.onValidate).toHaveBeenCalledTimes(1);
  });

  test.each(['Success', 'Cancel'])('a customer who has left while it ran moves no money, and is sent no code: %s', async (status) => {
    const { machine, options, answers, details } = await check(1);
    // Ending forgets the running check. A late Success then doesn't reach the operation, and a
    // late Cancel doesn't fall back to an SMS.
    machine.end();
    answers[0]?.(status);
    await settle();
    expect(options.onValidate).not.toHaveBeenCalled();
    expect(details()).toEqual([]);
  });

  // Lacking biometrics uses up all tries at once, as asking again can't change the device. Once
  // the empty error is read, no second one follows.
  test.each(['Bio', 'BioFaceId'])('a device without any says so once for %s', async (type) => {
    const { machine, state } = await start(type, { availableBioAuthType: 'none' });
    expect(state().requestError).toEqual({});
    machine.continueAfterError();
    await settle();
    expect(state()).toMatchObject({ currentCredentialType: type, requestError: undefined });
  });
});
