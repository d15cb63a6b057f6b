import type { Words } from '../../words.ts';

/** What the bank tells all customers, by id. */
export const broadcasts: Readonly<Record<string, { news: Words; question: Words; answer: Words; block: string }>> = {
  summer: {
    news: {
      pt: 'Vai viajar? Este verão <b>os pagamentos lá fora não têm comissões</b>.',
      en: 'Going away? This summer <b>payments abroad are free of charge</b>.',
    },
    question: { pt: 'Quer ver se os seus cartões estão prontos?', en: 'Shall we check that your cards are ready?' },
    answer: { pt: 'Ver cartões', en: 'See my cards' },
    block: 'cards',
  },
  night: {
    news: {
      pt: 'Domingo, entre as 2h e as 4h, estamos em <b>manutenção</b>. Os cartões funcionam como sempre.',
      en: 'We’re doing <b>maintenance</b> on Sunday from 2 to 4 am. Your cards work as always.',
    },
    question: { pt: 'Posso ajudar em mais alguma coisa?', en: 'Anything else I can do for you?' },
    answer: { pt: 'Ver os temas', en: 'See the topics' },
    block: 'menu',
  },
};
