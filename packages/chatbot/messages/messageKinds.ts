import type { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';

/** How each type of message shows. From here the compiler asks for what draws it. */
export const messageKinds = {
  Text: 'bubble',
  UserInput: 'bubble',
  QuickReply: 'bubble',
  ConfirmationMessage: 'bubble',

  Unsure: 'card',
  MinorMessage: 'card',
  Media: 'card',
  PanelsCarousel: 'card',
  StepByStep: 'card',
  MultiStepByStep: 'card',
  SeeBalance: 'card',
  BankingAssets: 'card',
  Transactions: 'card',
  OperationSummary: 'card',
  /** The customer types into these. */
  Security: 'form',
  Authentication: 'form',

  /** These stand above the input, in place of the conversation. */
  Shortcuts: 'panel',
  ButtonStructure: 'panel',
  Accounts: 'panel',
  ReportTransaction: 'panel',
  CardManagement: 'panel',
  CardsCarousel: 'panel',
  BranchInfo: 'panel',
  MoneyTransfer: 'panel',
  SetupMoneyTransfer: 'panel',
  BeneficiariesMoneyTransfer: 'panel',
  NativeRedirect: 'panel',
  /** Where, follows from what it is for. */
  DirectDebit: 'card or panel',

  /** These only lead to a screen of the host's. */
  ServicePayment: 'redirect',
  MobilePayment: 'redirect',
  ShopPayment: 'redirect',
  CreditCardPayment: 'redirect',
  PublicServicesPayment: 'redirect',
  SocialSecurityPayment: 'redirect',
  PrePaidCardPayment: 'redirect',
  OthersPayment: 'redirect',
  ChangeCreditLimit: 'redirect',

  MoneyToTransferSimulation: 'nothing',
  MoneyTransferNoneOfThese: 'nothing',
  LoadMoneyTransfer: 'nothing',
  HumanFallBack: 'nothing',
  NextRequest: 'nothing',
  UnsureAnswer: 'nothing',
  SendEmail: 'nothing',
  WebView: 'nothing',
  IntegrationHub: 'nothing',
  Unknown: 'nothing',
} as const satisfies Record<UIComponentTypeEnum, string>;

type MessageKind = (typeof messageKinds)[UIComponentTypeEnum];
type TypesOf<Kind extends MessageKind> = {
  [Type in UIComponentTypeEnum]: (typeof messageKinds)[Type] extends Kind ? Type : never;
}[UIComponentTypeEnum];

/** What can be read again in the history. */
export type ReadableType = TypesOf<'bubble' | 'card' | 'card or panel'>;
export type DialogType = ReadableType | TypesOf<'form' | 'redirect'>;
export type PanelType = TypesOf<'panel' | 'card or panel'>;
/** Beside a record that has something for each of some types. */
export type NothingForOthers<Types extends UIComponentTypeEnum> = { readonly [Type in Exclude<UIComponentTypeEnum, Types>]?: undefined };
