/*
 * Supplies the dashboard's wording in Portuguese and English, from the cycle totals and account
 * filter to the detail charts, payment forecasts and the editor for the activity area. The widget
 * texts live in their own module and are hung under the activity branch, so readers reach them
 * through the same tree as the rest. The second brand has a sparse tree with the same nesting,
 * which holds its differing entries and attaches its own widget texts at the matching path. Both
 * trees are built once, when the module loads, and the imported widget objects are shared by
 * reference, not copied.
 */
import type { Texts } from '@component-factory/base/texts';
import { widgets, widgetsQx } from './widgets.ts';

/**
 * Because `widgets` sits inside this literal, `satisfies Texts` checks its shape here too. The
 * totalAverage strings have the euro sign written in, so 12.50 gives "12.50 €/day on average",
 * while averageAmount takes its currency from a slot; the same totalAverage wording also stands
 * under categoryDetail in the category texts, and a change to one usually belongs in both. The
 * budget limit of 5 is plain text in each language, so a new limit means editing both strings.
 * `<spentAmount/>` is a tag, not a double-brace slot, and marks where the renderer puts the
 * amount; keep it in every translation.
 */
export const dashboard = {
  dashboard: {
    income: { pt: 'Recebeu', en: 'Received' },
    expenses: { pt: 'Gastou', en: 'Spent' },
    topIncome: { pt: 'Receitas', en: 'Income' },
    topExpenses: { pt: 'Despesas', en: 'Expenses' },
    transactions: { pt: 'Movimentos', en: 'Transactions' },
    category: { pt: 'categoria', en: 'category' },
    categoriesMultiples: { pt: 'categorias', en: 'categories' },
    others: { pt: 'Outras', en: 'Others' },
    noIncomes: { pt: 'Sem receitas neste ciclo', en: 'No income in this cycle' },
    noExpenses: { pt: 'Sem despesas neste ciclo', en: 'No expenses in this cycle' },
    showInList: { pt: 'Ver em lista', en: 'See as a list' },
    searchMoreSearchBy: { pt: 'Pesquisar por', en: 'Search by' },
    searchMoreSearchByPlaceholder0: { pt: 'descrição', en: 'description' },
    searchMoreSearchByPlaceholder1: { pt: 'categoria', en: 'category' },
    searchMoreSearchByPlaceholder2: { pt: 'montante', en: 'amount' },
    searchMoreSearchByPlaceholder3: { pt: 'tag', en: 'tag' },
    callout: {
      categories: { pt: 'As minhas categorias', en: 'My categories' },
      tags: { pt: 'As minhas tags', en: 'My tags' },
      accounts: { pt: 'Contas', en: 'Accounts' },
      analysisStart: { pt: 'Início da análise', en: 'Analysis start day' },
      notifications: { pt: 'Notificações', en: 'Notifications' },
      tutorial: { pt: 'Como funciona?', en: 'How does it work?' },
      feedback: { pt: 'Dê-nos a sua opinião', en: 'Give us feedback' },
    },
    filteredAccounts: {
      account: { pt: 'conta', en: 'account' },
      accounts: { pt: 'contas', en: 'accounts' },
      chooseAccounts: { pt: 'Que contas quer ver?', en: 'Which accounts do you want to see?' },
      accountsNotSelectedDisclaimer: { pt: 'Escolha pelo menos uma conta', en: 'Choose at least one account' },
      extraInfoTooltip: {
        pt: 'Esta escolha só filtra o que vê aqui. Para mudar as contas que analisa, vá às definições de contas.',
        en: 'This only filters what you see here. To change the accounts you analyse, go to the account settings.',
      },
      applyFilters: { pt: 'Aplicar', en: 'Apply' },
      failure: { pt: 'Não conseguimos carregar os valores', en: "We couldn't load the figures" },
      income: { pt: 'Receitas', en: 'Income' },
      expenses: { pt: 'Despesas', en: 'Expenses' },
      investmentsAndSavings: { pt: 'Poupança e investimento', en: 'Savings and investment' },
    },
    categories: {
      cardNotCategorized: {
        textSingle: {
          pt: 'Tem <b>{{transactions}} movimento</b> por categorizar, no valor de <spentAmount/>',
          en: 'You have <b>{{transactions}} transaction</b> to categorize, worth <spentAmount/>',
        },
        textPlural: {
          pt: 'Tem <b>{{transactions}} movimentos</b> por categorizar, no valor de <spentAmount/>',
          en: 'You have <b>{{transactions}} transactions</b> to categorize, worth <spentAmount/>',
        },
        linkText: { pt: 'Categorizar agora', en: 'Categorize now' },
      },
      list: {
        itemNotCategorized: {
          single: { pt: '{{transactions}} movimento por categorizar', en: '{{transactions}} transaction to categorize' },
          plural: { pt: '{{transactions}} movimentos por categorizar', en: '{{transactions}} transactions to categorize' },
        },
      },
    },
    detailsView: {
      averageAmount: { pt: 'Média {{averageAmount}} {{currency}}', en: 'Average {{averageAmount}} {{currency}}' },
      showMore: { pt: 'Ver mais', en: 'See more' },
      insideNavigationSwitch: {
        option1: { pt: '1 mês', en: '1 month' },
        option3: { pt: '12 meses', en: '12 months' },
      },
      outsideNavigationSwitch: {
        option1: { pt: '1 M', en: '1 M' },
        option2: { pt: '6 M', en: '6 M' },
        option3: { pt: '12 M', en: '12 M' },
      },
      timeOptions: {
        daily: { pt: '1 mês', en: '1 month' },
        months6: { pt: '6 meses', en: '6 months' },
        months12: { pt: '12 meses', en: '12 months' },
      },
      totalAverage: {
        daily: { pt: '{{averageAmount}} €/dia em média', en: '{{averageAmount}} €/day on average' },
        month: { pt: '{{averageAmount}} €/mês em média', en: '{{averageAmount}} €/month on average' },
      },
      totalSpentTitle: {
        present: { pt: 'Total gasto', en: 'Total spent' },
      },
      emptyState: {
        categories: {
          currentCycle: { pt: 'Ainda não tem despesas neste ciclo', en: 'You have no expenses in this cycle yet' },
          default: { pt: 'Não tem despesas neste ciclo', en: 'You have no expenses in this cycle' },
        },
      },
      error: {
        categories: { pt: 'Não conseguimos carregar as categorias', en: "We couldn't load the categories" },
        transactions: { pt: 'Não conseguimos carregar os movimentos', en: "We couldn't load the transactions" },
      },
      graph: {
        notFound: { pt: 'Não conseguimos carregar o gráfico', en: "We couldn't load the chart" },
        tryAgain: { pt: 'Tente novamente', en: 'Try again' },
        recharge: { pt: 'Recarregar', en: 'Reload' },
      },
      upcomingPayments: {
        disclaimerMessage: {
          pt: 'Pode haver <b>mais pagamentos</b>. Não conseguimos carregar todos.',
          en: "There may be <b>more payments</b>. We couldn't load them all.",
        },
        forecast: {
          title: { pt: 'Previsão', en: 'Forecast' },
          remove: { pt: 'Excluir previsão', en: 'Exclude forecast' },
          disclaimer: {
            title: { pt: 'Porque vejo esta previsão?', en: 'Why do I see this forecast?' },
            description: {
              pt: 'Costuma fazer este pagamento. Por isso, prevemos que se repita.',
              en: 'You usually make this payment, so we expect it to come up again.',
            },
            link: { pt: 'Saber mais', en: 'Learn more' },
          },
          tooltip: {
            title: { pt: 'Como fazemos as previsões', en: 'How we make forecasts' },
            description: {
              pt: 'Procuramos, nos seus movimentos, pagamentos que se repetem, como a renda ou a eletricidade, e estimamos a data e o valor do próximo. Se não fizer sentido, pode excluir a previsão.',
              en: "We look through your transactions for payments that repeat, such as your rent or electricity, and estimate the date and amount of the next one. If it doesn't make sense, you can exclude the forecast.",
            },
          },
        },
        technicalDetail: {
          payment: { pt: 'Ver pagamento', en: 'See payment' },
          directDebit: { pt: 'Ver débito direto', en: 'See direct debit' },
          transfer: { pt: 'Ver transferência', en: 'See transfer' },
          creditCardPayment: { pt: 'Ver cartão de crédito', en: 'See credit card' },
          loanPayment: { pt: 'Ver crédito', en: 'See loan' },
        },
      },
    },
    generalView: {
      cardsArea: {
        received: { pt: 'Recebeu', en: 'Received' },
        spent: { pt: 'Gastou', en: 'Spent' },
      },
      cyclesDrawer: {
        title: { pt: 'Escolha o ciclo', en: 'Choose the cycle' },
        currentMonth: { pt: 'Atual', en: 'Current' },
        bannerLabel: { pt: 'Começa no <b>dia {{startingDay}}</b>', en: 'Starts on <b>day {{startingDay}}</b>' },
        bannerLink: { pt: 'Alterar dia', en: 'Change day' },
      },
      activity: {
        title: { pt: 'Atividade', en: 'Activity' },
        edit: { pt: 'Editar', en: 'Edit' },
        customActivity: {
          title: { pt: 'Personalize a sua atividade', en: 'Customize your activity' },
          subtitle: { pt: 'Escolha o que quer ver e por que ordem', en: 'Choose what you want to see, and in which order' },
          addedWidgets: {
            title: { pt: 'A minha atividade', en: 'My activity' },
            sort: { pt: 'Ordenar', en: 'Sort' },
            emptyState: { pt: 'Ainda não adicionou nada aqui', en: "You haven't added anything here yet" },
            confirm: { pt: 'Confirmar', en: 'Confirm' },
            cancel: { pt: 'Cancelar', en: 'Cancel' },
            general: { pt: 'Orçamento geral', en: 'Overall budget' },
            all: { pt: 'Todas as categorias', en: 'All categories' },
          },
          moreWidgets: {
            title1: { pt: 'Adicione o que lhe interessa', en: 'Add what matters to you' },
            title2: { pt: 'Adicione mais', en: 'Add more' },
            emptyState: { pt: 'Já adicionou tudo', en: "You've added everything" },
          },
          actions: {
            add: { pt: 'Adicionar', en: 'Add' },
            remove: { pt: 'Remover', en: 'Remove' },
            added: { pt: 'Adicionado: {{name}}', en: 'Added: {{name}}' },
            removed: { pt: 'Removido: {{name}}', en: 'Removed: {{name}}' },
            up: { pt: 'Mover para cima', en: 'Move up' },
            down: { pt: 'Mover para baixo', en: 'Move down' },
          },
          budgetWidgets: {
            title: { pt: 'Que orçamentos quer ver?', en: 'Which budgets do you want to see?' },
            subtitle: { pt: 'Pode mostrar até 5 na sua atividade', en: 'You can show up to 5 in your activity' },
            added: { pt: 'Na sua atividade', en: 'In your activity' },
            others: { pt: 'Outros orçamentos', en: 'Other budgets' },
          },
        },
        widgets: widgets,
      },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const dashboardQx = {
  dashboard: {
    callout: {
      tutorial: { pt: 'Como usar o Tallora', en: 'How does Tallora work' },
    },
    detailsView: {
      insideNavigationSwitch: {
        option1: { pt: '1 M', en: '1 M' },
        option3: { pt: '12 M', en: '12 M' },
      },
      totalAverage: {
        daily: { pt: 'Média de {{averageAmount}} EUR/dia', en: '{{averageAmount}} EUR/day on average' },
        month: { pt: 'Média de {{averageAmount}} EUR/mês', en: '{{averageAmount}} EUR/month on average' },
      },
      graph: {
        tryAgain: { pt: 'Tente novamente mais tarde', en: 'Try again later' },
      },
    },
    filteredAccounts: {
      extraInfoTooltip: {
        pt: 'Esta escolha só altera o que vê neste ecrã. Para mudar as contas do Tallora, vá às definições.',
        en: "This only changes what you see on this screen. To change Tallora's accounts, go to the settings.",
      },
    },
    generalView: {
      activity: {
        customActivity: {
          title: { pt: 'Personalize a sua atividade', en: 'Customize your activity' },
          subtitle: {
            pt: 'Personalize a área Tallora adicionando ou removendo os módulos que mais lhe interessam',
            en: 'Customize this area by adding or removing features that interest you most',
          },
        },
        widgets: widgetsQx,
      },
    },
  },
};
