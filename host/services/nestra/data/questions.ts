import type { Words } from '../../dmm/words.ts';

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
