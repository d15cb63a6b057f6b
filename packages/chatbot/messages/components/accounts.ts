import { known, listOf, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { DirectDebitUseCaseEnum } from '#enums/DirectDebitUseCaseEnum.ts';
import { GroupIdTypeEnum } from '#enums/GroupIdTypeEnum.ts';
import { botButton } from '../BotButton.ts';
import { flag, list, money, number, text, textOrNumber } from '../fields.ts';

const pictureFields = {
  /** A picture that comes with the account, as base64 text. */
  localImageBase64: text,
  /** Chooses a picture where there is none. */
  groupIds: v.optional(listOf(v.number())),
};

const accountFields = {
  ...pictureFields,
  id: number,
  name: text,
  accountNumber: text,
  /** One of `AssetTypeModel`, or a later one. */
  accountType: text,
  selectAssetId: textOrNumber,
  isMainAccount: flag,
  /** Euros when absent. */
  currency: text,
  // Balances come as numbers, as texts or both.
  accountingBalanceDecimal: money,
  accountingBalance: money,
};

const balance = record({
  ...accountFields,
  groupIdType: known(GroupIdTypeEnum),
  authorizedBalanceDecimal: money,
  authorizedBalance: money,
  disponibleBalanceDecimal: money,
  disponibleBalance: money,
});
export type AccountBalance = v.InferOutput<typeof balance>;
export const seeBalance = record({ accounts: list(balance) });

const account = record(accountFields);
export type ChatAccount = v.InferOutput<typeof account>;
export const accounts = record({ accounts: list(account), cards: list(account) });

const asset = record({
  ...pictureFields,
  id: number,
  name: text,
  accountNumber: text,
  /** One of `AssetTypeModel`, or a later one. */
  assetType: text,
  selectAssetId: textOrNumber,
  totalAmount: money,
  /** Euros when absent. */
  currency: text,
  // By these the host finds the picture.
  sequenceNumber: textOrNumber,
  fiid: text,
  accountType: text,
  cardFiid: text,
  cardAccountType: text,
});
export type BankingAsset = v.InferOutput<typeof asset>;
export const bankingAssets = record({ assets: list(asset) });

/** One of `AssetDetailTypeEnum`, or a later one. */
const assetDetail = record({ type: v.string(), amount: money });
export type BankingAssetDetail = v.InferOutput<typeof assetDetail>;
export const bankingAssetDetails = record({ assetDetails: list(assetDetail) });

const movement = record({
  description: text,
  date: text,
  /** Money received. */
  credit: flag,
  amountDecimal: money,
  amount: money,
  afterTransactionBalanceDecimal: money,
  afterTransactionBalance: money,
  category: number,
  // The host's screen of a movement wants the rest.
  ctaAssocNbr: textOrNumber,
  chaveH2H: textOrNumber,
  logoDashboard: text,
  logoDetail: text,
  merchantId: text,
  movementKey: text,
  numDoc: text,
  systemDate: text,
  transactionCode: text,
  transactionDate: text,
  movNumber: textOrNumber,
  pageNumber: textOrNumber,
});
export type Movement = v.InferOutput<typeof movement>;
export const seeTransactions = record({
  accountId: number,
  accountNumber: text,
  currency: text,
  transactions: list(movement),
  buttons: list(botButton),
  hasMoreAccounts: flag,
});

const movementToReport = record({
  description: text,
  amount: money,
  transactionDate: text,
  category: number,
  selectedTransactionId: textOrNumber,
});
export type MovementToReport = v.InferOutput<typeof movementToReport>;
export const reportTransactions = record({ transactions: list(movementToReport), button: list(botButton) });

const debit = record({
  /** The creditor's. */
  entityName: text,
  accountNumber: textOrNumber,
  sepaNumAut: text,
  hasNextDebitDate: flag,
  nextDebitDate: text,
  nextDebitAmount: textOrNumber,
  hasLastDebitDate: flag,
  lastDebitDate: text,
  lastDebitAmount: textOrNumber,
  currency: text,
  logo: text,
  categoryCode: number,
});
export type DirectDebitItem = v.InferOutput<typeof debit>;
export const directDebit = record({ directDebitUseCase: known(DirectDebitUseCaseEnum), directDebitList: list(debit) });
