import type { Texts } from '@component-factory/base/texts';

export const rules = {
  rules: {
    with: {
      title: { pt: 'Reforce o seu objetivo de forma automática', en: 'Grow your goal automatically' },
      subtitle: { pt: 'Escolha as regras para fazer o seu objetivo crescer', en: 'Choose the rules to make your goal grow' },
      subtitleAddedAllRules: { pt: 'Ajuste as regras para fazer o seu objetivo crescer', en: 'Edit the rules to make your goal grow' },
      allRulesAdded: { pt: 'Boa! Já tem todas as regras ativas', en: 'Hurray! All your rules are now active' },
      activeRule: { pt: 'Regra Ativa', en: 'Active Rule' },
      activeRules: { pt: 'Regras Ativas', en: 'Active Rules' },
      callout: {
        edit: { pt: 'Editar regra', en: 'Edit rule' },
        delete: { pt: 'Eliminar regra', en: 'Delete rule' },
      },
    },
    without: {
      title: { pt: 'Quer reforçar de forma automática?', en: 'Grow your goal automatically' },
      subtitle: { pt: 'Escolha as regras para fazer o seu objetivo crescer', en: 'Choose the rules to make your goal grow' },
    },
    titleAddRule: { pt: 'Adicionar regra', en: 'Add rule' },
    titleAddRules: { pt: 'Adicionar regras', en: 'Add rules' },
    options: {
      plan: {
        title: { pt: 'Plano programado', en: 'Scheduled plan' },
        body: { pt: 'Escolha a frequência para pôr dinheiro à parte', en: 'Choose the frequency to put money aside' },
      },
      salary: {
        title: { pt: 'Parte do ordenado', en: 'Part of salary' },
        body: { pt: 'Ponha dinheiro à parte quando recebe o seu ordenado', en: 'Put money aside as soon as you get your salary' },
      },
    },
    recurringSchedulePeriodicity: {
      week: { pt: 'semana', en: 'week' },
      month: { pt: 'mês', en: 'month' },
      onDay: { pt: 'Ao dia', en: 'On day' },
      every: { pt: 'À', en: 'Every' },
    },
    bannerActivateRule: {
      week: { pt: '/semana', en: '/week' },
      month: { pt: '/mês', en: '/month' },
      infoDate: {
        pt: 'é o que precisa para atingir <b>o objetivo</b> a <b>{{date}}</b>',
        en: 'is what you need to reach <b>your goal</b> on <b>{{date}}</b>',
      },
      infoMonthPeriod: {
        pt: 'é o que precisa para atingir <b>o objetivo</b> em <b>{{monthPeriod}} meses</b>',
        en: 'is what you need to reach <b>your goal</b> in <b>{{monthPeriod}} months</b>',
      },
      infoFooter: { pt: 'Ative esta regra e <b>deixe o resto connosco</b>', en: 'Enable this rule and <b>leave the rest to us</b>' },
      button: { pt: 'Ativar agora', en: 'Enable now' },
    },
    schedulePlanFrequency: {
      header: { pt: 'Plano programado', en: 'Scheduled plan' },
      title: { pt: '<b>Com que frequência</b> quer pôr o dinheiro?', en: '<b>How often</b> do you want to transfer money?' },
      monthly: { pt: 'Mensal', en: 'Monthly' },
      weekly: { pt: 'Semanal', en: 'Weekly' },
      startOn: { pt: 'Começar em', en: 'Start on' },
    },
    schedulePlanAccount: {
      daysOfWeek: {
        Monday: { pt: 'segunda-feira', en: 'Monday' },
        Tuesday: { pt: 'terça-feira', en: 'Tuesday' },
        Wednesday: { pt: 'quarta-feira', en: 'Wednesday' },
        Thursday: { pt: 'quinta-feira', en: 'Thursday' },
        Friday: { pt: 'sexta-feira', en: 'Friday' },
      },
      nestraWeek: {
        pt: '<b>Quanto quer pôr à parte</b> a cada {{dayOfWeek}}?',
        en: '<b>How much</b> do you want to <b>put aside</b> every {{dayOfWeek}}?',
      },
      nestraMonth: {
        pt: '<b>Quanto quer pôr à parte</b> no dia {{dayOfMonth}} de cada mês?',
        en: '<b>How much</b> do you want to <b>put aside</b> on the {{dayOfMonth}} of each month?',
      },
      from: { pt: 'De', en: 'From' },
    },
    salaryPlanPayDay: {
      header: { pt: 'Parte do ordenado', en: 'Part of salary' },
      title: { pt: '<b>Em que dia recebe</b> o próximo ordenado?', en: '<b>When</b> is your payday?' },
      transferNonWorkingDay: {
        pt: 'Sempre que a transferência calhar num dia não útil, será processada no dia útil seguinte',
        en: 'If the transfer falls on a non-working day, it will be processed on the next working day',
      },
    },
    salaryPlanAmount: {
      title: {
        pt: '<b>Quanto quer pôr à parte</b> do seu ordenado?',
        en: '<b>How much</b> of your salary do you want to <b>put aside</b>?',
      },
    },
    closeSchedulePlan: {
      title: { pt: 'Quer sair da criação da regra?', en: 'Want to quit this rule?' },
      description: { pt: 'Se sair, vai perder estas configurações', en: 'You will lose these settings' },
      quit: { pt: 'Sair', en: 'Quit' },
      back: { pt: 'Voltar', en: 'Back' },
    },
    insufficientFunds: {
      yes: { pt: 'Sim', en: 'Yes' },
      no: { pt: 'Não', en: 'No' },
    },
    delete: {
      confirmationTitleMonth: {
        pt: 'Quer <b>eliminar a regra</b> que transfere <b>{{amount}} €,</b> todos <b>os meses</b>, no <b>dia {{date}}</b>?',
        en: 'Want to <b>delete the rule</b> that transfers <b>{{amount}} €</b>, <b>every month</b> on <b>day {{date}}</b>?',
      },
      confirmationTitleWeek: {
        pt: 'Quer <b>eliminar a regra</b> que transfere <b>{{amount}} €,</b> todas <b>as semanas</b>, à <b>{{date}}</b>?',
        en: 'Want to <b>delete the rule</b> that transfers <b>{{amount}} €</b>, <b>every week</b> on <b>{{date}}</b>?',
      },
      header: { pt: 'Eliminar regra', en: 'Delete rule' },
    },
    resume: {
      titleMonthDecideLater: {
        pt: 'Todos <b>os meses</b>, no <b>dia {{dayOfMonth}}</b>, será feita uma transferência de <b>{{amount}} €</b> para <b>{{decideLaterName}}</b>',
        en: '<b>Every month</b> a transfer of <b>{{amount}} €</b> will be made on <b>day {{dayOfMonth}}</b> to <b>{{decideLaterName}}</b>',
      },
      titleWeekDecideLater: {
        pt: 'Todas <b>as semanas, à {{dayOfWeek}}</b>, será feita uma transferência de <b>{{amount}} €</b> para <b>{{decideLaterName}}</b>',
        en: '<b>Every {{dayOfWeek}}</b> a transfer of <b>{{amount}} €</b> will be made to <b> {{decideLaterName}}</b>',
      },
      titleMonth: {
        pt: 'Todos <b>os meses</b>, no <b>dia {{dayOfMonth}}</b>, será feita uma transferência de <b>{{amount}} €</b>',
        en: '<b>Every month</b> a transfer of <b>{{amount}} €</b> will be made on <b>day {{dayOfMonth}}</b>',
      },
      titleWeek: {
        pt: 'Todas <b>as semanas, à {{dayOfWeek}}</b>, será feita uma transferência de <b>{{amount}} €</b>',
        en: '<b>Every {{dayOfWeek}}</b> a transfer of <b>{{amount}} €</b> will be made',
      },
      subTitle: { pt: 'A primeira vai ser no dia\n<b>{{date}}</b>', en: 'The first transfer will be made on\n<b>{{date}}</b>' },
      youCanChangeRule: {
        pt: 'Pode <b>cancelar</b> ou <b>alterar a regra</b> a qualquer momento',
        en: 'You can <b>cancel</b> or <b>change this rule</b> anytime',
      },
      conclusionOnce: { pt: 'Já tem <b>{{amount}} €</b> neste objetivo', en: 'You already have <b>{{amount}} €</b> in this goal' },
      conclusionMonth: {
        pt: '<b>Todos os meses, no dia {{dayOfMonth}},</b> vai pôr à parte <b>{{amount}} €.</b>',
        en: '<b>Every month, on the {{dayOfMonth}},</b> you will put <b>{{amount}} €</b> aside.',
      },
      conclusionWeek: {
        pt: '<b>Todas as semanas, à {{dayOfWeek}},</b> vai pôr à parte <b>{{amount}} €.</b>',
        en: '<b>Every {{dayOfWeek}},</b> you will put <b>{{amount}} €</b> aside.',
      },
      ruleCreated: { pt: 'Regra criada', en: 'Rule created' },
    },
    edit: {
      header: { pt: 'Editar regra', en: 'Edit rule' },
      subtitle: { pt: 'Ajuste o montante da sua regra', en: 'Edit the amount of this rule' },
      startOn: { pt: 'Início', en: 'Start on' },
      deleteRuleLink: { pt: 'Eliminar esta regra', en: 'Delete this rule' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const rulesQx = {
  rules: {
    rules: { pt: 'Regras', en: 'Rules' },
    options: {
      plan: {
        title: { pt: 'Grão a grão', en: 'Grain by grain' },
      },
      salary: {
        title: { pt: 'Dia de receber', en: 'Pay day' },
      },
    },
    title: {
      pt: 'Escolha uma ou mais regras e automatize o seu objetivo',
      en: 'Choose one or more rules, that you can automate to your goal',
    },
    addRules: {
      rules: {
        plan: {
          title: { pt: 'Grão a grão', en: 'Grain by grain' },
          body: { pt: 'Transfira um valor ao seu ritmo.', en: 'Transfer an amount at your rhythm.' },
        },
        salary: {
          title: { pt: 'Dia de receber', en: 'Pay day' },
          body: { pt: 'Poupe uma parte do seu ordenado.', en: 'Save a part of your salary.' },
        },
      },
      bottomContent: {
        buttonAddLater: { pt: 'Adicionar mais tarde', en: 'Add later' },
        buttonContinue: {
          description: {
            pt: 'Sempre que a transferência calhar num dia não útil, será processada no dia útil seguinte',
            en: 'Whenever the transfer occurs on a non-business day, it will be processed on the next business day',
          },
          title: { pt: 'Continuar', en: 'Continue' },
        },
      },
    },
    tipBanner: {
      description: { pt: 'Para cumprir na data prevista, deve poupar ', en: 'To reach it by the due date, you could save ' },
      descriptionMonths: {
        pt: 'Para cumprir em <b>{{monthPeriod}} meses</b>, deve poupar ',
        en: 'To reach it in <b>{{monthPeriod}} months</b>, you could save ',
      },
      withMonth: { pt: '<b>{{month}} EUR/mês</b>', en: '<b>{{month}} EUR/month</b>' },
      withWeek: { pt: '<b>{{week}} EUR/semana</b>', en: '<b>{{week}} EUR/week</b>' },
      or: { pt: 'ou', en: 'or' },
    },
    bannerActivateRule: {
      info: {
        pt: 'Poupe <b>{{rule}}</b> na regra grão a grão, para conseguir atingir o seu objetivo mais rapidamente.',
        en: 'Save <b>{{rule}}</b> with the grain by grain rule to reach your goal faster.',
      },
      link: { pt: 'Criar regra', en: 'Create rule' },
    },
    schedulePlanFrequency: {
      header: { pt: 'Grão a grão', en: 'Grain by grain' },
    },
    salaryPlanPayDay: {
      header: { pt: 'Dia de receber', en: 'Pay day' },
    },
    delete: {
      confirmationTitleMonth: {
        pt: 'Quer <b>eliminar a regra</b> que transfere <b>{{amount}} EUR,</b> todos <b>os meses</b>, no <b>dia {{date}}</b>?',
        en: 'Want to <b>delete the rule</b> that transfers <b>{{amount}} EUR</b>, <b>every month</b> on <b>day {{date}}</b>?',
      },
      confirmationTitleWeek: {
        pt: 'Quer <b>eliminar a regra</b> que transfere <b>{{amount}} EUR,</b> todas <b>as semanas</b>, à <b>{{date}}</b>?',
        en: 'Want to <b>delete the rule</b> that transfers <b>{{amount}} EUR</b>, <b>every week</b> on <b>{{date}}</b>?',
      },
    },
    resume: {
      titleMonthDecideLater: {
        pt: 'Todos <b>os meses</b>, no <b>dia {{dayOfMonth}}</b>, será feita uma transferência de <b>{{amount}} EUR</b> para <b>{{decideLaterName}}</b>',
        en: '<b>Every month</b> a transfer of <b>{{amount}} EUR</b> will be made on <b>day {{dayOfMonth}}</b> to <b>{{decideLaterName}}</b>',
      },
      titleWeekDecideLater: {
        pt: 'Todas <b>as semanas, à {{dayOfWeek}}</b>, será feita uma transferência de <b>{{amount}} EUR</b> para <b>{{decideLaterName}}</b>',
        en: '<b>Every {{dayOfWeek}}</b> a transfer of <b>{{amount}} EUR</b> will be made to <b> {{decideLaterName}}</b>',
      },
      titleMonth: {
        pt: 'Todos <b>os meses</b>, no <b>dia {{dayOfMonth}}</b>, será feita uma transferência de <b>{{amount}} EUR</b>',
        en: '<b>Every month</b> a transfer of <b>{{amount}} EUR</b> will be made on <b>day {{dayOfMonth}}</b>',
      },
      titleWeek: {
        pt: 'Todas <b>as semanas, à {{dayOfWeek}}</b>, será feita uma transferência de <b>{{amount}} EUR</b>',
        en: '<b>Every {{dayOfWeek}}</b> a transfer of <b>{{amount}} EUR</b> will be made',
      },
      conclusionOnce: { pt: 'Já tem {{amount}} EUR neste objetivo', en: 'You already have {{amount}} EUR in this goal' },
      conclusionMonth: {
        pt: 'Todos os meses, no dia {{dayOfMonth}}, vai pôr à parte {{amount}} EUR',
        en: 'Every month, on the {{dayOfMonth}}, you will put {{amount}} EUR aside',
      },
      conclusionWeek: {
        pt: 'Todas as semanas, à {{dayOfWeek}}, vai pôr à parte {{amount}} EUR',
        en: 'Every {{dayOfWeek}}, you will put {{amount}} EUR aside',
      },
    },
  },
};
