import type { Words } from '../../words.ts';

/** The topics; each one's id is its place in the list, from 1. */
export const topics: readonly Words[] = [
  { pt: 'Primeiros passos', en: 'First steps' },
  { pt: 'Ciclos e contas', en: 'Cycles and accounts' },
  { pt: 'Categorias', en: 'Categories' },
  { pt: 'Orçamentos e pagamentos', en: 'Budgets and payments' },
];

interface Question {
  topic: number;
  question: Words;
  /** With its bold parts marked up. */
  answer: Words;
  redirect?: 'UpdatePaymentDay' | 'Subscriptions' | 'AddAccountsToContext';
  context?: 'PaymentAgendaForecast';
}

export const questions: readonly Question[] = [
  {
    topic: 1,
    question: { pt: 'O que é um ciclo?', en: 'What is a cycle?' },
    answer: {
      pt: 'É o período <b>entre dois ordenados</b>. Começa no dia em que costuma receber e termina na véspera do ordenado seguinte.',
      en: "It's the time <b>from one payday to the next</b>. It starts on the day you usually get paid and ends the day before your next salary.",
    },
  },
  {
    topic: 1,
    question: { pt: 'De onde vêm os meus dados?', en: 'Where does my data come from?' },
    answer: {
      pt: 'Dos movimentos das contas e cartões que escolheu incluir. <b>Só você os vê.</b>',
      en: 'From the transactions of the accounts and cards that you chose. <b>Only you can see them.</b>',
    },
  },
  {
    topic: 2,
    question: { pt: 'Posso mudar o dia em que o ciclo começa?', en: 'Can I change the day my cycle starts?' },
    answer: {
      pt: 'Sim. Escolha o novo dia e decida se quer aplicá-lo <b>a partir deste ciclo</b> ou a todo o histórico.',
      en: 'Yes. Choose the new day and whether it applies <b>from this cycle on</b> or to your whole history.',
    },
    redirect: 'UpdatePaymentDay',
  },
  {
    topic: 2,
    question: { pt: 'Como incluo outra conta na análise?', en: 'How do I add another account?' },
    answer: {
      pt: 'Nas definições de contas, marque a conta ou o cartão. Também pode juntar <b>contas de outros bancos</b>.',
      en: 'In the account settings, tick the account or card. You can also add <b>accounts at other banks</b>.',
    },
    redirect: 'AddAccountsToContext',
  },
  {
    topic: 2,
    question: { pt: 'Porque há movimentos que não contam?', en: 'Why do some transactions not count?' },
    answer: {
      pt: 'Transferências entre as suas contas e pagamentos do cartão de crédito não são gastos, por isso <b>ficam fora da análise</b>.',
      en: "Transfers between your accounts and credit card payments aren't expenses, so they <b>stay out of the analysis</b>.",
    },
  },
  {
    topic: 3,
    question: { pt: 'Como mudo a categoria de um movimento?', en: "How do I change a transaction's category?" },
    answer: {
      pt: 'Abra o movimento, toque na categoria e escolha outra. Pode aplicá-la também aos <b>movimentos futuros</b> iguais.',
      en: 'Open the transaction, tap its category and pick another one. You can also apply it to <b>future transactions</b> like it.',
    },
  },
  {
    topic: 3,
    question: { pt: 'Posso criar as minhas categorias?', en: 'Can I create my own categories?' },
    answer: {
      pt: 'Sim, até dez. Dê-lhes um nome, um ícone e diga se são <b>gastos, entradas ou poupanças</b>.',
      en: 'Yes, up to ten. Give each a name and an icon, and say whether it is for <b>expenses, income or savings</b>.',
    },
  },
  {
    topic: 4,
    question: { pt: 'Onde vejo as minhas subscrições?', en: 'Where can I see my subscriptions?' },
    answer: {
      pt: 'Encontramos os pagamentos que se repetem e juntamo-los numa lista, com a ajuda para <b>cancelar</b> cada um.',
      en: 'We find the payments that come back and list them, with help to <b>cancel</b> each one.',
    },
    redirect: 'Subscriptions',
  },
  {
    topic: 4,
    question: { pt: 'O orçamento impede-me de gastar?', en: 'Does a budget stop me from spending?' },
    answer: {
      pt: 'Não. Avisamos quando chegar a <b>80% do valor</b> que definiu, para poder decidir com tempo.',
      en: "No. We tell you when you've reached <b>80% of the amount</b> you set, so that you can decide in time.",
    },
  },
  {
    topic: 4,
    context: 'PaymentAgendaForecast',
    question: { pt: 'O que é um pagamento estimado?', en: 'What is an estimated payment?' },
    answer: {
      pt: 'Um pagamento que costuma repetir-se, mas que <b>ainda não está agendado</b>. O valor e a data podem mudar.',
      en: "A payment that usually comes back but <b>isn't scheduled yet</b>. Its amount and date may change.",
    },
  },
  {
    topic: 4,
    context: 'PaymentAgendaForecast',
    question: { pt: 'Como calculam o valor?', en: 'How do you work out the amount?' },
    answer: {
      pt: 'Pela <b>média</b> do que pagou nas últimas vezes.',
      en: 'From the <b>average</b> of what you paid the last few times.',
    },
  },
];

export const feedbackChips: Readonly<Record<'useful' | 'useless', readonly Words[]>> = {
  useful: [
    { pt: 'Fácil de usar', en: 'Easy to use' },
    { pt: 'Ajuda-me a poupar', en: 'Helps me save' },
    { pt: 'Categorias certas', en: 'Right categories' },
    { pt: 'Gráficos claros', en: 'Clear charts' },
  ],
  useless: [
    { pt: 'Difícil de usar', en: 'Hard to use' },
    { pt: 'Categorias erradas', en: 'Wrong categories' },
    { pt: 'Faltam movimentos', en: 'Missing transactions' },
    { pt: 'Lento', en: 'Slow' },
  ],
};
