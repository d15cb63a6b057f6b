import { Bullet } from '@component-factory/icons/solenne';
import type { TFunction } from 'i18next';
import { answers, lists, offers, type OnboardingChatItem, says } from './OnboardingChatItem.ts';

const icon = Bullet.Fill;

/** What the second brand's assistant says of itself. It waits for an answer after the fourth. */
export const getMessages = (t: TFunction, name: string): OnboardingChatItem[] => [
  says(t('chatbot.onboarding.slide2.message1', { name })),
  lists([
    { text: t('chatbot.onboarding.slide2.bullet1.text1') },
    { text: t('chatbot.onboarding.slide2.bullet1.text2'), icon },
    { text: t('chatbot.onboarding.slide2.bullet1.text3'), icon },
    { text: t('chatbot.onboarding.slide2.bullet1.text4'), icon },
  ]),
  says(t('chatbot.onboarding.slide2.message2'), false),
  offers('SmallButton', t('chatbot.onboarding.slide2.button1')),
  answers(t('chatbot.onboarding.slide2.message3')),
  lists([
    { text: t('chatbot.onboarding.slide2.bullet2.text1') },
    { text: t('chatbot.onboarding.slide2.bullet2.text2'), icon },
    { text: t('chatbot.onboarding.slide2.bullet2.text3'), icon },
    { text: t('chatbot.onboarding.slide2.bullet2.text4'), icon },
  ]),
  says(t('chatbot.onboarding.slide2.message4')),
  offers('Button', t('chatbot.onboarding.slide2.button2')),
];
