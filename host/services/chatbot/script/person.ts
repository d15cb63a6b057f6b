import type { Script } from './Block.ts';
import { button, question, text } from './components.ts';

const POLLING = 3000;

export const personBlocks: Script = {
  person: {
    typed: /pessoa|humano|colega|assistente|liguem|telefonar|person|human|call me/,
    messages: ({ say }) => [
      question(
        say(
          'Às vezes nada substitui uma conversa. Quer que um colega lhe ligue agora?',
          'Sometimes it takes a real talk. Shall a colleague call you now?',
        ),
        button(say('Sim, liguem-me', 'Yes, call me'), 'callBack'),
        button(say('Agora não', 'Not now'), 'menu'),
      ),
    ],
  },
  callBack: {
    messages: ({ customer, say }) => {
      const callBack = { workItemId: crypto.randomUUID(), operationId: crypto.randomUUID(), pollsLeft: 2 };
      customer.callBack = callBack;
      return [
        text(
          customer.hasNotifications
            ? say(
                'Combinado! Pode fazer outras coisas: <b>avisamos quando for a sua vez</b>.',
                'Done! Carry on: <b>we’ll tell you when it’s your turn</b>.',
              )
            : say('Combinado! <b>Não saia daqui</b>, é só um momento.', 'Done! <b>Please stay here</b>, it won’t take long.'),
        ),
        { uiComponentType: 'HumanFallBack', humanFallBack: { workItemId: callBack.workItemId } },
        { uiComponentType: 'NextRequest', nextRequest: { action: 'HumanFallbackStatus', nextRequestInMilliseconds: POLLING } },
      ];
    },
  },
  calling: {
    messages: ({ say }) => [
      text(say('A <b>Inês</b> está a ligar-lhe neste momento. Até já!', '<b>Inês</b> is calling you right now. Talk soon!')),
    ],
    isAside: true,
  },
  /** The customer comes back by the notification of a call. */
  returned: {
    messages: ({ say }) => [
      { uiComponentType: 'MinorMessage', minorMessage: [{ text: say('A conversa continua aqui', 'The conversation goes on here') }] },
      question(
        say('É a sua vez! Ligamos-lhe agora?', 'It’s your turn! Shall we call you now?'),
        button(say('Sim, liguem-me', 'Yes, call me'), 'callBack'),
        button(say('Já não é preciso', 'No need any more'), 'menu'),
      ),
    ],
  },
};
