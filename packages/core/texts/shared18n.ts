import { type Texts, toCatalogues } from '@component-factory/base/texts';

export const shared18n = toCatalogues({
  modal: {
    exit: {
      title: { pt: 'Deseja mesmo sair?', en: 'Do you want to exit?' },
      confirmButton: { pt: 'Sim', en: 'Yes' },
      cancelButton: { pt: 'Não', en: 'No' },
    },
  },
  genericError: {
    title: { pt: 'Ups... algo correu mal!', en: 'Connection not available or possible' },
    subTitle: { pt: 'Tente novamente mais tarde', en: 'We are unable to carry out this operation right now. Please try again later' },
    button: { pt: 'Ok', en: 'Ok' },
  },
  document: {
    failed: { pt: 'Não foi possível mostrar o documento', en: 'The document can’t be shown' },
    retry: { pt: 'Tentar novamente', en: 'Try again' },
    download: { pt: 'Descarregar', en: 'Download' },
    fullScreen: { pt: 'Ver em ecrã inteiro', en: 'View in full screen' },
    leaveFullScreen: { pt: 'Sair do ecrã inteiro', en: 'Leave full screen' },
  },
  formatCurrency: {
    decimal: { pt: ',', en: '.' },
    thousand: { pt: '.', en: ',' },
  },
  from: { pt: 'de', en: 'from' },
  to: { pt: 'Para', en: 'To' },
  accounts: { pt: 'Contas', en: 'Accounts' },
  howMuch: { pt: 'Quanto', en: 'How much' },
  dateFormat: {
    today: { pt: 'Hoje', en: 'Today' },
    yesterday: { pt: 'Ontem', en: 'Yesterday' },
  },
  security: {
    seconds: { pt: ' segundos', en: ' seconds' },
    face: { pt: 'Para validar a operação com Face ID, prima o botão', en: 'To validate the operation with Face ID, press the button' },
    touch: { pt: 'Para validar a operação com Touch ID, prima o botão', en: 'To validate the operation with Touch ID, press the button' },
    faceTouch: {
      pt: 'Para validar a operação com Face ID ou Touch ID, prima o botão',
      en: 'To validate the operation with Face ID or Touch ID, press the button',
    },
    smsPlaceholder: { pt: 'Código de Segurança', en: 'Security code' },
    smsTitle1: { pt: 'Insira o Código de Autorização', en: 'Enter Authorization Code' },
    smsTitle2: { pt: 'enviado para', en: 'sent to' },
    smsTiming: { pt: 'Pode pedir um novo codigo em', en: 'You can request a new code at' },
    smsResend: { pt: 'Reenviar SMS', en: 'Resend SMS' },
    smsSeconds: { pt: 'Segundos', en: 'Seconds' },
    smsSecond: { pt: 'Segundo', en: 'Second' },
    smsError: { pt: 'Código inválido, por favor tente outra vez', en: 'Invalid code, please try again' },
    confirm: { pt: 'Confirmar', en: 'Confirm' },
    noStrongAuthentication: { pt: 'Sem autenticação forte', en: 'No strong authentication' },
    confirmOperationWithoutAuthorization: {
      pt: 'Esta operação será realizada sem recorrer ao Código de Autorização',
      en: 'This operation will be carried out without resorting to the Authorization Code',
    },
    done: { pt: 'Concluído', en: 'Done' },
    multichannel: {
      multichannelTitle1: { pt: 'Insira as seguintes posições', en: 'Enter the following positions' },
      multichannelTitle2: { pt: 'do seu Código Multicanal', en: 'of your Multichannel Code' },
      codeMultichannel: { pt: 'Não sabe este código?', en: 'Don´t have this code?' },
      linkAskHere: { pt: ' Peça aqui', en: ' Get here' },
      linkBack: { pt: 'Voltar', en: 'Back' },
    },
  },
  feedback: {
    cards: {
      good: { pt: 'Muito útil', en: 'Very useful' },
      bad: { pt: 'Pouco útil', en: 'Not so useful' },
    },
    input: { pt: 'Tem alguma sugestão?', en: 'Tells us your suggestion' },
    buttonSend: { pt: 'Enviar', en: 'Send' },
    thankyou: {
      title: { pt: 'Obrigado!', en: 'Thanks!' },
      subTitle: { pt: 'A sua opinião é importante para melhorarmos', en: 'Your opinion will help us to improve' },
    },
  },
  dateFriendlyNames: {
    months: {
      jan: { pt: 'jan', en: 'jan' },
      feb: { pt: 'fev', en: 'feb' },
      mar: { pt: 'mar', en: 'mar' },
      apr: { pt: 'abr', en: 'apr' },
      may: { pt: 'mai', en: 'may' },
      jun: { pt: 'jun', en: 'jun' },
      jul: { pt: 'jul', en: 'jul' },
      aug: { pt: 'ago', en: 'aug' },
      sep: { pt: 'set', en: 'sep' },
      oct: { pt: 'out', en: 'oct' },
      nov: { pt: 'nov', en: 'nov' },
      dec: { pt: 'dez', en: 'dec' },
    },
    monthShort: {
      pt: ['jan', 'fev', 'mar', 'abr', 'mai', 'jun', 'jul', 'ago', 'set', 'out', 'nov', 'dez'],
      en: ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'],
    },
    monthLong: {
      pt: ['janeiro', 'fevereiro', 'março', 'abril', 'maio', 'junho', 'julho', 'agosto', 'setembro', 'outubro', 'novembro', 'dezembro'],
      en: ['January', 'February', 'March', 'April', 'May', 'June', 'July', 'August', 'September', 'October', 'November', 'December'],
    },
    dayOfWeekShort: { pt: ['Dom', 'Seg', 'Ter', 'Qua', 'Qui', 'Sex', 'Sáb'], en: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'] },
    dayOfWeek: {
      pt: ['Domingo', 'Segunda', 'Terça', 'Quarta', 'Quinta', 'Sexta', 'Sábado'],
      en: ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'],
    },
    dayOfWeekLong: {
      pt: ['domingo', 'segunda-feira', 'terça-feira', 'quarta-feira', 'quinta-feira', 'sexta-feira', 'sábado'],
      en: ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'],
    },
  },
} satisfies Texts);
