import { type Asset, cardsOf, CREDIT_LIMIT } from '../assets.ts';
import type { BotButton, ChatCard, MessageComponent, NativeOperation } from '../contracts.ts';
import { CREDIT_CARD, MAIN } from '../../dmm/data/accounts.ts';
import { sendCode } from '../../sms.ts';
import type { Visit } from '../visit.ts';
import type { Context, Script } from './Block.ts';
import { button, numbered, options, question, text } from './components.ts';
import { readAmount } from './transfers.ts';

const toCard = ({ id, name, type, amount, fiid }: Asset): ChatCard => ({
  id,
  fiid,
  accountType: type,
  number: `4571 xxxx xxxx ${fiid}`,
  cardName: name,
  balance: amount,
  expiration: '09/29',
  accountId: MAIN,
  selectedCardId: id,
});
export const chatCardsOf = (alias: string): ChatCard[] => cardsOf(alias).map(toCard);

/** A button that goes on with the steps on cards. */
export const step = (label: string, subFlow?: string): BotButton => ({
  text: label,
  type: 'Operation',
  nextFlow: { mainFlow: 'CardManagement', subFlow },
});

/** Sends a code that is to confirm the open operation. */
export const askCode = ({ customer, say }: Visit): MessageComponent => {
  sendCode(customer.alias, ({ pt, en }) => say(pt, en));
  return { uiComponentType: 'Authentication', authentication: { credentialType: 'Sms', smsMessage: '9** *** 318' } };
};

/** Biometrics are the phone's matter. Any code will do, but for one that has only zeros. */
export const isRightCode = (credentialType: unknown, code: unknown): boolean =>
  (typeof credentialType === 'string' && credentialType.startsWith('Bio')) || /[1-9]/.test([code].flat().join(''));

export const withdrawalSummary = ({ customer, say }: Visit, { id, name, fiid, type }: Asset): MessageComponent => ({
  uiComponentType: 'OperationSummary',
  operationSummary: {
    type: 'Withdraw',
    header: say('Levantamento sem cartão', 'Withdrawal without a card'),
    footer: say('Em qualquer caixa automático', 'At any cash machine'),
    highlighted: { value: customer.order.amount, sufix: '€', subtitle: say('em notas de 10 €', 'in notes of €10') },
    ...(id === CREDIT_CARD
      ? { selected: { title: name, value: `**** ${fiid}`, image: { fiid, accountTyle: type } } }
      : { body: { cardInformation: { fiid, accountType: type, cardNumber: `xxxx xxxx xxxx ${fiid}`, cardName: name } } }),
    information: [{ title: say('Válido até', 'Valid until'), textHtml: say('<b>amanhã</b>, à meia-noite', '<b>tomorrow</b> at midnight') }],
    alert: say('Não partilhe o código com ninguém.', 'Don’t share the code with anyone.'),
  },
});

const askAmount: Context = {
  type: 'WithdrawalAmount',
  keyboard: 'Number',
  exit: { pt: 'Cancelar o levantamento', en: 'Cancel the withdrawal' },
  requiresExitConfirmation: false,
  take: (written, { order }) => {
    order.amount = readAmount(written);
    return order.amount > 0 && order.amount <= 200 && order.amount % 10 === 0 ? 'withdrawalCard' : 'withdrawalAmount';
  },
};

/** Opens a screen of the bank's app on the credit card. */
const redirect = (operationType: NativeOperation['operationType'], more: NativeOperation['operationData']): MessageComponent => ({
  uiComponentType: 'NativeRedirect',
  nativeRedirect: { operationType, operationData: { cardId: CREDIT_CARD, accountId: CREDIT_CARD, ...more } },
});

const HIGHER_LIMIT = CREDIT_LIMIT + 500;

export const cardBlocks: Script = {
  withdrawal: {
    typed: /levanta|dinheiro vivo|withdraw|cash/,
    messages: ({ say }) => [
      text(say('Sem cartão? Sem problema. <b>Quanto</b> quer levantar?', 'No card? No problem. <b>How much</b> do you need?')),
    ],
    context: askAmount,
  },
  withdrawalAmount: {
    messages: ({ say }) => [
      text(
        say('As máquinas dão notas de 10 €, até <b>200 €</b>. Quanto quer?', 'Machines give notes of €10, up to <b>€200</b>. How much?'),
      ),
    ],
    context: askAmount,
  },
  withdrawalCard: {
    messages: ({ customer, say }) => [
      text(say('De que cartão sai o dinheiro?', 'Which card shall it come from?')),
      {
        uiComponentType: 'CardsCarousel',
        cardsCarousel: {
          cards: chatCardsOf(customer.alias),
          buttons: numbered([{ text: say('Escolher este', 'Choose this one'), type: 'Operation' }]),
        },
      },
    ],
  },
  withdrawn: {
    messages: ({ say }) => [
      text(
        say(
          'Pronto! Use o código <b>482 117</b> em qualquer caixa automático, até amanhã.',
          'Done! Use code <b>482 117</b> at any cash machine until tomorrow.',
        ),
      ),
    ],
  },

  missingCard: {
    messages: ({ say }) => [
      text(say('Um cartão novo pode demorar um dia a aparecer aqui.', 'It can take a day for a new card to appear here.')),
      question(
        say('Quer que um colega o procure consigo?', 'Shall a colleague look for it with you?'),
        button(say('Sim, liguem-me', 'Yes, call me'), 'callBack'),
        button(say('Posso esperar', 'I can wait'), 'menu'),
      ),
    ],
  },
  expired: {
    messages: ({ say }) => [
      text(
        say(
          'Passou demasiado tempo e, por segurança, parei. Começamos de novo?',
          'It took too long, so I stopped to be safe. Shall we start again?',
        ),
      ),
    ],
  },
  wrongNumber: {
    messages: ({ say }) => [
      text(
        say(
          'Para sua segurança, o número só muda <b>numa agência</b> ou com um colega ao telefone.',
          'To keep you safe, your number only changes <b>at a branch</b> or with a colleague on the phone.',
        ),
      ),
    ],
  },

  creditLimit: {
    typed: /limite|plafond|limit/,
    messages: ({ say }) => [
      {
        uiComponentType: 'ConfirmationMessage',
        confirmationMessage: {
          text: say(
            `O seu limite é de ${CREDIT_LIMIT} €. Quer subi-lo para ${HIGHER_LIMIT} €?`,
            `Your limit is €${CREDIT_LIMIT}. Shall we raise it to €${HIGHER_LIMIT}?`,
          ),
          buttons: numbered([button(say('Não', 'No'), 'menu'), button(say('Sim, subir', 'Yes, raise it'), 'higherLimit')]),
          confirmButton: 1,
        },
      },
    ],
  },
  higherLimit: {
    messages: ({ say }) => [
      text(say('Ótimo, falta só confirmar.', 'Great, just one thing to confirm.')),
      { uiComponentType: 'ChangeCreditLimit', changeCreditLimit: { cardId: CREDIT_CARD, newCreditLimitAmount: HIGHER_LIMIT } },
    ],
  },
  otherLimit: { messages: () => [redirect('ChangeCreditLimit', { newCreditLimitAmount: CREDIT_LIMIT })] },
  paymentOption: { messages: () => [redirect('ChangeCreditPaymentOption', { chosenPaymentOption: 'Percentagem' })] },
  paymentDay: { messages: () => [redirect('ChangeCreditPaymentDay', {})] },

  creditCard: {
    typed: /cartao de credito|credit card/,
    messages: ({ say }) => [
      text(say('O que quer mudar no cartão de crédito?', 'What shall we change on your credit card?')),
      options(
        button(say('Subir o limite', 'Raise the limit'), 'creditLimit'),
        button(say('Outro limite', 'Another limit'), 'otherLimit'),
        button(say('Quanto pago por mês', 'How much I pay a month'), 'paymentOption'),
        button(say('O dia em que pago', 'The day I pay'), 'paymentDay'),
        button(say('Voltar', 'Back'), 'cards'),
      ),
    ],
  },
  cards: {
    typed: /cart(ao|oes)|card/,
    messages: ({ say }) => [
      text(say('Cartões! O que se passa?', 'Cards! What’s going on?')),
      options(
        step(say('Bloquear ou substituir', 'Block or replace')),
        button(say('Cartão de crédito', 'Credit card'), 'creditCard'),
        button(say('Levantar sem cartão', 'Withdraw without a card'), 'withdrawal'),
        button(say('Voltar', 'Back'), 'menu'),
      ),
    ],
  },
};
