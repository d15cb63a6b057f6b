import type { Words } from '../../words.ts';

/** The current conditions; a newer document gets another id. */
export const TERMS_ID = '2026-02';

export const terms: readonly Words[] = [
  { pt: 'CONDIÇÕES DE UTILIZAÇÃO DO ASSISTENTE', en: 'CONDITIONS OF USE OF THE ASSISTANT' },
  { pt: '1. O que é o assistente', en: '1. What the assistant is' },
  {
    pt: 'O assistente responde a perguntas sobre as suas contas, cartões, pagamentos e transferências, e abre os ecrãs da aplicação em que pode concluir cada operação. É um programa: quando não souber ajudar, põe-no em contacto com uma pessoa do banco.',
    en: 'The assistant answers questions about your accounts, cards, payments and transfers, and opens the screens of the app in which you complete each operation. It is a program: whenever it cannot help, it puts you in touch with a person at the bank.',
  },
  { pt: '2. Quem o pode usar', en: '2. Who can use it' },
  {
    pt: 'Pode usar o assistente qualquer cliente particular com acesso à aplicação do banco. A adesão é gratuita e pode ser cancelada em qualquer altura, sem qualquer efeito sobre as suas contas.',
    en: 'Any private customer with access to the app of the bank can use the assistant. Joining is free, and you can leave at any time without any effect on your accounts.',
  },
  { pt: '3. Como confirma operações', en: '3. How you confirm operations' },
  {
    pt: 'Nenhuma operação é feita só porque a pediu na conversa. Antes de qualquer movimento de dinheiro, ou de qualquer mudança num cartão, pedimos que a confirme com um código ou com a sua biometria. O assistente nunca lhe pede a palavra-passe, o PIN ou o código completo de um cartão.',
    en: 'No operation is made only because you asked for it in the conversation. Before any money moves, and before anything changes on a card, we ask you to confirm it with a code or with your biometrics. The assistant never asks for your password, your PIN or the whole code of a card.',
  },
  { pt: '4. O que guardamos', en: '4. What we keep' },
  {
    pt: 'Guardamos as conversas durante treze meses, para que as possa consultar no histórico e para melhorarmos as respostas. Só as pessoas que tratam dos seus pedidos as podem ler. Depois desse prazo são apagadas.',
    en: 'We keep the conversations for thirteen months, so that you can read them in the history and so that we can improve the answers. Only the people who handle your requests can read them. After that time they are deleted.',
  },
  { pt: '5. Voz, localização e contactos', en: '5. Voice, location and contacts' },
  {
    pt: 'Se quiser falar em vez de escrever, procurar a agência mais próxima ou transferir dinheiro para um contacto, a aplicação pede-lhe acesso ao microfone, à localização ou à lista de contactos. Pode recusar, e o resto do assistente continua a funcionar. Dos contactos lemos apenas os que têm o nome que indicou.',
    en: 'If you would like to speak instead of writing, to find the nearest branch or to send money to one of your contacts, the app asks for access to the microphone, the location or the contacts. You can refuse, and the rest of the assistant goes on working. Of your contacts we only read those with the name that you gave.',
  },
  { pt: '6. Respostas e responsabilidade', en: '6. Answers and responsibility' },
  {
    pt: 'As respostas são informação geral e não substituem o aconselhamento de uma pessoa do banco. Os saldos e movimentos são os que estão registados no momento da pergunta. Se encontrar um erro, diga-nos na própria conversa: respondemos no prazo de cinco dias úteis.',
    en: 'The answers are general information and do not replace the advice of a person at the bank. Balances and movements are those on record at the time of the question. If you find a mistake, tell us in the conversation: we answer within five working days.',
  },
  { pt: '7. Disponibilidade', en: '7. Availability' },
  {
    pt: 'O assistente está disponível todos os dias, a qualquer hora. Fazemos manutenções durante a noite, de que avisamos com antecedência. As chamadas de um colega são feitas nos dias úteis, entre as oito e as vinte horas.',
    en: 'The assistant is available every day at any time. Maintenance takes place at night and is announced in advance. Colleagues call back on working days between eight in the morning and eight in the evening.',
  },
  { pt: '8. Alterações', en: '8. Changes' },
  {
    pt: 'Quando mudarmos estas condições, mostramos-lhe o novo texto antes da conversa seguinte. Se não concordar com ele, pode deixar de usar o assistente e continuar a usar a aplicação como até aqui.',
    en: 'When we change these conditions, we show you the new text before the next conversation. If you do not agree with it, you can stop using the assistant and go on using the app as before.',
  },
];
