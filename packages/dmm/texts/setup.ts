import type { Texts } from '@component-factory/base/texts';

export const setup = {
  onboarding: {
    stories: {
      title: {
        slide1: { pt: 'Veja <b>para onde vai</b> o seu dinheiro', en: 'See <b>where your money goes</b>' },
        slide2: { pt: 'Saiba <b>o que ainda tem para pagar</b> este mês', en: "Know <b>what's left to pay</b> this month" },
        slide3: { pt: 'Defina orçamentos e <b>gaste sem surpresas</b>', en: 'Set budgets and <b>spend without surprises</b>' },
      },
      footer: {
        skip: { pt: 'Saltar', en: 'Skip' },
      },
    },
    pictures: {
      month: { pt: 'Dezembro', en: 'December' },
      day: { pt: 'Dia {{day}}', en: 'Day {{day}}' },
      received: { pt: 'Recebeu', en: 'Received' },
      spent: { pt: 'Gastou', en: 'Spent' },
      topSpending: { pt: 'Onde gasta mais', en: 'Top spending' },
      thisMonth: { pt: 'Este mês', en: 'This month' },
      lessThanUsual: { pt: 'Menos 12%', en: '12% less' },
      leftToPay: { pt: 'Falta pagar', en: 'Left to pay' },
      budget: { pt: 'Orçamento', en: 'Budget' },
      leftToSpend: { pt: 'Ainda pode gastar', en: 'You can still spend' },
      home: { pt: 'Casa', en: 'Home' },
      supermarket: { pt: 'Supermercado', en: 'Supermarket' },
      restaurants: { pt: 'Restaurantes', en: 'Restaurants' },
      transport: { pt: 'Transportes', en: 'Transport' },
      clothing: { pt: 'Vestuário', en: 'Clothing' },
      water: { pt: 'Água', en: 'Water' },
      phone: { pt: 'Telemóvel', en: 'Phone' },
      subscriptions: { pt: 'Subscrições', en: 'Subscriptions' },
    },
    interstitial: {
      title: { pt: 'Em <b>3 passos</b> tem as suas contas em dia', en: 'Get on top of your money in <b>3\u00a0steps</b>' },
      buttonText: { pt: 'Começar', en: 'Start' },
      arrayOfItems: {
        '0': {
          title: { pt: 'Escolha as contas que quer analisar', en: 'Choose the accounts you want to analyse' },
        },
        '1': {
          title: { pt: 'Diga-nos em que dia recebe o ordenado', en: 'Tell us when you get paid' },
        },
        '2': {
          title: { pt: 'Nós organizamos os seus gastos por categorias', en: 'We sort your expenses into categories' },
        },
      },
    },
  },
  interstitial: {
    title: { pt: 'Organizar o seu dinheiro nunca foi tão simples', en: 'Organizing your money has never been this easy' },
    arrayOfItems: {
      pt: [
        { title: 'Categorias', subTitle: 'Organizamos os seus movimentos por si' },
        { title: 'Controlo', subTitle: 'Saiba quanto gasta e em quê' },
        { title: 'À sua medida', subTitle: 'Escolha o que quer ver primeiro' },
      ],
      en: [
        { title: 'Categories', subTitle: 'We organize your transactions for you' },
        { title: 'Control', subTitle: 'Know how much you spend, and on what' },
        { title: 'Your way', subTitle: 'Choose what you want to see first' },
      ],
    },
    disclaimer: {
      pt: 'Esta ferramenta é apenas informativa. Não substitui os extratos das suas contas.',
      en: "This tool is for information only. It doesn't replace your account statements.",
    },
    link: { pt: 'Precisa de ajuda? Fale connosco', en: 'Need help? Talk to us' },
    buttonText: { pt: 'Começar', en: 'Start' },
  },
  setupMonthlyCycle: {
    title: { pt: '<b>Em que dia recebe</b> o ordenado? <icon/>', en: '<b>Which day</b> do you get paid? <icon/>' },
    subTitle: {
      pt: 'É nesse dia que começa cada <b>ciclo</b> da sua análise',
      en: 'Each <b>cycle</b> of your analysis starts on that day',
    },
    disclaimer: {
      pt: 'Pelos seus movimentos, parece que recebe no <bold>dia {{day}}</bold>',
      en: 'Your transactions suggest that you get paid on <bold>day {{day}}</bold>',
    },
    buttonText: { pt: 'Confirmar', en: 'Confirm' },
    tooltip: {
      title: { pt: 'O que é um ciclo?', en: 'What is a cycle?' },
      text: {
        pt: 'É o período <b>entre dois ordenados</b>. Assim vê quanto pode gastar até voltar a receber, e não só até ao fim do mês.',
        en: "It's the time <b>from one payday to the next</b>. This way you see how much you can spend until you get paid again, not just until the month ends.",
      },
    },
  },
  setupMonthlyCycleModal: {
    title: { pt: 'A partir de quando quer aplicar o novo dia?', en: 'When should the new day take effect?' },
    subTitleScenary1: {
      pt: 'O ciclo atual vai terminar a <b>{{nextEndDate}}</b>',
      en: 'The current cycle will end on <b>{{nextEndDate}}</b>',
    },
    subTitleScenary2: {
      pt: 'O ciclo atual termina a <b>{{currentEndDate}}</b> e o próximo começa a <b>{{nextStartDate}}</b>',
      en: 'The current cycle ends on <b>{{currentEndDate}}</b> and the next one starts on <b>{{nextStartDate}}</b>',
    },
    buttonCurrentCycle: { pt: 'A partir deste ciclo', en: 'From this cycle on' },
    buttonAllHistory: { pt: 'Em todo o histórico', en: 'In my whole history' },
    recalculateOverlay: { pt: 'Estamos a atualizar a sua análise...', en: "We're updating your analysis..." },
  },
  setupExitModal: {
    title: {
      pt: 'Continuamos a preparar a sua análise. Volte quando quiser.',
      en: "We'll go on preparing your analysis. Come back whenever you like.",
    },
    button: { pt: 'Ir para Contas', en: 'Go to Accounts' },
  },
  setupTransition: {
    arrayOfItems: {
      '0': {
        title: { pt: 'Estamos a ler os seus movimentos...', en: "We're reading your transactions..." },
      },
      '1': {
        title: { pt: 'Estamos a organizá-los por categorias...', en: "We're sorting them into categories..." },
      },
      '2': {
        title: {
          pt: 'Está a demorar um pouco. Quer receber um aviso quando estiver pronto?',
          en: "This is taking a while. Shall we let you know when it's ready?",
        },
        firstButton: { pt: 'Sim, avisem-me', en: 'Yes, let me know' },
        secondButton: { pt: 'Prefiro esperar', en: "I'd rather wait" },
      },
      '3': {
        title: { pt: 'Combinado! Enviamos-lhe uma notificação.', en: "All set! We'll send you a notification." },
      },
    },
  },
  setupTransitionDelay: {
    title: { pt: 'Ainda estamos a preparar a sua análise', en: "We're still preparing your analysis" },
    subtitle: { pt: 'Enviamos-lhe uma notificação quando estiver pronta', en: "We'll send you a notification when it's ready" },
  },
  settingsMonthlyCycle: {
    header: { pt: 'Início da análise', en: 'Analysis start day' },
    title: { pt: '<b>Em que dia recebe</b> o ordenado? <icon/>', en: '<b>Which day</b> do you get paid? <icon/>' },
    subTitle: { pt: 'Cada <b>ciclo</b> da sua análise começa nesse dia', en: 'Each <b>cycle</b> of your analysis starts on that day' },
    animatedButton: {
      text: { pt: 'Definir dia', en: 'Set day' },
    },
    exitModal: {
      title: { pt: 'Quer sair sem guardar o novo dia?', en: 'Leave without saving the new day?' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const setupQx = {
  interstitial: {
    title: { pt: 'Organizar a sua vida financeira nunca foi tão simples', en: 'Organizing your financial life has never been so simple' },
    arrayOfItems: {
      pt: [
        { title: 'Categorias', subTitle: 'Os seus movimentos ficam organizados de forma automática.' },
        { title: 'Controle os seus gastos', subTitle: 'Saiba quanto gasta, em quê e quanto ainda tem para pagar.' },
        { title: 'Personalize o seu Tallora', subTitle: 'Escolha as contas, as categorias e os módulos que lhe interessam.' },
      ],
      en: [
        { title: 'Categories', subTitle: 'Your transactions are organized automatically.' },
        { title: 'Control your expenses', subTitle: "Know how much you spend, on what, and what's still to be paid." },
        { title: 'Customize your Tallora', subTitle: 'Choose the accounts, categories and features that matter to you.' },
      ],
    },
    disclaimer: {
      pt: 'O Tallora é uma ferramenta informativa. Os valores apresentados não substituem os extratos das suas contas.',
      en: "Tallora is for information only. The amounts shown don't replace your account statements.",
    },
    link: { pt: 'Precisa de ajuda? Fale connosco', en: 'Need help? Talk with us' },
    buttonText: { pt: 'Começar', en: 'Start' },
  },
  settingsMonthlyCycleQx: {
    title: { pt: 'Qual é o dia em que recebe? <icon/ >', en: 'What day do you get paid? <icon/ >' },
    subTitle: {
      pt: 'O Tallora começa a contar os seus gastos a partir desse dia',
      en: 'Tallora starts counting your expenses from that day',
    },
  },
  setupMonthlyCycleModalQx: {
    title: { pt: 'Quando quer aplicar esta alteração?', en: 'When do you want to apply this change?' },
  },
  setupTransitionQx: {
    firstStep: {
      title: { pt: 'Estamos a atualizar os seus gastos', en: 'We are updating your expenses' },
    },
    secondStep: {
      title: { pt: 'Quer receber uma notificação quando estiver pronto?', en: "Want to receive a notification when it's ready?" },
      buttonYes: { pt: 'Sim quero receber', en: 'Yes I want to receive' },
      buttonNo: { pt: 'Continuar a aguardar', en: 'Continue to wait' },
    },
  },
};
