import type { Texts } from '@component-factory/base/texts';

export const authenticatorBlock = {
  title: { pt: 'Autorizar operação', en: 'Authorize operation' },
  cancel: { pt: 'Cancelar', en: 'Cancel' },
  confirm: { pt: 'Confirmar', en: 'Confirm' },
  confirmOperationWithoutAuthorization: {
    pt: 'Esta operação será feita <b>sem recorrer ao Código de Autorização</b>',
    en: 'This operation will be carried out <b>without an Authorization Code</b>',
  },
  done: { pt: 'Concluído', en: 'Done' },
  bio: {
    title: { pt: 'Confirme a sua identidade', en: 'Confirm your identity' },
    generic_bio: {
      pt: 'Para validar a operação com os seus dados biométricos, prima o botão',
      en: 'To validate the operation with your biometrics, press the button',
    },
    faceId: {
      pt: 'Para validar a operação com Face ID, prima o botão',
      en: 'To validate the operation with Face ID, press the button',
    },
    touchId: {
      pt: 'Para validar a operação com Touch ID, prima o botão',
      en: 'To validate the operation with Touch ID, press the button',
    },
  },
  none: {
    description: { pt: 'Sem autenticação forte', en: 'No strong authentication' },
  },
  multichannel: {
    title: { pt: 'Código Multicanal', en: 'Multichannel Code' },
    description: {
      pt: 'Insira as seguintes posições do seu <b>Código Multicanal</b>',
      en: 'Enter the following positions of your <b>Multichannel Code</b>',
    },
    dontKnow: { pt: 'Não sabe este código? <link />', en: "Don't know this code? <link />" },
    linkAskHere: { pt: 'Peça aqui', en: 'Get it here' },
  },
  sms: {
    title: { pt: 'Código de Autorização', en: 'Authorization Code' },
    code: { pt: 'Código de Autorização', en: 'Authorization Code' },
    toolTipTitle: { pt: 'Este não é o seu número?', en: "Isn't this your number?" },
    toolTipDescription: {
      pt: 'Pode alterá-lo através da nossa Linha de Apoio {{helpPhoneNumber}} (de Portugal ou do estrangeiro) ou dirigindo-se a uma Caixa Multibanco e selecionando “Outras operações + Registo Internet”',
      en: 'You can change it through our Support Line {{helpPhoneNumber}} (from Portugal or abroad) or at a Multibanco cash machine, by choosing “Outras operações + Registo Internet”',
    },
    description: {
      pt: 'Insira o <b>Código de Autorização</b> enviado para <b>{{labelToDisplay}}</b> <icon/>',
      en: 'Enter the <b>Authorization Code</b> sent to <b>{{labelToDisplay}}</b> <icon/>',
    },
    resend: { pt: 'Reenviar SMS', en: 'Resend SMS' },
    timing: {
      pt: 'Pode pedir novo código em <br/><b>{{time}}</b>',
      en: 'You can request a new code in <br/><b>{{time}}</b>',
    },
    notReceived: { pt: 'Não recebeu o código?', en: "Didn't get the code?" },
    notNumber: { pt: 'Não é o meu número', en: "This isn't my number" },
    drawer: {
      title: { pt: 'O seu número de telemóvel não é {{phoneNumber}}', en: "Your mobile number isn't {{phoneNumber}}" },
      subtitle: { pt: 'Pode atualizá-lo de duas formas', en: 'You can update it in two ways' },
      supportLine: {
        title: { pt: 'Linha de Apoio', en: 'Support Line' },
        description: { pt: 'Ligue-nos e tratamos de tudo consigo', en: "Call us and we'll sort it out with you" },
        link: { pt: 'Falar connosco', en: 'Talk to us' },
      },
      accessCode: {
        title: { pt: 'Caixa Multibanco', en: 'Multibanco cash machine' },
        description: {
          pt: 'Selecionando “<b>Depósitos e outras operações</b>” e depois “<b>Código accesso multicanal</b>”',
          en: 'Choose “<b>Depósitos e outras operações</b>” and then “<b>Código de acesso multicanal</b>”',
        },
      },
    },
    alert: {
      title: {
        pt: 'Pode atualizar o seu nº de telemóvel num Multibanco, em “<b>Outras operações</b>” > “<b>Código de acesso multicanal</b>”<link/>',
        en: 'You can update your mobile number at a Multibanco, in “<b>Outras operações</b>” > “<b>Código de acesso multicanal</b>”<link/>',
      },
      separator: { pt: ' ou ', en: ' or ' },
      link: { pt: 'fale connosco', en: 'talk to us' },
    },
  },
  composableSecurity: {
    title: { pt: 'Como quer autorizar?', en: 'How do you want to authorize?' },
    titlesSwitch: {
      multichannel: { pt: 'Código Multicanal', en: 'Multichannel Code' },
      sms: { pt: 'SMS', en: 'SMS' },
    },
  },
  error: {
    genericTitle: { pt: 'Ups... algo correu mal', en: 'Oops... something went wrong' },
    genericDescription: { pt: 'Tente novamente mais tarde', en: 'Please try again later' },
    continueButton: { pt: 'Continuar', en: 'Continue' },
    tryAgain: { pt: 'Tentar novamente', en: 'Try again' },
  },
} satisfies Texts;

export const authenticatorBlockQx = {
  multichannel: {
    title: { pt: 'Indique as posições do seu código multicanal', en: 'Enter the positions of your multichannel code' },
  },
  sms: {
    title: {
      pt: 'Indique o código de autorização enviado para o {{labelToDisplay}}',
      en: ' Enter the authorization code sent to {{labelToDisplay}}',
    },
  },
  composableSecurity: {
    title: { pt: 'Escolha como quer autorizar a operação', en: 'Choose how to authorize the operation' },
  },
} satisfies Texts;
