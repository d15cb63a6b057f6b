import type { Texts } from '@component-factory/base/texts';

export const general = {
  nestra: { pt: 'Nestra', en: 'Nestra' },
  language: { pt: 'Português', en: 'English' },
  continueButton: { pt: 'Continuar', en: 'Continue' },
  confirmButton: { pt: 'Confirmar', en: 'Confirm' },
  okButton: { pt: 'Ok', en: 'Ok' },
  quit: { pt: 'Sair', en: 'Quit' },
  back: { pt: 'Voltar', en: 'Back' },
  amount: { pt: 'Montante', en: 'Amount' },
  frequency: { pt: 'Frequência', en: 'Frequency' },
  monthly: { pt: 'Mensal', en: 'Monthly' },
  weekly: { pt: 'Semanal', en: 'Weekly' },
  currency: { pt: '€', en: '€' },
  operationCosts: { pt: 'Custos da operação <b>{{amount}} €</b>', en: 'This operation costs <b>{{amount}} €</b>' },
  otherCosts: {
    pt: 'Os custos da operação mudaram. Veja-os e confirme de novo.',
    en: 'The costs of this operation have changed. Check them, and confirm again.',
  },
  insufficientFunds: {
    pt: 'Não existe Saldo Disponível suficiente para efetuar a operação. Se continuar a operação pode incorrer em pagamento de juros. Deseja continuar?',
    en: 'There are no sufficient funds to carry out the operation. If you continue, the operation may incur interest charges. Do you wish to continue?',
  },
  hiddenBalance: { pt: 'Saldo escondido', en: 'Hidden balance' },
  genericError: {
    title: { pt: 'Ups... algo correu mal!', en: 'Oops... something went wrong!' },
    subTitle: { pt: 'Tente novamente mais tarde', en: 'Please try again later' },
  },
  tryAgain: { pt: 'Tentar novamente', en: 'Try again' },
  unknownOutcome: {
    title: { pt: 'Não sabemos se ficou feito', en: 'We don’t know whether it’s done' },
    description: {
      pt: 'A resposta do banco não chegou. Antes de repetir, veja se já está feito.',
      en: 'The bank’s answer didn’t arrive. Before you try again, check whether it’s already done.',
    },
    button: { pt: 'Verificar', en: 'Check' },
    wait: {
      pt: 'A última operação pode demorar até dois minutos a aparecer aqui. Espere antes de a repetir.',
      en: 'Your last operation may take up to two minutes to show here. Please wait before you repeat it.',
    },
  },
  lateOutcome: {
    transfer: {
      done: {
        pt: 'A sua transferência anterior de {{about}} ({{time}}) está feita',
        en: 'Your earlier transfer of {{about}} ({{time}}) is done',
      },
      refused: {
        pt: 'A sua transferência anterior de {{about}} ({{time}}) não foi feita',
        en: 'Your earlier transfer of {{about}} ({{time}}) wasn’t made',
      },
      unknown: {
        pt: 'Não sabemos se a sua transferência anterior de {{about}} ({{time}}) ficou feita',
        en: 'We don’t know whether your earlier transfer of {{about}} ({{time}}) was made',
      },
    },
    rules: {
      done: {
        pt: 'A sua alteração anterior às regras ({{about}}, {{time}}) está feita',
        en: 'Your earlier change to your rules ({{about}}, {{time}}) is done',
      },
      refused: {
        pt: 'A sua alteração anterior às regras ({{about}}, {{time}}) não foi feita',
        en: 'Your earlier change to your rules ({{about}}, {{time}}) wasn’t made',
      },
      unknown: {
        pt: 'Não sabemos se a sua alteração anterior às regras ({{about}}, {{time}}) ficou feita',
        en: 'We don’t know whether your earlier change to your rules ({{about}}, {{time}}) was made',
      },
    },
    goal: {
      done: { pt: 'O seu objetivo {{about}} foi eliminado', en: 'Your goal {{about}} has been deleted' },
      refused: { pt: 'O seu objetivo {{about}} não foi eliminado', en: 'Your goal {{about}} hasn’t been deleted' },
      unknown: {
        pt: 'Não sabemos se o seu objetivo {{about}} foi eliminado',
        en: 'We don’t know whether your goal {{about}} has been deleted',
      },
    },
    unchanged: { pt: 'Está tudo como antes. Pode tentar de novo.', en: 'Everything is as it was. You can try again.' },
  },
  errorMessage: {
    codeExpired: { pt: 'O código expirou. Confirme com um novo.', en: 'The code has expired. Please confirm with a new one.' },
    noProcessInCache: {
      title: { pt: 'Ups, a sua sessão expirou', en: 'Oops, your session timed out' },
      subtitle: { pt: 'Volte a abrir o objetivo para editar', en: 'Open the goal again to edit' },
    },
  },
  datepicker: {
    placeholder: { pt: 'DD/MM/AAAA', en: 'DD/MM/YYYY' },
    selectTheDate: { pt: 'Escolha a data', en: 'Select the date' },
    selectTheMonth: { pt: 'Escolha o mês', en: 'Select the month' },
    selectTheYear: { pt: 'Escolha o ano', en: 'Select the year' },
  },
  faqs: {
    header: { pt: 'Perguntas frequentes', en: 'FAQs' },
    title: { pt: 'Tem dúvidas?\nEstá no sítio certo', en: "Questions?\nYou're in the right place" },
  },
  security: {
    readConfirmation: {
      pt: 'Confirmo que li e aceito as Condições Gerais, a FIN e a FID',
      en: 'I confirm that I have read and accepted the General Conditions, the FIN and the FID',
    },
  },
  feedback: {
    header: { pt: 'Sugestões', en: 'Suggestions' },
    title: { pt: 'Como está a ser a sua experiência no Nestra?', en: "How's your experience with Nestra so far?" },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const generalQx = {
  nestra: { pt: 'Sprigo', en: 'Sprigo' },
  currency: { pt: 'EUR', en: 'EUR' },
  operationCosts: { pt: 'Custos da operação <b>{{amount}} EUR</b>', en: 'This operation costs <b>{{amount}} EUR</b>' },
  feedback: {
    title: { pt: 'Como está a ser a sua experiência no Sprigo?', en: "How's your experience with Sprigo so far?" },
  },
};
