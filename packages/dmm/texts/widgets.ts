import type { Texts } from '@component-factory/base/texts';

export const widgets = {
  names: {
    spendingTop: { pt: 'Maiores gastos', en: 'Top spending' },
    categorization: { pt: 'Por categorizar', en: 'To categorize' },
    schedulePayments: { pt: 'Próximos pagamentos', en: 'Upcoming payments' },
    subscriptions: { pt: 'Subscrições', en: 'Subscriptions' },
    performance: { pt: 'Ritmo de gastos', en: 'Spending pace' },
    savedInvested: { pt: 'Poupou e investiu', en: 'Saved and invested' },
    budgets: { pt: 'Orçamentos', en: 'Budgets' },
  },
  banWidget: {
    button: { pt: 'Adicionar', en: 'Add' },
  },
  emptyState: {
    description: { pt: 'Escolha o que quer ver aqui', en: 'Choose what you want to see here' },
    button: { pt: 'Personalizar', en: 'Customize' },
    closedCycle: { pt: 'Não há atividade para mostrar neste ciclo', en: "There's no activity to show for this cycle" },
  },
  spendingTop: {
    title: { pt: 'Maiores gastos', en: 'Top spending' },
    button: { pt: 'Ver todas', en: 'See all' },
    emptyText: { pt: 'Ainda sem despesas', en: 'No expenses yet' },
    emptyState: {
      pt: 'Ainda não tem despesas neste ciclo. Quando tiver, mostramos-lhe aqui onde gasta mais.',
      en: "You have no expenses in this cycle yet. Once you do, we'll show you here where you spend the most.",
    },
  },
  categorization: {
    title: { pt: 'Por categorizar', en: 'To categorize' },
    previousMonths: { pt: 'De ciclos anteriores', en: 'From earlier cycles' },
  },
  schedulePayments: {
    title: { pt: 'Próximos pagamentos', en: 'Upcoming payments' },
    emptyText: { pt: 'Sem pagamentos previstos', en: 'No upcoming payments' },
    nrDebits: {
      single: { pt: '{{debits}} débito', en: '{{debits}} debit' },
      plural: { pt: '{{debits}} débitos', en: '{{debits}} debits' },
    },
  },
  subscriptions: {
    title: { pt: 'Subscrições', en: 'Subscriptions' },
    button: { pt: 'Ver todas', en: 'See all' },
    emptyText: { pt: 'Ainda sem subscrições', en: 'No subscriptions yet' },
    emptyState: {
      pt: 'Ainda não encontrámos subscrições nos seus movimentos. Quando encontrarmos, aparecem aqui.',
      en: "We haven't found any subscriptions in your transactions yet. When we do, they'll show up here.",
    },
    errorText: { pt: 'Não conseguimos carregar', en: "We couldn't load this" },
    subscriptionsList: {
      header: { pt: 'Subscrições', en: 'Subscriptions' },
      subtitle: {
        pt: 'São pagamentos <b>que se repetem</b> nos seus movimentos',
        en: 'These are payments <b>that repeat</b> in your transactions',
      },
      title: {
        single: { pt: 'Tem {{nrSubscriptions}} subscrição', en: 'You have {{nrSubscriptions}} subscription' },
        plural: { pt: 'Tem {{nrSubscriptions}} subscrições', en: 'You have {{nrSubscriptions}} subscriptions' },
      },
      frequency: {
        monthly: { pt: 'Mensal', en: 'Monthly' },
        bimonthly: { pt: 'Bimestral', en: 'Every 2 months' },
        quarterly: { pt: 'Trimestral', en: 'Quarterly' },
        semiAnnually: { pt: 'Semestral', en: 'Every 6 months' },
        annually: { pt: 'Anual', en: 'Yearly' },
        biannually: { pt: 'De 2 em 2 anos', en: 'Every 2 years' },
      },
    },
    subscriptionDetail: {
      title: { pt: 'Movimentos', en: 'Transactions' },
      emptyState: { pt: 'Ainda não há movimentos desta subscrição', en: 'There are no transactions for this subscription yet' },
      cancel: { pt: 'Já não usa esta subscrição?', en: 'No longer using this subscription?' },
      linkCancel: { pt: 'Ver como cancelar', en: 'See how to cancel' },
    },
  },
  performance: {
    title: { pt: 'Ritmo de gastos', en: 'Spending pace' },
    averageAmount: {
      above: { pt: 'acima da sua média', en: 'above your average' },
      same: { pt: 'Está na sua média', en: "You're right on your average" },
      below: { pt: 'abaixo da sua média', en: 'below your average' },
    },
    detail: {
      title: { pt: 'Os seus gastos em comparação com a média', en: 'Your expenses compared with your average' },
      month: { pt: '€/mês', en: '€/month' },
      description: {
        spentAmount: { pt: 'Gastou até agora', en: 'Spent so far' },
        averageAmount: { pt: 'Média até este dia', en: 'Average up to this day' },
      },
      disclaimer: {
        above: {
          pt: 'Está <b>{{amount}} {{currency}}</b> acima da sua média',
          en: "You're <b>{{amount}} {{currency}}</b> above your average",
        },
        same: { pt: 'Está na sua média de gastos', en: "You're right on your average" },
        below: {
          pt: 'Está <b>{{amount}} {{currency}}</b> abaixo da sua média',
          en: "You're <b>{{amount}} {{currency}}</b> below your average",
        },
      },
      tooltip: {
        title: { pt: 'O que é a média até este dia?', en: 'What is the average up to this day?' },
        subtitle: {
          pt: 'É o que costuma ter gasto <b>nesta altura do ciclo</b>, com base nos ciclos anteriores',
          en: "It's what you've usually spent <b>by this point in the cycle</b>, based on earlier cycles",
        },
      },
    },
  },
  savedInvested: {
    title: { pt: 'Poupou e investiu', en: 'Saved and invested' },
    detail: {
      header: { pt: 'Poupou e investiu', en: 'Saved and invested' },
      moreValue: {
        pt: '<Light>Este mês poupou e investiu mais</Light> <Value/> <Light>do que no mês anterior</Light>',
        en: '<Light>This month you saved and invested</Light> <Value/> <Light>more than the previous month</Light>',
      },
      lessValue: {
        pt: '<Light>Este mês poupou e investiu menos</Light> <Value/> <Light>do que no mês anterior</Light>',
        en: '<Light>This month you saved and invested</Light> <Value/> <Light>less than the previous month</Light>',
      },
      sameValue: {
        pt: '<Light>Este mês poupou e investiu</Light> o mesmo <Light>que no mês anterior</Light>',
        en: '<Light>This month you saved and invested</Light> the same <Light>as the previous month</Light>',
      },
      noPreviousValue: {
        pt: '<Light>Antes deste mês</Light> não há outro <Light>para comparar</Light>',
        en: "<Light>There's</Light> no earlier month <Light>to compare this one with</Light>",
      },
      disclaimer: {
        pt: 'Nos <b>últimos {{months}} meses</b> poupou e investiu <savedInvestedValue/>, uma média de <average/> por mês',
        en: 'Over the <b>last {{months}} months</b> you saved and invested <savedInvestedValue/>, an average of <average/> a month',
      },
      movements: { pt: 'Movimentos', en: 'Transactions' },
    },
    emptyState: {
      title: { pt: 'Comece a poupar e a investir', en: 'Start saving and investing' },
      card1Title: { pt: 'Poupanças', en: 'Savings' },
      card1SubTitle: { pt: 'Guarde dinheiro e receba juros', en: 'Put money away and earn interest' },
      card2Title: { pt: 'Nestra', en: 'Nestra' },
      card2SubTitle: { pt: 'Ponha dinheiro à parte para os seus objetivos', en: 'Set money aside for your goals' },
      card3Title: { pt: 'Investimentos', en: 'Investments' },
      card3SubTitle: { pt: 'Faça crescer o seu dinheiro a longo prazo', en: 'Grow your money in the long run' },
    },
  },
  budgets: {
    titleDefault: { pt: 'Ainda pode gastar', en: 'You can still spend' },
    titleRemaining: { pt: 'Sobraram', en: 'Left over' },
    titleSurpassed: { pt: 'Excedeu o orçamento em', en: 'Over budget by' },
    label: { pt: 'de ', en: 'of ' },
    emptyStateTitle: { pt: '<b>Crie um orçamento</b> e gaste sem surpresas', en: '<b>Create a budget</b> and spend without surprises' },
    emptyStateButton: { pt: 'Criar orçamento', en: 'Create budget' },
    emptyText: { pt: 'Ainda sem orçamento', en: 'No budget yet' },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const widgetsQx = {
  names: {
    spendingTop: { pt: 'Top Gastos', en: 'Spending Top' },
  },
  performance: {
    detail: {
      month: { pt: 'EUR / Mês', en: 'EUR / Month' },
      disclaimer: {
        above: {
          pt: 'Está {{ amount }} EUR acima da sua média de gastos neste período',
          en: '{{ amount }} EUR above your average spending in this period',
        },
        below: {
          pt: 'Está {{ amount }} EUR abaixo da sua média de gastos neste período',
          en: '{{ amount }} EUR below your average spending in this period',
        },
      },
    },
  },
  savedInvested: {
    detail: {
      moreValue: {
        pt: 'Este mês poupou e investiu mais <Value></Value> do que no mês anterior',
        en: 'This month you invested <Value></Value> more than the previous month',
      },
      lessValue: {
        pt: 'Este mês poupou e investiu menos <Value></Value> do que no mês anterior',
        en: 'This month you invested <Value></Value> less than the previous month',
      },
      sameValue: {
        pt: 'Este mês poupou e investiu o mesmo do que no mês anterior',
        en: 'This month you invested the same as the previous month',
      },
      noPreviousValue: {
        pt: 'Antes deste mês não há outro para comparar',
        en: "There's no earlier month to compare this one with",
      },
      disclaimer: {
        pt: 'Nos <b>últimos {{months}} meses</b>, poupou e investiu <savedInvestedValue/>.\nUma média de <b><average/>/mês</b>',
        en: 'Over the <b>past {{months}} months</b>, you saved and invested <savedInvestedValue/>.\nAn average of <b><average/>/month</b>',
      },
    },
    emptyState: {
      card2Title: { pt: 'Sprigo', en: 'Sprigo' },
    },
  },
  spendingTop: {
    title: { pt: 'Top Gastos', en: 'Spending Top' },
  },
};
