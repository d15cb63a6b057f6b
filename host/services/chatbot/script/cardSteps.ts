import { isRecord } from '../../operation.ts';
import { type Asset, cardsOf } from '../assets.ts';
import type { Branch, MessageComponent } from '../contracts.ts';
import { branches } from '../data/branches.ts';
import type { Visit } from '../visit.ts';
import type { Turn } from './Block.ts';
import { askCode, chatCardsOf, isRightCode, step } from './cards.ts';
import { numbered, options, text } from './components.ts';

/** The digits of the customer's code that are asked for. */
const POSITIONS = '2-5-7';

/** Asks for a confirmation, with which the step comes again. */
const askConfirmation = (subFlow: string, credentialType: string): MessageComponent => ({
  uiComponentType: 'Security',
  security: { credentialOption: [credentialType], credential: POSITIONS, nextFlow: { mainFlow: 'CardManagement', subFlow } },
});

const chooseCard = ({ customer, say }: Visit): Turn => ({
  messages: [
    text(say('Escolha o cartão e diga-me o que fazer.', 'Pick the card and tell me what to do.')),
    {
      uiComponentType: 'CardManagement',
      cardManagement: {
        carousel: chatCardsOf(customer.alias),
        buttons: numbered([
          step(say('Bloquear', 'Block'), 'Block'),
          step(say('Desbloquear', 'Unblock'), 'Unblock'),
          step(say('Substituir', 'Replace'), 'CancelAndSubstitute'),
        ]),
      },
    },
  ],
});

const chooseBranch = ({ say }: Visit): Turn => ({
  messages: [
    text(say('Já tratamos de um novo. <b>Onde o quer receber?</b>', 'We’ll get you a new one. <b>Where would you like it?</b>')),
    {
      uiComponentType: 'BranchInfo',
      branchInfo: { branchesInfo: [...branches], buttons: numbered([step(say('Em minha casa', 'At my home'), 'SendToBranch')]) },
    },
  ],
});

const summary = ({ say }: Visit, card: Asset, branch?: Branch): MessageComponent => ({
  uiComponentType: 'OperationSummary',
  operationSummary: {
    type: 'CancelReplaceCard',
    header: say('Substituição de cartão', 'Card replacement'),
    footer: say('Chega em cinco dias úteis', 'Arrives within five working days'),
    body: {
      cardInformation: { fiid: card.fiid, accountType: card.type, cardNumber: `xxxx xxxx xxxx ${card.fiid}`, cardName: card.name },
      cancelCardInformation: {
        productName: card.name,
        cardOwner: 'Marta Figueira',
        accountName: 'Conta Ordenado',
        deliveryAddress: branch ? `<b>${branch.name}</b><br/>${branch.address}` : '<b>Rua das Flores, 28</b><br/>4050-262 Porto',
        cardPinInformation: say('O mesmo de sempre', 'The same as before'),
      },
    },
    information: [],
  },
});

type Step = (visit: Visit, card: Asset) => Turn;

const steps: Readonly<Record<string, Step>> = {
  Block: ({ say }, { name }) => ({
    messages: [
      text(say(`Vamos bloquear o <b>${name}</b>. Confirma?`, `Let’s block <b>${name}</b>. Please confirm.`)),
      askConfirmation('Block', 'MultiChannelPositions'),
    ],
  }),
  Unblock: ({ say }, { name }) => ({
    messages: [
      text(say(`Boa, apareceu! Confirme e o <b>${name}</b> volta a funcionar.`, `Found it? Confirm, and <b>${name}</b> works again.`)),
      askConfirmation('Unblock', 'BioMultiChannelPositions'),
    ],
  }),
  CancelAndSubstitute: ({ say }) => ({
    messages: [
      text(say('O que aconteceu ao cartão?', 'What happened to the card?')),
      options(
        step(say('Perdi-o', 'I lost it'), 'Lost'),
        step(say('Não funciona', 'It doesn’t work'), 'DoesntWork'),
        step(say('Nada, deixe estar', 'Nothing, never mind'), 'Quit'),
      ),
    ],
  }),
  Lost: chooseBranch,
  DoesntWork: chooseBranch,
  SendToBranch: (visit, card) => {
    const { code } = isRecord(visit.data.branchInfo) ? visit.data.branchInfo : {};
    const branch = branches.find((known) => known.code === code);
    return { messages: [summary(visit, card, branch), askConfirmation('SendToBranch', 'SmsMultiChannelPositions')] };
  },
  Quit: ({ say }) => ({ messages: [text(say('Combinado, fica tudo como está.', 'All right, everything stays as it is.'))] }),
};

const confirmed: Readonly<Record<string, Step>> = {
  Block: ({ customer, say }, { id }) => {
    customer.blockedCards.add(id);
    return {
      messages: [
        text(say('Feito. O cartão está <b>bloqueado</b> e ninguém o pode usar.', 'Done. The card is <b>blocked</b>: nobody can use it.')),
      ],
    };
  },
  Unblock: ({ customer, say }, { id }) => {
    const wasBlocked = customer.blockedCards.delete(id);
    const html = wasBlocked
      ? say('Feito. Pode voltar a usar o cartão.', 'Done. You can use the card again.')
      : say('Boas notícias: o cartão não estava bloqueado.', 'Good news: the card wasn’t blocked.');
    return { messages: [text(html)] };
  },
  SendToBranch: ({ say }) => ({
    messages: [
      text(say('Está pedido! Avisamos assim que o cartão novo chegar.', 'Ordered! We’ll tell you as soon as the new card is there.')),
    ],
  }),
};

/** One step of what a customer does with a card. */
export const cardSteps = (visit: Visit, subFlow: string): Turn => {
  const { customer, data, say } = visit;
  const card = cardsOf(customer.alias).find(({ id }) => id === data.cardId);
  const take = steps[subFlow];
  if (!card || !take) return chooseCard(visit);
  if (!isRecord(data.security)) return take(visit, card);

  const { credentialOption, credential } = data.security;
  const [credentialType] = Array.isArray(credentialOption) ? credentialOption : [];
  const done = confirmed[subFlow];
  if (done && isRightCode(credentialType, credential)) return done(visit, card);
  askCode(visit);
  return {
    messages: [
      text(say('Esse código não está certo. Enviei-lhe outro por SMS.', 'That code isn’t right. I’ve sent you another one by SMS.')),
      askConfirmation(subFlow, 'Sms'),
    ],
  };
};
