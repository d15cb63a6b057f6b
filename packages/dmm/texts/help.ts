import type { Texts } from '@component-factory/base/texts';

export const help = {
  faqs: {
    header: { pt: 'Ajuda', en: 'Help' },
    headerTitle: { pt: 'Ajuda', en: 'Help' },
    title: { pt: 'Como podemos ajudar?', en: 'How can we help?' },
    titleListFaqs: { pt: 'Perguntas frequentes', en: 'FAQs' },
    searchField: { pt: 'Pesquisar', en: 'Search' },
    firstFilter: { pt: 'Todas', en: 'All' },
    emptyStateTitle: {
      pt: 'Não encontrámos respostas. Experimente outra pesquisa.',
      en: "We couldn't find any answers. Try another search.",
    },
    alert: {
      pt: '<b>Não conseguimos carregar as perguntas frequentes.</b> Tente novamente mais tarde.',
      en: "<b>We couldn't load the FAQs.</b> Please try again later.",
    },
    buttonHelp: { pt: 'Falar connosco', en: 'Talk to us' },
    changeDay: { pt: 'Alterar o início da análise', en: 'Change the analysis start day' },
    accounts: { pt: 'Ir para as contas', en: 'Go to accounts' },
    subscriptions: { pt: 'Ver subscrições', en: 'See subscriptions' },
    faqsNavigationButton: {
      '1': {
        title: { pt: 'Visita guiada', en: 'Guided tour' },
        description: { pt: 'Conheça cada área em 6 passos', en: 'Get to know each area in 6 steps' },
      },
      '2': {
        title: { pt: 'Movimentos', en: 'Transactions' },
        description: { pt: 'Veja o que pode fazer em cada um', en: 'See what you can do with each one' },
      },
    },
  },
  feedback: {
    header: { pt: 'Sugestões', en: 'Suggestions' },
    title: { pt: 'Como está a ser a sua experiência?', en: "How's your experience so far?" },
  },
  walkthrough: {
    next: { pt: 'Seguinte', en: 'Next' },
    previous: { pt: 'Anterior', en: 'Back' },
    finish: { pt: 'Concluir', en: 'Finish' },
    page: { pt: 'de', en: 'of' },
    reviewTooltip: { pt: 'Pode rever aqui como tudo funciona', en: 'You can review here how everything works' },
    moreHelp: {
      description: { pt: 'Precisa de mais ajuda? Veja as perguntas frequentes.', en: 'Need more help? Check the FAQs.' },
    },
    step1IncomeAndOutcome: {
      title: { pt: 'Receitas e despesas', en: 'Income and expenses' },
      description: {
        pt: 'Veja de onde vem o seu dinheiro e em que categorias gasta mais',
        en: 'See where your money comes from and which categories you spend the most on',
      },
    },
    step2Widgets: {
      title: { pt: 'A sua atividade', en: 'Your activity' },
      description: {
        pt: 'Acompanhe aqui o que mais lhe interessa. Pode escolher o que vê e por que ordem.',
        en: 'Keep track of what matters most to you. You choose what you see, and in which order.',
      },
    },
    step3Search: {
      title: { pt: 'Pesquisa', en: 'Search' },
      description: {
        pt: 'Encontre qualquer movimento por descrição, categoria, montante ou tag',
        en: 'Find any transaction by description, category, amount or tag',
      },
    },
    step4GraphDetails: {
      title: { pt: 'Recebeu e gastou', en: 'Received and spent' },
      description: {
        pt: 'Compare o que entrou e o que saiu. Toque num dos valores para ver o detalhe.',
        en: 'Compare what came in and what went out. Tap either amount to see the details.',
      },
    },
    step5GraphDetails: {
      title: { pt: 'Dia a dia', en: 'Day by day' },
      description: {
        pt: 'Veja os seus gastos por dia ou compare os últimos meses',
        en: 'See your expenses by day or compare the last few months',
      },
    },
    step6Menu: {
      title: { pt: 'Menu', en: 'Menu' },
      description: {
        pt: 'Altere as contas, as categorias, as tags e o início da análise',
        en: 'Change your accounts, categories, tags and analysis start day',
      },
    },
  },
  walkthroughTransactions: {
    start: { pt: 'Começar', en: 'Start' },
    next: { pt: 'Seguinte', en: 'Next' },
    previous: { pt: 'Anterior', en: 'Back' },
    ok: { pt: 'Ok', en: 'Got it' },
    page: { pt: 'de', en: 'of' },
    introduction: {
      title: { pt: 'Tire partido dos seus movimentos', en: 'Get more out of your transactions' },
      description: { pt: 'Veja em 4 passos o que pode fazer com cada um', en: 'See in 4 steps what you can do with each one' },
    },
    categorization: {
      title: { pt: 'Categoria', en: 'Category' },
      description: { pt: 'Não é a certa? Toque para a alterar.', en: 'Not the right one? Tap to change it.' },
    },
    tags: {
      title: { pt: 'Tags', en: 'Tags' },
      description: {
        pt: 'Adicione tags e encontre depois todos os movimentos de uma viagem, por exemplo',
        en: 'Add tags and later find all the transactions of a trip, for example',
      },
      tagName: { pt: 'Férias', en: 'Holidays' },
    },
    cycles: {
      title: { pt: 'Ciclo', en: 'Cycle' },
      description: {
        pt: 'Se o movimento pertence a outro ciclo, pode mudá-lo',
        en: 'If the transaction belongs to another cycle, you can move it',
      },
    },
    exclude: {
      title: { pt: 'Análise', en: 'Analysis' },
      description: {
        pt: 'Se não quer que o movimento conte para os seus gastos, exclua-o da análise',
        en: "If you don't want the transaction to count towards your expenses, exclude it from the analysis",
      },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const helpQx = {
  faqs: {
    header: { pt: 'Como usar o Tallora', en: 'How to use Tallora' },
    title: { pt: 'Tem dúvidas?\nEstamos aqui para ajudá-lo', en: "Questions?\nWe're here to help you" },
    faqsNavigationButton: {
      '1': {
        title: { pt: 'Tallora', en: 'Tallora' },
      },
    },
  },
  feedback: {
    header: { pt: 'Avaliar o Tallora', en: 'Give feedback' },
    title: { pt: 'Como está a ser a sua\nexperiência no Tallora?', en: "How's your experience with Tallora so far?" },
  },
  walkthrough: {
    reviewTooltip: { pt: 'Aqui pode rever como usar o Tallora', en: 'Here you can review how to use Tallora' },
    moreHelp: {
      description: { pt: 'Veja as perguntas frequentes do Tallora' },
    },
  },
};
