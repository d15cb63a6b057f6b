import { screenTextsQx } from '@vantor/core/texts';
import { withScreenTexts } from './withScreenTexts.ts';

/** What the second brand words differently or adds. */
export const chatbotI18nQx = withScreenTexts(
  {
    homePage: {
      logo: 'Tamsi',
      chatMessages: {
        cancelCardInformation: {
          deliveryAddress: 'Morada de envio do cartão',
        },
      },
      menu: {
        config: {
          title: 'Definições',
          titleDesc: 'Pode fazer as suas perguntas por mensagem de voz, de forma automática.',
        },
        history: {
          filterScreen: {
            when: 'Quando',
          },
        },
        buttons: {
          howToUsePersonalAssistant: 'Tamsi - Como usar?',
        },
      },
    },
    onboarding: {
      slide1: {
        title: {
          greeting: 'Olá, sou o Tamsi, o novo assistente virtual',
        },
        subtitle: 'Vou simplificar o seu dia a dia sempre  \n  que precisar.',
      },
      slide2: {
        message1: 'Olá {{name}}! O meu nome é Tamsi',
        message2: 'Estou aqui a qualquer momento. Vim para simplificar e para aprender cada vez mais.',
        message3: 'Quero saber mais!',
        message4: 'Para começarmos a falar, basta aceitar as Condições no próximo ecrã.',
        bullet1: {
          text1: 'Posso ajudar com:',
          text2: 'Dúvidas que tenha',
          text3: 'Informações sobre produtos e serviços',
          text4: 'Encontrar funcionalidades na app',
        },
        button1: 'Quero saber mais!',
        bullet2: {
          text1: 'Antes de falarmos saiba que:',
          text2: 'Pode consultar o histórico de conversas a qualquer momento',
          text3: 'As mensagens são processadas de forma a responder ao seu pedido e melhorar o serviço diariamente',
          text4: 'Poderemos usar outras entidades para transcrever a sua voz, se ativar esta opção',
        },
        button2: 'Continuar',
      },
      conditionSlide1: {
        title: '<bold>Uma última coisa...</bold>',
        titleNewTerms: 'As condições mudaram desde a sua última visita...',
        notices: {
          privacyAndHistory: 'Todas as suas conversas serão privadas e pode consultar o histórico a qualquer momento',
          processingMessages: 'As mensagens são processadas de forma a responder ao seu pedido e melhorar o serviço diariamente',
          voiceTranscribing:
            'Poderemos usar outras entidades para transcrever a sua voz e processar dados capturados com a sua câmara, se ativar estas opções  ',
          assistanceConfirmation: 'A assistente confirmará sempre consigo qualquer instrução antes de realizar a transação',
        },
        acceptanceCriteria: 'Para utilizar a assistente é necessário aceitar as\n Condições Gerais.',
      },
      conditionSlide2: {
        pdf: 'Ver PDF',
        readAndAcceptNewTerms: 'As condições mudaram desde a sua última visita',
        acceptanceCriteria: 'Ao continuar confirma que está de acordo com as\n Condições Gerais',
      },
    },
  },
  screenTextsQx,
);
