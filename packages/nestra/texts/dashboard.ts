import type { Texts } from '@component-factory/base/texts';

export const dashboard = {
  dashboard: {
    callout: {
      create: { pt: 'Criar Nestra para outra conta', en: 'Create Nestra for another account' },
      walkthrough: { pt: 'Como usar o Nestra?', en: 'How to use Nestra?' },
      faqs: { pt: 'Perguntas frequentes', en: 'FAQs' },
      feedback: { pt: 'Dê-nos a sua opinião', en: 'Give us feedback' },
    },
    total: { pt: 'TOTAL', en: 'TOTAL' },
    hiddenBalance: {
      currentAccount: { pt: 'Ver saldo', en: 'Check balance' },
    },
    createButton: { pt: 'Criar', en: 'Create' },
    startLink: { pt: 'Criar', en: 'Create' },
    orderNotSaved: { pt: 'Não foi possível guardar a nova ordem', en: 'The new order couldn’t be saved' },
    vaultBadges: {
      completed: { pt: 'Objetivo atingido', en: 'Goal reached' },
      overdue: { pt: 'O prazo expirou', en: 'Deadline expired' },
      news: { pt: 'Movimentos novos: {{number}}', en: 'New transactions: {{number}}' },
    },
    initTooltip: {
      title: { pt: 'Sobrou algum dinheiro 💰', en: 'Some money left? 💰' },
      text: {
        pt: 'Ponha-o no mealheiro até ter <b>um objetivo definido</b>',
        en: 'Put it on your moneybox until you create a <b>specific goal</b>',
      },
    },
    modalCompletedGoal: {
      title1: { pt: 'Parabéns!', en: 'Hurray!' },
      title2: { pt: 'Atingiu o seu objetivo', en: "You've reached your goal" },
      titleVaultName: { pt: '{{vaultName}} 👏', en: '{{vaultName}} 👏' },
      confirm: { pt: 'Ver objetivo', en: 'View goal' },
      cancel: { pt: 'Ok', en: 'Ok' },
    },
  },
  visualizationProfile: {
    title: { pt: 'Ups... não é possível aceder ao Nestra', en: "Oops... you can't access Nestra" },
    subtitle: { pt: 'Neste momento, para ver o Nestra tem de ser maior de idade', en: 'You need to be over 18 to access Nestra' },
    button: { pt: 'Ir para Contas', en: 'Go to Accounts' },
  },
  walkthrough: {
    start: { pt: 'Conhecer Nestra', en: 'Learn about Nestra' },
    next: { pt: 'Seguinte', en: 'Next' },
    previous: { pt: 'Anterior', en: 'Back' },
    ok: { pt: 'Ok', en: 'Got it' },
    hello: {
      title: { pt: 'Olá', en: 'Hi,' },
      description: {
        pt: 'Poupar é mais fácil com objetivos e o Nestra é o sítio certo para isso',
        en: 'Saving is easier with goals, and Nestra is the right place for it',
      },
    },
    emergencyFund: {
      title: { pt: 'Comece pela reserva', en: 'Create an emergency fund' },
      description: {
        pt: 'Sabia que deve ter à parte pelo menos 3 vezes os seus gastos, para emergências?',
        en: 'Did you know you should keep at least 3 times your expenses aside for emergencies?',
      },
    },
    createVault: {
      title: { pt: 'Se já tem um objetivo...', en: 'If you already have a goal...' },
      description: {
        pt: 'Crie-o aqui e comece a pôr dinheiro à parte para, por exemplo, uma viagem',
        en: 'Create it here and start putting money aside for it, a trip for example',
      },
    },
    moneyBox: {
      title: { pt: 'E se sobrar algum dinheiro...', en: "And if there's some money left..." },
      description: { pt: 'Ponha-o no mealheiro e decida depois', en: 'Put it in the moneybox and decide later' },
    },
    settings: {
      title: { pt: 'Por fim, entre nas definições', en: 'Finally, the settings' },
      description: { pt: 'Leia as perguntas frequentes e esclareça todas as dúvidas', en: 'Read the FAQs to clear up any doubts' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const dashboardQx = {
  dashboard: {
    callout: {
      create: { pt: 'Criar Sprigo para outra conta', en: 'Sprigo for another account' },
      walkthrough: { pt: 'Como usar o Sprigo?', en: 'How to use Sprigo?' },
      feedback: { pt: 'Avaliar Sprigo', en: 'Rate Sprigo' },
    },
    createButton: { pt: 'Novo', en: 'New' },
  },
  visualizationProfile: {
    title: { pt: 'Ups... não é possível aceder ao Sprigo', en: "Oops... you can't access Sprigo" },
    subtitle: { pt: 'Neste momento, para ver o Sprigo tem de ser maior de idade', en: 'You need to be over 18 to access Sprigo' },
  },
  walkthrough: {
    start: { pt: 'Conhecer Sprigo', en: 'Learn about Sprigo' },
    hello: {
      description: {
        pt: 'Poupar é mais fácil com objetivos e o Sprigo é o sítio certo para isso',
        en: 'Saving is easier with goals, and Sprigo is the right place for it',
      },
    },
    emergencyFund: {
      title: { pt: 'Comece pelo fundo', en: 'Start with the Emergency Fund' },
    },
    moneyBox: {
      title: { pt: 'Se sobrar algum dinheiro...', en: 'If there is money left...' },
    },
  },
};
