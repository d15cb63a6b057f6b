/** The screens that show questions of their own. */
export const FrequentlyAskedQuestionContextEnum = { PAYMENT_AGENDA_FORECAST: 'PaymentAgendaForecast' } as const;
export type FrequentlyAskedQuestionContextEnum =
  (typeof FrequentlyAskedQuestionContextEnum)[keyof typeof FrequentlyAskedQuestionContextEnum];
