import type { Texts } from '@component-factory/base/texts';

export const manageGoal = {
  manageGoal: {
    edit: { pt: 'Editar objetivo', en: 'Edit goal' },
    close: { pt: 'Eliminar objetivo', en: 'Delete goal' },
    of: { pt: 'de', en: 'of' },
    balance: { pt: 'Saldo: {{amount}}', en: 'Balance: {{amount}}' },
    addMoney: { pt: 'Adicionar\ndinheiro', en: 'Add\nmoney' },
    withdrawMoney: { pt: 'Retirar\ndinheiro', en: 'Withdraw\nmoney' },
    createRules: { pt: 'Criar\nregras', en: 'Create\nrules' },
    manageRules: { pt: 'Gerir\nregras', en: 'Manage\nrules' },
    moneyBoxMessage: {
      pt: 'Este é o sítio para o seu dinheiro que não tem objetivo',
      en: 'This is the place to save it with no goals in mind',
    },
    modal: {
      title: { pt: 'Quer mesmo eliminar o objetivo {{customName}}?', en: 'Do you really want to delete goal {{customName}}?' },
      body: {
        pt: 'Ao eliminar, o seu dinheiro será transferido para o Mealheiro',
        en: 'If you delete, your money will be transferred to the Moneybox',
      },
      button: { pt: 'Sim, eliminar objetivo', en: 'Yes, delete goal' },
      link: { pt: 'Voltar', en: 'Back' },
    },
    deleteWithRulesModal: {
      title: {
        pt: 'Ups... Para eliminar este objetivo, tem de cancelar as regras que definiu',
        en: "Oops... to delete this goal, you need to cancel the rules you've set",
      },
      button: { pt: 'Ir para regras', en: 'Go to rules' },
      link: { pt: 'Voltar', en: 'Back' },
    },
    tipTitle: { pt: 'Dica', en: 'Quick tip' },
    alert: {
      warning: { pt: 'O prazo expirou', en: 'Deadline expired' },
      success: { pt: 'Objetivo concluído!', en: 'Goal achieved!' },
    },
    bannerGoalCompleted: {
      title: { pt: 'Objetivo concluído!', en: 'Goal achieved!' },
      text: {
        pt: 'Muito bem! Já pode retirar o seu dinheiro, <b>com orgulho no objetivo alcançado</b>',
        en: "Well done! You can now withdraw your money, <b>proud of the goal you've achieved</b>",
      },
      mainButton: { pt: 'Transferir para conta', en: 'Transfer to account' },
    },
    bannerGoalExpired: {
      title: { pt: 'O prazo expirou', en: 'Deadline expired' },
      text: {
        pt: 'Mas nem tudo está perdido: pode <b>editar a data limite</b> ou <b>transferir os {{amountToAdd}} €</b> restantes para atingir o objetivo',
        en: 'But not all is lost: you can <b>edit the deadline</b> or <b>add the remaining {{amountToAdd}} €</b> to reach your goal',
      },
      mainButton: { pt: 'Adicionar dinheiro', en: 'Add money' },
      link: { pt: 'Editar a data', en: 'Edit deadline' },
    },
    bannerGoalExpiredWithoutEnoughMoney: {
      title: { pt: 'O prazo expirou', en: 'Deadline expired' },
      text: {
        pt: 'Não atingiu o objetivo a tempo, mas não desanime: <b>reajuste e edite a data</b>',
        en: "You didn't reach your goal in time, but don't lose heart: <b>readjust and edit the date</b>",
      },
      mainButton: { pt: 'Editar a data', en: 'Edit date' },
    },
    bannerAddAmount: {
      text: {
        pt: 'Adicione o valor total agora para <b>atingir este objetivo </b> 😊',
        en: 'Add the total amount now to <b>reach this goal</b> 😊',
      },
      button: { pt: 'Adicionar dinheiro', en: 'Add money' },
    },
    bannerTipEditGoal: {
      text: {
        pt: 'Quem define montante e data tem <b>10 vezes mais hipóteses</b> de atingir o objetivo. Defina-os agora',
        en: 'Customers who set an amount and a date are <b>10 times more likely</b> to reach their goal. Set yours now',
      },
      button: { pt: 'Definir agora', en: 'Set now' },
    },
    bannerTipEditImage: {
      text: {
        pt: 'Agora pode <b>personalizar a imagem</b> do objetivo <b>ao seu gosto!</b>',
        en: 'Now you can <b>customize the picture</b> of your goal!',
      },
      button: { pt: 'Alterar imagem', en: 'Change picture' },
    },
    bannerTipEditSpendingFund: {
      text: {
        pt: 'A cada 6 meses, <b>veja a média dos seus gastos</b> e adapte a sua reserva',
        en: 'Every 6 months, <b>check your average expenses</b> and adapt your fund',
      },
      button: { pt: 'Editar reserva', en: 'Edit fund' },
    },
    emergencyFundTip: {
      text: {
        pt: 'A sua reserva atingiu o objetivo! Continue a poupar para chegar a <b>{{spendingsMultiplier}}x</b>',
        en: 'Your fund has reached its goal! Keep saving to get to <b>{{spendingsMultiplier}}x</b>',
      },
      button: { pt: 'Quero uma reserva de {{spendingsMultiplier}}x', en: 'I want my fund to reach {{spendingsMultiplier}}x' },
    },
    bannerTipGoalCompletedEditGoal: {
      title: { pt: 'Objetivo concluído!', en: 'Goal achieved!' },
      text: {
        pt: 'Se quiser, pode editar este objetivo com um novo nome, valor e data ou eliminá-lo.',
        en: 'If you wish, you can edit this goal with a new name, amount, and date, or delete it.',
      },
      mainButton: { pt: 'Editar objetivo', en: 'Edit goal' },
      secondaryButton: { pt: 'Eliminar objetivo', en: 'Delete goal' },
    },
    transferDetails: {
      origin: { pt: 'Origem', en: 'Origin' },
      destination: { pt: 'Destino', en: 'Destination' },
      movementDate: { pt: 'Data movimento', en: 'Movement date' },
      releaseDate: { pt: 'Data lançamento', en: 'Release date' },
      valueDate: { pt: 'Data valor', en: 'Value date' },
      questionDate: { pt: 'O que são estas datas? <icon></icon>', en: 'What are these dates? <icon></icon>' },
      questionDateDrawer: { pt: '<icon></icon> O que são estas datas?', en: '<icon></icon> What are these dates?' },
      movementDateText: {
        pt: 'É a data mais próxima do momento em que faz o movimento. Pode ser posterior, se o movimento chegar ao Orvalis mais tarde.',
        en: 'The date closest to when you make the movement. It may be later, if the movement reaches Orvalis later.',
      },
      releaseDateText: {
        pt: 'É a data em que o movimento é lançado na conta, nos dias úteis até às 20h30. Depois dessa hora, passa para o dia útil seguinte.',
        en: 'The date the movement is posted to the account, on working days until 8:30 pm. After that, it moves to the next working day.',
      },
      valueDateText: {
        pt: 'É a data usada para calcular eventuais juros, a débito e a crédito.',
        en: 'The date used to work out any interest, for both debits and credits.',
      },
      transferProof: { pt: 'Comprovativo', en: 'Proof' },
    },
  },
} satisfies Texts;

/** What the second brand words differently or adds. */
export const manageGoalQx = {
  DrawerCreateGoalPlan: {
    title: { pt: 'Quer criar mais objetivos?', en: 'Want to create more goals?' },
    descriptionPlus: {
      pt: 'Faça upgrade para o Plano QX Plus e desbloqueie mais objetivos.',
      en: 'Upgrade to the QX Plus Plan and unlock more goals.',
    },
    primaryButtonPlus: { pt: 'Ver Plano QX Plus', en: 'See QX Plus Plan' },
    descriptionPremium: {
      pt: 'Faça upgrade para o Plano QX Premium e desbloqueie mais objetivos.',
      en: 'Upgrade to the QX Premium Plan and unlock more goals.',
    },
    primaryButtonPremium: { pt: 'Ver Plano QX Premium', en: 'See QX Premium Plan' },
    secondaryButton: { pt: 'Cancelar', en: 'Cancel' },
  },
  manageGoal: {
    close: { pt: 'Fechar objetivo', en: 'Close goal' },
    headerGoal: { pt: 'Objetivo', en: 'Goal' },
    headerCalloutText: { pt: 'Editar', en: 'Edit' },
    daysLeft: { pt: 'Faltam {{daysLeft}} dias', en: '{{daysLeft}} days left' },
    oneDayLeft: { pt: 'Falta 1 dia', en: '1 day left' },
    amountLeft: { pt: 'de {{amountLeft}} EUR', en: 'of {{amountLeft}} EUR' },
    eventList: {
      title: { pt: 'Atividade', en: 'Activity' },
    },
    congratulations: {
      title: { pt: 'Alcançou o seu objetivo!', en: 'You achieved your goal!' },
      subtitle: { pt: 'Tudo a postos para utilizar o valor que conseguiu juntar.', en: 'Everything ready to use the amount you saved.' },
    },
    modal: {
      title: { pt: 'Quer mesmo fechar o objetivo {{customName}}?', en: 'Are you sure you want to close goal {{customName}}?' },
      body: {
        pt: 'Ao fechar o seu dinheiro será transferido para o Mealheiro',
        en: 'If you close, your money will be transferred to the Moneybox',
      },
      button: { pt: 'Fechar', en: 'Close' },
    },
    deleteWithRulesModal: {
      title: {
        pt: 'Ups... Para fechar este objetivo, tem de cancelar as regras que definiu',
        en: 'Oops... to close this goal, you first need to cancel the current rules and schedules',
      },
    },
    bannerGoalCompleted: {
      title: { pt: 'Objetivo cumprido! 🏆', en: 'Goal achieved! 🏆' },
      text: { pt: 'Muito bem! Já pode retirar o seu dinheiro.', en: 'Well done! You can now withdraw your money.' },
    },
    bannerGoalExpired: {
      title: { pt: 'Nem tudo está perdido', en: 'Not everything is lost' },
      text: { pt: 'Edite e prolongue a data limite para atingir este objetivo.', en: 'Edit and extend the deadline to achieve this goal.' },
      link: { pt: 'Editar data', en: 'Edit date' },
    },
    bannerGoalExpiredWithoutEnoughMoney: {
      title: { pt: 'Ajustar para concretizar', en: 'Adjust to achieve' },
      text: {
        pt: 'Não atingiu o objetivo a tempo, mas não desanime: reajuste e edite a data.',
        en: "You didn't reach your goal in time, but don't lose heart: readjust and edit the date.",
      },
      mainButton: { pt: 'Editar data' },
    },
    bannerAddAmount: {
      title: { pt: 'Quase lá!', en: 'Almost there!' },
      text: {
        pt: 'Adicione o valor restante e complete já este objetivo 😊',
        en: 'Add the remaining amount and complete this goal now 😊',
      },
    },
    bannerTipEditGoal: {
      title: { pt: 'Poupe 10x mais rápido', en: 'Save 10x faster' },
      text: {
        pt: 'Quem define montante e data tem 10 vezes mais hipóteses de atingir o objetivo. Defina-os agora.',
        en: 'Customers who set an amount and a date are 10 times more likely to reach their goal. Set yours now.',
      },
      button: { pt: 'Definir objetivo', en: 'Edit goal' },
    },
    bannerTipEditImage: {
      title: { pt: 'Olhos postos no objetivo', en: 'Eyes on the goal' },
      text: { pt: 'Personalize a imagem da sua poupança.', en: 'Customize your goal image.' },
      button: { en: 'Change image' },
    },
    bannerTipEditSpendingFund: {
      title: { pt: 'Mantenha o controlo', en: 'Stay in control' },
      text: {
        pt: 'A cada 6 meses, veja a média dos seus gastos e adapte o seu fundo.',
        en: 'Every 6 months, check your average expenses and adapt your fund.',
      },
      button: { pt: 'Editar fundo', en: 'Edit Emergency Fund' },
    },
    emergencyFundTip: {
      title: { pt: 'Poupe {{spendingsMultiplier}}x mais', en: 'Save {{spendingsMultiplier}}x more' },
      text: {
        pt: 'O seu fundo atingiu o objetivo! Continue a poupar para chegar a <b>{{spendingsMultiplier}} vezes</b>.',
        en: 'Your fund has reached its goal! Keep saving to get to <b>{{spendingsMultiplier}}x</b>.',
      },
      button: { pt: 'Quero um fundo de {{spendingsMultiplier}}x', en: 'Edit Emergency Fund' },
    },
    transferDetails: {
      category: {
        credit: { pt: 'Créditos à conta', en: 'Account Credits' },
        generic: { pt: 'Diversos', en: 'Several' },
      },
    },
  },
};
