import { actionsOf } from '@vantor/core/analytics';

const of = actionsOf();

const onboarding = of({ verOnboarding: 'ver_onboarding' });
const withdrawn = of({ ok: 'ok', goTo: 'ir_para' });
const editedRule = of({ confirm: 'confirmar_editar_regra', delete: 'eliminar_regra' });
const deletedRule = of({ confirm: 'eliminar_regra_confirmacao' });

/** What the customer does, by page; the texts are those of the analytics service. */
export const nestraFirebaseActionEvents = {
  general: { item_category: 'poupar', item_type: 'nestra' },
  pages: {
    // The start
    showScreen1: onboarding,
    showScreen2: onboarding,
    showScreen3: onboarding,
    start: of({
      help: 'perguntas_frequentes',
      continue: 'continuar_bem_vindo',
      showSteps: 'ver_passos',
      hideSteps: 'mostrar_menos',
    }),
    startChooseAccount: of({ chooseAccount: 'continuar' }),
    documents: of({ okUnderstand: 'ok_percebi_fin', acceptFin: 'aceitar_continuar_fin', assetClose: 'Asset_close' }),
    termsAndConditionsAuth: of({ confirm: 'confirmar', back: 'voltar' }),
    walkthrough: of({ knowNestra: 'conhecer_Nestra' }),
    walkthrough1: of({ nextEmergencyFund: 'seguinte_reserva' }),
    walkthrough2: of({ nextCreate: 'seguinte_criar' }),
    walkthrough3: of({ nextMoneyBox: 'seguinte_mealheiro' }),
    walkthrough4: of({ ok: 'Ok' }),

    // The dashboard
    dashboard: of({
      drawerPlansQX: 'drawer_planos',
      openGoal: 'entrar_objetivo',
      startEmergencyFund: 'comecar_reserva',
      createGoal: 'criar_novo_objetivo',
      organize: 'LongPress_editar',
      decideLater: 'eu_decido_depois',
    }),
    callout: of({
      createAccount: 'criar_outra_conta',
      faqs: 'perguntas_frequentes',
      walkthroughAgain: 'rever_walkthrough',
    }),

    // A new goal
    goalName: of({
      chooseImage: 'escolher_foto',
      categoryName: 'escolher_categoria',
      goalName: 'continuar_nome_objetivo',
      continueImage: 'continuar_foto',
    }),
    createGoalWithAmount: of({ continueWithAmountWithDate: 'continuar_com_data', continueWithAmountWithoutDate: 'continuar_sem_data' }),
    createGoalWithoutAmount: of({
      continueWithoutAmountWithDate: 'continuar_com_data',
      continueWithoutAmountWithoutDate: 'continuar_sem_data',
    }),
    createGoalDate: of({ createGoal: 'objetivo_criado' }),
    conclusionGoal: of({
      createRule: 'definir_regras',
      goToGoal: 'ir_para_objetivo',
      conclusionGoal: 'objetivo_nestra_conclusao',
    }),
    decideLaterFrequency: of({ frequencyChip: 'frequencia' }),
    decideLaterAmount: of({ amountChip: 'montante', amountInput: 'inserir_valor' }),
    decideLaterDate: of({ dateChip: 'comeca_data', continue: 'continuar' }),
    editGoal: of({
      chooseImage: 'escolher_foto',
      name: 'nome',
      category: 'categoria',
      editAmount: 'editar_montante',
      editDate: 'editar_data',
      confirmEditGoal: 'confirmar_edicao_objetivo',
      editImage: 'editar_foto',
    }),

    // The emergency fund
    emergencyFundStart: of({ start: 'comecar' }),
    setSpending: of({
      continueSuggestedValue: 'continuar_definir_automatico',
      continueCustomValue: 'continuar_definir_manualmente',
      setSpending: 'continuar',
      useValue: 'usar_este_valor',
      help: 'tem_duvidas',
    }),
    setMultiplier: of({ setMultiplier: 'continuar_objetivo_reserva' }),
    firstReinforcement: of({ firstReinforcement: 'continuar_reforco_reserva', refuseReinforcement: 'nao_quero_reforco' }),

    // A vault
    timeline: of({
      edit: 'editar_objetivo',
      close: 'fechar_objetivo',
      faqs: 'perguntas_frequentes',
      addMoney: 'adicionar_dinheiro',
      withdrawMoney: 'retirar_dinheiro',
      createRules: 'criar_regras',
      manageRules: 'gerir_regras',
      editRule: 'editar_regra',
      deleteRule: 'eliminar_regra',
    }),
    timelineCloseGoal: of({ ok: 'fechar_objetivo', goBack: 'voltar_fechar_objetivo' }),
    addMoneyAmount: of({ continue: 'continuar_adicionar_dinheiro' }),
    addMoneyConfirmationAccount: of({ confirm: 'confirmar_conta' }),
    addMoneyConfirmationVault: of({ confirm: 'confirmar_caixa' }),
    withdrawAmount: of({ continue: 'continuar_retirar_dinheiro' }),
    withdrawMoneyConfirmationToAccount: of({ confirm: 'confirmar_retirar_objetivo' }),
    withdrawMoneyConfirmationToVault: of({ confirm: 'confirmar_retirar_objetivo' }),
    withdrawMoneyFinToAccount: withdrawn,
    withdrawMoneyFinToVault: withdrawn,

    // Rules
    timelineCreateRules: of({
      addSuggestedRule: 'ativar_regra_sugerida',
      scheduledPlan: 'plano_programado',
      partSalary: 'parte_do_ordenado',
    }),
    timelineCreateRulesSchedulePlanFreq: of({
      choosePlanDate: 'escolher_data_plano',
      continueFreq: 'continuar_frequencia',
      confirm: 'continuar_frequencia',
    }),
    timelineCreateRulesSchedulePlanAmount: of({ continueSetAmount: 'continuar_plano_programado_montante' }),
    timelineCreateRulesSchedulePlanConfirm: of({ confirmScheduledPlan: 'confirmar_plano_programado' }),
    timelineCreateRulesPartSalaryDay: of({ continueDay: 'continuar_parte_ordenado_dia' }),
    timelineCreateRulesPartSalaryAmount: of({ continueValue: 'continuar_parte_ordenado_montante' }),
    timelineCreateRulesPartSalaryConfirm: of({ confirm: 'confirmar_parte_ordenado' }),
    editRuleSchedulePlan: editedRule,
    editRulePartSalary: editedRule,
    deleteRuleSchedulePlan: deletedRule,
    deleteRulePartSalary: deletedRule,

    // Opinions, failures and plans
    feedback: of({ chips: 'chips', suggestion: 'sugestao', send: 'enviar' }),
    error: of({ genericError: 'ups_algo_correu_mal_nestra' }),
    drawerPlansQX: of({
      seePlanPremium: ['ver_plano_qx', 'ver_plano_qx_premium'],
      seePlanPlus: ['ver_plano_qx', 'ver_plano_qx_plus'],
      cancel: 'cancelar',
    }),
  },
} as const;
