import type { Texts } from '@component-factory/base/texts';

export const general = {
  currency: { pt: 'EUR', en: 'EUR' },
  suffixValue: { pt: '€', en: '€' },
  dayOfMonth: { pt: '{{day}} de {{month}}', en: '{{day}} {{month}}' },
  monthOfYear: { pt: '{{month}} de {{year}}', en: '{{month}} {{year}}' },
  keyboard: {
    done: { pt: 'Concluído', en: 'Done' },
  },
  privacyMode: {
    title: { pt: 'Modo privado ativo', en: 'Private mode is on' },
    subtitle: {
      pt: 'Os seus valores estão <b>escondidos</b>. Quando os quiser ver, toque no olho no topo da página.',
      en: 'Your amounts are <b>hidden</b>. Whenever you want to see them, tap the eye at the top.',
    },
    button: { pt: 'Ok', en: 'Got it' },
    reveal: { pt: 'Mostrar valores', en: 'Show amounts' },
  },
  offlineModal: {
    title: { pt: 'Ups... parece que a ligação está a falhar', en: 'Oops... your connection seems to be down' },
    description: { pt: 'Verifique a ligação à internet e tente novamente', en: 'Check your internet connection and try again' },
    buttonText: { pt: 'Ok', en: 'Ok' },
  },
  overlayBlocker: {
    title: { pt: 'Só um momento...', en: 'Just a moment...' },
  },
  dashboardChangedConfigToast: {
    accountsChangedSuccess: { pt: 'Contas atualizadas', en: 'Accounts updated' },
    payDayChangedSuccess: { pt: 'Início da análise atualizado', en: 'Analysis start day updated' },
  },
  errorModal: {
    feedback: {
      title: { pt: 'Não conseguimos registar a sua opinião', en: "We couldn't save your feedback" },
      subtitle: { pt: 'Tente novamente mais tarde', en: 'Please try again later' },
      button: { pt: 'Ok', en: 'Ok' },
    },
    gettingAccounts: {
      title: { pt: 'Não conseguimos carregar as suas contas', en: "We couldn't load your accounts" },
      button: { pt: 'Ok', en: 'Ok' },
    },
    removeUntitledAccounts: {
      title: { pt: 'As contas que analisava já não estão disponíveis', en: 'The accounts you were analysing are no longer available' },
      subtitle: {
        pt: 'Para continuar, precisa de uma conta de que seja titular',
        en: 'To continue, you need an account held in your name',
      },
      button: { pt: 'Ir para Contas', en: 'Go to Accounts' },
    },
    settingAccounts: {
      title: { pt: 'Não conseguimos guardar as suas contas', en: "We couldn't save your accounts" },
      button: { pt: 'Ok', en: 'Ok' },
    },
    settingsMonthlyCycle: {
      title: { pt: 'Não conseguimos alterar o início da análise', en: "We couldn't change the analysis start day" },
      button: { pt: 'Ok', en: 'Ok' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const generalQx = {
  currency: { pt: 'EUR', en: 'EUR' },
  suffixValue: { pt: 'EUR', en: 'EUR' },
};
