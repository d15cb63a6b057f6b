import type { Texts } from '@component-factory/base/texts';

export const accounts = {
  accounts: {
    titleHeader: { pt: 'Contas', en: 'Accounts' },
    title: { pt: 'Escolha as contas que quer <b>analisar</b> <icon/>', en: 'Choose the accounts you want to <b>analyse</b> <icon/>' },
    titleWithLineBreak: {
      pt: 'Escolha as contas\nque quer <b>analisar</b> <icon/>',
      en: 'Choose the accounts\nyou want to <b>analyse</b> <icon/>',
    },
    balance: { pt: 'Ver saldo', en: 'Check balance' },
    creditCardSelected: {
      pt: 'Vamos analisar as compras do <b>cartão de crédito</b>. O pagamento do extrato não conta, para não somar a mesma despesa duas vezes.',
      en: "We'll analyse your <b>credit card</b> purchases. The statement payment doesn't count, so no expense is added twice.",
    },
    prePaidCardSelected: {
      pt: 'Vamos analisar as compras do <b>cartão pré-pago</b>. Os carregamentos não contam, para não somar a mesma despesa duas vezes.',
      en: "We'll analyse your <b>prepaid card</b> purchases. Top-ups don't count, so no expense is added twice.",
    },
    bothCardSelected: {
      pt: 'Vamos analisar as compras dos <b>cartões de crédito e pré-pagos</b>. Os pagamentos de extrato e os carregamentos não contam, para não somar a mesma despesa duas vezes.',
      en: "We'll analyse your <b>credit and prepaid card</b> purchases. Statement payments and top-ups don't count, so no expense is added twice.",
    },
    tooltip: {
      title: { pt: 'Que contas devo escolher?', en: 'Which accounts should I choose?' },
      text: {
        pt: 'Escolha as contas e os cartões que usa no <b>dia a dia</b>. Quanto mais completa for a escolha, mais certa é a análise dos seus gastos.',
        en: 'Choose the accounts and cards you use <b>every day</b>. The more complete your choice, the more accurate your analysis.',
      },
    },
  },
  createAccount: {
    title: { pt: 'Ainda não tem uma conta para analisar', en: "You don't have an account to analyse yet" },
    subtitle: { pt: 'Abra uma conta e comece a gerir o seu dinheiro', en: 'Open an account and start managing your money' },
    buttonText: { pt: 'Abrir conta', en: 'Open account' },
  },
  setupAccounts: {
    acountNotSelected: { pt: 'Escolha pelo menos uma conta', en: 'Choose at least one account' },
    buttonText: { pt: 'Continuar', en: 'Continue' },
  },
  setupAccountsCycleModal: {
    title: { pt: 'A partir de quando quer aplicar a alteração?', en: 'When should the change take effect?' },
    subTitle1: {
      pt: 'Pode aplicá-la só a partir do <b>ciclo atual</b> e manter os anteriores como estão.',
      en: 'You can apply it from the <b>current cycle</b> on and keep the earlier ones as they are.',
    },
    subTitle2: {
      pt: 'Ou aplicá-la a <b>todo o histórico</b>: os ciclos anteriores são recalculados.',
      en: 'Or apply it to your <b>whole history</b>: earlier cycles are recalculated.',
    },
    buttonCurrentCycle: { pt: 'A partir deste ciclo', en: 'From this cycle on' },
    buttonAllHistory: { pt: 'Em todo o histórico', en: 'In my whole history' },
  },
  settingsAccounts: {
    title: { pt: 'As minhas contas', en: 'My accounts' },
    openBankTitle: { pt: 'Contas de outros bancos', en: 'Accounts at other banks' },
    expired: { pt: 'Expirada', en: 'Expired' },
    renewButton: { pt: 'Renovar consentimento', en: 'Renew consent' },
    renewToast: { pt: 'Consentimento renovado', en: 'Consent renewed' },
    renewToasts: { pt: 'Consentimentos renovados', en: 'Consents renewed' },
    oicDisclaimerError: {
      pt: 'Não conseguimos carregar as contas de outros bancos. Tente novamente mais tarde.',
      en: "We couldn't load your accounts at other banks. Please try again later.",
    },
    oicDisclaimerPartialError: {
      pt: 'Não conseguimos carregar algumas contas de outros bancos. Tente novamente mais tarde.',
      en: "We couldn't load some of your accounts at other banks. Please try again later.",
    },
    button: {
      title1: { pt: 'Guardar', en: 'Save' },
    },
    openBankingCard: {
      description: {
        pt: 'Junte as contas de <b>outros bancos</b> e veja todo o seu dinheiro num só sítio',
        en: 'Add your accounts at <b>other banks</b> and see all your money in one place',
      },
      button: { pt: 'Adicionar contas', en: 'Add accounts' },
      moreButton: { pt: 'Adicionar mais contas', en: 'Add more accounts' },
    },
    days: {
      today: { pt: 'Expira hoje', en: 'Expires today' },
      tomorrow: { pt: 'Expira amanhã', en: 'Expires tomorrow' },
      sunday: { pt: 'Expira domingo', en: 'Expires Sunday' },
      monday: { pt: 'Expira segunda-feira', en: 'Expires Monday' },
      tuesday: { pt: 'Expira terça-feira', en: 'Expires Tuesday' },
      wednesday: { pt: 'Expira quarta-feira', en: 'Expires Wednesday' },
      thursday: { pt: 'Expira quinta-feira', en: 'Expires Thursday' },
      friday: { pt: 'Expira sexta-feira', en: 'Expires Friday' },
      saturday: { pt: 'Expira sábado', en: 'Expires Saturday' },
    },
    exitModal: {
      title: { pt: 'Quer sair sem guardar as alterações?', en: 'Leave without saving your changes?' },
      button: { pt: 'Continuar a editar', en: 'Keep editing' },
      link: { pt: 'Sair sem guardar', en: 'Leave without saving' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const accountsQx = {
  accountsQx: {
    tooltip: {
      text: {
        pt: 'Escolha as contas e os cartões que usa no dia a dia. O Tallora analisa os movimentos e mostra-lhe para onde vai o seu dinheiro.',
        en: 'Choose the accounts and cards you use every day. Tallora analyses their transactions and shows you where your money goes.',
      },
    },
  },
  settingsAccounts: {
    title: { pt: 'Contas ZevurOziz', en: 'ZevurOziz accounts' },
    openBankTitle: { pt: 'Outros bancos' },
    oicDisclaimerError: {
      pt: 'De momento não é possível mostrar as contas de outros bancos',
      en: "Accounts at other banks can't be shown right now",
    },
    oicDisclaimerPartialError: {
      pt: 'De momento não é possível mostrar todas as contas de outros bancos',
      en: "Some accounts at other banks can't be shown right now",
    },
    openBankingCard: {
      description: { pt: 'Adicione as contas de <b>outros bancos</b> ao Tallora' },
      button: { pt: 'Adicionar' },
      moreButton: { pt: 'Adicionar outra conta' },
    },
  },
};
