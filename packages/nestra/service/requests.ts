import { id, rawId, record } from '@vantor/core/answers/forms';
import * as v from 'valibot';
import { ActivityType } from '#enums/ActivityType.ts';
import { DocumentMoment } from '#enums/DocumentMoment.ts';
import { DocumentType } from '#enums/DocumentType.ts';
import { ImageContext } from '#enums/ImageContext.ts';
import { RecurringSchedulePeriodicityType } from '#enums/RecurringSchedulePeriodicityType.ts';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import { TransactionType } from '#enums/TransactionType.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';

const number = v.number();
const text = v.string();
const flag = v.boolean();
/** An ISO text. */
const instant = v.optional(text);

const ofAccount = { accountId: number };
const ofVault = { ...ofAccount, vaultId: number };
const ofDocument = record({ ...ofAccount, type: v.enum(DocumentType), moment: v.enum(DocumentMoment) });

/** How the customer has authenticated: with the code of a message, with characters of a code of theirs, or on the phone itself. */
const authentication = {
  authenticationType: text,
  token: v.optional(text),
  multiChannelPositions: v.optional(v.array(text)),
  biometricGuid: v.optional(text),
};

/** A vault that the money itself creates. */
const newVaultInformation = v.optional(record({ description: text, category: id }));

const rule = {
  amount: number,
  periodicityType: v.enum(RecurringSchedulePeriodicityType),
  ruleType: v.enum(RecurringScheduleRuleType),
  firstTransferDate: text,
  newVaultInformation,
};
const ofRule = { ...ofVault, ruleType: v.enum(RecurringScheduleRuleType) };

const goal = {
  ...ofAccount,
  name: text,
  targetBalance: v.optional(number),
  targetDate: instant,
  category: id,
  useCustomImage: flag,
  removeCustomImage: flag,
};

/**
 * What each operation is sent, by the server's names. The service adds the session as `metadata` and, but for the two of the
 * authentication, the selected account as `nestraMainAccountId`.
 */
export const nestraRequests = {
  Init: record({}),
  ValidateCustomer: record(ofAccount),
  GetDashboard: record(ofAccount),
  GetAverageMonthlyExpenses: record(ofAccount),
  GetCategories: record({}),
  GetFaqs: record({}),
  GetVaultEvents: record(ofVault),
  GetVaultList: record(ofVault),
  CreateVault: record(goal),
  EditVault: record({ ...goal, vaultId: number }),
  CloseVault: record(ofVault),
  SortVaults: record({ ...ofAccount, vaults: v.array(record({ order: number, vaultId: number })) }),
  ConfigureEmergencyFund: record({ ...ofAccount, monthlyExpenses: number, multiplier: number }),
  InitTransferContext: record({ ...ofAccount, vaultId: v.optional(number), operation: v.enum(TransferOperation) }),
  /** The other side of the transfer is an account or a vault. */
  ExecuteTransferSimulation: record({
    amount: number,
    accountId: v.optional(number),
    vaultId: v.optional(number),
    newVaultInformation,
  }),
  ExecuteTransfer: record(authentication),
  ScheduleTransferSimulation: record({ ...ofAccount, ...rule }),
  CreateRecurringScheduleTransfer: record({ ...ofAccount, vaultId: v.optional(number), ...rule, ...authentication }),
  InitChangeRecurringScheduleTransfer: record(ofRule),
  ChangeRecurringScheduleTransfer: record({ ...ofRule, amount: number, ...authentication }),
  CancelRecurringScheduleTransfer: record({ ...ofRule, ...authentication }),
  CalculateSuggestions: record({ ...ofAccount, targetDate: text, targetAmount: number, startDate: instant }),
  TransferAmountSuggestions: record({ accountId: v.optional(number), vaultId: v.optional(number) }),
  AliasAuthenticationType: record({ transaction: v.enum(TransactionType) }),
  AliasAuthenticationMessage: record({
    ...ofAccount,
    transaction: v.enum(TransactionType),
    credentialType: text,
    transactionAmount: v.optional(number),
  }),
  GetDocument: ofDocument,
  SetDocumentAsAccepted: ofDocument,
  SubscribeService: record({ ...ofAccount, hasAcceptedDocumentation: flag, ...authentication }),
  SendTransferProof: record({ ...ofAccount, transactionId: v.optional(rawId) }),
  LogActivity: record({ activityType: v.enum(ActivityType), vaultId: v.optional(number) }),
  disclaimers: record({ vaultId: number }),
  GetFeedbackChips: record(ofAccount),
  sendfeedback: record({
    ...ofAccount,
    selectedFeedbackChips: v.array(text),
    comment: text,
    rating: number,
    deviceDescription: text,
    equipment: text,
    operatingSystem: text,
    appVersion: v.optional(text),
    previousAppVersion: v.optional(text),
    infrastructure: v.optional(text),
    softId: v.optional(text),
  }),
  ImageUpload: record({ ...ofAccount, imageContextId: number, imageContext: v.enum(ImageContext), binaryBase64: text }),
  ImageDownload: record({ imageContextId: number, imageContext: v.enum(ImageContext), imageId: id }),
};

export type NestraRequests = { [Name in keyof typeof nestraRequests]: v.InferOutput<(typeof nestraRequests)[Name]> };
