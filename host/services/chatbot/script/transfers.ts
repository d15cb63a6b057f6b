import type { AvailableLanguages } from '@component-factory/base/texts';
import { convertCurrencyToValue } from '@vantor/core/utilities/convertCurrencyToValue.ts';
import type { BotButton, ButtonTypeRedirect, MessageComponent } from '../contracts.ts';
import { findBeneficiaries } from '../data/beneficiaries.ts';
import type { Visit } from '../visit.ts';
import type { Context, Script } from './Block.ts';
import { options, text } from './components.ts';

const EXIT = { pt: 'Cancelar a transferência', en: 'Cancel the transfer' };

const AMOUNT = /€?\s*(\d[\d.,\s]*?)\s*(?:€|euros?|eur)?/;
const ONLY_AMOUNT = new RegExp(String.raw`^\s*${AMOUNT.source}[.!\s]*$`, 'i');

/** Reads "1234,50" and "12.5 €"; 0 for what is no amount, or more than that, and for "1,000", which has to be asked about. */
export const readAmount = (written: string, language: AvailableLanguages = 'pt'): number => {
  const amount = convertCurrencyToValue(ONLY_AMOUNT.exec(written)?.[1], language) ?? 0;
  return Number(amount.toFixed(2)) === amount ? amount : 0;
};

const askAmount: Context = {
  type: 'TransferAmount',
  keyboard: 'Number',
  exit: EXIT,
  requiresExitConfirmation: true,
  take: (written, { order }) => {
    order.amount = readAmount(written);
    return order.amount > 0 ? 'transferReceiver' : 'transferAmount';
  },
};

const askReceiver: Context = {
  type: 'TransferReceiver',
  keyboard: 'Text',
  exit: EXIT,
  requiresExitConfirmation: true,
  take: (written, { order }) => {
    order.receiver = written;
    return 'transferSetup';
  },
};

/** The customer chooses, or names someone else. */
export const choosing: Context = { ...askReceiver, type: 'TransferChoice', hasList: true };

/** The customer can only choose. */
const onlyChoosing: Context = { type: 'TransferChoice', keyboard: 'Disable', exit: EXIT, requiresExitConfirmation: true };

const VERB = /^\D*(?:\b(send|transfer)|transf\S*|envi\S*|mand\S*)(?:\s+de)?/;
const RECEIVER = /(?:para|a|à|ao|to)\s+(?:[ao]\s+)?(\D+?)[.!?\s]*$/;
const ORDER = new RegExp([VERB, AMOUNT, RECEIVER].map(({ source }) => source).join(String.raw`\s+`), 'i');

/** One amount for one receiver, as in "Transferir 20 euros para a Ana". The amount is 0 where the sentence could mean something else. */
const readOrder = (written: string) => {
  const [, english, value = '', receiver = ''] = ORDER.exec(written) ?? [];
  return { value, amount: readAmount(value, english ? 'en' : 'pt'), receiver };
};

const other = (label: string, buttonTypeRedirect: ButtonTypeRedirect): BotButton => ({
  text: label,
  type: 'Redirect',
  nextFlow: { mainFlow: 'MoneyTransfer' },
  buttonTypeRedirect,
  destinationFlowAi: 'transfer',
});

/** Other ways, when none of the receivers is the right one. */
export const otherTransfers = ({ say }: Visit): MessageComponent[] => [
  text(say('Sem problema. Como prefere continuar?', 'No problem. How would you like to go on?')),
  options(
    other(say('Para um telemóvel', 'To a phone number'), 'MbWay'),
    other(say('Para um IBAN', 'To an IBAN'), 'NationalTransfer'),
    other(say('Para o estrangeiro', 'To another country'), 'InternationalTransfer'),
    other(say('Começar de novo', 'Start again'), 'None'),
  ),
];

export const transferBlocks: Script = {
  /** All that is needed in one sentence. */
  transferOrder: {
    typed: { test: (words) => readOrder(words).amount > 0 },
    messages: ({ written }) => {
      const { value, amount, receiver } = readOrder(written);
      const moneyToTransfer = {
        value,
        valueDecimal: amount,
        beneficiaryName: receiver,
        beneficiaries: findBeneficiaries(receiver),
        balloonTexts: [
          { ballonType: 'NoBeneficiary', id: 'noBeneficiary' },
          { ballonType: 'HasBeneficiary', id: 'hasBeneficiary' },
        ],
      };
      return [{ uiComponentType: 'MoneyTransfer', moneyToTransfer }];
    },
    context: onlyChoosing,
  },
  hasBeneficiary: {
    messages: ({ say }) => [text(say('Quem é? Escolha na lista.', 'Who is it? Choose from the list.'))],
    isAside: true,
  },
  noBeneficiary: { messages: otherTransfers },

  // Step by step
  transfer: {
    typed: /transf|enviar dinheiro|mb ?way|send money|(envi|mand|send).*\d.* (para|a|ao|to) /,
    messages: ({ say }) => [text(say('Vamos a isso. <b>Quanto</b> quer transferir?', 'Let’s do it. <b>How much</b> shall we send?'))],
    context: askAmount,
  },
  transferAmount: {
    messages: ({ say }) => [text(say('Preciso de um valor, por exemplo <b>12,50</b>.', 'I need an amount, such as <b>12.50</b>.'))],
    context: askAmount,
  },
  transferReceiver: {
    messages: ({ say }) => [text(say('E <b>para quem</b>? Basta o primeiro nome.', 'And <b>to whom</b>? A first name will do.'))],
    context: askReceiver,
  },
  transferSetup: {
    messages: ({ customer: { order } }) => [
      { uiComponentType: 'SetupMoneyTransfer', setupMoneyTransfer: { name: order.receiver, amount: order.amount, canTransferMbWay: true } },
    ],
    context: choosing,
  },
};
