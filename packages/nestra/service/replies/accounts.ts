import { amount, id, known, listOf, numeric, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { PersonalDataValidationStatus } from '#enums/PersonalDataValidationStatus.ts';

const text = given(id);
const flag = given(v.boolean());
/** Money; absent where there is none. */
const sum = v.optional(amount);

/** A current account of the customer's, by the service's own names. */
export const account = record({
  id: numeric,
  name: v.optional(v.string(), ''),
  accountNumber: v.optional(id, ''),
  currency: v.optional(v.string(), 'EUR'),
  balance: sum,
  availableBalance: sum,
  /** Whether the account has vaults. */
  haveNestra: v.optional(v.boolean(), false),
  /** All that its vaults hold. */
  nesTraBalance: sum,
  nesTraAccountId: text,
  nestraAccountNumber: text,
  /** The place in the customer's order. */
  order: given(v.number()),
  alias: text,
  iban: text,
  accountImage: text,
  accountType: text,
  branch: text,
  cardAccountType: text,
  cardFiid: text,
  company: text,
  product: text,
  subProduct: text,
  relatedAccount: text,
  maturityDate: text,
  isCurrencyEuro: flag,
  balanceEuro: sum,
  overdraftLimit: sum,
  usedBalance: sum,
});
export type ServerAccount = v.InferOutput<typeof account>;

export const initReply = record({
  accountsInformation: listOf(record({ account })),
  anyAccountSubscribed: v.optional(v.boolean(), false),
  /** Values of `BlockingReason`; one of a later version blocks the customer as well. */
  blockingReasons: v.optional(v.array(v.string()), []),
  bankHolidays: v.optional(listOf(record({ date: text }))),
  customerInformation: given(record({ shortName: text })),
  /** What the bank switches on for the customer. */
  journeyConfiguration: given(record({ allowFeedback: flag })),
});
export type NestraInitOperation = v.InferOutput<typeof initReply>;

export const validateCustomerReply = record({ personDataValidationStatus: known(PersonalDataValidationStatus) });
export type CustomerValidation = v.InferOutput<typeof validateCustomerReply>;
