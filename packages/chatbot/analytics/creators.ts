import { createActionEventSenders, createScreenEventSenders, type SendAction } from '@vantor/core/analytics';
import { chatbotFirebaseActionEvents, chatbotFirebaseScreenEvents } from './events.ts';

const screens = createScreenEventSenders(chatbotFirebaseScreenEvents);
const actions = createActionEventSenders(chatbotFirebaseActionEvents, chatbotFirebaseScreenEvents);

/** Sends the event as it stands: a press hands over its own event, which is nobody's business. */
const plain = (send: () => void) => () => send();

const onboarding = (page: Record<'continue' | 'close', SendAction>) => ({
  clickContinue: plain(page.continue),
  clickClose: plain(page.close),
});
const walkthrough = (page: Record<'close', SendAction>) => ({ clickClose: plain(page.close) });

/** Tells the analytics service which page the customer sees. */
export const ChatbotFirebaseScreenEventsCreators = {
  showOnboarding1: plain(screens.onboarding1),
  showOnboarding2: plain(screens.onboarding2),
  showOnboarding3: plain(screens.onboarding3),
  showOnboarding4: plain(screens.onboarding4),
  showOnboardingComplete: plain(screens.onboardingComplete),
  showTermsAndConditions: plain(screens.termsAndConditions),
  showTermsAndConditionsPdf: plain(screens.termsAndConditionsPdf),
  showWalkthrough1: plain(screens.walkthrough1),
  showWalkthrough2: plain(screens.walkthrough2),
  showWalkthrough3: plain(screens.walkthrough3),
  showWalkthrough4: plain(screens.walkthrough4),
  showWalkthrough5: plain(screens.walkthrough5),
  showWalkthrough6: plain(screens.walkthrough6),
  showWalkthrough7: plain(screens.walkthrough7),
  showChat: plain(screens.chat),
};

/** Tells the analytics service what the customer did. */
export const ChatbotFirebaseActionEventsCreators = {
  onboarding1: onboarding(actions.onboarding1),
  onboarding2: onboarding(actions.onboarding2),
  onboarding3: onboarding(actions.onboarding3),
  onboarding4: onboarding(actions.onboarding4),
  onboardingComplete: onboarding(actions.onboardingComplete),
  termsAndConditions: {
    clickAcceptAndStart: plain(actions.termsAndConditions.acceptAndStart),
    clickPdfFull: plain(actions.termsAndConditions.pdfFull),
    clickClose: plain(actions.termsAndConditions.close),
  },
  termsAndConditionsPdf: { clickDownload: plain(actions.termsAndConditionsPdf.download) },
  walkthrough1: walkthrough(actions.walkthrough1),
  walkthrough2: walkthrough(actions.walkthrough2),
  walkthrough3: walkthrough(actions.walkthrough3),
  walkthrough4: walkthrough(actions.walkthrough4),
  walkthrough5: walkthrough(actions.walkthrough5),
  walkthrough6: walkthrough(actions.walkthrough6),
  walkthrough7: walkthrough(actions.walkthrough7),
  chat: {
    clickClose: plain(actions.chat.close),
    clickMenu: plain(actions.chat.menu),
    clickType: plain(actions.chat.type),
    clickMicrophone: plain(actions.chat.microphone),
    clickSend: plain(actions.chat.send),
  },
};
