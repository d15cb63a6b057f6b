// What an event says of the customer's choice.

export const EventLabelAuthenticationType = { MULTI_CHANNEL_POSITIONS: 'multicanal', SMS: 'sms' } as const;
export const EventLabelFeedbackSend = { VERY_USEFUL: 'muito_util', USELESS: 'pouco_util' } as const;
export const EventLabelAccountType = { VAULT: 'caixa', ACCOUNT: 'pessoal' } as const;
export const EventLabelRuleType = { PART_OF_SALARY: 'parte_ordenado', SCHEDULE_PLAN: 'plano_programado' } as const;
export const EventLabelFrequencyType = { UNIQUE: 'Única', MONTH: 'Mensal', WEEK: 'Semanal' } as const;
export const EventLabelSchedulePlanFrequencyType = { MONTH: 'mensal', WEEK: 'semanal' } as const;
export const EventLabelWalkthroughType = { PREVIOUS: 'anterior', NEXT: 'seguinte', OK: 'ok' } as const;
export const EventLabelImageVaultType = { DEFAULT: 'padrao', CUSTOM: 'alterada' } as const;
export const EventLabelAddMoneyType = { SUGGESTION: 'sugestao', ADD: 'adicionado' } as const;
