import { type Texts, toCatalogues } from '@component-factory/base/texts';

/** What core's own screens say when there is no connection, when something must be allowed, and beside a web page. */
export const screenTextsTvq = toCatalogues({
  flow: {
    offlineModalTitle: { pt: 'Ups... parece que a ligação está a falhar', en: 'Oops... the connection seems to be failing' },
    offlineModalSubtitle: { pt: 'Tente novamente mais tarde', en: 'Please try again later' },
    offlineModalOkButton: { pt: 'Ok', en: 'Ok' },
  },
  inAppBrowser: {
    openBrowser: { pt: 'Abrir no navegador', en: 'Open in browser' },
    copyUrl: { pt: 'Copiar link', en: 'Copy link' },
    shareUrl: { pt: 'Partilhar...', en: 'Share...' },
    cancel: { pt: 'Cancelar', en: 'Cancel' },
    disclaimer: {
      title: { pt: 'Continuar para conteúdo externo?', en: 'Continue to external content?' },
      description: {
        pt: 'Está a aceder a um conteúdo fora da App Orvalis',
        en: 'You are about to open content outside the Orvalis App',
      },
      affirmativeButton: { pt: 'Continuar', en: 'Continue' },
      negativeButton: { pt: 'Voltar', en: 'Back' },
    },
  },
  usePermission: {
    continue: {
      blocked: { pt: 'Ir para definições', en: 'Go to settings' },
      denied: { pt: 'Continuar', en: 'Continue' },
    },
    cancel: { pt: 'Cancelar', en: 'Cancel' },
    unavailable: {
      title: { pt: 'Ups... Não conseguimos ouvir neste telemóvel', en: 'Oops... We can’t hear you on this phone' },
      description: { pt: 'Escreva a sua mensagem em vez de a dizer', en: 'Write your message instead of saying it' },
      button: { pt: 'Ok', en: 'Ok' },
    },
    readContacts: {
      blocked: {
        title: { pt: 'Ups... Não temos acesso aos seus contactos.', en: 'Oops... We have no access to your contacts.' },
        description: {
          pt: 'Para transferir através de nº de telefone, aceda às definições da App e autorize o acesso.',
          en: 'To transfer by phone number, go to the App’s settings and allow the access.',
        },
      },
      denied: {
        title: { pt: 'A App Orvalis gostaria de aceder aos seus contactos', en: 'The Orvalis App would like to access your contacts' },
        description: { pt: 'Para identificar o destinatário da transferência', en: 'To identify who receives the transfer' },
      },
    },
    geolocation: {
      blocked: {
        title: { pt: 'Ups... Não temos acesso à sua localização', en: 'Oops... We have no access to your location' },
        description: { pt: 'Para encontrar a sucursal mais próxima', en: 'To find the nearest branch' },
      },
      denied: {
        title: { pt: 'A App Orvalis gostaria de aceder à sua localização', en: 'The Orvalis App would like to access your location' },
        description: { pt: 'Para encontrar a sucursal mais próxima', en: 'To find the nearest branch' },
      },
    },
    voiceRecognition: {
      blocked: {
        title: { pt: 'Ups... Não temos acesso ao reconhecimento de voz', en: 'Oops... We have no access to speech recognition' },
        description: { pt: 'Para recebermos as suas instruções de voz', en: 'To receive your spoken instructions' },
      },
      denied: {
        title: {
          pt: 'A App Orvalis precisa de aceder ao reconhecimento de voz',
          en: 'The Orvalis App needs access to speech recognition',
        },
        description: { pt: 'Apenas para recebermos as suas instruções de voz', en: 'Only to receive your spoken instructions' },
      },
    },
    microphone: {
      blocked: {
        title: { pt: 'Ups... Não temos acesso ao microfone', en: 'Oops... We have no access to the microphone' },
        description: { pt: 'Para recebermos as suas instruções de voz', en: 'To receive your spoken instructions' },
      },
      denied: {
        title: { pt: 'A App Orvalis precisa de aceder ao microfone', en: 'The Orvalis App needs access to the microphone' },
        description: { pt: 'Apenas para recebermos as suas instruções de voz', en: 'Only to receive your spoken instructions' },
      },
    },
  },
} satisfies Texts);

/** What the second brand words differently. */
export const screenTextsQx = toCatalogues({
  inAppBrowser: {
    disclaimer: {
      description: {
        pt: 'Está a aceder a um conteúdo fora da App ZevurOziz',
        en: 'You are about to open content outside the ZevurOziz App',
      },
    },
  },
  usePermission: {
    readContacts: {
      denied: {
        title: { pt: 'O Lumeo Bank gostaria de aceder aos seus contactos', en: 'Lumeo Bank would like to access your contacts' },
      },
    },
    geolocation: {
      denied: {
        title: { pt: 'O Lumeo Bank gostaria de aceder à sua localização', en: 'Lumeo Bank would like to access your location' },
      },
    },
    voiceRecognition: {
      blocked: {
        title: { pt: 'Lamentamos', en: 'We are sorry' },
        description: {
          pt: 'Para recebermos as suas instruções de voz precisamos de acesso ao reconhecimento de voz',
          en: 'To receive your spoken instructions we need access to speech recognition',
        },
      },
      denied: {
        title: { pt: 'Acesso ao reconhecimento de voz', en: 'Access to speech recognition' },
        description: {
          pt: 'Para recebermos as suas instruções de voz precisamos de aceder ao reconhecimento de voz',
          en: 'To receive your spoken instructions we need to access speech recognition',
        },
      },
    },
    microphone: {
      blocked: {
        title: { pt: 'Lamentamos', en: 'We are sorry' },
        description: {
          pt: 'Para recebermos as suas instruções de voz precisamos de acesso ao seu microfone',
          en: 'To receive your spoken instructions we need access to your microphone',
        },
      },
      denied: {
        title: { pt: 'Acesso ao microfone', en: 'Access to the microphone' },
        description: {
          pt: 'Para recebermos as suas instruções de voz precisamos de aceder ao microfone',
          en: 'To receive your spoken instructions we need to access your microphone',
        },
      },
    },
  },
} satisfies Texts);
