export const currentCycleLabel = 'ciclo_atual';
export const closedCycleLabel = 'ciclo_fechado';

export const EventLabelFeedbackSend = { VERY_USEFUL: 'muito_util', USELESS: 'pouco_util' } as const;
export type EventLabelFeedbackSend = (typeof EventLabelFeedbackSend)[keyof typeof EventLabelFeedbackSend];
