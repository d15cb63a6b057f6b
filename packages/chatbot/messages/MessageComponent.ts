import { variantBy } from '@vantor/core/answers';
import { isRecord } from '@vantor/core/utilities';
import * as v from 'valibot';
import { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import * as accounts from './components/accounts.ts';
import * as cards from './components/cards.ts';
import * as redirects from './components/redirects.ts';
import * as texts from './components/texts.ts';
import * as transfers from './components/transfers.ts';

const text = { text: v.optional(texts.text) };
const payment = { paymentService: v.optional(redirects.paymentService) };
/** Only comes as the answer to a question about one asset, under any type. */
const details = { bankingAssetDetails: v.optional(accounts.bankingAssetDetails) };

/** What each type brings along; any of it can be missing. */
const forms = {
  Text: text,
  UserInput: text,
  QuickReply: { quickReply: v.optional(texts.quickReply) },
  ConfirmationMessage: { confirmationMessage: v.optional(texts.confirmationMessage) },
  Unsure: { unsure: v.optional(texts.unsure) },
  MinorMessage: { minorMessage: texts.minorMessage },
  Media: { media: v.optional(texts.media) },
  PanelsCarousel: { panelsCarousel: v.optional(texts.panelsCarousel) },
  StepByStep: { steps: v.optional(texts.steps) },
  MultiStepByStep: { multiStepByStep: v.optional(texts.multiStepByStep) },
  Shortcuts: { shortcuts: v.optional(texts.shortcuts) },
  ButtonStructure: { buttonsStructureCustom: v.optional(texts.buttonsStructureCustom) },

  SeeBalance: { seeBalance: v.optional(accounts.seeBalance) },
  Transactions: { ...text, seeTransactions: v.optional(accounts.seeTransactions) },
  Accounts: { accounts: v.optional(accounts.accounts) },
  BankingAssets: { ...details, bankingAssets: v.optional(accounts.bankingAssets) },
  DirectDebit: { directDebit: v.optional(accounts.directDebit) },
  ReportTransaction: { reportTransactions: v.optional(accounts.reportTransactions) },

  CardManagement: { cardManagement: v.optional(cards.cardManagement) },
  CardsCarousel: { cardsCarousel: v.optional(cards.cardsCarousel) },
  BranchInfo: { branchInfo: v.optional(cards.branchInfo) },
  Security: { security: v.optional(cards.security) },
  Authentication: { authentication: v.optional(cards.authentication) },
  OperationSummary: { operationSummary: v.optional(cards.operationSummary) },

  MoneyTransfer: { moneyToTransfer: v.optional(transfers.moneyToTransfer) },
  MoneyToTransferSimulation: { moneyToTransferSimulation: v.optional(transfers.moneyToTransferSimulation) },
  SetupMoneyTransfer: { setupMoneyTransfer: v.optional(transfers.setupMoneyTransfer) },
  BeneficiariesMoneyTransfer: { beneficiariesMoneyTransfer: v.optional(transfers.beneficiariesMoneyTransfer) },
  MoneyTransferNoneOfThese: {},
  LoadMoneyTransfer: {},

  ServicePayment: payment,
  MobilePayment: payment,
  ShopPayment: payment,
  CreditCardPayment: payment,
  PublicServicesPayment: payment,
  SocialSecurityPayment: payment,
  PrePaidCardPayment: payment,
  OthersPayment: payment,
  ChangeCreditLimit: { changeCreditLimit: v.optional(redirects.changeCreditLimit) },
  NativeRedirect: { nativeRedirect: v.optional(redirects.nativeRedirect) },
  HumanFallBack: { humanFallBack: v.optional(redirects.humanFallBack) },
  NextRequest: { nextRequest: v.optional(redirects.nextRequest) },

  UnsureAnswer: {},
  SendEmail: {},
  WebView: {},
  IntegrationHub: {},
  Unknown: details,
} satisfies Record<UIComponentTypeEnum, v.ObjectEntries>;

const isKnownType = (type: unknown) => typeof type === 'string' && Object.hasOwn(forms, type);

/** A message of a later version keeps its place in the conversation, though nothing shows it. */
const asKnownType = (component: unknown) => {
  if (!isRecord(component)) return { uiComponentType: UIComponentTypeEnum.Unknown };
  return isKnownType(component.uiComponentType) ? component : { ...component, uiComponentType: UIComponentTypeEnum.Unknown };
};

export const messageComponent = v.pipe(v.unknown(), v.transform(asKnownType), variantBy('uiComponentType', forms));
/** What a message shows or asks the app to do. */
export type MessageComponent = v.InferOutput<typeof messageComponent>;
type ComponentsByType = { [Type in UIComponentTypeEnum]: Extract<MessageComponent, { uiComponentType: Type }> };
export type ComponentOf<Type extends UIComponentTypeEnum> = ComponentsByType[Type];
