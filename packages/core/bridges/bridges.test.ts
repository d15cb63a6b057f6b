/*
 * Runs the bridges against fake host modules. inHost loads them afresh with the modules and
 * settings that a test names, so that state kept in module variables, such as a refresh on its
 * way, starts anew. Host methods note their calls in asked, console output lands in lines, and
 * outcome turns an answer or a failure into a record to compare. Two tables put the bridges before
 * hosts that are absent, failing or silent; the other tests follow single rules, several of them
 * on a fake clock.
 */
import type * as Launch from '../utilities/launch.ts';
import type * as Bridges from './index.ts';

type Bridge = typeof Bridges;

/**
 * Stands behind both console.log and console.error, so one check covers the two.
 */
const lines = jest.fn();
/**
 * Holds the host calls in the order they were made, each as the method's name followed by its
 * arguments.
 */
const asked = jest.fn();

/** A host method that notes its call. */
const answers =
  (method: string, answer?: unknown) =>
  async (...args: unknown[]) => {
    asked(method, ...args);
    return answer;
  };
const navigation = {
  goToAsync: answers('goToAsync'),
  goToTransactionAsync: answers('goToTransactionAsync'),
  openInternalUrlAsync: answers('openInternalUrlAsync'),
  dismiss: answers('dismiss'),
};

/** The bridges in a host that has these modules. */
const inHost = (modules: object, settings: Record<string, string> = {}): Bridge => {
  // The order matters: the registry is emptied, then the settings and the fake react-native are
  // put in place, and only then are the bridges required. Required earlier, they would load with
  // another host.
  jest.resetModules();
  // restoreAllMocks in afterEach puts the old env back, so a setting such as RN_DEBUG doesn't leak
  // into the next test.
  jest.replaceProperty(process, 'env', { ...process.env, ...settings });
  jest.doMock('react-native', () => ({ NativeModules: modules }));
  return jest.requireActual<Bridge>('./index.ts');
};

/**
 * The await inside the try catches a throw at once and a later rejection alike.
 */
const outcome = async (call: () => unknown) => {
  try {
    return { answer: await call() };
  } catch (failure) {
    return { failure };
  }
};

beforeEach(() => {
  // lines and asked live as long as the file; without this, checks on all their calls would also
  // see those of earlier tests.
  jest.clearAllMocks();
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation(lines);
});
afterEach(() => {
  // Tests that switch to fake timers don't switch back themselves, so it is done here even when
  // they fail.
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** An error of the host may hold its whole request. */
const down = Object.assign(new Error('down'), { request: { token: 'the-token' } });
const fails = { failure: down };
/**
 * The key counts under toStrictEqual; toEqual ignores undefined fields and would take { failure:
 * undefined } for this same record.
 */
const nothing = { answer: undefined };
const missing = (handle: string) => ({ failure: new Error(`${handle} not available`) });

/** Each host method with what its bridge gives: without the host's module, when the call fails at once, and when it fails later. */
test.each<[string, string, (bridge: Bridge) => unknown, object, object, object]>([
  ['Accounts', 'getCardImageAsync', (b) => b.NativeBridgeAccounts.getCardImageAsync('1', '2'), { answer: '' }, { answer: '' }, fails],
  ['Accounts', 'refreshAccountsAsync', (b) => b.NativeBridgeAccounts.refreshAccountsAsync(), nothing, nothing, nothing],
  ['AutoComplete', 'getAutoCompleteAccounts', (b) => b.NativeBridgeAutoComplete.autoComplete(''), { answer: [] }, { failure: [] }, fails],
  ['BottomBar', 'showBottomBarAsync', (b) => b.NativeBridgeBottomBar.showNativeBottomBar(), nothing, nothing, nothing],
  ['BottomBar', 'hideBottomBarAsync', (b) => b.NativeBridgeBottomBar.hideNativeBottomBar(), nothing, nothing, nothing],
  ['FirebaseEvents', 'logEventAsync', (b) => b.dispatchFirebaseActionEventCreator({}, { data: {} }), nothing, nothing, nothing],
  [
    'FloatingButton',
    'changeFloatingButtonVisibility',
    (b) => b.NativeBridgeFloatingButton.changeFloatingButtonVisibility(true),
    nothing,
    fails,
    fails,
  ],
  [
    'InputMode',
    'setInputModeAsync',
    (b) => b.ReactNativeBridgeInputMode.setInputModeAsync('adjustPan'),
    missing('NativeModuleInputMode'),
    fails,
    fails,
  ],
  [
    'Modals',
    'showModalWithMessageString',
    (b) => b.NativeBridgeModals.showModalWithMessageString(''),
    missing('NativeModuleModals'),
    fails,
    fails,
  ],
  ['Navigation', 'goToAsync', (b) => b.NativeBridgeNavigation.goToAccountsTab(), nothing, fails, fails],
  [
    'Notifications',
    'setPushNotificationsStatusAsync',
    (b) => b.ReactNativeBridgeNotifications.setPushNotificationsStatusAsync(true),
    nothing,
    { failure: undefined },
    { failure: undefined },
  ],
  ['Persistence', 'save', (b) => b.NativeBridgePersistence.save('k', '', false), { answer: false }, { answer: false }, { answer: false }],
  ['Persistence', 'load', (b) => b.NativeBridgePersistence.load('k', false), { answer: '' }, { answer: '' }, { answer: '' }],
  ['Persistence', 'delete', (b) => b.NativeBridgePersistence.delete('k', false), { answer: false }, fails, fails],
  ['Session', 'refreshTokenOAuthAsync', (b) => b.NativeBridgeSession.refreshTokenOAuthAsync(), nothing, nothing, fails],
  ['Uploads', 'getImageAsync', (b) => b.NativeBridgeUploads.getImageAsync(true), nothing, fails, fails],
])('%s.%s, absent and failing', async (module, method, call, absent, atOnce, later) => {
  // The row's first column completes the module's name, as Accounts gives
  // ReactNativeBridgeAccounts, and the module holds just the one method.
  const failing = (fail: () => unknown) => inHost({ [`ReactNativeBridge${module}`]: { [method]: fail } });
  const throws = () => {
    throw down;
  };
  // Each of the three cases loads its own host, so nothing that one call leaves behind can sway
  // the next.
  expect(await outcome(() => call(inHost({})))).toStrictEqual(absent);
  // The moment of failure can change the result: getCardImageAsync answers with a text when the
  // host throws at once, which picture catches, but passes on a promise's rejection.
  expect(await outcome(() => call(failing(throws)))).toStrictEqual(atOnce);
  expect(await outcome(() => call(failing(() => Promise.reject(down))))).toStrictEqual(later);
  // An error logged whole would be caught here, because its request is an enumerable field that
  // JSON.stringify writes out.
  expect(JSON.stringify(lines.mock.calls)).not.toContain('the-token');
});

test('the host is given texts, and an empty answer is none', async () => {
  const { NativeBridgeUploads, NativeBridgeAutoComplete } = inHost({
    ReactNativeBridgeUploads: { getImageAsync: answers('getImageAsync', '') },
    ReactNativeBridgeAutoComplete: { getAutoCompleteAccounts: answers('getAutoCompleteAccounts', ['1']) },
  });
  expect(await NativeBridgeUploads.getImageAsync(false)).toBeUndefined();
  expect(await NativeBridgeAutoComplete.getAutoCompleteAccounts({ name: 'Ana' })).toEqual(['1']);
  // Comparing the full list also proves that each bridge call asked the host once.
  expect(asked.mock.calls).toEqual([
    ['getImageAsync', 'false'],
    ['getAutoCompleteAccounts', '{"name":"Ana"}'],
  ]);
});

test('a picture that is picked once the launch is over reaches nobody', async () => {
  // Gets the promise's resolve when the bridge calls the host, so the test decides when the
  // picture is picked.
  let pick: (picture: string) => void = () => undefined;
  const getImageAsync = () => new Promise((resolve) => (pick = resolve));
  const { NativeBridgeUploads } = inHost({ ReactNativeBridgeUploads: { getImageAsync } });
  const picked = jest.fn();
  // The same mock takes both ways out, so neither an answer nor a failure may arrive.
  void NativeBridgeUploads.getImageAsync(false).then(picked, picked);
  // With no reset since inHost, this is the same launch module that the bridges hold, so ending
  // the launch reaches them.
  jest.requireActual<typeof Launch>('../utilities/launch.ts').endLaunch();
  pick('beach');
  // A turn of the real timer lets pending promise callbacks run first; a late answer would have
  // been noted by then.
  await new Promise((resolve) => setTimeout(resolve));
  expect(picked).not.toHaveBeenCalled();
});

describe('leaving the module', () => {
  // Gives the bridge a store with the row's company and bar setting; without setStore the bar
  // would never be touched.
  const open = (company: string, isBottomBarHidden?: boolean, latestEvent = '') => {
    const { NativeBridgeNavigation } = inHost({
      ReactNativeBridgeNavigation: navigation,
      ReactNativeBridgeBottomBar: { showBottomBarAsync: answers('show'), hideBottomBarAsync: answers('hide') },
      ReactNativeBridgeLifecycle: { getLatestLifeCycleEvent: () => latestEvent },
    });
    const user = { userInfo: { company }, privacyMode: true };
    NativeBridgeNavigation.setStore({
      getState: () => ({ appState: { user, interface: { loading: 0, isBottomBarHidden }, log: { logs: [] } } }),
    });
    return NativeBridgeNavigation;
  };
  // The order is part of the check: the bar has to be settled before goToAsync is called.
  const askedMethods = () => asked.mock.calls.map(([method]) => method);

  // Only TVQ touches the bar. With WillDisappear the hiding is skipped, since the module is off
  // screen, but the showing isn't, as it doesn't look at the event. An undefined setting shows the
  // bar, and QX goes straight to goToAsync.
  test.each([
    ['TVQ', true, '', ['hide', 'goToAsync']],
    ['TVQ', true, 'RNLifecycleWillAppear', ['hide', 'goToAsync']],
    ['TVQ', true, 'RNLifecycleWillDisappear', ['goToAsync']],
    ['TVQ', false, 'RNLifecycleWillDisappear', ['show', 'goToAsync']],
    ['TVQ', undefined, '', ['show', 'goToAsync']],
    ['QX', true, '', ['goToAsync']],
  ])('for "%s" launched with a hidden bar: %s, after "%s", the host is asked to %j', async (company, isHidden, event, expected) => {
    const bridge = open(company, isHidden, event);
    await bridge.goToAccountsTab();
    expect(askedMethods()).toEqual(expected);
    await bridge.goToContactsPage();
    // slice cuts off the calls checked above. The contacts page skips the bar, so goToAsync stands
    // alone here even for TVQ.
    expect(asked.mock.calls.slice(expected.length)).toEqual([['goToAsync', 'R43', undefined]]);
  });

  test('what came of it is handed over as text', () => {
    const bridge = open('TVQ');
    bridge.dismiss({ dmm: { transactionId: '1' } });
    bridge.dismiss();
    // The filter drops the bar's calls, which dismiss makes first for this company.
    expect(asked.mock.calls.filter(([method]) => method === 'dismiss')).toEqual([
      ['dismiss', '{"dmm":{"transactionId":"1"}}'],
      ['dismiss', undefined],
    ]);
    // A navigation module without a dismiss method makes the call throw a TypeError, which the
    // bridge has to catch.
    const unable = inHost({ ReactNativeBridgeNavigation: {} }).NativeBridgeNavigation;
    expect(() => unable.dismiss()).not.toThrow();
  });

  // The number comes as plain digits, in groups of four, and as a JSON number inside a JSON text,
  // where the inner quotes are escaped. 4000123456789010 lies below 2^53, so it stays exact as a
  // number.
  test.each([{ pan: '4000123456789010' }, { pan: '4000 1234 5678 9010' }, { card: JSON.stringify({ pan: 4000123456789010 }) }])(
    'the console is told the last digits of a card alone: %j',
    async (record) => {
      await open('QX').goToCreditCard(record);
      // Masking is for the console alone: the host still gets the record whole.
      expect(asked).toHaveBeenCalledWith('goToAsync', 'R209', JSON.stringify(record));
      // The optional blank lets both "*9010" and "* 9010" pass, the second for a number written in
      // groups.
      expect(lines.mock.calls.join()).toMatch(/\* ?9010/);
      expect(lines.mock.calls.join()).not.toMatch(/4000|1234|5678/);
    },
  );
});

test.each([
  ['transactionByPayment', { a: 1 }, ['goToTransactionAsync', '{"a":1}']],
  ['transactionTransfer', { a: 1 }, ['goToTransactionAsync', '{"a":1}']],
  ['transactionDetail', { a: 1 }, ['goToAsync', 'R145', '{"a":1}']],
  ['accountDetail', { a: 1 }, ['goToAsync', 'R118', '{"a":1}']],
  ['directDebit', { a: 1 }, ['goToAsync', 'R79', '{"a":1}']],
  ['changeCreditLimit', { a: 1 }, ['goToAsync', 'R24', '{"a":1}']],
  ['changeCreditPayment', { a: 1 }, ['goToAsync', 'R26', '{"a":1}']],
  ['changeCreditPaymentDay', { a: 1 }, ['goToAsync', 'R25', '{"a":1}']],
  ['internalUrl', 'tvqApp://cards', ['openInternalUrlAsync', 'tvqApp://cards']],
])('a redirect of type "%s" with %j opens %j', async (type, payload, expected) => {
  await inHost({ ReactNativeBridgeNavigation: navigation }).getRedirectModule(type, payload);
  // No store has been set, so the bar isn't touched and the redirect's own call is the only one.
  expect(asked.mock.calls).toEqual([expected]);
});

// dismiss is a real method of the navigation bridge, and toString is inherited by every plain
// object, so a bare lookup by name could find either; both have to be turned away.
test.each(['dismiss', 'toString', ''])('a redirect of type "%s" opens nothing', async (type) => {
  const { getRedirectModule } = inHost({ ReactNativeBridgeNavigation: navigation });
  // The rejection is a bare text and not an Error, hence toBe.
  await expect(getRedirectModule(type, {})).rejects.toBe('Invalid redirect type');
  expect(asked).not.toHaveBeenCalled();
});

describe('stored texts', () => {
  const storage = (stored: unknown) => ({
    ReactNativeBridgePersistence: { save: answers('save', true), load: answers('load', stored), delete: answers('delete', true) },
  });
  // Awaits the four calls one by one, which fixes the order in asked.
  const useAll = async ({ NativeBridgePersistence: store }: Bridge) => [
    await store.save('', 'text', false),
    await store.save('key', 'text', true),
    await store.load('key', true),
    await store.delete('key', false),
  ];

  // Null and an object both count as nothing stored, since load lets only texts through.
  test.each([
    ['text', 'text'],
    [null, ''],
    [{ text: 1 }, ''],
  ])('of a host that answers %j', async (stored, expected) => {
    // The first save is refused before the host is asked, hence four results but three calls
    // below.
    expect(await useAll(inHost(storage(stored)))).toEqual([false, true, expected, true]);
    expect(asked.mock.calls).toEqual([
      ['save', 'key', 'text', true],
      ['load', 'key', true],
      ['delete', 'key', false],
    ]);
  });

  test('are left alone in debug mode', async () => {
    // Debug mode is looked at before the key, so even the save that is refused above answers true
    // here.
    expect(await useAll(inHost(storage('text'), { RN_DEBUG: 'true' }))).toEqual([true, true, '', true]);
    expect(asked).not.toHaveBeenCalled();
  });
});

test('an event is one flat record, in which the nearer field wins', async () => {
  const { dispatchFirebaseActionEventCreator, dispatchFirebaseScreenEventCreator } = inHost({
    ReactNativeBridgeFirebaseEvents: { logEventAsync: answers('log') },
  });
  const base = { item_category: 'dmm', item_type: 'dmm-home' };
  // item_type is also in base and eName also in the extra record: the later spread wins, which
  // leaves dmm-setup and extra. The false marker loses to the true that send writes last.
  const data = { eName: 'fechar', item_type: 'dmm-setup', eLabel: 'data', isPropagateToClickStream: false };
  await dispatchFirebaseActionEventCreator(base, { data }, '', 'press', { data: { eName: 'extra' } });
  // Nobody can wait for this one, but the host is called before the first await, so the call is
  // already noted on the next line.
  dispatchFirebaseScreenEventCreator('gerir/iniciar');
  // The text is parsed again so that the order of its fields doesn't matter.
  expect(asked.mock.calls.map(([, name, text]) => [name, JSON.parse(text)])).toEqual([
    [
      'custom_event',
      {
        item_category: 'dmm',
        item_type: 'dmm-setup',
        eName: 'extra',
        eLabel: 'data',
        eAction: 'press',
        isPropagateToClickStream: true,
      },
    ],
    ['screen_view', { screen_name: 'gerir/iniciar', screen_class: 'gerir/iniciar', eName: 'screen_view', isPropagateToClickStream: true }],
  ]);
});

test('pictures wait for the accounts to reload, but not for long', async () => {
  jest.useFakeTimers();
  const { NativeBridgeAccounts } = inHost({
    ReactNativeBridgeAccounts: {
      // Fails after 10 seconds: within the reload's limit of 30, but well past the 3 that a
      // picture waits.
      refreshAccountsAsync: () => {
        asked('refresh');
        return new Promise((_, reject) => setTimeout(() => reject(down), 10_000));
      },
      getAccountImageBySequenceAsync: answers('picture', 'png'),
    },
  });
  void NativeBridgeAccounts.refreshAccountsAsync();
  // Has to end at once while the first reload runs; if it waited for that one, the test would
  // hang, as nothing moves the fake clock yet.
  await NativeBridgeAccounts.refreshAccountsAsync();
  const picture = NativeBridgeAccounts.getAccountImageBySequenceAsync('12');
  // The sixth wait of 500 ms ends at 3000, so at 2999 the picture hasn't been asked for, and 1 ms
  // later it has, with the reload still running.
  await jest.advanceTimersByTimeAsync(2999);
  expect(asked.mock.calls).toEqual([['refresh']]);
  await jest.advanceTimersByTimeAsync(1);
  expect(await picture).toBe('png');

  // 3000 + 7000 = 10,000: the first reload rejects, its finally lowers the flag, and the next
  // request reaches the host again.
  await jest.advanceTimersByTimeAsync(7000);
  void NativeBridgeAccounts.refreshAccountsAsync();
  expect(asked.mock.calls).toEqual([['refresh'], ['picture', '12'], ['refresh']]);
});

test('what the host leaves empty of its session doesn’t hide what the launch said', () => {
  const session = { getSessionInfo: () => ({ sessionId: 'live', alias: null }) };
  const { NativeBridgeSession } = inHost({ ReactNativeBridgeSession: session });
  // The null alias is dropped before the spread, so ana stays, while the live sessionId replaces
  // the first.
  expect({ sessionId: 'first', alias: 'ana', ...NativeBridgeSession.getSessionInfo() }).toEqual({ sessionId: 'live', alias: 'ana' });
});

describe('a fresh token', () => {
  // Keeps the resolve of every refresh the host is asked for, so a test can answer them in its own
  // order and count them. This asked hides the file's mock of the same name.
  const host = () => {
    const asked: ((token: string) => void)[] = [];
    const refreshTokenOAuthAsync = () => new Promise((resolve) => asked.push(resolve));
    const { NativeBridgeSession } = inHost({ ReactNativeBridgeSession: { refreshTokenOAuthAsync } });
    return { asked, refresh: () => outcome(() => NativeBridgeSession.refreshTokenOAuthAsync()) };
  };

  test('serves all who ask while it is on its way, and none of the next launch', async () => {
    const { asked, refresh } = host();
    // Both ask before the host answers, so they share one refresh, and resolving asked[0] serves
    // the two.
    const both = Promise.all([refresh(), refresh()]);
    asked[0]?.('first');
    expect(await both).toEqual([{ answer: 'first' }, { answer: 'first' }]);

    const late = jest.fn();
    void refresh().then(late);
    // Ending the launch forgets the refresh on its way, so the next request asks the host anew as
    // asked[2]. The answer to asked[1] belongs to the closed launch and must reach neither caller.
    jest.requireActual<typeof Launch>('../utilities/launch.ts').endLaunch();
    const next = refresh();
    asked[1]?.('of the closed launch');
    asked[2]?.('of the next launch');
    expect(await next).toEqual({ answer: 'of the next launch' });
    expect(late).not.toHaveBeenCalled();
  });

  test('is waited for once, for 5 seconds, and asked for again after a minute', async () => {
    jest.useFakeTimers();
    const { asked, refresh } = host();
    const settled = jest.fn();
    const ask = () => void refresh().then(settled);
    ask();
    // The limit of 5000 ms counts from the moment the host was asked: still pending at 4999, timed
    // out at 5000.
    await jest.advanceTimersByTimeAsync(4999);
    expect(settled).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    // Joins the refresh that is already 5 seconds old: its remaining time is max(0, 0 + 5000 -
    // 5000) = 0, so it times out almost at once.
    ask();
    await jest.advanceTimersByTimeAsync(1);
    const timedOut = [{ failure: { message: 'The operation was timed out' } }];
    expect(settled.mock.calls).toMatchObject([timedOut, timedOut]);
    // 5001 + 60,000 = 65,001 ms have passed since the host was asked, more than the 60,000 after
    // which a refresh is lost. The third request therefore asks again, and the count of 2 shows
    // that the second didn't.
    await jest.advanceTimersByTimeAsync(60_000);
    ask();
    expect(asked).toHaveLength(2);
  });
});

/** Every other call that no customer has to answer. */
test.each<[string, string, (bridge: Bridge) => unknown, object]>([
  ['Accounts', 'getAccountImageBySequenceAsync', (b) => b.NativeBridgeAccounts.getAccountImageBySequenceAsync('1'), { failure: {} }],
  ['Accounts', 'refreshAccountsAsync', (b) => b.NativeBridgeAccounts.refreshAccountsAsync(), nothing],
  ['AutoComplete', 'getAutoCompleteAccounts', (b) => b.NativeBridgeAutoComplete.autoComplete(''), { failure: {} }],
  ['FirebaseEvents', 'logEventAsync', (b) => b.dispatchFirebaseActionEventCreator({}, { data: {} }), nothing],
  [
    'FloatingButton',
    'changeFloatingButtonVisibility',
    (b) => b.NativeBridgeFloatingButton.changeFloatingButtonVisibility(true),
    { failure: {} },
  ],
  ['InputMode', 'setInputModeAsync', (b) => b.ReactNativeBridgeInputMode.setInputModeAsync('adjustPan'), { failure: {} }],
  [
    'Notifications',
    'setPushNotificationsStatusAsync',
    (b) => b.ReactNativeBridgeNotifications.setPushNotificationsStatusAsync(true),
    { failure: undefined },
  ],
  ['Persistence', 'save', (b) => b.NativeBridgePersistence.save('k', '', false), { answer: false }],
  ['Persistence', 'load', (b) => b.NativeBridgePersistence.load('k', false), { answer: '' }],
  ['Persistence', 'delete', (b) => b.NativeBridgePersistence.delete('k', false), { failure: {} }],
])('a host that never answers %s.%s is given up', async (module, method, call, expected) => {
  // Comes before the call, so that the timers which the bridge sets are ones the test can move.
  jest.useFakeTimers();
  const given = outcome(() => call(inHost({ [`ReactNativeBridge${module}`]: { [method]: () => new Promise(() => {}) } })));
  // Just enough for the accounts' reload, whose limit is 30,000 ms; each row has to be settled by
  // then, or the await below hangs.
  await jest.advanceTimersByTimeAsync(30_000);
  // toMatchObject needs the key to be there, so { failure: {} } demands a failure without saying
  // which.
  expect(await given).toMatchObject(expected);
});
