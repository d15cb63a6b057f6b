import type { Texts } from '@component-factory/base/texts';

export const budgets = {
  budgets: {
    notification: { pt: 'Notificações', en: 'Notifications' },
    callout: {
      create: { pt: 'Criar orçamento geral', en: 'Create overall budget' },
      edit: { pt: 'Editar orçamento', en: 'Edit budget' },
      allocate: { pt: 'Distribuir por categorias', en: 'Split by category' },
      delete: { pt: 'Eliminar orçamento', en: 'Delete budget' },
    },
    modrawer: {
      title: { pt: 'Já pode criar orçamentos', en: 'You can now create budgets' },
      subtitle: {
        pt: 'Defina quanto quer gastar e nós avisamos se estiver perto do limite',
        en: "Set how much you want to spend and we'll warn you when you're close to the limit",
      },
      button: { pt: 'Criar orçamento', en: 'Create budget' },
    },
    onboarding: {
      title: { pt: 'Gaste <b>sem surpresas</b>', en: 'Spend <b>without surprises</b>' },
      topic1: { pt: 'Defina um limite para cada ciclo', en: 'Set a limit for each cycle' },
      topic2: { pt: 'Distribua-o pelas suas categorias', en: 'Split it between your categories' },
      topic3: { pt: 'Saiba sempre quanto ainda pode gastar', en: 'Always know how much you can still spend' },
      button: { pt: 'Criar orçamento', en: 'Create budget' },
    },
    createBudget: {
      title: { pt: 'Que orçamento quer criar?', en: 'Which budget do you want to create?' },
      general: {
        title: { pt: 'Geral', en: 'Overall' },
        description: { pt: 'Um limite para todos os seus gastos', en: 'One limit for all your expenses' },
      },
      byCategory: {
        title: { pt: 'Por categoria', en: 'By category' },
        description: { pt: 'Um limite para cada categoria que escolher', en: 'A limit for each category you choose' },
      },
    },
    createOverallBudget: {
      title: { pt: 'Crie um <b>orçamento geral</b>', en: 'Create an <b>overall budget</b>' },
      subtitle: { pt: 'Defina o máximo que quer gastar em cada ciclo', en: 'Set the most you want to spend in each cycle' },
      notification: {
        pt: 'Avisem-me quando gastar <b>{{percentageLimit}}%</b> do orçamento',
        en: "Let me know when I've spent <b>{{percentageLimit}}%</b> of my budget",
      },
      description: {
        pt: 'Para receber avisos, ative as notificações nas definições da App',
        en: "To get alerts, turn on notifications in the app's settings",
      },
      create: { pt: 'Criar orçamento', en: 'Create budget' },
      input: {
        title: { pt: 'Quanto quer gastar por ciclo?', en: 'How much do you want to spend per cycle?' },
        average: { pt: 'Gasta em média <Value/> € por ciclo', en: 'You spend <Value/> € per cycle on average' },
        useAverage: { pt: 'Usar a média', en: 'Use the average' },
        errorRequired: { pt: 'Indique um valor', en: 'Enter an amount' },
        errorAtLeast: { pt: 'O valor tem de ser superior a 0', en: 'The amount must be above 0' },
      },
      toast: {
        success: { pt: 'Orçamento criado', en: 'Budget created' },
        error: { pt: 'Não conseguimos criar o orçamento', en: "We couldn't create the budget" },
        tryAgain: { pt: 'Tente novamente mais tarde', en: 'Please try again later' },
      },
    },
    createBudgetByCategory: {
      header: { pt: 'Orçamento por categoria', en: 'Budget by category' },
      title: { pt: 'Crie um orçamento <b>por categoria</b>', en: 'Create a budget <b>by category</b>' },
      subtitle: { pt: 'Defina quanto quer gastar em cada uma', en: 'Set how much you want to spend on each one' },
      average: { pt: 'Média {{averageValue}}{{suffix}}/mês', en: 'Average {{averageValue}}{{suffix}}/month' },
      warning: { pt: 'Já gastou {{spentAmount}} {{suffix}} neste ciclo', en: "You've already spent {{spentAmount}} {{suffix}} this cycle" },
      seeMore: { pt: 'Ver mais categorias', en: 'See more categories' },
      confirm: { pt: 'Confirmar', en: 'Confirm' },
      toast: {
        success: { pt: 'Orçamento por categoria criado', en: 'Budget by category created' },
        error: { pt: 'Não conseguimos criar o orçamento por categoria', en: "We couldn't create the budget by category" },
      },
    },
    editBudget: {
      header: { pt: 'Editar orçamento', en: 'Edit budget' },
      headerDistribute: { pt: 'Distribuir orçamento', en: 'Split budget' },
      title: { pt: 'Quanto quer gastar por ciclo?', en: 'How much do you want to spend per cycle?' },
      titleGeneral: { pt: 'Orçamento geral', en: 'Overall budget' },
      subtitleGeneral: { pt: 'O máximo que quer gastar em cada ciclo', en: 'The most you want to spend in each cycle' },
      titleCategory: { pt: 'Orçamento por categoria', en: 'Budget by category' },
      subtitleCategory: { pt: 'Quanto quer gastar em cada categoria', en: 'How much you want to spend on each category' },
      distributed: { pt: '{{value}} {{suffix}} distribuídos', en: '{{value}} {{suffix}} allocated' },
      remain: { pt: 'Faltam {{value}} {{suffix}}', en: '{{value}} {{suffix}} left' },
      exceeded: { pt: '{{value}} {{suffix}} a mais', en: '{{value}} {{suffix}} over' },
      button: { pt: 'Guardar', en: 'Save' },
      continue: { pt: 'Continuar', en: 'Continue' },
      confirm: { pt: 'Confirmar', en: 'Confirm' },
    },
    editBudgetDrawer: {
      title: { pt: 'A partir de quando quer aplicar a alteração?', en: 'When should the change take effect?' },
      subtitle: {
        pt: '<b>A partir deste ciclo:</b> os ciclos anteriores ficam como estão',
        en: '<b>From this cycle on:</b> earlier cycles stay as they are',
      },
      description: {
        pt: '<b>Em todos os ciclos:</b> os ciclos anteriores também mudam',
        en: '<b>In all cycles:</b> earlier cycles change as well',
      },
      primaryButton: { pt: 'A partir deste ciclo', en: 'From this cycle on' },
      secondaryButton: { pt: 'Em todos os ciclos', en: 'In all cycles' },
      toast: {
        success: { pt: 'Orçamento atualizado', en: 'Budget updated' },
        error: { pt: 'Não conseguimos atualizar o orçamento', en: "We couldn't update the budget" },
      },
    },
    allocateBudgetDrawer: {
      title: { pt: 'O seu orçamento vai aumentar para {{value}}\u00A0€', en: 'Your budget will increase to {{value}}\u00A0€' },
      subtitle: {
        pt: 'O valor que distribuiu pelas categorias excede o orçamento geral em {{value}}\u00A0€',
        en: 'The amount you allocated to categories is {{value}}\u00A0€ above your overall budget',
      },
      primaryButton: { pt: 'Aumentar orçamento', en: 'Increase budget' },
      secondaryButton: { pt: 'Voltar', en: 'Back' },
    },
    deleteBudgetDrawer: {
      title: { pt: 'Que orçamento quer eliminar?', en: 'Which budget do you want to delete?' },
      subtitle: {
        pt: 'Pode eliminar só o deste ciclo ou os de todos os ciclos',
        en: "You can delete this cycle's budget only, or those of all cycles",
      },
      primaryButton: { pt: 'Só o deste ciclo', en: 'This cycle only' },
      secondaryButton: { pt: 'Os de todos os ciclos', en: 'All cycles' },
      toast: {
        success: { pt: 'Orçamento eliminado', en: 'Budget deleted' },
        error: { pt: 'Não conseguimos eliminar o orçamento', en: "We couldn't delete the budget" },
      },
    },
    generalBudgetDetail: {
      header: { pt: 'Orçamento', en: 'Budget' },
      headerMonthly: { pt: 'Orçamento de {{monthly}}', en: '{{monthly}} budget' },
      youCanSpend: { pt: 'Ainda pode gastar', en: 'You can still spend' },
      remaining: { pt: 'Sobraram', en: 'Left over' },
      exceeded: { pt: 'Excedeu o orçamento em', en: 'Over budget by' },
      of: { pt: 'de', en: 'of' },
      hasSpent: { pt: 'Já gastou', en: 'Spent so far' },
      hasSpentClosedCycle: { pt: 'Gastou', en: 'Spent' },
      scheduled: { pt: 'Previsto', en: 'Scheduled' },
      canSpend: { pt: '€/dia', en: '€/day' },
      daysLeft: { pt: 'Dias até ao fim do ciclo: {{nDays}}', en: 'Days left in this cycle: {{nDays}}' },
      spent: { pt: 'Movimentos neste ciclo: {{value}}', en: 'Transactions in this cycle: {{value}}' },
      nUpcomingPayments: { pt: 'Próximos pagamentos: {{value}}', en: 'Upcoming payments: {{value}}' },
      coachMark: {
        pt: 'Estes são os pagamentos previstos até ao fim do ciclo. Já os descontámos do valor que pode gastar.',
        en: "These are the payments expected before the cycle ends. We've already taken them off what you can spend.",
      },
      disclaimer: {
        pt: 'Pode haver mais pagamentos previstos. Não conseguimos carregar todos.',
        en: "There may be more upcoming payments. We couldn't load them all.",
      },
      budgetByCategory: {
        pt: '<b>Distribua o orçamento</b> pelas suas categorias',
        en: '<b>Split your budget</b> between your categories',
      },
      button: { pt: 'Distribuir', en: 'Split' },
      buttonOffCycle: { pt: 'Ver ciclo atual', en: 'See current cycle' },
      failure: { pt: 'Não conseguimos carregar o orçamento', en: "We couldn't load the budget" },
    },
    categoryBudgetDetail: {
      availableBudget: { pt: 'Ainda pode gastar {{amount}}{{suffix}}', en: 'You can still spend {{amount}}{{suffix}}' },
      pastBudget: { pt: 'Sobraram {{amount}}{{suffix}}', en: 'You had {{amount}}{{suffix}} left' },
      spentBudget: { pt: 'Excedeu o orçamento em {{amount}}{{suffix}}', en: '{{amount}}{{suffix}} over budget' },
      other: { pt: 'Outras categorias', en: 'Other categories' },
      editCategories: { pt: 'Editar categorias', en: 'Edit categories' },
      primaryButton: { pt: 'Editar orçamento', en: 'Edit budget' },
      link: { pt: 'Criar orçamento geral', en: 'Create overall budget' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const budgetsQx = {
  budgets: {
    notification: { pt: 'Receber notificação', en: 'Get notified' },
    modrawer: {
      title: {
        pt: 'O controlo é seu!\nJá pode criar orçamentos e evitar surpresas no fim do mês',
        en: 'You’re in control!\nNow you can set up budgets and avoid any surprises at the end of the month',
      },
      subtitle: {
        pt: 'Basta definir um limite de gastos total, ou por categoria, e deixar o resto connosco',
        en: 'Just set a total spending limit, or one for each category, and leave the rest to us',
      },
      button: { pt: 'Criar orçamento', en: 'Set up budget' },
    },
    onboarding: {
      title: { pt: 'Crie um <b>orçamento</b> e controle os seus gastos', en: 'Set up a <b>budget</b> and control your expenses' },
      topic1: { pt: 'Escolha um limite total ou por categoria', en: 'Choose a total limit or one for each category' },
      topic2: { pt: 'Acompanhe o que já gastou', en: "Keep track of what you've spent" },
      topic3: { pt: 'Receba um aviso antes de chegar ao limite', en: 'Get a warning before you reach the limit' },
      button: { pt: 'Começar', en: 'Start' },
    },
    createBudget: {
      title: { pt: 'Criar orçamento', en: 'Set up budget' },
      general: {
        title: { pt: 'Orçamento geral', en: 'Overall budget' },
        description: { pt: 'Defina um limite para todos os gastos', en: 'Set a limit for all expenses' },
      },
      byCategory: {
        title: { pt: 'Orçamento por categoria', en: 'Budget by category' },
        description: { pt: 'Defina um limite para cada categoria', en: 'Set a limit for each category' },
      },
    },
    createOverallBudget: {
      title: { pt: 'Crie um <b>orçamento geral</b>', en: 'Create an <b>overall budget</b>' },
      subtitle: { pt: 'Defina um limite para os gastos de cada ciclo', en: "Set a limit for each cycle's expenses" },
      notification: {
        pt: 'Receba uma notificação ao atingir <b>{{percentageLimit}}%</b> do orçamento',
        en: 'Get a notification when you reach <b>{{percentageLimit}}%</b> of your budget',
      },
      description: {
        pt: 'Ative as notificações da App para receber este aviso',
        en: "Turn on the app's notifications to get this warning",
      },
      create: { pt: 'Criar', en: 'Create' },
      input: {
        title: { pt: 'Valor do orçamento', en: 'Budget amount' },
        average: { pt: 'Média de <Value/>/mês', en: 'Average of <Value/>/month' },
        useAverage: { pt: 'Usar valor médio', en: 'Use average amount' },
        errorRequired: { pt: 'Preencha o valor do orçamento', en: 'Fill in the budget amount' },
        errorAtLeast: { pt: 'O orçamento tem de ser superior a 0 EUR', en: 'The budget must be above 0 EUR' },
      },
      toast: {
        success: { pt: 'O seu orçamento foi criado', en: 'Your budget was created' },
        error: { pt: 'Não foi possível criar o orçamento', en: "It wasn't possible to create the budget" },
      },
    },
    createBudgetByCategory: {
      header: { pt: 'Criar orçamento', en: 'Set up budget' },
      title: { pt: 'Crie um orçamento <b>por categoria</b>', en: 'Create a budget <b>by category</b>' },
      subtitle: { pt: 'Indique o valor para cada categoria', en: 'Enter the amount for each category' },
      average: { pt: 'Média {{averageValue}}{{suffix}}/mês', en: 'Average {{averageValue}}{{suffix}}/month' },
      warning: { pt: 'Gastou {{spentAmount}} {{suffix}} neste ciclo', en: 'Spent {{spentAmount}} {{suffix}} this cycle' },
      seeMore: { pt: 'Ver mais', en: 'See more' },
      confirm: { pt: 'Confirmar', en: 'Confirm' },
    },
    editBudget: {
      header: { pt: 'Editar orçamento', en: 'Edit budget' },
      headerDistribute: { pt: 'Distribuir orçamento', en: 'Allocate budget' },
      title: { pt: 'Valor do orçamento', en: 'Budget amount' },
      titleGeneral: { pt: 'Orçamento geral', en: 'Overall budget' },
      subtitleGeneral: { pt: 'Limite para todos os gastos do ciclo', en: "Limit for all the cycle's expenses" },
      titleCategory: { pt: 'Orçamento por categoria', en: 'Budget by category' },
      subtitleCategory: { pt: 'Limite para os gastos de cada categoria', en: "Limit for each category's expenses" },
      distributed: { pt: 'Distribuiu {{value}} {{suffix}}', en: 'Allocated {{value}} {{suffix}}' },
      remain: { pt: 'Faltam {{value}} {{suffix}}', en: 'Remaining {{value}} {{suffix}}' },
      exceeded: { pt: 'Excedeu {{value}} {{suffix}}', en: 'Exceeded {{value}} {{suffix}}' },
      button: { pt: 'Guardar alterações', en: 'Save changes' },
    },
    allocateBudgetDrawer: {
      title: { pt: 'O seu orçamento vai aumentar para {{value}}\u00A0EUR', en: 'Your budget will increase to {{value}}\u00A0EUR' },
      subtitle: {
        pt: 'O valor distribuído pelas categorias excede o orçamento geral inicial em {{value}}\u00A0EUR',
        en: 'The amount allocated to categories exceeds the initial overall budget by {{value}}\u00A0EUR',
      },
    },
    generalBudgetDetail: {
      canSpend: { pt: 'EUR/dia', en: 'EUR/day' },
    },
  },
};
