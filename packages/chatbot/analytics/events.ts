import { actionsOf } from '@vantor/core/analytics';

export const ChatbotItemType = {
  CHATBOT: 'chatbot',
  CHATBOT_ONBOARDING: 'chatbot_onboarding',
  CHATBOT_WALKTHROUGH: 'chatbot_walkthrough',
} as const;

/** The path of each page, as the analytics service knows it. */
export const chatbotFirebaseScreenEvents = {
  pages: {
    onboarding1: 'chatbot/onboarding-1',
    onboarding2: 'chatbot/onboarding-2',
    onboarding3: 'chatbot/onboarding-3',
    onboarding4: 'chatbot/onboarding-4',
    onboardingComplete: 'chatbot/onboarding-complete',
    termsAndConditions: 'chatbot/condicoes-gerais',
    termsAndConditionsPdf: 'chatbot/condicoes-gerais/pdf',
    walkthrough1: 'chatbot/walkthrough-1',
    walkthrough2: 'chatbot/walkthrough-2',
    walkthrough3: 'chatbot/walkthrough-3',
    walkthrough4: 'chatbot/walkthrough-4',
    walkthrough5: 'chatbot/walkthrough-5',
    walkthrough6: 'chatbot/walkthrough-6',
    walkthrough7: 'chatbot/walkthrough-7',
    chat: 'chatbot/chat',
  },
} as const;

const general = actionsOf(ChatbotItemType.CHATBOT);
const onboarding = (eName: string) => ({
  ...actionsOf(ChatbotItemType.CHATBOT_ONBOARDING)({ continue: eName }),
  ...general({ close: 'sair_onboarding' }),
});
const walkthrough = actionsOf(ChatbotItemType.CHATBOT_WALKTHROUGH)({ close: 'fechar_walkthrough' });

/** What the customer does, by page. */
export const chatbotFirebaseActionEvents = {
  general: { item_category: 'chatbot' },
  pages: {
    onboarding1: onboarding('continuar'),
    onboarding2: onboarding('fazer_operacoes'),
    onboarding3: onboarding('e_que_mais'),
    onboarding4: onboarding('continuar'),
    onboardingComplete: onboarding('entrar_chatbot'),
    termsAndConditions: general({
      acceptAndStart: 'aceitar_comecar',
      pdfFull: 'aumentar_condicoes_gerais',
      close: 'fechar_condicoes_gerais',
    }),
    termsAndConditionsPdf: general({ download: 'download_condicoes_gerais' }),
    walkthrough1: walkthrough,
    walkthrough2: walkthrough,
    walkthrough3: walkthrough,
    walkthrough4: walkthrough,
    walkthrough5: walkthrough,
    walkthrough6: walkthrough,
    walkthrough7: walkthrough,
    chat: general({
      close: 'fechar_chatbot',
      menu: 'ver_menu_chatbot',
      type: 'clique_escrever',
      microphone: 'ditado',
      send: 'enviar_mensagem',
    }),
  },
};
