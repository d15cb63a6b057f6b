import type { EventFrequency, ExcludedFromAnalysisModels, UpcomingPaymentTechnicalDetailType } from '../contracts.ts';
import { CREDIT_CARD, HOME, MAIN, POCKET_CARD, RESERVE } from './accounts.ts';
import { SURF, TUTORING } from './customCategories.ts';

interface Habit {
  accountId: string;
  categoryId: string;
  /** In euros, negative for spending: one amount, or the least and the most. */
  amount: number | readonly [number, number];
  tag?: string;
}

/** What comes back on a day of the month, or on the working day after it. */
export interface Standing extends Habit {
  name: string;
  day: number;
  /** From 1; every month when absent. */
  months?: readonly number[];
  /** Why it isn't analysed. */
  reason?: Exclude<ExcludedFromAnalysisModels, 'ExcludedByCustomer'>;
  /** How the bank knows that it comes; an estimate when absent. */
  order?: Exclude<UpcomingPaymentTechnicalDetailType, 'NoDetail' | 'CreditCardPayment'>;
  subscription?: { frequency: EventFrequency; cancelationUrl?: string };
}

/** What happens now and then. */
export interface Occasional extends Habit {
  places: readonly string[];
  /** On a working day, and on a day of a weekend. */
  chance: readonly [number, number];
}

/** Between the customer's own accounts: money that is neither earned nor spent. */
export interface OwnTransfer {
  name: string;
  day: number;
  /** What was spent from `to` in the month before, when absent. */
  amount?: number;
  from: string;
  to: string;
  reason: Exclude<ExcludedFromAnalysisModels, 'ExcludedByCustomer'>;
}

const SCHOOL_YEAR = [1, 2, 3, 4, 5, 6, 9, 10, 11, 12];
const monthly = (site: string) => ({ frequency: 'Monthly', cancelationUrl: `https://${site}.example/conta/cancelar` }) as const;

export const standing: readonly Standing[] = [
  { name: 'Ordenado Estúdio Norte', day: 25, amount: 1985.4, accountId: MAIN, categoryId: '21' },
  { name: 'Subsídio de férias Estúdio Norte', day: 25, months: [6], amount: 1985.4, accountId: MAIN, categoryId: '21' },
  { name: 'Subsídio de Natal Estúdio Norte', day: 25, months: [11], amount: 1985.4, accountId: MAIN, categoryId: '21' },
  { name: 'Transferência de Rui Figueira', day: 27, amount: 900, accountId: HOME, categoryId: '22' },
  { name: 'Reembolso IRS', day: 14, months: [5], amount: [380, 460], accountId: MAIN, categoryId: '22' },
  { name: 'Reforço PPR', day: 28, amount: -150, accountId: MAIN, categoryId: '23', order: 'Transfer' },
  { name: 'Certificados de Aforro', day: 29, months: [1, 4, 7, 10], amount: -300, accountId: MAIN, categoryId: '23', order: 'Transfer' },
  { name: 'Prestação crédito habitação', day: 2, amount: -612.47, accountId: HOME, categoryId: '1', order: 'LoanPayment' },
  { name: 'Condomínio', day: 5, amount: -38, accountId: HOME, categoryId: '4', order: 'Payment' },
  { name: 'Luz e gás', day: 12, amount: [-94, -48], accountId: HOME, categoryId: '3' },
  { name: 'Águas Municipais', day: 16, amount: [-29, -17], accountId: HOME, categoryId: '3' },
  { name: 'Rede Fibra Móvel', day: 8, amount: -54.99, accountId: HOME, categoryId: '2', order: 'DirectDebit' },
  { name: 'Seguro automóvel', day: 15, amount: -31.2, accountId: MAIN, categoryId: '5', order: 'DirectDebit' },
  { name: 'Seguro multirriscos', day: 18, months: [2], amount: -118.6, accountId: HOME, categoryId: '5', order: 'DirectDebit' },
  {
    name: 'Imposto municipal sobre imóveis',
    day: 30,
    months: [5, 11],
    amount: -164.3,
    accountId: HOME,
    categoryId: '24',
    order: 'Payment',
  },
  { name: 'Imposto único de circulação', day: 20, months: [4], amount: -146.79, accountId: MAIN, categoryId: '24', order: 'Payment' },
  { name: 'Comissão de manutenção de conta', day: 31, amount: -5.2, accountId: MAIN, categoryId: '24' },
  { name: 'Passe mensal', day: 1, amount: -40, accountId: MAIN, categoryId: '8' },
  {
    name: 'ATL Arco-Íris',
    day: 6,
    months: SCHOOL_YEAR,
    amount: -95,
    accountId: HOME,
    categoryId: '20',
    order: 'DirectDebit',
    tag: 'leonor',
  },
  { name: 'Escola de Surf Maré Cheia', day: 9, months: [3, 4, 5, 6, 9, 10], amount: -45, accountId: MAIN, categoryId: SURF },
  { name: 'Explicações de Matemática', day: 10, months: SCHOOL_YEAR, amount: [60, 100], accountId: MAIN, categoryId: TUTORING },
  { name: 'Casa de férias em Tavira', day: 3, months: [8], amount: -640, accountId: CREDIT_CARD, categoryId: '17', tag: 'ferias' },
  {
    name: 'Ginásio Fôlego',
    day: 3,
    amount: -29.9,
    accountId: MAIN,
    categoryId: '16',
    order: 'DirectDebit',
    subscription: monthly('ginasio-folego'),
  },
  {
    name: 'Filmes em Casa',
    day: 11,
    amount: -9.99,
    accountId: CREDIT_CARD,
    categoryId: '15',
    subscription: monthly('filmes-em-casa'),
  },
  { name: 'Música Sem Fim', day: 19, amount: -7.99, accountId: CREDIT_CARD, categoryId: '15', subscription: monthly('musica-sem-fim') },
  { name: 'Nuvem Azul 200 GB', day: 21, amount: -2.99, accountId: CREDIT_CARD, categoryId: '15', subscription: monthly('nuvem-azul') },
  {
    name: 'Jornal da Manhã',
    day: 7,
    months: [1, 4, 7, 10],
    amount: -17.5,
    accountId: CREDIT_CARD,
    categoryId: '15',
    subscription: { frequency: 'Quarterly' },
  },
  {
    name: 'Antivírus Escudo',
    day: 13,
    months: [3],
    amount: -39.99,
    accountId: CREDIT_CARD,
    categoryId: '14',
    subscription: { frequency: 'Annually', cancelationUrl: 'https://escudo.example/renovacao' },
  },
  { name: 'Quota do Clube Recreativo', day: 17, amount: -18, accountId: RESERVE, categoryId: '16' },
  { name: 'Levantamento a crédito', day: 10, amount: -60, accountId: CREDIT_CARD, categoryId: '26', reason: 'CashAdvance' },
];

export const ownTransfers: readonly OwnTransfer[] = [
  { name: 'Transferência para Conta Casa', day: 26, amount: 850, from: MAIN, to: HOME, reason: 'TransferBetweenDmmAccounts' },
  { name: 'Transferência para Conta Reserva', day: 28, amount: 50, from: MAIN, to: RESERVE, reason: 'TransferBetweenDmmAccounts' },
  { name: 'Pagamento do cartão de crédito', day: 20, from: MAIN, to: CREDIT_CARD, reason: 'CreditCardPayment' },
  { name: 'Carregamento do cartão da Leonor', day: 1, from: HOME, to: POCKET_CARD, reason: 'PrePaidPayment' },
];

/** In the order of the day. */
export const occasional: readonly Occasional[] = [
  {
    places: ['Pastelaria Flor de Arroios', 'Café Central', 'Padaria do Largo'],
    chance: [0.68, 0.72],
    amount: [-4.6, -0.85],
    accountId: MAIN,
    categoryId: '11',
  },
  { places: ['Quiosque da Estação', 'Café Central'], chance: [0.24, 0.1], amount: [-3.2, -0.8], accountId: MAIN, categoryId: '11' },
  {
    places: ['Estacionamento Baixa', 'Parquímetro Avenidas'],
    chance: [0.18, 0.18],
    amount: [-3.4, -0.6],
    accountId: MAIN,
    categoryId: '8',
  },
  { places: ['Portagem'], chance: [0.08, 0.22], amount: [-4.2, -0.75], accountId: MAIN, categoryId: '8' },
  { places: ['Posto Rota Norte'], chance: [0.07, 0.13], amount: [-64, -30], accountId: MAIN, categoryId: '7' },
  { places: ['Correios', 'Lavandaria Espuma'], chance: [0.03, 0.02], amount: [-14, -2], accountId: MAIN, categoryId: '25' },
  { places: ['Clínica Santa Clara'], chance: [0.025, 0], amount: [-65, -20], accountId: MAIN, categoryId: '18' },
  { places: ['Farmácia Central'], chance: [0.05, 0.05], amount: [-27, -3.5], accountId: HOME, categoryId: '18' },
  { places: ['Cabeleireiro Tesoura'], chance: [0.015, 0.04], amount: [-38, -14], accountId: MAIN, categoryId: '19' },
  {
    places: ['Cantina da Praça', 'O Tacho', 'Sopa & Companhia'],
    chance: [0.42, 0.15],
    amount: [-12.9, -6.5],
    accountId: MAIN,
    categoryId: '10',
  },
  {
    places: ['Bar da Escola', 'Gelados Pinguim', 'Papelaria Lápis'],
    chance: [0.28, 0.22],
    amount: [-6.5, -1.2],
    accountId: POCKET_CARD,
    categoryId: '25',
    tag: 'leonor',
  },
  {
    places: ['Transferência para Inês M.', 'Pagamento de serviços 21466', 'Compra 10437 Lisboa', 'Transferência para João P.'],
    chance: [0.09, 0.13],
    amount: [-34, -5],
    accountId: MAIN,
    categoryId: '27',
  },
  { places: ['Levantamento'], chance: [0.04, 0.07], amount: [-40, -40], accountId: MAIN, categoryId: '26' },
  { places: ['Livraria Página Nova', 'Atelier do Barro'], chance: [0.03, 0.07], amount: [-32, -8], accountId: MAIN, categoryId: '16' },
  {
    places: ['Loja Mil Ideias', 'Presentes da Vila', 'Casa & Cor'],
    chance: [0.05, 0.15],
    amount: [-42, -5],
    accountId: CREDIT_CARD,
    categoryId: '13',
  },
  { places: ['Tecnoponto'], chance: [0.01, 0.02], amount: [-189, -19], accountId: CREDIT_CARD, categoryId: '14' },
  { places: ['Linha & Ponto', 'Sapataria Aurora'], chance: [0.03, 0.12], amount: [-69, -12], accountId: CREDIT_CARD, categoryId: '12' },
  { places: ['Devolução Linha & Ponto'], chance: [0.008, 0], amount: [12, 39], accountId: CREDIT_CARD, categoryId: '12' },
  { places: ['Clínica Veterinária Patudos', 'Patudos Loja'], chance: [0.03, 0.06], amount: [-48, -9], accountId: HOME, categoryId: '6' },
  {
    places: ['Mercearia do Bairro', 'Talho Ferreira', 'Frutaria Rosa'],
    chance: [0.2, 0.3],
    amount: [-14, -2.4],
    accountId: HOME,
    categoryId: '9',
  },
  {
    places: ['Supermercado Alvorada', 'Supermercado Horta Nova'],
    chance: [0.3, 0.72],
    amount: [-74, -14],
    accountId: HOME,
    categoryId: '9',
  },
  { places: ['Táxis da Capital'], chance: [0.05, 0.08], amount: [-15, -4.5], accountId: CREDIT_CARD, categoryId: '8', tag: 'trabalho' },
  {
    places: ['Tasca do Zé Manel', 'Restaurante Mar Alto', 'Pizzaria Lume'],
    chance: [0.05, 0.34],
    amount: [-58, -21],
    accountId: CREDIT_CARD,
    categoryId: '10',
  },
  { places: ['Cinema Alameda', 'Teatro do Bairro'], chance: [0.01, 0.16], amount: [-28, -7], accountId: CREDIT_CARD, categoryId: '17' },
];
