import type { DmmAccount, DmmOpenBankingAccount } from '../contracts.ts';

export const MAIN = '100451';
export const HOME = '100467';
export const CREDIT_CARD = '200918';
export const POCKET_CARD = '200926';
export const RESERVE = '300712';

type Known = 'isVisibleAccount' | 'isSelectedAccount' | 'balance';

/** Each with what was there before the first transaction; a card, with what is there when it has just been settled. */
export const ownAccounts: readonly (Omit<DmmAccount, Known> & { opening: number })[] = [
  {
    id: MAIN,
    name: 'Conta Ordenado',
    number: '045120873310',
    detailNumber: ['PT50 0451 0001', '2087 3310 0141 4'],
    dmmAccountType: 'DDA',
    isMain: true,
    opening: 2140.15,
  },
  {
    id: HOME,
    name: 'Conta Casa',
    number: '045120873328',
    detailNumber: ['PT50 0451 0001', '2087 3328 0141 7'],
    dmmAccountType: 'DDA',
    opening: 1310.4,
  },
  {
    id: CREDIT_CARD,
    name: 'Cartão de Crédito',
    number: '•••• 4518',
    detailNumber: ['•••• 4518'],
    dmmAccountType: 'CreditCard',
    fiid: '4518',
    parent: MAIN,
    managementAccountId: MAIN,
    opening: 0,
  },
  {
    id: POCKET_CARD,
    name: 'Cartão da Leonor',
    number: '•••• 7702',
    detailNumber: ['•••• 7702'],
    dmmAccountType: 'PrePaidCard',
    fiid: '7702',
    parent: HOME,
    opening: 60,
  },
];

export const otherAccounts: readonly (Omit<DmmOpenBankingAccount, Known | 'isActiveAccount'> & { opening: number })[] = [
  {
    id: RESERVE,
    name: 'Conta Reserva',
    number: '007700452210',
    detailNumber: ['PT50 0077 0004', '5221 0088 7120 5'],
    accountType: 'DDA',
    bankCode: '0077',
    consentId: 'consent-4471',
    opening: 3200,
  },
];

export const banks = [
  { aisCode: '0077', name: 'Banco do Cais' },
  { aisCode: '0081', name: 'Caixa da Serra' },
  { aisCode: '0093', name: 'Banco Farol' },
  { aisCode: '0102', name: 'Crédito do Minho' },
  { aisCode: '0115', name: 'Banco Atalaia' },
];
