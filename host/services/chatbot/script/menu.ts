import type { MessageComponent } from '../contracts.ts';
import type { Visit } from '../visit.ts';
import type { Script } from './Block.ts';
import { button, numbered, question, text } from './components.ts';

/** The way to every chapter. */
export const menu = ({ say }: Visit): MessageComponent => ({
  uiComponentType: 'Shortcuts',
  shortcuts: {
    buttons: numbered([
      button(say('As minhas contas', 'My accounts'), 'accounts'),
      button(say('Cartões', 'Cards'), 'cards'),
      button(say('Transferir', 'Transfer'), 'transfer'),
      button(say('Pagar', 'Pay'), 'payments'),
      button(say('Dicas', 'Tips'), 'tips'),
      button(say('Falar com uma pessoa', 'Talk to a person'), 'person'),
    ]),
  },
});

export const menuBlocks: Script = {
  greeting: {
    typed: /^(ola|bom dia|boa tarde|boa noite|hello|hi)\b/,
    messages: ({ say }) => [
      text(say('Olá, <b>Marta</b>! Que bom vê-la por aqui.', 'Hello, <b>Marta</b>! Good to see you.')),
      text(say('Pergunte-me o que quiser, ou escolha um tema.', 'Ask me anything, or pick a topic.')),
    ],
  },
  menu: {
    typed: /^(menu|ajuda|help|temas|topics)\b/,
    messages: ({ say }) => [text(say('Em que mais posso ajudar?', 'What else can I do for you?'))],
  },
  thanks: {
    typed: /obrigad|thank/,
    messages: ({ say }) => [text(say('De nada! Estou sempre por aqui. 😊', 'You’re welcome! I’m always here. 😊'))],
  },
  cancelled: {
    messages: ({ say }) => [
      text(say('Tudo bem, não fizemos nada. Fica para outra altura.', 'All right, nothing was done. Maybe another time.')),
    ],
  },
  /** After a screen of the bank's app. */
  redirected: {
    messages: ({ say }) => [
      { uiComponentType: 'IntegrationHub' },
      text(say('Vou abrir o ecrã certo. Quando voltar, continuo aqui.', 'Opening the right screen. I’ll be here when you come back.')),
    ],
  },
  /** After a page that the customer has opened. */
  visited: {
    messages: ({ say }) => [{ uiComponentType: 'WebView' }, text(say('Espero que a página tenha ajudado.', 'I hope the page was useful.'))],
  },

  unsure: {
    messages: ({ say }) => [
      {
        uiComponentType: 'Unsure',
        unsure: {
          text: say('Não tenho a certeza de ter percebido. Será um destes temas?', 'I’m not sure I understood. Is it one of these?'),
          buttons: numbered([
            { text: say('Ver saldos', 'See balances') },
            { text: say('Cartões', 'Cards') },
            { text: say('Transferir dinheiro', 'Transfer money') },
            { text: say('Nenhum destes', 'None of these') },
          ]),
          hideOnClick: true,
        },
      },
    ],
  },
  notUnderstood: {
    typed: /^(nenhum|none)/,
    messages: ({ say }) => [
      { uiComponentType: 'UnsureAnswer' },
      question(
        say('Então é melhor falar com alguém. Quer que lhe liguemos?', 'Then you’d better talk to someone. Shall we call you?'),
        button(say('Sim, liguem-me', 'Yes, call me'), 'callBack'),
        button(say('Prefiro tentar outra vez', 'I’d rather try again'), 'menu'),
      ),
    ],
  },
};
