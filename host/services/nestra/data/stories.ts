import type { Rule, Vault } from '../types.ts';

/** How a vault came to be. Days are counted back from today, amounts are in euros. */
export interface Story extends Pick<Vault, 'type' | 'name' | 'categoryId' | 'multiplier'> {
  since: number;
  target?: number;
  /** The days until the target date. */
  dueIn?: number;
  /** Of a month, for an emergency fund. */
  expenses?: number;
  deposits?: readonly (readonly [daysAgo: number, euros: number])[];
  /** What the bank has put right; less than 0 is taken out again. */
  conciliations?: readonly (readonly [daysAgo: number, euros: number])[];
  /** They began with the vault. */
  rules?: readonly (Pick<Rule, 'type' | 'periodicity'> & { euros: number })[];
  hasOwnPicture?: true;
}

export const moneyBox = { type: 'MoneyBox', name: 'Mealheiro', categoryId: 'MONEY_BOX' } as const;
export const emergencyFund = { type: 'EmergencyFund', name: 'Reserva de emergência', categoryId: 'EMERGENCY_FUND' } as const;

export const vaultsOfMain: readonly Story[] = [
  {
    ...moneyBox,
    since: 412,
    deposits: [
      [398, 40],
      [301, 25.5],
      [187, 60],
      [64, 15],
      [2, 22.35],
    ],
  },
  {
    ...emergencyFund,
    since: 412,
    expenses: 850,
    multiplier: 3,
    deposits: [
      [410, 500],
      [322, 400],
      [205, 650],
      [90, 300],
    ],
  },
  {
    type: 'GenericVault',
    name: 'Férias nos Açores',
    categoryId: '1',
    since: 320,
    target: 2800,
    dueIn: 143,
    rules: [
      { type: 'Custom', periodicity: 'Weekly', euros: 15 },
      { type: 'Salary', periodicity: 'Monthly', euros: 80 },
    ],
    deposits: [
      [319, 150],
      [212, 75],
      [101, 120],
    ],
  },
  {
    type: 'GenericVault',
    name: 'Bicicleta nova',
    categoryId: '7',
    since: 168,
    target: 640,
    dueIn: 60,
    deposits: [
      [167, 200],
      [95, 180],
      [40, 160],
      [1, 100],
    ],
  },
  {
    type: 'GenericVault',
    name: 'Curso de fotografia',
    categoryId: '4',
    since: 240,
    target: 900,
    dueIn: -12,
    deposits: [
      [238, 250],
      [120, 290],
    ],
  },
  {
    type: 'GenericVault',
    name: 'Casa na praia',
    categoryId: '2',
    since: 75,
    target: 12_000,
    hasOwnPicture: true,
    deposits: [
      [74, 1500],
      [12, 350],
    ],
  },
];

export const vaultsOfHome: readonly Story[] = [
  { ...moneyBox, since: 96, deposits: [[30, 35]] },
  { ...emergencyFund, since: 96 },
  {
    type: 'GenericVault',
    name: 'Obras na cozinha',
    categoryId: '2',
    since: 95,
    target: 3500,
    dueIn: 260,
    rules: [{ type: 'Custom', periodicity: 'Monthly', euros: 120 }],
  },
];

/** Each has something to propose. */
export const vaultsWithTips: readonly Story[] = [
  {
    ...moneyBox,
    since: 60,
    deposits: [[50, 80]],
    conciliations: [
      [20, 12.5],
      [8, -2.5],
    ],
  },
  { ...emergencyFund, since: 200, expenses: 400, multiplier: 3, deposits: [[150, 1250]] },
  { type: 'GenericVault', name: 'Carro elétrico', categoryId: '2', since: 300, target: 25_000, dueIn: -20, deposits: [[250, 4200]] },
  { type: 'GenericVault', name: 'Obras no jardim', categoryId: '2', since: 120, dueIn: -5, deposits: [[100, 300]] },
  { type: 'GenericVault', name: 'Um dia destes', categoryId: '1', since: 40, deposits: [[30, 45]] },
  { type: 'GenericVault', name: 'Máquina de café', categoryId: '7', since: 90, target: 250, deposits: [[60, 225.55]] },
];
