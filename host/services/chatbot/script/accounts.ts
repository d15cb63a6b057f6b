import { accountsOf, type Asset, assetsOf, authorized, cardsOf, movementsOf, paymentsOf } from '../assets.ts';
import type { AccountBalance, BankingAsset, ChatAccount, DirectDebitItem, MessageComponent } from '../contracts.ts';
import { activeDebits, inactiveDebits } from '../data/debits.ts';
import type { Visit } from '../visit.ts';
import type { Script } from './Block.ts';
import { button, numbered, question, text } from './components.ts';

const toAccount = ({ id, name, number, type, amount, currency, isMain }: Asset): ChatAccount => ({
  id: Number(id),
  name,
  accountNumber: number,
  accountType: type,
  selectAssetId: id,
  isMainAccount: isMain,
  currency,
  accountingBalanceDecimal: amount,
});

const toBalance = (asset: Asset): AccountBalance => ({
  ...toAccount(asset),
  groupIdType: asset.type === 'Account' ? 'Accounts' : 'Cards',
  disponibleBalanceDecimal: asset.amount,
  authorizedBalanceDecimal: authorized(asset),
});

const toBankingAsset = ({ id, name, number, type, amount, currency, fiid }: Asset): BankingAsset => ({
  id: Number(id),
  name,
  accountNumber: number,
  assetType: type,
  selectAssetId: id,
  totalAmount: amount,
  currency,
  sequenceNumber: id,
  ...(fiid && { fiid, accountType: type, cardFiid: fiid, cardAccountType: type }),
});

/** What came and went on one of the customer's assets. */
export const movements = ({ customer, say }: Visit, asset: Asset): MessageComponent => {
  const transactions = movementsOf(customer.alias, asset);
  const isToReport = transactions.some(({ credit }) => !credit);
  return {
    uiComponentType: 'Transactions',
    text: { text: say('Os últimos movimentos da conta', 'The latest movements on account') },
    seeTransactions: {
      accountId: Number(asset.id),
      accountNumber: asset.number,
      currency: asset.currency ?? 'EUR',
      transactions,
      hasMoreAccounts: true,
      buttons: isToReport
        ? numbered([
            { text: say('Reportar movimento', 'Report a movement'), type: 'Action', action: 'ReportTransaction', operationId: asset.id },
            { text: say('Ver outra conta', 'See another account'), type: 'Operation', action: 'GetAccounts' },
          ])
        : [],
    },
  };
};

/** The customer chooses the account to see. */
export const accountChoice = ({ customer: { alias } }: Visit): MessageComponent => ({
  uiComponentType: 'Accounts',
  accounts: { accounts: accountsOf(alias).map(toAccount), cards: cardsOf(alias).map(toAccount) },
});

/** The customer chooses the payment that isn't known. */
export const paymentChoice = ({ customer: { alias }, say }: Visit, accountId: string): MessageComponent => ({
  uiComponentType: 'ReportTransaction',
  reportTransactions: {
    transactions: paymentsOf(alias, accountId),
    button: [{ id: 'other', ...button(say('Não está na lista', 'It isn’t on the list'), 'reportOther') }],
  },
});

const debits = (directDebitUseCase: 'ListActive' | 'ListInactive' | 'ToggleToActive' | 'ToggleToInactive', list: DirectDebitItem[]) =>
  ({ uiComponentType: 'DirectDebit', directDebit: { directDebitUseCase, directDebitList: list } }) as const;

export const accountBlocks: Script = {
  balances: {
    typed: /saldo|quanto tenho|balance|how much/,
    messages: ({ customer: { alias }, say }) => [
      text(say('Aqui tem o que há em <b>cada conta</b> e cartão.', 'Here’s what’s in <b>each account</b> and on each card.')),
      { uiComponentType: 'SeeBalance', seeBalance: { accounts: [...accountsOf(alias), ...cardsOf(alias)].map(toBalance) } },
    ],
  },
  assets: {
    typed: /patrimonio|poupanca|credito habitacao|investi|assets|savings|loan/,
    messages: ({ customer, say }) => [
      text(say('Contas, cartões, poupanças e crédito: está tudo aqui.', 'Accounts, cards, savings and loans: it’s all here.')),
      { uiComponentType: 'BankingAssets', bankingAssets: { assets: assetsOf(customer.alias).map(toBankingAsset) } },
    ],
  },
  movements: {
    typed: /moviment|gastei|transactions|spent/,
    messages: (visit) => {
      const [account] = accountsOf(visit.customer.alias);
      return [
        account ? movements(visit, account) : text(visit.say('Ainda não tem contas connosco.', 'You don’t have an account with us yet.')),
      ];
    },
  },
  reportOther: {
    messages: ({ say }) => [
      question(
        say(
          'Pode ser mais antigo. Quer que um colega o procure consigo?',
          'It may be an older one. Shall a colleague look for it with you?',
        ),
        button(say('Sim, liguem-me', 'Yes, call me'), 'callBack'),
        button(say('Agora não', 'Not now'), 'menu'),
      ),
    ],
  },
  statement: {
    typed: /extrato|comprovativo|statement/,
    messages: ({ say }) => [
      text(say('Já segue: o extrato do mês vai a caminho do seu e-mail.', 'On its way: this month’s statement is going to your e-mail.')),
      { uiComponentType: 'SendEmail' },
    ],
  },

  debits: {
    typed: /debitos? diretos?|direct debit/,
    messages: ({ say }) => [
      question(
        say('Débitos diretos, claro. O que quer fazer?', 'Direct debits, sure. What would you like to do?'),
        button(say('Ver os ativos', 'See the active ones'), 'activeDebits'),
        button(say('Ver os desativados', 'See the ones switched off'), 'inactiveDebits'),
        button(say('Desativar um', 'Switch one off'), 'stopDebit'),
        button(say('Voltar a ativar um', 'Switch one on again'), 'resumeDebit'),
      ),
    ],
  },
  activeDebits: {
    messages: ({ say }) => [text(say('Estes estão ativos.', 'These are active.')), debits('ListActive', activeDebits())],
  },
  inactiveDebits: {
    messages: ({ say }) => [text(say('Estes estão desativados.', 'These are switched off.')), debits('ListInactive', inactiveDebits())],
  },
  stopDebit: {
    messages: ({ say }) => [
      text(say('Qual quer desativar?', 'Which one shall we switch off?')),
      debits('ToggleToInactive', activeDebits()),
    ],
  },
  resumeDebit: {
    messages: ({ say }) => [
      text(say('Qual quer voltar a ativar?', 'Which one shall we switch on?')),
      debits('ToggleToActive', inactiveDebits()),
    ],
  },

  accounts: {
    typed: /conta|account/,
    messages: ({ say }) => [
      question(
        say('O que quer ver das suas contas?', 'What would you like to see?'),
        button(say('Saldos', 'Balances'), 'balances'),
        button(say('Movimentos', 'Movements'), 'movements'),
        button(say('Todo o património', 'Everything I have'), 'assets'),
        button(say('Débitos diretos', 'Direct debits'), 'debits'),
        button(say('Receber o extrato', 'Get my statement'), 'statement'),
      ),
    ],
  },
};
