import type { Texts } from '@component-factory/base/texts';

export const transactions = {
  transactions: {
    title: { pt: 'Movimentos', en: 'Transactions' },
    searchBar: { pt: 'Pesquisar movimentos', en: 'Search transactions' },
    filterButton: { pt: 'Filtrar', en: 'Filter' },
    seeMore: { pt: 'Ver todos os movimentos', en: 'See all transactions' },
    seeAllUpcoming: { pt: 'Ver todos os próximos pagamentos', en: 'See all upcoming payments' },
    emptyState: {
      noTransactions: { pt: 'Não há movimentos neste período', en: 'There are no transactions in this period' },
      noTransactionsCurrentCycle: { pt: 'Ainda não há movimentos neste ciclo', en: 'There are no transactions in this cycle yet' },
      search: {
        pt: 'Não encontrámos movimentos. Experimente outra pesquisa.',
        en: "We couldn't find any transactions. Try another search.",
      },
    },
    changeCycle: {
      toasts: {
        successSingular: { pt: 'O movimento mudou de ciclo', en: 'Transaction moved to another cycle' },
        successPlural: { pt: 'Os movimentos mudaram de ciclo', en: 'Transactions moved to another cycle' },
        errorSingular: { pt: 'Não conseguimos mudar o movimento de ciclo', en: "We couldn't move the transaction to another cycle" },
        errorPlural: { pt: 'Não conseguimos mudar os movimentos de ciclo', en: "We couldn't move the transactions to another cycle" },
        partialSuccessSingular: { pt: 'Um dos movimentos ficou no mesmo ciclo', en: 'One of the transactions stayed in the same cycle' },
        partialSuccessPlural: { pt: 'Alguns movimentos ficaram no mesmo ciclo', en: 'Some transactions stayed in the same cycle' },
      },
    },
  },
  transactionsSections: {
    callout: {
      changeCategory: { pt: 'Alterar categoria', en: 'Change category' },
      changeCycle: { pt: 'Mudar de ciclo', en: 'Change cycle' },
      excludeTransaction: { pt: 'Excluir da análise', en: 'Exclude from analysis' },
      includeTransaction: { pt: 'Incluir na análise', en: 'Include in analysis' },
    },
    monthSectionDrawer: {
      title: { pt: 'Ciclo de', en: 'Total for' },
      body: {
        pt: 'Este é o total dos movimentos do ciclo: o que recebeu menos o que gastou. Os movimentos excluídos da análise não contam.',
        en: "This is the total of the cycle's transactions: what you received minus what you spent. Transactions excluded from the analysis don't count.",
      },
    },
    searchResults: {
      labelSingleResult: { pt: 'resultado', en: 'result' },
      labelMultipleResults: { pt: 'resultados', en: 'results' },
    },
    selection: {
      select: { pt: 'Selecionar', en: 'Select' },
      selectAll: { pt: 'Selecionar todos', en: 'Select all' },
      cancel: { pt: 'Cancelar', en: 'Cancel' },
    },
    statistics: {
      errorLoadStatistics: { pt: 'Não conseguimos calcular o total', en: "We couldn't work out the total" },
      retry: { pt: 'Tentar novamente', en: 'Try again' },
    },
    toast: {
      excludeSingular: { pt: 'Movimento excluído da análise', en: 'Transaction excluded from analysis' },
      excludePlural: { pt: 'Movimentos excluídos da análise', en: 'Transactions excluded from analysis' },
      excludeError: { pt: 'Não conseguimos excluir o movimento', en: "We couldn't exclude the transaction" },
      excludeErrorPlural: { pt: 'Não conseguimos excluir os movimentos', en: "We couldn't exclude the transactions" },
      excludePartialSuccessSingular: {
        pt: 'Um dos movimentos não foi excluído da análise',
        en: "One of the transactions wasn't excluded from analysis",
      },
      excludePartialSuccessPlural: {
        pt: 'Alguns movimentos não foram excluídos da análise',
        en: "Some transactions weren't excluded from analysis",
      },
      includeSingular: { pt: 'Movimento incluído na análise', en: 'Transaction included in analysis' },
      includePlural: { pt: 'Movimentos incluídos na análise', en: 'Transactions included in analysis' },
      includeError: { pt: 'Não conseguimos incluir o movimento', en: "We couldn't include the transaction" },
      includeErrorPlural: { pt: 'Não conseguimos incluir os movimentos', en: "We couldn't include the transactions" },
      includePartialSuccessSingular: {
        pt: 'Um dos movimentos não foi incluído na análise',
        en: "One of the transactions wasn't included in analysis",
      },
      includePartialSuccessPlural: {
        pt: 'Alguns movimentos não foram incluídos na análise',
        en: "Some transactions weren't included in analysis",
      },
    },
  },
  transactionDetail: {
    bankName: { pt: 'Banco', en: 'Bank' },
    uncategorizedTitle: { pt: 'Categorizar', en: 'Categorize' },
    toggleText: { pt: 'Excluir da análise', en: 'Exclude from analysis' },
    toggleDisclaimer: {
      pt: 'Este movimento deixa de contar para o que recebeu e gastou',
      en: 'This transaction will no longer count towards what you received and spent',
    },
    disclaimer: {
      title: { pt: 'Movimento excluído da análise', en: 'Transaction excluded from analysis' },
      transferBetweenDmmAccounts: {
        pt: 'É uma transferência <b>entre contas que analisa</b>. O dinheiro continua a ser seu.',
        en: "It's a transfer <b>between accounts you analyse</b>. The money is still yours.",
      },
      creditCardPayment: {
        pt: 'É o <b>pagamento do cartão de crédito</b>. As compras do cartão já contam.',
        en: "It's your <b>credit card payment</b>. The card's purchases already count.",
      },
      prePaidPayment: {
        pt: 'É o <b>carregamento de um cartão pré-pago</b>. As compras do cartão já contam.',
        en: "It's a <b>prepaid card top-up</b>. The card's purchases already count.",
      },
      cashAdvance: {
        pt: 'É um <b>adiantamento de dinheiro</b> do cartão de crédito para a sua conta',
        en: "It's a <b>cash advance</b> from your credit card to your account",
      },
      excludedByCustomer: {
        pt: 'Excluiu este movimento da análise. Pode voltar a incluí-lo quando quiser.',
        en: "You've excluded this transaction from the analysis. You can include it again anytime.",
      },
    },
  },
  multipleSelection: {
    selectedIndividual: { pt: 'movimento selecionado', en: 'transaction selected' },
    selectedMultiple: { pt: 'movimentos selecionados', en: 'transactions selected' },
    clearSelection: { pt: 'Limpar seleção', en: 'Clear selection' },
    more: { pt: 'Mais', en: 'More' },
    less: { pt: 'Menos', en: 'Less' },
    disclaimerSameAccounts: {
      pt: 'As transferências <b>entre contas que analisa</b> ficam sempre fora da análise',
      en: 'Transfers <b>between accounts you analyse</b> always stay out of the analysis',
    },
    disclaimerCreditPayment: {
      pt: 'Os <b>pagamentos do cartão de crédito</b> ficam sempre fora da análise',
      en: '<b>Credit card payments</b> always stay out of the analysis',
    },
    disclaimerPrePaidCard: {
      pt: 'Os <b>carregamentos de cartões pré-pagos</b> ficam sempre fora da análise',
      en: '<b>Prepaid card top-ups</b> always stay out of the analysis',
    },
    disclaimerCashAdvance: {
      pt: 'Os <b>adiantamentos de dinheiro</b> ficam sempre fora da análise',
      en: '<b>Cash advances</b> always stay out of the analysis',
    },
  },
  changeTransactionCycle: {
    header: { pt: 'Mudar de ciclo', en: 'Change cycle' },
    cycleSelection: {
      title: { pt: 'Escolha o novo ciclo', en: 'Choose the new cycle' },
      cycleDisclaimer: {
        pt: 'Só vai ver esta alteração na análise quando o próximo ciclo começar',
        en: "You'll only see this change in your analysis once the next cycle starts",
      },
      subtitle: {
        future: { pt: 'Próximo ciclo', en: 'Next cycle' },
        other: { pt: 'Ciclo atual e anteriores', en: 'Current and earlier cycles' },
      },
      button: {
        '1': { pt: 'Confirmar', en: 'Confirm' },
        '2': { pt: 'Concluído', en: 'Done' },
      },
    },
  },
  offCycleTransactions: {
    modal: {
      user: { pt: 'Olá, {{user}}', en: 'Hi, {{user}}' },
      title: { pt: 'Estes movimentos são de {{month}}?', en: 'Do these belong to {{month}}?' },
      description: {
        pt: 'O último ciclo acabou num <b>dia não útil</b>. Veja se algum destes movimentos já pertence ao novo ciclo.',
        en: 'The last cycle ended on a <b>non-working day</b>. See if any of these transactions belong to the new cycle.',
      },
      button: { pt: 'Ver movimentos', en: 'See transactions' },
    },
    list: {
      header: { pt: 'Movimentos a rever', en: 'Transactions to review' },
      title: { pt: 'Que movimentos quer mudar de ciclo?', en: 'Which transactions do you want to move?' },
      subtitle: {
        pt: 'O ciclo de {{month}} vai de <b>{{startDay}} {{startMonth}}</b> a <b>{{endDay}} {{endMonth}}</b>',
        en: 'The {{month}} cycle runs from <b>{{startDay}} {{startMonth}}</b> to <b>{{endDay}} {{endMonth}}</b>',
      },
      button: {
        '1': { pt: 'Mudar para {{month}}', en: 'Move to {{month}}' },
        '2': { pt: 'Concluído', en: 'Done' },
      },
      toast: {
        single: { pt: '{{transactions}} movimento mudou de ciclo', en: '{{transactions}} transaction moved to the new cycle' },
        plural: { pt: '{{transactions}} movimentos mudaram de ciclo', en: '{{transactions}} transactions moved to the new cycle' },
      },
    },
    tooltip: {
      title: { pt: 'Porque vejo estes movimentos?', en: 'Why do I see these transactions?' },
      text: {
        pt: 'Quando um ciclo acaba num fim de semana ou feriado, os últimos movimentos podem já ser do ciclo seguinte. <b>A decisão é sua.</b>',
        en: "When a cycle ends on a weekend or a holiday, its last transactions may belong to the next one. <b>It's up to you.</b>",
      },
    },
    exitModal: {
      title: { pt: 'Quer sair sem mudar movimentos?', en: 'Leave without moving any transactions?' },
      subtitle: { pt: 'Os movimentos ficam no ciclo anterior', en: 'The transactions will stay in the previous cycle' },
      button: { pt: 'Sair', en: 'Leave' },
      cancel: { pt: 'Voltar', en: 'Back' },
    },
    errorModal: {
      title: { pt: 'Não conseguimos mudar os movimentos', en: "We couldn't move the transactions" },
      subtitle: { pt: 'Tente novamente mais tarde', en: 'Please try again later' },
      button: { pt: 'Ok', en: 'Ok' },
      cancel: { pt: 'Voltar', en: 'Back' },
    },
  },
  filter: {
    header: { pt: 'Filtros', en: 'Filters' },
    card: { pt: 'Cartão', en: 'Card' },
    clearButton: { pt: 'Limpar', en: 'Clear' },
    clearFilter: { pt: 'Limpar filtros', en: 'Clear filters' },
    applyFilter: { pt: 'Aplicar filtros', en: 'Apply filters' },
    applyMultipleFilters: { pt: 'Aplicar filtros ({{countActiveFilters}})', en: 'Apply filters ({{countActiveFilters}})' },
    accounts: {
      title: { pt: 'Contas', en: 'Accounts' },
      accounts: { pt: '{{nAccounts}} contas', en: '{{nAccounts}} accounts' },
      selected: { pt: 'Selecionadas', en: 'Selected' },
      drawer: {
        title: { pt: 'Escolha as contas', en: 'Choose the accounts' },
        disclaimer: { pt: 'Escolha pelo menos uma conta', en: 'Choose at least one account' },
        button: { pt: 'Confirmar', en: 'Confirm' },
      },
    },
    amount: {
      title: { pt: 'Montante', en: 'Amount' },
      inputField1: { pt: 'Mínimo', en: 'Min.' },
      inputField2: { pt: 'Máximo', en: 'Max.' },
      error: {
        lowAmount: { pt: 'O máximo tem de ser superior ao mínimo', en: 'The maximum must be above the minimum' },
      },
    },
    period: {
      title: { pt: 'Período', en: 'Period' },
      subtitle: { pt: 'Escolha as datas', en: 'Choose the dates' },
      inputField: { pt: 'Datas', en: 'Dates' },
      placeholder: { pt: 'Início e fim', en: 'Start and end' },
      button: { pt: 'Confirmar', en: 'Confirm' },
    },
    category: {
      title: { pt: 'Categorias', en: 'Categories' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const transactionsQx = {
  offCycleTransactions: {
    list: {
      header: { pt: 'Mudar movimentos de ciclo', en: 'Move transactions to the new cycle' },
    },
    tooltip: {
      text: {
        pt: 'O último ciclo terminou num dia não útil. <b>Se algum movimento pertencer ao novo ciclo, pode mudá-lo aqui.</b>',
        en: 'The last cycle ended on a non-working day. <b>If any transaction belongs to the new cycle, you can move it here.</b>',
      },
    },
  },
  transactions: {
    seeMore: { pt: 'Mais movimentos', en: 'See all transactions' },
  },
};
