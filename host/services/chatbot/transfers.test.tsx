import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { i18nTVQ } from '@vantor/app/translations';
import { ModalContextProvider } from '@vantor/core/screen-kit/modal';
import { delay } from 'es-toolkit';
import { I18nextProvider } from 'react-i18next';
import { AppState } from 'react-native';
import Contacts from 'react-native-contacts';
import { check, checkMultiple, openSettings, type PermissionStatus } from 'react-native-permissions';
import { Provider } from 'react-redux';
import { Page } from '../../gallery/pages/assistant/transfers.tsx';
import { services } from '../index.ts';
import { findAccounts } from './data/beneficiaries.ts';
import { type Chat, openChat, settle } from './openChat.ts';

const mockOpen = jest.fn();
const mockFindAccounts = jest.fn();
jest.mock('../../../packages/core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../../packages/core/bridges/hostModules.ts'),
  NativeModuleNavigation: { goToTransactionAsync: (payload: string) => mockOpen(JSON.parse(payload)) },
  NativeModuleAutoComplete: { getAutoCompleteAccounts: async (query: string) => mockFindAccounts(query) },
}));
jest.mock('react-native-contacts', () => jest.requireActual<object>('../../web/shims/contacts.ts'));

const allowContacts = (status: PermissionStatus) => {
  jest.mocked(check).mockResolvedValue(status as never);
  jest.mocked(checkMultiple).mockImplementation(async ([permission = '']) => ({ [permission]: status }) as never);
};

beforeEach(() => {
  mockOpen.mockReset();
  mockFindAccounts.mockReset().mockImplementation(findAccounts);
  allowContacts('granted');
});

const pass = (time?: number) => act(() => settle(time));
const press = async (text: string | RegExp) => {
  await fireEvent.press(screen.getByText(text));
  await pass();
};

const draw = async (chat: Chat) => {
  const view = await render(
    <I18nextProvider i18n={i18nTVQ.i18n}>
      <Provider store={chat.store}>
        <ModalContextProvider>
          <Page />
        </ModalContextProvider>
      </Provider>
    </I18nextProvider>,
    { wrapper: inAurelle },
  );
  await pass();
  return view;
};
const write = async (chat: Chat, ...texts: string[]) => {
  for (const text of texts) {
    await act(() => chat.write(text));
  }
  await pass();
};

test('who has two numbers gets the money on the chosen one, and the host’s screen opens once', async () => {
  const chat = await openChat();
  await draw(chat);
  await write(chat, 'Transferir', '12,50', 'Ana');
  const other = screen.getByText('+351 912 345 678');
  await fireEvent.press(screen.getByText('+351 934 567 891'));
  await fireEvent.press(other);
  await pass(2000);
  expect(screen.getByText('Transferir para Ana Sousa (+351 934 567 891)')).toBeTruthy();
  expect(mockOpen.mock.calls).toEqual([
    [
      {
        amount: 12.5,
        comission: 0,
        transactionId: '2647',
        cardAccountNumber: expect.any(String) as string,
        mbwayContact: { contactName: 'Ana Sousa', phoneNumber: '934567891', phonePrefix: '351' },
      },
    ],
  ]);

  // The next transfer knows nothing of this one.
  await write(chat, 'Transferir', '5', 'Ana');
  await press('Nenhum destes');
  await press('To an IBAN');
  await pass(2000);
  expect(mockOpen).toHaveBeenLastCalledWith({ transactionId: '4', amount: 5 });
});

test('a transfer goes on after the module was closed', async () => {
  const before = await openChat();
  const { unmount } = await draw(before);
  await write(before, 'Transferir', '12,50', 'Ana');
  await pass(1000);
  await unmount();
  before.close();

  const chat = await openChat('', before.alias);
  await draw(chat);
  await press('+351 912 345 678');
  await pass(2000);
  expect(mockOpen).toHaveBeenCalledWith(expect.objectContaining({ amount: 12.5, mbwayContact: expect.any(Object) as object }));
});

test('a transfer whose step got no answer goes on with the name said again', async () => {
  const before = await openChat();
  const { unmount } = await draw(before);
  await write(before, 'Transferir', '12,50');
  const behave = (behaviour: string) =>
    services('/api/behaviour', JSON.stringify({ alias: before.alias, operation: 'ProcessAction', behaviour }));
  await behave('failing');
  await write(before, 'Ana');
  await unmount();
  before.close();

  await behave('normal');
  const chat = await openChat('', before.alias);
  await draw(chat);
  await write(chat, 'Ana');
  await press('+351 912 345 678');
  await pass(2000);
  expect(mockOpen).toHaveBeenCalledWith(expect.objectContaining({ amount: 12.5, mbwayContact: expect.any(Object) as object }));
});

test('a choice that the assistant wasn’t told of is marked', async () => {
  const chat = await openChat();
  await draw(chat);
  await write(chat, 'Transferir', '12,50', 'Ana');
  await services('/api/behaviour', JSON.stringify({ alias: chat.alias, operation: 'ProcessAction', behaviour: 'failing' }));
  await press('+351 912 345 678');
  expect(chat.chatbot().messages.at(-1)).toMatchObject({ isUserMessage: true, errorSending: true });
});

test.each([
  ['Transferir 20 euros para a Ana', 20],
  ['Quero fazer uma transferência de 1.234,50 € para a Ana.', 1234.5],
  ['Envia 5,20€ à Ana', 5.2],
  ['Transfer 1,000 euros to Ana', 1000],
  ['Envia 1,000 euros para a Ana', undefined],
  ['Transferir 5 euros e 20 para a Ana', undefined],
  ['Manda dez euros e 20 para a Ana', undefined],
  ['Transfere 100 euros no dia 5 para a Ana', undefined],
  ['Transferir 100 euros para a Ana no dia 5', undefined],
  ['Manda 2 mil euros para a Ana', undefined],
  ['Envia 5 20 para a Ana', undefined],
  ['Transferir 20 euros para a Ana e 30 para o Rui', undefined],
])('"%s" is an order for %s; without a clear amount it is asked for', async (sentence, amount) => {
  const chat = await openChat();
  await chat.write(sentence);
  const { valueDecimal, beneficiaryName } = chat.find('MoneyTransfer')?.moneyToTransfer ?? {};
  expect([valueDecimal, beneficiaryName, chat.keyboard()]).toEqual(amount ? [amount, 'Ana', 'Disable'] : [undefined, undefined, 'Number']);
});

test.each(['2 mil', '50 cêntimos', '20 dólares', 'entre 5 e 20'])('"%s" is no amount: it is asked for again', async (answer) => {
  const chat = await openChat();
  await write(chat, 'Transferir', answer);
  expect(chat.keyboard()).toBe('Number');
});

test('the former way tries the transfer first', async () => {
  const chat = await openChat();
  await draw(chat);
  await write(chat, 'Transferir 900000 euros para a Ana');
  await press('PT50 0081 0002 1190 0455 3017 2');
  expect(chat.chatbot().messages.at(-1)?.component).toHaveProperty('quickReply');

  await write(chat, 'Transferir 20 euros para a Ana');
  expect(screen.getAllByText('Who is it? Choose from the list.')).toHaveLength(2);
  await press('PT50 0081 0002 1190 0455 3017 2');
  await pass(2000);
  expect(mockOpen.mock.calls).toEqual([
    [
      {
        autoComplete: expect.objectContaining({ autoCompleteId: 'b2' }) as object,
        selectedBeneficiaryDestination: 'PT50008100021190045530172',
        amount: 20,
        comission: 0,
        hasErrors: false,
      },
    ],
  ]);
});

test.each([
  ['somebody of several', 'Ana', 'PT50 0081 0002 1190 0455 3017 2', true],
  ['the only one who can be meant', 'Mariana', '0451 2099 0127', false],
])(
  'a transfer that couldn’t be tried waits for another press, also when the assistant opens again: to %s',
  async (_, name, row, isPressed) => {
    const before = await openChat();
    const { unmount } = await draw(before);
    const behave = (behaviour: string) =>
      services('/api/behaviour', JSON.stringify({ alias: before.alias, operation: 'TransferManagement', behaviour }));
    await behave('failing');
    await write(before, `Transferir 20 euros para a ${name}`);
    if (isPressed) await press(row);
    await pass(1000);
    await unmount();
    before.close();

    await behave('normal');
    const chat = await openChat('', before.alias);
    await draw(chat);
    await pass(2000);
    expect(mockOpen).not.toHaveBeenCalled();
    const receiver = screen.getByText(row);
    await fireEvent.press(receiver);
    await fireEvent.press(receiver);
    await pass(2000);
    expect(mockOpen).toHaveBeenCalledTimes(1);
  },
);

test('a transfer that is left while it is tried doesn’t open', async () => {
  const chat = await openChat();
  await draw(chat);
  await write(chat, 'Transferir 20 euros para a Ana');
  await services('/api/behaviour', JSON.stringify({ alias: chat.alias, operation: 'TransferManagement', behaviour: 'slow' }));
  await press('PT50 0081 0002 1190 0455 3017 2');
  await act(() => chat.act({ type: 'CloseConversationalContext', label: 'Cancel' }));
  await pass(20_000);
  expect(mockOpen).not.toHaveBeenCalled();
  expect(chat.says()).toContain('nothing was done');
});

test.each([
  ['isn’t led on to the host’s screen', 'Text', 'Mariana', 'nothing was done'],
  ['isn’t led there before the assistant has heard of it', 'Text', 'Mariana', 'nothing was done', 3000],
  ['isn’t led there by a last step either', 'Linked', 'otherLimit', 'nothing was done'],
  ['still hears of the call that is coming', 'Linked', 'callBack', 'is calling you'],
] as const)('who leaves a transfer while the assistant thinks %s', async (_, type, payload, lastWords, hearing: number = 0) => {
  const chat = await openChat();
  await draw(chat);
  await write(chat, 'Transferir', '20');
  const answer = jest.mocked(fetch).getMockImplementation()!;
  for (const time of [500, hearing])
    jest.mocked(fetch).mockImplementationOnce((...request) => answer(...request).finally(() => delay(time)));
  await act(() => chat.send({ type, payload }));
  await act(() => chat.act({ type: 'CloseConversationalContext', label: 'Cancel' }));
  for (let step = 0; step < 50; step += 1) await pass(200);
  expect(mockOpen).not.toHaveBeenCalled();
  expect(chat.says()).toContain(lastWords);
});

test('the only one who can be meant is chosen, unless a search failed', async () => {
  const chat = await openChat();
  await draw(chat);
  mockFindAccounts.mockRejectedValue(new Error('no host'));
  await write(chat, 'Transferir 20 euros para o Rui');
  await pass(2000);
  expect(mockOpen).not.toHaveBeenCalled();
  expect(screen.getByText('Rui Figueira')).toBeTruthy();

  mockFindAccounts.mockImplementation(findAccounts);
  await write(chat, 'Transferir 20 euros para a Mariana');
  await pass(2000);
  expect(mockOpen).toHaveBeenCalledWith(expect.objectContaining({ selectedBeneficiaryDestination: '045120990127' }));
});

const person = (recordID: string, familyName: string, ...numbers: string[]) => ({
  recordID,
  givenName: 'Duarte',
  familyName,
  phoneNumbers: numbers.map((number) => ({ number })),
});
const saveContacts = (...people: object[]) => jest.spyOn(Contacts, 'getContactsMatchingString').mockResolvedValue(people as never);

test.each([
  ['step by step', ['Transferir', '20', 'Duarte']],
  ['in one sentence', ['Transferir 20 euros para o Duarte']],
])('of two people with one name, the one without a number can be meant; the host’s screen asks for it: %s', async (_, texts) => {
  saveContacts(person('1', 'Reis'), person('2', 'Reis', '937 000 888'));
  const chat = await openChat();
  await draw(chat);
  await write(chat, ...texts);
  await pass(2000);
  expect(screen.getAllByText('Duarte Reis')).toHaveLength(2);
  await press('sem número');
  await pass(2000);
  expect(screen.getByText('Transferir para Duarte Reis (sem número)')).toBeTruthy();
  expect(mockOpen).toHaveBeenCalledTimes(1);
  expect(mockOpen).toHaveBeenCalledWith(expect.objectContaining({ amount: 20, transactionId: '2647' }));
  expect(mockOpen).not.toHaveBeenCalledWith(expect.objectContaining({ mbwayContact: expect.anything() as object }));
});

test('one number that is saved with its prefix and without is one person’s', async () => {
  saveContacts(person('1', 'Reis', '937 000 888'), person('2', 'Reis', '+351 937 000 888'));
  const chat = await openChat();
  await draw(chat);
  await write(chat, 'Transferir', '20', 'Duarte');
  await pass(2000);
  expect(mockOpen).toHaveBeenCalledWith(expect.objectContaining({ mbwayContact: expect.any(Object) as object }));
});

test.each([
  ['who both can get it', '00351 936 000 777', ['+351 936 000 777', '+351 937 000 888']],
  ['of whom one can’t get it', '+44 7911 123456', ['+351 937 000 888']],
])('of two people with one first name, %s, nobody gets money unasked', async (_, other, offered) => {
  saveContacts(person('1', 'Reis', other), person('2', 'Vaz', '+351 937 000 888'));
  const chat = await openChat();
  await draw(chat);
  await write(chat, 'Transferir', '20', 'Duarte');
  await pass(2000);
  expect(mockOpen).not.toHaveBeenCalled();
  expect(screen.getAllByText(/^\+351/).flatMap(({ children }) => children)).toEqual(offered);

  await write(chat, 'Transferir 20 euros para o Duarte');
  await pass(2000);
  expect(mockOpen).not.toHaveBeenCalled();
});

/** Until the assistant wants to read the contacts. */
const askForContacts = async (status: PermissionStatus) => {
  allowContacts(status);
  const chat = await openChat();
  await draw(chat);
  await write(chat, 'Transferir', '20', 'Ana');
};

test('a customer who keeps the contacts private chooses among known receivers', async () => {
  await askForContacts('denied');
  await press('Cancelar');
  await pass(1000);
  expect(screen.getAllByText('Ana Marques')).toHaveLength(2);
  expect(screen.queryByText('+351 934 567 891')).toBeNull();
});

test.each([
  ['granted', 1],
  ['blocked', 0],
] as const)('the transfer waits for a customer who is in the phone’s settings, and goes on with the contacts %s', async (status, found) => {
  const onAppState = jest.spyOn(AppState, 'addEventListener');
  await askForContacts('blocked');
  await press('Ir para definições');
  await pass(1000);
  expect(openSettings).toHaveBeenCalled();
  expect(screen.queryByText('Ana Marques')).toBeNull();

  allowContacts(status);
  await act(async () => onAppState.mock.calls.forEach(([, changed]) => changed('active')));
  await pass();
  expect(screen.getAllByText('Ana Marques')).toHaveLength(2);
  expect(screen.queryAllByText('+351 934 567 891')).toHaveLength(found);
});

test('a phone that can’t tell what is allowed holds up no transfer', async () => {
  jest.mocked(checkMultiple).mockRejectedValue(new Error('no activity'));
  const chat = await openChat();
  await draw(chat);
  await write(chat, 'Transferir', '20', 'Ana');
  expect(screen.getAllByText('Ana Marques')).toHaveLength(2);
});
