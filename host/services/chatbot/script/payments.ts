import type { PaymentService, UIComponentTypeEnum } from '../contracts.ts';
import type { Words } from '../../words.ts';
import type { Block, Script } from './Block.ts';
import { button, question, text } from './components.ts';

type Payment = Extract<UIComponentTypeEnum, `${string}Payment`>;

/** What the bank's app can be opened to pay for. */
const PAYMENTS: Readonly<Record<Payment, { name: Words; paymentService: PaymentService }>> = {
  ServicePayment: {
    name: { pt: 'Fatura da luz', en: 'Electricity bill' },
    paymentService: { value: '48,20', valueDecimal: 48.2, entity: '21098', reference: '412 887 305' },
  },
  ShopPayment: {
    name: { pt: 'Compra online', en: 'Online shop' },
    paymentService: { value: '24,90', entity: '11604', reference: '903 551 728' },
  },
  MobilePayment: { name: { pt: 'Carregar telemóvel', en: 'Top up a phone' }, paymentService: {} },
  CreditCardPayment: { name: { pt: 'Cartão de crédito', en: 'Credit card' }, paymentService: {} },
  PrePaidCardPayment: { name: { pt: 'Carregar cartão pré-pago', en: 'Top up a card' }, paymentService: {} },
  PublicServicesPayment: { name: { pt: 'Estado', en: 'Taxes and fees' }, paymentService: {} },
  SocialSecurityPayment: { name: { pt: 'Segurança Social', en: 'Social security' }, paymentService: {} },
  OthersPayment: { name: { pt: 'Outro pagamento', en: 'Something else' }, paymentService: {} },
};
const payments = Object.entries(PAYMENTS) as [Payment, (typeof PAYMENTS)[Payment]][];

const toBlock = (uiComponentType: Payment, paymentService: PaymentService): Block => ({
  messages: ({ say }) => [text(say('Deixe comigo: já preparo o pagamento.', 'Leave it to me.')), { uiComponentType, paymentService }],
});

export const paymentBlocks: Script = {
  ...Object.fromEntries(payments.map(([type, { paymentService }]) => [type, toBlock(type, paymentService)])),
  payments: {
    typed: /pag(ar|ament|o\b)|carregar|fatura|\bpay|bill|top up/,
    messages: ({ say }) => [
      question(say('O que vamos pagar?', 'What shall we pay?'), ...payments.map(([type, { name }]) => button(say(name.pt, name.en), type))),
    ],
  },
};
