import type { Texts } from '@component-factory/base/texts';

export const goals = {
  newGoal: {
    headerTitle: { pt: 'Criar objetivo', en: 'Create goal' },
    categories: {
      title: { pt: 'Quer pôr <b>dinheiro à parte para...</b>', en: 'Open your <b>Nestra for...</b>' },
    },
    nameImage: {
      title: { pt: 'Qual é o <b>nome do objetivo</b>?', en: 'Name your <b>goal</b>' },
      inputPlaceholder: { pt: 'Nome', en: 'Name' },
      photo: { pt: 'Escolher foto', en: 'Choose a photo' },
    },
    amount: {
      title: { pt: '<b>Quanto precisa para o objetivo</b> {{newGoalName}}?', en: '<b>How much do you need for</b> {{newGoalName}}?' },
      link: { pt: 'Continuar sem montante', en: 'Skip' },
    },
    date: {
      titleWithAmount: {
        pt: 'Para <b>quando precisa</b> dos {{newGoalAmount}} €?',
        en: 'When will you <b>be needing</b> {{newGoalAmount}} €?',
      },
      titleWithoutAmount: {
        pt: 'Para <b>quando é o objetivo</b> {{newGoalName}}?',
        en: '<b>When will goal</b> {{newGoalName}} take place?',
      },
      link: { pt: 'Confirmar sem data', en: 'Confirm without date' },
      alertWithNeedValuePerWeekAndMonth: {
        pt: 'Se colocar à parte <bold>{{valuePerMonth}} €/mês</bold> ou <bold>{{valuePerWeek}} €/sem</bold> atinge o seu objetivo na data escolhida',
        en: 'If you set aside <bold>{{valuePerMonth}} €/month</bold> or <bold>{{valuePerWeek}} €/week</bold> you will reach your goal on this date',
      },
      alertWithNeedValuePerWeek: {
        pt: 'Se colocar à parte <bold>{{valuePerWeek}} €/sem</bold> atinge o seu objetivo na data escolhida',
        en: 'If you set aside <bold>{{valuePerWeek}} €/week</bold> you will reach your goal on this date',
      },
      alertWithNeedValuePerMonth: {
        pt: 'Se colocar à parte <bold>{{valuePerMonth}} €/mês</bold> atinge o seu objetivo na data escolhida',
        en: 'If you set aside <bold>{{valuePerMonth}} €/month</bold> you will reach your goal on this date',
      },
    },
    chips: {
      '3months': { pt: '3 meses', en: '3 months' },
      '6months': { pt: '6 meses', en: '6 months' },
      '1year': { pt: '1 ano', en: '1 year' },
      '2years': { pt: '2 anos', en: '2 years' },
      '5years': { pt: '5 anos', en: '5 years' },
    },
    quitModal: {
      title: { pt: 'Quer sair da criação de objetivo?', en: 'Quit goal creation?' },
      description: { pt: 'Se sair, vai perder estas configurações', en: 'You will lose these settings' },
      mainButton: { pt: 'Sair', en: 'Quit' },
      secondaryButton: { pt: 'Voltar', en: 'Back' },
    },
    conclusion: {
      title: { pt: 'Já está! 👏', en: 'Done! 👏' },
      subtitle: { pt: 'Criou o objetivo', en: 'You created goal' },
      navigationCardRules: {
        title: { pt: 'Criar regras', en: 'Create rules' },
        subtitle: { pt: 'Defina transferências automáticas', en: 'Set automatic transfers' },
      },
      button: { pt: 'Ir para o objetivo', en: 'Go to goal' },
    },
    decideLater: {
      decideLater: { pt: 'Decidir depois', en: 'Decide later' },
      entryButtonTitle: { pt: 'Pôr à parte', en: 'Set aside' },
      formTitle: { pt: 'Pôr à parte, decidir depois', en: 'Put aside, decide later' },
      frequency: { pt: 'Frequência', en: 'Frequency' },
      amount: { pt: 'Montante', en: 'Amount' },
      initDate: { pt: 'Começa em', en: 'Starts on' },
      cardFrequencyTitle: { pt: '<b>Com que frequência</b> quer pôr dinheiro?', en: '<b>How often</b> do you want to put money aside?' },
      frequencyOnly: { pt: 'Uma vez', en: 'Once only' },
      cardAmountTitleWeekly: { pt: 'Quanto quer<b> pôr de parte por semana?</b>', en: 'How much<b> per week?</b>' },
      cardAmountTitleMonthly: { pt: 'Quanto quer<b> pôr de parte por mês?</b>', en: 'How much<b> per month?</b>' },
      cardAmountTitle: { pt: 'Quanto quer<b> pôr de parte?</b>', en: 'How much<b> right now?</b>' },
      cardInitDateTitle: { pt: '<b>Quando começa?</b>', en: '<b>When to start?</b>' },
      personalizationTitle: { pt: 'Quer já <b>personalizar o nome?</b>', en: 'Want to <b>set a name</b> now?' },
      personalizationText: { pt: 'Pode alterar a qualquer momento', en: 'You can change it anytime' },
      otherOptions: { pt: 'Sugira-me outro', en: 'Give me other options' },
    },
  },
  goals: {
    editGoal: {
      title: { pt: 'Editar objetivo', en: 'Edit goal' },
      subtitle: { pt: 'Quanto e quando', en: 'How much and when' },
      inputDatePicker: { pt: 'Data', en: 'Date' },
    },
  },
  emergencyFund: {
    header: { pt: 'Reserva de emergência', en: 'Emergency fund' },
    weekly: { pt: 'Semanal', en: 'Weekly' },
    monthly: { pt: 'Mensal', en: 'Monthly' },
    onboarding: {
      subtitle: { pt: 'especialistas recomendam', en: 'Experts recommend' },
      text: {
        pt: '<b>Ter à parte pelo menos 3 vezes os seus gastos mensais</b> para qualquer imprevisto',
        en: '<b>Having at least 3 times the amount of your monthly expenses set aside</b> for any unexpected situation',
      },
      button: { pt: 'Começar', en: 'Start' },
    },
    spendingDefinition: {
      title: { pt: 'Quanto <b>gasta em média</b> por mês?', en: 'How much do you <b>spend a month on average</b>?' },
      inputLabelWithDMM: {
        pt: 'A média mensal dos seus gastos nos últimos 6 meses é',
        en: 'Your monthly expenses average in the last 6 months is',
      },
      labelCurrency: { pt: '{{amount}} €.', en: '{{amount}} €.' },
      inputLabelLink: { pt: 'Usar este valor', en: 'Use this amount' },
      estimatedValue: {
        pt: 'Valor estimado com base na sua média de gastos dos <b>últimos 6 meses </b>',
        en: 'Estimated amount based on your average spend over the <b>last 6 months</b>',
      },
      inputLabelDefault: { pt: 'Pode editar este valor mais tarde', en: 'You can edit this amount later' },
    },
    multiplierDefinition: {
      title: { pt: 'Defina o <b>objetivo para a sua reserva</b>', en: 'Set a <b>goal for your emergency fund</b>' },
      subtitle: {
        pt: 'Por quantas vezes quer multiplicar os seus gastos de <b>{{monthlyExpenses}}</b>?',
        en: 'How many times would you like to multiply your expenses of <b>{{monthlyExpenses}}</b>?',
      },
      finalValue: {
        3: {
          pt: 'Este é o <b>valor mínimo recomendado</b> para a sua reserva de emergência com base nos seus gastos, mas pode ajustá-lo',
          en: "This is the <b>minimum amount recommended</b> for your emergency fund based on your expenses, but you're free to adjust it",
        },
        6: {
          pt: 'Este é o <b>valor recomendado</b> para a sua reserva de emergência com base nos seus gastos',
          en: 'This is the <b>amount recommended</b> for your emergency fund based on your expenses',
        },
        9: {
          pt: 'Este é o <b>valor recomendado</b> para ter uma reserva de emergência confortável com base nos seus gastos',
          en: 'This is the <b>amount recommended</b> for you to have a comfortable emergency fund based on your expenses',
        },
        12: {
          pt: 'Este é o <b>valor recomendado</b> para uma reserva de emergência <b>de trabalhadores independentes</b>, com base nos seus gastos',
          en: 'This is the <b>amount recommended</b> for an emergency fund <b>for self-employed people</b>, based on your expenses',
        },
      },
    },
    edit: {
      expenses: { pt: 'Alterar gastos mensais', en: 'Change monthly expenses' },
      description: {
        pt: 'Quantas vezes quer multiplicar os seus gastos de',
        en: 'How many times would you like to multiply your expenses of',
      },
      confirmationModal: {
        title: { pt: 'Quer sair da edição?', en: 'Quit edit?' },
        description: { pt: 'Se sair, vai perder estas configurações', en: 'You will lose these settings' },
      },
    },
    toast: { pt: 'Reserva criada', en: 'Emergency fund created' },
    increaseFund: {
      title: { pt: 'Quer já <b>começar a pôr dinheiro à parte</b>?', en: 'Want to <b>start putting money aside</b>?' },
      subtitle: { pt: 'O seu objetivo é <b>{{emergencyFundGoal}} €</b>', en: 'Your goal is <b>{{emergencyFundGoal}} €</b>' },
      from: { pt: 'De', en: 'From' },
      howMuch: { pt: 'Quanto', en: 'How much' },
      onceOnly: { pt: 'Única', en: 'Once only' },
      disclamer: {
        pt: 'Sempre que a transferência calhar num dia não útil, será processada no dia útil seguinte',
        en: 'If the transfer falls on a non-working day, it will be processed on the next working day',
      },
      link: { pt: 'Não quero por agora', en: 'Not for now' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const goalsQx = {
  newGoal: {
    categories: {
      title: { pt: 'Qual vai ser o seu objetivo?', en: 'What will be your goal?\u200b' },
      description: {
        pt: 'Selecione uma das seguintes sugestões ou crie um objetivo à sua medida.',
        en: 'Choose one of the following suggestions or create a goal that meets your needs.',
      },
    },
    amount: {
      titleInput: { pt: 'Qual o valor a atingir?', en: 'How much do you need?' },
      link: { pt: 'Não quero definir', en: 'Proceed without defining' },
    },
    date: {
      titleWithAmount: {
        pt: 'Para <b>quando precisa</b> dos {{newGoalAmount}} EUR?',
        en: 'When will you <b>be needing</b> {{newGoalAmount}} EUR?',
      },
      titleDatePicker: { pt: 'Qual será a data de conclusão do seu objetivo?', en: 'When do you want to complete your goal?' },
      link: { pt: 'Continuar sem data', en: 'Skip' },
      alertWithNeedValuePerWeekAndMonth: {
        pt: 'Se colocar à parte <bold>{{valuePerMonth}} EUR/mês</bold> ou <bold>{{valuePerWeek}} EUR/sem</bold> atinge o seu objetivo na data escolhida',
        en: 'If you set aside <bold>{{valuePerMonth}} EUR/month</bold> or <bold>{{valuePerWeek}} EUR/week</bold> you will reach your goal on this date',
      },
      alertWithNeedValuePerWeek: {
        pt: 'Se colocar à parte <bold>{{valuePerWeek}} EUR/sem</bold> atinge o seu objetivo na data escolhida',
        en: 'If you set aside <bold>{{valuePerWeek}} EUR/week</bold> you will reach your goal on this date',
      },
      alertWithNeedValuePerMonth: {
        pt: 'Se colocar à parte <bold>{{valuePerMonth}} EUR/mês</bold> atinge o seu objetivo na data escolhida',
        en: 'If you set aside <bold>{{valuePerMonth}} EUR/month</bold> you will reach your goal on this date',
      },
    },
    conclusion: {
      title: { pt: 'Objetivo criado!', en: 'Goal created!' },
      button: { pt: 'Definir regras', en: 'Set rules' },
    },
  },
  emergencyFund: {
    header: { pt: 'Fundo de emergência' },
    onboarding: {
      subtitle: { pt: 'O inesperado acontece...', en: 'The unexpected happens...' },
      text: {
        pt: '<b>Ponha três vezes os seus gastos mensais no Fundo de Emergência</b> e prepare-se para as situações mais inesperadas',
        en: '<b>Put three times your monthly expenses into your Emergency Fund</b> and be prepared for the most unexpected situations',
      },
    },
    spendingDefinition: {
      title: { pt: 'Quanto gasta em média por mês?', en: 'How much do you spend a month on average?' },
      tip: {
        pt: 'Calculamos o Fundo de Emergência ideal, com base nos seus gastos.',
        en: 'We calculate the ideal Emergency Fund, based on your expenses.',
      },
      labelCurrency: { pt: '{{amount}} EUR.', en: '{{amount}} EUR.' },
    },
    multiplierDefinition: {
      subtitle: {
        pt: 'Quantas vezes quer multiplicar os {{monthlyExpenses}}?',
        en: 'How many times do you want to multiply the {{monthlyExpenses}}?',
      },
      finalValue: {
        3: {
          pt: 'Este é o valor mínimo recomendado para o seu fundo de emergência com base nos seus gastos, mas pode ajustá-lo',
          en: "This is the minimum amount recommended for your emergency fund based on your expenses, but you're free to adjust it",
        },
        6: {
          pt: 'Este é o valor recomendado para o seu fundo de emergência com base nos seus gastos',
          en: 'This is the amount recommended for your emergency fund based on your expenses',
        },
        9: {
          pt: 'Este é o valor recomendado para ter um fundo de emergência confortável com base nos seus gastos',
          en: 'This is the amount recommended for you to have a comfortable emergency fund based on your expenses',
        },
        12: {
          pt: 'Este é o valor recomendado para um fundo de emergência de trabalhadores independentes, com base nos seus gastos',
          en: 'This is the amount recommended for an emergency fund for self-employed people, based on your expenses',
        },
      },
    },
    toast: { pt: 'Fundo criado' },
    increaseFund: {
      title: { pt: 'Quer começar já a reforçar o seu Fundo de Emergência?', en: 'Do you want to start strengthening your Emergency Fund?' },
      subtitle: { pt: 'O seu objetivo é <b>{{emergencyFundGoal}} EUR</b>', en: 'Your goal is <b>{{emergencyFundGoal}} EUR</b>' },
    },
  },
};
