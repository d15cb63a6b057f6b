import type { Words } from '../../words.ts';

interface Topic {
  id: string;
  name: Words;
  questions: readonly { question: Words; answer: Words }[];
}

export const topics: readonly Topic[] = [
  {
    id: 'General',
    name: { pt: 'Geral', en: 'General' },
    questions: [
      {
        question: { pt: 'O que é o Nestra?', en: 'What is Nestra?' },
        answer: {
          pt: 'É um lugar à parte para o dinheiro que quer guardar, dividido por objetivos. Pode retirá-lo quando quiser.',
          en: 'A place of its own for the money you want to set aside, with a part for each goal. You can take it out at any time.',
        },
      },
      {
        question: { pt: 'Como começo a poupar?', en: 'How do I start saving?' },
        answer: {
          pt: [
            'Comece pela reserva de emergência: é o dinheiro que o protege quando o frigorífico avaria ou o trabalho falta. Diga-nos quanto gasta por mês e quantos meses quer cobrir, e o Nestra calcula o valor.',
            'Depois, crie um objetivo para algo que o anime. Dê-lhe um nome, uma fotografia, um valor e uma data. Com a data, o Nestra diz-lhe quanto precisa de pôr de lado em cada mês.',
            'O mais fácil é não ter de se lembrar. Com um plano programado, passa uma quantia certa para o objetivo todas as semanas ou todos os meses. Com uma parte do ordenado, o dinheiro sai no dia em que recebe, antes de dar por ele.',
            'Comece com pouco. Dez euros por semana são mais de quinhentos ao fim de um ano, e pode aumentar, diminuir ou parar quando quiser.',
            'Se um mês correr mal, não desista: retire o que precisar. O dinheiro é seu, e o objetivo espera por si.',
            'Quando não souber o destino do que sobra, ponha-o no mealheiro. Mais tarde pode passá-lo para qualquer objetivo.',
            'Por fim, passe por aqui de vez em quando. Ver um objetivo crescer é a melhor razão para continuar.',
          ].join('\n\n'),
          en: [
            'Begin with the emergency fund: the money that protects you when the fridge breaks down or work runs short. Tell us what you spend in a month and how many months to cover, and Nestra works out the amount.',
            'Then make a goal for something you look forward to. Give it a name, a picture, an amount and a date. With a date, Nestra tells you how much to set aside each month.',
            'It is easiest when you don’t have to remember. A scheduled plan moves a fixed amount into the goal every week or every month. With a part of your salary, the money leaves on payday, before you miss it.',
            'Start small. Ten euros a week are more than five hundred after a year, and you can raise it, lower it or stop at any time.',
            'If a month goes badly, don’t give up: take out what you need. The money is yours, and the goal will wait.',
            'When you don’t know yet what the rest is for, put it into the money box. You can move it to any goal later.',
            'And come by now and then. Seeing a goal grow is the best reason to go on.',
          ].join('\n\n'),
        },
      },
      {
        question: { pt: 'Tem custos?', en: 'Does it cost anything?' },
        answer: {
          pt: 'Não. Criar objetivos e mover dinheiro entre eles e a sua conta não tem custos.',
          en: 'No. Making goals and moving money between them and your account is free of charge.',
        },
      },
    ],
  },
  {
    id: 'Moneybox',
    name: { pt: 'Mealheiro', en: 'Money box' },
    questions: [
      {
        question: { pt: 'Para que serve o mealheiro?', en: 'What is the money box for?' },
        answer: {
          pt: 'Para o dinheiro que ainda não tem objetivo. Quando fecha um objetivo, o que lá estava passa para o mealheiro.',
          en: 'For money that has no goal yet. When you close a goal, what it held moves into the money box.',
        },
      },
    ],
  },
  {
    id: 'EmergencyFund',
    name: { pt: 'Reserva de emergência', en: 'Emergency fund' },
    questions: [
      {
        question: { pt: 'Quanto devo ter na reserva?', en: 'How much should the fund hold?' },
        answer: {
          pt: 'O suficiente para três a doze meses de despesas. Pode alterar o valor quando a sua vida mudar.',
          en: 'Enough for three to twelve months of expenses. You can change the amount when your life changes.',
        },
      },
    ],
  },
  {
    id: 'Rules',
    name: { pt: 'Regras', en: 'Rules' },
    questions: [
      {
        question: { pt: 'E se não tiver saldo no dia?', en: 'What if there isn’t enough money on the day?' },
        answer: {
          pt: 'Nesse dia a transferência não é feita. A regra continua ativa para a data seguinte.',
          en: 'The transfer isn’t made that day. The rule stays active for the next date.',
        },
      },
      {
        question: { pt: 'Quantas regras posso ter?', en: 'How many rules can I have?' },
        answer: {
          pt: 'Duas por objetivo: um plano programado e uma parte do ordenado.',
          en: 'Two for each goal: a scheduled plan and a part of your salary.',
        },
      },
    ],
  },
];

export const feedbackChips: Readonly<Record<'useful' | 'useless', readonly Words[]>> = {
  useful: [
    { pt: 'Ajuda-me a poupar', en: 'Helps me save' },
    { pt: 'Fácil de usar', en: 'Easy to use' },
    { pt: 'Gosto das regras', en: 'I like the rules' },
  ],
  useless: [
    { pt: 'Difícil de perceber', en: 'Hard to understand' },
    { pt: 'Falta informação', en: 'Lacks information' },
    { pt: 'Não preciso', en: 'I don’t need it' },
  ],
};
