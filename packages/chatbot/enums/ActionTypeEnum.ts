/** What a message to the assistant is. */
export const ActionTypeEnum = {
  Text: 'Text',
  Linked: 'Linked',
  NewPredefinedQuestion: 'NewPredefinedQuestion',
  StartHumanFallBack: 'StartHumanFallBack',
  AutomaticBallonText: 'AutomaticBallonText',
  Faq: 'Faq',
  SaveTextToHistory: 'SaveTextToHistory',
  CleanConversationalContext: 'CleanConversationalContext',
  GetAccounts: 'GetAccounts',
  ReportTransaction: 'ReportTransaction',
} as const;
export type ActionTypeEnum = (typeof ActionTypeEnum)[keyof typeof ActionTypeEnum];
