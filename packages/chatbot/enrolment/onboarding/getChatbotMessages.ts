import { BagArrowLeft, Balloon, Card, Check, Config, Lock, Rocket, Search, Transfer } from '@component-factory/icons/aurelle';
import type { TFunction } from 'i18next';
import { answers, lists, type OnboardingChatItem, says } from './OnboardingChatItem.ts';

/** What the first brand's assistant says of itself. */
export const getChatbotMessages = (t: TFunction, name: string): OnboardingChatItem[] => [
  says(t('chatbot.onboarding.slide2.message1', { name })),
  says(t('chatbot.onboarding.slide2.message2')),
  says(t('chatbot.onboarding.slide2.message3')),
  lists(
    [
      { text: t('chatbot.onboarding.slide2.bullet1.text1') },
      { text: t('chatbot.onboarding.slide2.bullet1.text2'), icon: Transfer.Outline },
      { text: t('chatbot.onboarding.slide2.bullet1.text5'), icon: Card.Outline },
      { text: t('chatbot.onboarding.slide2.bullet1.text3'), icon: Search.Outline },
      { text: t('chatbot.onboarding.slide2.bullet1.text4'), icon: BagArrowLeft.Outline },
      { text: t('chatbot.onboarding.slide2.bullet1.text6'), icon: Rocket.Outline },
    ],
    false,
  ),
  answers(t('chatbot.onboarding.slide2.message5')),
  says(t('chatbot.onboarding.slide2.message6')),
  lists([
    { text: t('chatbot.onboarding.slide2.bullet2.privacyAndHistory'), icon: Lock.Outline },
    { text: t('chatbot.onboarding.slide2.bullet2.processingMessages'), icon: Balloon.Outline },
    { text: t('chatbot.onboarding.slide2.bullet2.voiceTranscribing'), icon: Config.Outline },
    { text: t('chatbot.onboarding.slide2.bullet2.assistanceConfirmation'), icon: Check.Outline },
  ]),
  says(t('chatbot.onboarding.slide2.message7')),
];
