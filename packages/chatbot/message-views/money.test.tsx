import { createTranslation } from '@component-factory/base/texts';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeBridgeAccounts } from '@vantor/core/bridges';
import { ErrorHub } from '@vantor/core/errors';
import { type Answers, settle } from '@vantor/core/testing';
import { I18nextProvider } from 'react-i18next';
import type { ComponentOf, DirectDebitItem, MessageComponent } from '#messages/index.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { chatbotI18nTvq } from '#texts/chatbotI18nTvq.ts';
import { ChatMessage } from '../chat/ChatMessage.tsx';
import { useFlattenedMessages } from '../chat/useFlattenedMessages.ts';
import { ChatSeeBalance } from './balance/ChatSeeBalance.tsx';
import { ChatDirectDebit } from './direct-debit/ChatDirectDebit.tsx';

const texts = { chatbot: chatbotI18nTvq.pt };
const i18n = createTranslation({ pt: texts, en: texts });

const mockOpen = jest.fn();
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleNavigation: { goToAsync: (screenId: string, payload: string) => mockOpen(screenId, JSON.parse(payload)) },
}));

beforeEach(() => {
  mockOpen.mockReset();
  jest.spyOn(NativeBridgeAccounts, 'getAccountImageBySequenceAsync').mockResolvedValue('picture');
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  ErrorHub.removeTopic('fatal');
});

const Conversation = () => (
  <I18nextProvider i18n={i18n}>
    {useFlattenedMessages().map((message) => (
      <ChatMessage key={message.messageId} message={message} isSequential={false} />
    ))}
  </I18nextProvider>
);

const NOTHING: Answers = { ProcessAction: () => ({ data: { messages: [] } }) };
const open = async (component: MessageComponent, answers = NOTHING) => {
  const actions = [ChatbotActions.pushNewBotMessage({ components: [component] })];
  const page = await openPage({ route: 'chatbot', component: Conversation, actions, answers });
  return { ...page, sent: () => page.asked('ProcessAction').map(({ data }) => data.action) };
};
const press = (text: string) => fireEvent.press(screen.getByText(text));
const written = (amount: string) => screen.queryAllByLabelText(amount.replace(' ', '\u00A0')).length;

const account = { id: 1, name: 'Conta', accountNumber: '045120873310', accountType: 'Account', selectAssetId: 7 };

test.each([
  [{ groupIdType: 'Cards', authorizedBalanceDecimal: 5, disponibleBalanceDecimal: 9 }, '5,00 EUR'],
  [{ groupIdType: 'Accounts', authorizedBalanceDecimal: 5, disponibleBalance: '1.234,50', currency: 'USD' }, '1.234,50 USD'],
  [{ disponibleBalanceDecimal: -86.4 }, '-86,40 EUR'],
] as const)('an account with %j has %s', async (balances, amount) => {
  await open({ uiComponentType: 'SeeBalance', seeBalance: { accounts: [{ ...account, ...balances }] } });
  expect(written(amount)).toBe(1);
});

test('balances that can’t be read aren’t shown as zero', async () => {
  const accounts = [
    { ...account, disponibleBalance: 'n/a' },
    { ...account, id: 2, disponibleBalanceDecimal: 'n/a' },
  ];
  await open({ uiComponentType: 'SeeBalance', seeBalance: { accounts } });
  expect([screen.getAllByText(/^—/).length, written('0,00 EUR')]).toEqual([2, 0]);
});

test('an account opens to its balances, and its movements are asked for once', async () => {
  const { sent } = await open({ uiComponentType: 'SeeBalance', seeBalance: { accounts: [{ ...account, accountingBalanceDecimal: -3 }] } });
  expect(screen.queryByText('Contabilístico')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { expanded: false }));
  expect([screen.queryAllByText('Contabilístico').length, written('-3,00 EUR')]).toEqual([1, 1]);
  await press('Ver movimentos');
  await press('Ver movimentos');
  const assetTransaction = { assetType: 'Account', selectAssetId: '7' };
  expect(sent()).toEqual([{ type: 'BankingAssetTransactions', label: 'Ver movimentos - Conta 0451 2087 3310', assetTransaction }]);
});

test('past balances and debits can’t be pressed', async () => {
  const item = { accounts: [{ ...account, disponibleBalanceDecimal: -1234.5, currency: 'USD' }] };
  const data = { directDebitUseCase: 'ListActive', directDebitList: [{ entityName: 'Water' }] } as const;
  const component = () => (
    <>
      <ChatSeeBalance item={item} pressable={false} />
      <ChatDirectDebit data={{ ...data, directDebitList: [...data.directDebitList] }} pressable={false} />
    </>
  );
  await openPage({ route: 'chatbot', component });
  expect(screen.getByText(/^-1\.234/)).toHaveTextContent('-1.234,50 USD');
  expect(screen.getByText('Water')).toBeOnTheScreen();
  expect(screen.queryAllByRole('button')).toEqual([]);
});

const asset = { id: 3, name: 'Crédito', accountNumber: '0451', assetType: 'Loan', selectAssetId: 'L3', totalAmount: '-1.000,5' };
const assetsOf = (assetType: string): MessageComponent => ({
  uiComponentType: 'BankingAssets',
  bankingAssets: { assets: [{ ...asset, assetType }] },
});
const toggle = async () => {
  await fireEvent.press(screen.getByRole('button', { name: 'Mais informações' }));
  await act(() => settle(400));
};

test('an asset asks for its details when it first opens, and again after a failure; the conversation goes on', async () => {
  const assetDetails = [
    { type: 'installment', amount: 612.47 },
    { type: 'capitalInDebt', amount: -50 },
    { type: 'ofLaterVersions', amount: 1 },
  ];
  const answers = [
    () => Promise.reject('Down'),
    () => ({ data: { messages: [{ component: { uiComponentType: 'BankingAssets', bankingAssetDetails: { assetDetails } } }] } }),
  ];
  const { sent, chatbot } = await open(assetsOf('Loan'), { ProcessAction: () => answers.shift()?.() ?? {} });
  await toggle();
  expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
  await press('Tentar novamente');
  await act(() => settle());
  expect(['612,47 EUR', '-50,00 EUR', '1,00 EUR'].map(written)).toEqual([1, 1, 1]);
  for (const title of ['Prestação', 'Outro valor']) expect(screen.getByText(title)).toBeOnTheScreen();
  await toggle();
  await toggle();
  const action = { type: 'BankingAssetDetails', assetDetails: { assetType: 'Loan', selectAssetId: 'L3' } };
  expect(sent()).toEqual([action, action]);
  expect(chatbot().messages).toHaveLength(1);
});

test('investments have no movements and no details', async () => {
  const { sent } = await open(assetsOf('Investment'));
  await toggle();
  expect([sent(), screen.queryByText('Ver movimentos')]).toEqual([[], null]);
});

const movement = { description: 'Café', amountDecimal: 1234.5, category: 7, movNumber: 2 };
const movementsWith = (fields: Partial<ComponentOf<'Transactions'>['seeTransactions']>): MessageComponent => ({
  uiComponentType: 'Transactions',
  text: { text: 'Conta' },
  seeTransactions: { accountId: 9, accountNumber: '045120873310', currency: 'EUR', transactions: [movement], buttons: [], ...fields },
});
const report = { type: 'Action', action: 'ReportTransaction', text: 'Report', operationId: 'op' } as const;
const others = { type: 'Operation', action: 'GetAccounts', text: 'Others' } as const;

test.each([
  ['Report', { type: 'ReportTransaction', label: 'Reportar movimento' }, 'op', { buttons: [report, others], hasMoreAccounts: true }],
  ['Others', { type: 'GetAccounts', label: 'Ver outra conta' }, undefined, { buttons: [report, others] }],
  ['Ver outra conta', { type: 'GetAccounts', label: 'Ver outra conta' }, undefined, { hasMoreAccounts: true }],
])('the chip "%s" below movements sends %j and takes all of them away', async (chip, action, operationId, fields) => {
  const { asked } = await open(movementsWith(fields));
  await press(chip);
  expect(asked('ProcessAction').map(({ data }) => [data.action, data.operationId])).toEqual([[action, operationId]]);
  expect(screen.queryByText(/^(Report|Others)$/)).toBeNull();
});

test.each([
  [{ amountDecimal: 12.01 }, '-12,01'],
  [{ amountDecimal: -12.01 }, '-12,01'],
  [{ amount: '12,01', credit: true }, '+12,01'],
  [{ amount: 'n/a', credit: true }, '—'],
  [{}, '-'],
])('a movement with %j shows %s', async (fields, shown) => {
  await open(movementsWith({ transactions: [{ description: 'Café', ...fields }] }));
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

test('without movements there is only a text', async () => {
  await open(movementsWith({ transactions: [], buttons: [report] }));
  expect(screen.getByText('Não foram encontrados movimentos')).toBeOnTheScreen();
  expect(screen.queryByText('Report')).toBeNull();
});

const debits: DirectDebitItem[] = ['A', 'B', 'C', 'D'].map((entityName) => ({
  entityName,
  accountNumber: 5,
  sepaNumAut: `n${entityName}`,
}));

test.each([
  [
    { hasNextDebitDate: true, nextDebitDate: '2026-02-08', nextDebitAmount: '54,99', hasLastDebitDate: true },
    'A 08/02/2026 serão cobrados 54,99 <b>EUR',
  ],
  [{ hasLastDebitDate: true, lastDebitDate: '2026-01-08', lastDebitAmount: 5 }, 'Último movimento a 08/01/2026 - 5 <b>EUR'],
  [{}, 'Ainda sem cobranças feitas ou planeadas.'],
])('a debit with %j', async (dates, text) => {
  const directDebitList = [{ ...debits[0], ...dates, currency: '<b>EUR' }];
  await open({ uiComponentType: 'DirectDebit', directDebit: { directDebitUseCase: 'ListActive', directDebitList } });
  expect(screen.getByLabelText(text)).toBeOnTheScreen();
});

const activeDebits: MessageComponent = {
  uiComponentType: 'DirectDebit',
  directDebit: { directDebitUseCase: 'ListActive', directDebitList: debits },
};
const statement = { transactionAmount: '1234.50', credit: '0', categoryCode: '7', movNumber: '2', amountAfterTransaction: '' };

test.each<[pressed: string, label: string, screen: string, payload: object, component: MessageComponent]>([
  ['Café', 'Café -1.234,50EUR', 'R145', { sequence: '9', statementTransaction: statement }, movementsWith({})],
  ['Ver mais', 'Ver mais', 'R118', { sequence: '9', tab: 0 }, movementsWith({})],
  ['Crédito', 'Ver detalhes - Crédito 0451', 'R118', { sequence: '3', tab: 2 }, assetsOf('Loan')],
  ['A', 'A', 'R79', { Destination: 3, Account: '5', AuthorizationNumber: 'nA' }, activeDebits],
  ['Ver mais', 'Ver mais', 'R79', { Destination: 0 }, activeDebits],
])('a double tap on "%s" says "%s" and opens the host’s %s once, with %j', async (pressed, label, screenId, payload, component) => {
  jest.useFakeTimers();
  const { chatbot } = await open(component);
  const control = screen.getByText(pressed);
  await fireEvent.press(control);
  await fireEvent.press(control);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  jest.useRealTimers();
  expect(mockOpen.mock.calls).toMatchObject([[screenId, payload]]);
  expect(chatbot().messages.slice(1)).toMatchObject([{ component: { text: { text: label } } }]);
});

test('a debit’s button asks the host to switch it off; the first three are shown', async () => {
  const { sent } = await open(activeDebits);
  expect(screen.queryByText('D')).toBeNull();
  await fireEvent(screen.getAllByRole('button')[1]!, 'accessibilityAction', { nativeEvent: { actionName: 'button' } });
  expect(sent()).toEqual([{ type: 'NativeRedirect', label: 'Desativar B' }]);
});
