import type { BotButton, StepByStepItem } from '../contracts.ts';
import { picture } from '../data/picture.ts';
import type { Script } from './Block.ts';
import { button, numbered, options, question, text, withTags } from './components.ts';

const link = (label: string, payload: string): BotButton => ({ text: label, type: 'Link', payload });

const steps = (...texts: (string | [text: string, image: string])[]): StepByStepItem[] =>
  texts.map((step, index) => {
    const [html, image] = typeof step === 'string' ? [step] : step;
    return Object.assign(withTags(html), { order: index + 1, image });
  });

const PAGE = 'https://www.example.com/';

export const tipBlocks: Script = {
  safety: {
    typed: /segur|fraude|burla|phishing|safe|scam|fraud/,
    messages: ({ say }) => [
      text(say('Três hábitos que fazem toda a diferença:', 'Three habits that make all the difference:')),
      {
        uiComponentType: 'MultiStepByStep',
        multiStepByStep: {
          multiStepDetails: [
            {
              label: say('Mensagens estranhas', 'Strange messages'),
              steps: steps(
                [
                  say(
                    'Não abra o link. <b>Nós nunca pedimos códigos</b> por mensagem.',
                    'Don’t open the link. <b>We never ask for codes</b> in a message.',
                  ),
                  picture('telecom', 10),
                ],
                say('Tire uma captura do ecrã.', 'Take a screenshot.'),
                say('Mostre-a a um colega nosso e apague a mensagem.', 'Show it to one of us and delete the message.'),
              ),
            },
            {
              label: say('Compras online', 'Online shopping'),
              steps: steps(
                say('Use um cartão <b>só para compras</b>, com pouco saldo.', 'Use a card <b>just for shopping</b>, with little on it.'),
                [say('Confirme cada compra na aplicação.', 'Confirm each purchase in the app.'), picture('shopping', 280)],
              ),
            },
            {
              label: say('Telemóvel perdido', 'Lost phone'),
              steps: steps(
                say('Ligue-nos de outro telefone.', 'Call us from another phone.'),
                say('Bloqueamos o acesso na hora.', 'We block the access at once.'),
              ),
            },
          ],
        },
      },
    ],
  },
  savingSteps: {
    typed: /como poupo|poupar|save money|how do i save/,
    messages: ({ say }) => [
      text(say('Poupar sem dar por isso, em quatro passos:', 'Saving without noticing, in four steps:')),
      {
        uiComponentType: 'StepByStep',
        steps: {
          stepByStep: steps(
            [say('Abra um <b>cofre</b> e dê-lhe um nome.', 'Open a <b>vault</b> and give it a name.'), picture('savings', 150)],
            say('Escolha quanto quer juntar.', 'Choose how much you’d like to put aside.'),
            [
              say('Marque o reforço para o <b>dia do ordenado</b>.', 'Let money flow in on your <b>payday</b>.'),
              picture('income', 200, 900),
            ],
            say('Esqueça-se dele. Avisamos quando lá chegar!', 'Forget about it. We’ll tell you when you’re there!'),
          ),
        },
      },
    ],
  },
  cardPicture: {
    typed: /onde esta o codigo|cvv|security code/,
    messages: ({ say }) => [
      text(
        say(
          'O código de segurança está <b>no verso do cartão</b>, à direita.',
          'The security code is <b>on the back of the card</b>, on the right.',
        ),
      ),
      { uiComponentType: 'Media', media: { mediaUrl: picture('fee', 220) } },
    ],
  },
  news: {
    typed: /novidade|campanha|news|offer/,
    messages: ({ say }) => [
      text(say('Escolhidas para si:', 'Picked for you:')),
      {
        uiComponentType: 'PanelsCarousel',
        panelsCarousel: {
          panels: [
            {
              imageUrl: picture('home', 25),
              title: say('Casa nova?', 'New home?'),
              description: say('Simule a prestação em dois minutos.', 'Work out the monthly payment in two minutes.'),
              buttons: numbered([
                link(say('Simular', 'Work it out'), `${PAGE}casa`),
                button(say('Falar com alguém', 'Talk to someone'), 'person'),
              ]),
            },
            {
              imageUrl: picture('transport', 190),
              title: say('Vai de férias?', 'Going away?'),
              description: say('Pague lá fora sem comissões.', 'Pay abroad without fees.'),
              buttons: numbered([{ ...button(say('Ver os meus cartões', 'See my cards'), 'cards'), type: 'Redirect' }]),
            },
          ],
        },
      },
    ],
  },
  documents: {
    typed: /precario|documento|comiss|price|document|fee/,
    messages: ({ say }) => [
      question(
        say('O que quer abrir?', 'What shall we open?'),
        link(say('Preçário', 'Prices'), `${PAGE}precario.pdf`),
        link(say('Ficha de informação', 'Information sheet'), `${PAGE}ficha.PDF`),
        link(say('Preçário de 2009', 'Prices of 2009'), `${PAGE}arquivo.pdf`),
        link(say('Página de ajuda', 'Help page'), `${PAGE}ajuda`),
        link(say('Avaliar a aplicação', 'Rate the app'), 'https://play.google.com/store/apps'),
        link(say('Os meus dados', 'My details'), 'tvqApp://profile'),
      ),
    ],
  },
  tips: {
    typed: /dica|duvida|tip|advice/,
    messages: ({ say }) => [
      question(
        say('Tenho umas quantas na manga. Sobre o quê?', 'I have a few up my sleeve. What about?'),
        { ...button(say('Poupar sem esforço', 'Saving with no effort'), 'savingSteps'), type: 'Faq' },
        { ...button(say('Evitar burlas', 'Avoiding scams'), 'safety'), type: 'Faq' },
        { ...button(say('Código do cartão', 'The card’s code'), 'cardPicture'), type: 'Faq' },
        button(say('Novidades', 'News'), 'news'),
        button(say('Documentos', 'Documents'), 'documents'),
        button(say('Agências', 'Branches'), 'branches'),
      ),
    ],
  },
  branches: {
    typed: /agencia|balcao|sucursal|branch/,
    messages: ({ say }) => [
      text(say('A mais perto de si é a dos <b>Aliados</b>, aberta até às 15h.', 'The nearest one is <b>Aliados</b>, open until 3 pm.')),
      options(
        link(say('Ver no mapa', 'See the map'), `${PAGE}mapa`),
        { text: say('Partilhar', 'Share'), type: 'Share' },
        button(say('Voltar', 'Back'), 'menu'),
      ),
    ],
  },
};
