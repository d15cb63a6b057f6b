import type { Texts } from '@component-factory/base/texts';

export const details = {
  detailsViewPage: {
    emptyStateCategoryListReceived: { pt: 'Não tem receitas neste período', en: 'You have no income in this period' },
    emptyStateCategoryListSpent: { pt: 'Não tem despesas neste período', en: 'You have no expenses in this period' },
    selectorAmounts: {
      income: { pt: 'Recebeu', en: 'Received' },
      outcome: { pt: 'Gastou', en: 'Spent' },
    },
    selectorList: {
      categories: { pt: 'Categorias', en: 'Categories' },
      transactions: { pt: 'Movimentos', en: 'Transactions' },
    },
  },
  generalViewDetail: {
    received: { pt: 'Recebeu <Value></Value> ', en: 'You received <Value></Value> ' },
    inCycleMonth: { pt: 'em', en: 'in' },
    payments: { pt: 'Tem <Value></Value> ', en: 'You have <Value></Value> ' },
    toPayinCycleMonth: { pt: 'para pagar em', en: 'to pay in' },
    noUpcomingPaymentsTitle: { pt: '<b>Não tem pagamentos previstos</b> em', en: '<b>You have no upcoming payments</b> in' },
    forecast: { pt: 'Previsão', en: 'Forecast' },
    title: {
      received: { pt: 'Recebeu', en: 'Received' },
      payments: { pt: 'Próximos pagamentos', en: 'Upcoming payments' },
    },
    calendar: {
      title: { pt: 'Calendário de {{month}}', en: '{{month}} calendar' },
    },
    listHeader: {
      Received: { pt: 'Movimentos', en: 'Transactions' },
      Payments: { pt: 'Próximos pagamentos', en: 'Upcoming payments' },
    },
    listElementDescription: {
      payments: {
        overdue: { pt: '<b>Em atraso</b>', en: '<b>Overdue</b>' },
        zeroDays: { pt: '<b>Hoje</b>', en: '<b>Today</b>' },
        single: { pt: '<b>Amanhã</b>', en: '<b>Tomorrow</b>' },
        plural: { pt: 'Daqui a <b>{{nDays}} dias</b>', en: 'In <b>{{nDays}} days</b>' },
      },
    },
    emptyState: {
      noScheduledPayments: { pt: 'Não tem pagamentos previstos', en: 'You have no upcoming payments' },
      failedPayments: { pt: 'Não conseguimos carregar os pagamentos', en: "We couldn't load the payments" },
      noScheduledPaymentsDay: { pt: 'Não tem pagamentos previstos para este dia', en: 'You have no upcoming payments on this day' },
    },
    tooltip: {
      title: { pt: 'Que pagamentos são estes?', en: 'What are these payments?' },
      content: {
        pt: 'São os que <b>já estão marcados</b>, como débitos diretos e transferências agendadas, e os que <b>prevemos</b> a partir do que costuma pagar',
        en: 'Those <b>already scheduled</b>, such as direct debits and planned transfers, and those we <b>forecast</b> from what you usually pay',
      },
    },
    upcomingPaymentsSettings: {
      title: { pt: 'Previsões', en: 'Forecasts' },
      toggle: { pt: 'Mostrar previsões nos próximos pagamentos', en: 'Show forecasts in upcoming payments' },
      question: { pt: 'Tem dúvidas?', en: 'Questions?' },
      failure: { pt: 'Não conseguimos guardar a sua escolha', en: "We couldn't save your choice" },
    },
  },
  forecastElement: {
    excludeForecast: { pt: 'Excluir previsão', en: 'Exclude forecast' },
    toast: { pt: 'Previsão excluída', en: 'Forecast excluded' },
    confirmationModal: {
      title: { pt: 'Quer excluir esta previsão?', en: 'Exclude this forecast?' },
      subtitle: { pt: 'Deixa de aparecer nos seus próximos pagamentos', en: 'It will no longer show in your upcoming payments' },
      button: { pt: 'Sim, excluir', en: 'Yes, exclude' },
      cancel: { pt: 'Cancelar', en: 'Cancel' },
    },
    errorModal: {
      title: { pt: 'Não conseguimos excluir a previsão', en: "We couldn't exclude the forecast" },
      description: { pt: 'Tente novamente mais tarde', en: 'Please try again later' },
      button: { pt: 'Ok', en: 'Ok' },
    },
  },
  shared: {
    graph: {
      toggleWeeks: { pt: 'Ver por semanas', en: 'See by week' },
      calendar: {
        title: { pt: 'Escolha um período', en: 'Choose a period' },
        button: { pt: 'Confirmar', en: 'Confirm' },
      },
      periodHeader: {
        title: { pt: 'Escolher período', en: 'Choose period' },
      },
      error: {
        tryAgainLater: { pt: 'Tente novamente mais tarde', en: 'Please try again later' },
      },
      mainValue: {
        titles: {
          spent: { pt: 'Gastou', en: 'Spent' },
          received: { pt: 'Recebeu', en: 'Received' },
          upcoming: { pt: 'Previsto', en: 'Expected' },
          today: { pt: 'hoje', en: 'today' },
          todayUpcoming: { pt: 'Previsto para hoje', en: 'Expected today' },
          daySelected: { pt: 'a {{day}} de {{month}}', en: 'on {{day}} {{month}}' },
          upcomingSelected: { pt: 'Previsto para {{day}} de {{month}}', en: 'Expected on {{day}} {{month}}' },
          monthSelected: { pt: 'em {{month}}', en: 'in {{month}}' },
          months: { pt: 'entre {{startMonth}} e {{currentMonth}}', en: 'between {{startMonth}} and {{currentMonth}}' },
          monthsFromDifferentYears: {
            pt: 'entre {{startMonth}} {{year}} e {{currentMonth}} {{currentYear}}',
            en: 'between {{startMonth}} {{year}} and {{currentMonth}} {{currentYear}}',
          },
          intervalCase1: { pt: 'entre {{startDay}} e {{endDay}} de {{month}}', en: 'between {{startDay}} and {{endDay}} {{month}}' },
          intervalCase2: {
            pt: 'entre {{startDay}} de {{startMonth}} e {{endDay}} de {{endMonth}}',
            en: 'between {{startDay}} {{startMonth}} and {{endDay}} {{endMonth}}',
          },
          intervalCase3: { pt: 'entre {{startMonth}} e {{endMonth}}', en: 'between {{startMonth}} and {{endMonth}}' },
          intervalCase4: {
            pt: 'entre {{startMonth}} {{startYear}} e {{endMonth}} {{endYear}}',
            en: 'between {{startMonth}} {{startYear}} and {{endMonth}} {{endYear}}',
          },
        },
        labels: {
          oneUpcomingPayment: { pt: '1 próximo pagamento', en: '1 upcoming payment' },
          multipleUpcomingPayments: { pt: '{{upcomingOccurrences}} próximos pagamentos', en: '{{upcomingOccurrences}} upcoming payments' },
          upcomingPaymentAndTransacionts: { pt: '{{value}} € ainda por pagar', en: '{{value}} € still to pay' },
          totalAverage: {
            daily: { pt: '{{averageAmount}} €/dia em média', en: '{{averageAmount}} €/day on average' },
            week: { pt: '{{averageAmount}} €/semana em média', en: '{{averageAmount}} €/week on average' },
            month: { pt: '{{averageAmount}} €/mês em média', en: '{{averageAmount}} €/month on average' },
          },
        },
      },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const detailsQx = {
  generalViewDetail: {
    title: {
      received: { pt: 'Entradas', en: 'Money in' },
    },
  },
  shared: {
    graph: {
      toggleWeeks: { pt: 'Ver em semanas', en: 'See in weeks' },
      calendar: {
        title: { pt: 'Período personalizado', en: 'Custom period' },
        button: { pt: 'Confirmar', en: 'Confirm' },
      },
      error: {
        tryAgainLater: { pt: 'Tente novamente mais tarde', en: 'Try again later' },
      },
      mainValue: {
        titles: {
          spent: { pt: 'GASTOU', en: 'SPENT' },
          received: { pt: 'RECEBEU', en: 'RECEIVED' },
          upcoming: { pt: 'PREVISTO', en: 'EXPECTED' },
          today: { pt: 'HOJE', en: 'TODAY' },
          todayUpcoming: { pt: 'PREVISTO PARA HOJE', en: 'EXPECTED FOR TODAY' },
          daySelected: { pt: 'A {{day}} DE {{month}}', en: 'ON {{day}} OF {{month}}' },
          upcomingSelected: { pt: 'PREVISTO PARA {{day}} DE {{month}}', en: 'EXPECTED FOR {{day}} OF {{month}}' },
          monthSelected: { pt: 'EM {{month}}', en: 'IN {{month}}' },
          months: { pt: 'ENTRE {{startMonth}} E {{currentMonth}}', en: 'BETWEEN {{startMonth}} AND {{currentMonth}}' },
          monthsFromDifferentYears: {
            pt: 'ENTRE {{startMonth}} {{year}} E {{currentMonth}} {{currentYear}}',
            en: 'BETWEEN {{startMonth}} {{year}} AND {{currentMonth}} {{currentYear}}',
          },
          intervalCase1: { pt: 'ENTRE {{startDay}} E {{endDay}} DE {{month}}', en: 'BETWEEN {{startDay}} AND {{endDay}} {{month}}' },
          intervalCase2: {
            pt: 'ENTRE {{startDay}} DE {{startMonth}} E {{endDay}} DE {{endMonth}}',
            en: 'BETWEEN {{startDay}} {{startMonth}} AND {{endDay}} {{endMonth}}',
          },
          intervalCase3: { pt: 'ENTRE {{startMonth}} E {{endMonth}}', en: 'BETWEEN {{startMonth}} AND {{endMonth}}' },
          intervalCase4: {
            pt: 'ENTRE {{startMonth}} {{startYear}} E {{endMonth}} {{endYear}}',
            en: 'BETWEEN {{startMonth}} {{startYear}} AND {{endMonth}} {{endYear}}',
          },
        },
        labels: {
          oneUpcomingPayment: { pt: '1 pagamento previsto', en: '1 upcoming payment' },
          multipleUpcomingPayments: { pt: '{{upcomingOccurrences}} pagamentos previstos', en: '{{upcomingOccurrences}} upcoming payments' },
          upcomingPaymentAndTransacionts: { pt: '{{value}} EUR previstos para pagar', en: '{{value}} EUR expected to be paid' },
          totalAverage: {
            daily: { pt: 'Média de {{averageAmount}} EUR/dia', en: '{{averageAmount}} EUR/day on average' },
            week: { pt: 'Média de {{averageAmount}} EUR/semana', en: '{{averageAmount}} EUR/week on average' },
            month: { pt: 'Média de {{averageAmount}} EUR/mês', en: '{{averageAmount}} EUR/month on average' },
          },
        },
      },
    },
  },
};
